namespace PimbrelJump;

/// <summary>Throws stones across the tower.</summary>
public sealed class ControllerStone : Component
{
    public void Init() { }
}
