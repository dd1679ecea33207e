namespace duzero.sdk;

/// <summary>The services for ad boards in a game's scene; settings name them by number.</summary>
public enum AdCanvasType { GadsMe, AdVerty, Bidstack, Google, Greedy, AdMy, AdInMo }
