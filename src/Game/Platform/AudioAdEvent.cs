namespace Platform;

/// <summary>Events in the life cycle of an audio ad.</summary>
public enum AudioAdEvent { Available, Unavailable, Started, Finished, Skipped, Closed, Failed }
