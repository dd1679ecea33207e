namespace Fazzle;

/// <summary>A plug on a cable whose other end is a lamp.</summary>
public sealed class Plug : Component, IPlaced
{
    const int Plugged = 1, Dragged = 5;
    const float SecondsToReturn = 0.25f, CableUnderMiddle = 0.44f, Bend = 0.9f;
    const int CablePieces = 48;

    public LineRenderer line = null!;
    public Root root = null!;

    /// <summary>The head that the player drags.</summary>
    public SceneObject movingObject = null!;
    public SpriteRenderer sprite = null!;
    public Vector2 startPos;
    public bool isDone;

    SceneObject home = null!;
    Outlet? outlet;

    Vector2 IPlaced.Place => movingObject.Position;

    public void ToFront()
    {
        Tweens.Kill(movingObject);
        sprite.SortingOrder = Dragged;
        SoundManager.Instance.PlaySFX("Pop4");
        movingObject.LocalScale = Vector2.One;
        movingObject.PunchScale(0.15f, 0.2f, 2);
        Leave();
    }

    /// <summary>Plugs into an outlet, and moves with it from then on.</summary>
    public void SetPos(Outlet to)
    {
        (outlet, to.plug, isDone) = (to, this, true);
        sprite.SortingOrder = Plugged;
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

    void Leave()
    {
        if (outlet == null) return;
        (outlet.plug, outlet, isDone) = (null, null, false);
        movingObject.SetParent(home);
        root.ResetAppear();
    }

    /// <summary>Draws the cable as a curve that leaves the lamp upwards and reaches the plug from below.</summary>
    void UpdateLine()
    {
        var (from, to) = (root.CableEnd, movingObject.Position - new Vector2(0, CableUnderMiddle));
        var (up, down) = (from + new Vector2(0, Bend), to - new Vector2(0, Bend));
        line.Points.Clear();
        for (var i = 0; i <= CablePieces; i++) line.Points.Add(Snarvel.CurvedFlight.At(i / (float)CablePieces, from, up, down, to));
    }
}
