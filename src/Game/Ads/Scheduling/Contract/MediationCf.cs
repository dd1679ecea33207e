namespace duzero.sdk;

/// <summary>Marks the scene object that carries a mediation's settings.</summary>
public sealed class MediationCf : Component;
