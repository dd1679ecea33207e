namespace Platform;

/// <summary>What a spoken advertisement has come to.</summary>
public enum AudioAdEvent { Available, Unavailable, Started, Finished, Skipped, Closed, Failed }
