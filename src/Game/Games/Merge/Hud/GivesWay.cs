/// <summary>Fades an object over the jar while the dropper is behind it.</summary>
public sealed class GivesWay : Component
{
    const float Reach = 150, Faint = 0.2f, Quickness = 6;

    public Group group = null!;

    protected override void OnFrame()
    {
        if (GameManager.Instance?.currentMode is not { IsLive: true } jar || ((jar as AdventureMode)?.stick ?? jar.Get<ClassicDropper>()?.stick) is not { } stick) return;
        var dropper = Canvas.FromScreen(CameraManager.Instance!.mainCamera.ToScreen(stick.Position));
        var wanted = MathF.Abs(dropper.X - Owner.Position.X) < Reach ? Faint : 1;
        group.Alpha += Math.Clamp(wanted - group.Alpha, -Quickness * Time.Delta, Quickness * Time.Delta);
    }
}
