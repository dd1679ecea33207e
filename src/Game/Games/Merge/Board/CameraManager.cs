/// <summary>Fits the view to the jar.</summary>
public class CameraManager : Singleton<CameraManager>
{
    public Camera mainCamera = null!;
    public Camera uiCamera = null!;
}
