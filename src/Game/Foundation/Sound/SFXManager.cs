/// <summary>Marks the object that carries the effects.</summary>
public class SFXManager : Component;
