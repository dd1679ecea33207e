/// <summary>Marks an object whose animation is kept.</summary>
public class SaveAnimation : Component;
