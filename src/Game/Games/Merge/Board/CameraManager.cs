using duzero.sdk;

/// <summary>Fits the view to the jar.</summary>
public sealed class CameraManager : Singleton<CameraManager>
{
    const float TabletMargin = 2.5f;

    public required Camera mainCamera;
    public required Camera uiCamera;

    public void SetView(Box bounds, Vector2 offset)
    {
        mainCamera.Owner.Position = offset;
        mainCamera.HalfHeight = bounds.Width / 2 * Screen.Height / Screen.Width + (SdkUtil.isiPad() ? TabletMargin : 0);
    }

    public Vector2 GetSizeOrthor() => mainCamera.ViewSize;
}
