namespace duzero.sdk;

/// <summary>The visible part of a native-ad widget.</summary>
public sealed class AdsNativeObject : Component;
