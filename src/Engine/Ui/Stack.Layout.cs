namespace Engine;

public sealed partial class Stack
{
    /// <summary>Lays out now; otherwise it happens by itself before drawing when something changed.</summary>
    public void Arrange() { }
}
