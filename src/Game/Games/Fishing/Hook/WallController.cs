namespace Fishing;

/// <summary>The walls at the sides of the screen, which send the hook back.</summary>
public sealed class WallController : Component
{
    public required SceneObject leftWall, rightWall;

    protected override void OnStart() => SetWallPositions();

    public void SetWallPositions()
    {
        var camera = Camera.Main!;
        Place(leftWall, camera.ToWorld(new Vector2(0, Screen.Height / 2)).X, -1);
        Place(rightWall, camera.ToWorld(new Vector2(Screen.Width, Screen.Height / 2)).X, 1);
    }

    protected override void OnTriggerBegin(Contact contact)
    {
        if (contact.Other.Owner.Tag == Tags.Hook && HookController.Instance is { isReturning: false } hook) hook.SetHookReturn();
    }

    static void Place(SceneObject wall, float edge, int side) =>
        wall.Position = wall.Position with { X = edge + side * wall.Get<BoxCollider>().Size.X / 2 };
}
