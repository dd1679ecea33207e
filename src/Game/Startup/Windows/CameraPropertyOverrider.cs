/// <summary>Which part of the screen a camera is meant to fill. A window leaves nothing out, so it changes nothing.</summary>
public sealed class CameraPropertyOverrider : Component
{
    public bool isSafeAreaCamera = true, useFullSize = true;
}
