namespace PimbrelJump;

/// <summary>Keeps the camera on the hero and scrolls the background as the tower grows.</summary>
public sealed partial class CameraFollowController : Component
{
    public static CameraFollowController? Instance { get; private set; }

    public void StatePerfeact() { }
    public void EndPerfeact() { }
    public void SetUpMap(int index) { }
}
