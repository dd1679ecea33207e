namespace Fazzle;

/// <summary>A plug on a cable whose other end is a lamp.</summary>
public sealed class Plug : Component, IPositioned
{
    const int PluggedOrder = 1, DraggedOrder = 5, CableSegments = 48;
    const float SecondsToReturn = 0.25f, CableOffsetY = 0.44f, BendLength = 0.9f;

    public required LineRenderer line;
    public required Root root;

    /// <summary>The head that the player drags.</summary>
    public required SceneObject movingObject;
    public required SpriteRenderer sprite;
    public Vector2 startPos;
    public bool isDone;

    SceneObject home = null!;
    Outlet? outlet;

    Vector2 IPositioned.Position => movingObject.Position;

    public void ToFront()
    {
        Tweens.Kill(movingObject);
        sprite.SortingOrder = DraggedOrder;
        SoundManager.Instance.PlaySFX("Pop4");
        movingObject.LocalScale = Vector2.One;
        movingObject.PunchScale(0.15f, 0.2f, 2);
        Unplug();
    }

    /// <summary>Plugs into an outlet, and moves with it from then on.</summary>
    public void SetPos(Outlet to)
    {
        outlet = to;
        to.plug = this;
        isDone = true;
        sprite.SortingOrder = PluggedOrder;
        movingObject.SetParent(to.Owner);
        movingObject.LocalPosition = Vector2.Zero;
        SoundManager.Instance.PlaySFX("Electricity");
        to.Spark();
        root.ChangeAppear();
    }

    public void ResetPos() => movingObject.MoveTo(startPos, SecondsToReturn).Ease(Ease.OutBack);

    protected override void OnStart()
    {
        startPos = movingObject.Position;
        home = movingObject.Parent!;
    }

    protected override void OnLateFrame() => UpdateLine();

    void Unplug()
    {
        if (outlet == null) return;
        outlet.plug = null;
        outlet = null;
        isDone = false;
        movingObject.SetParent(home);
        root.ResetAppear();
    }

    /// <summary>Draws the cable as a curve that leaves the lamp upwards and reaches the plug from below.</summary>
    void UpdateLine()
    {
        var from = root.CableEnd;
        var to = movingObject.Position - new Vector2(0, CableOffsetY);
        var up = from + new Vector2(0, BendLength);
        var down = to - new Vector2(0, BendLength);
        line.Points.Clear();
        for (var i = 0; i <= CableSegments; i++)
        {
            var t = i / (float)CableSegments;
            line.Points.Add(Snarvel.VisualFlyCurve.CalculateCubicBezierPoint(t, from, up, down, to));
        }
    }
}
