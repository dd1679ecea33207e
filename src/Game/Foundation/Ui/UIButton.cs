/// <summary>Marks an object as one of the shared buttons.</summary>
public class UIButton : Component;
