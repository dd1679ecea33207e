namespace Fazzle;

/// <summary>Takes any plug, while it is awake.</summary>
public sealed class Outlet : Component, IPlaced
{
    public Plug? plug;

    /// <summary>Seconds awake and asleep, in turn; 0 never sleeps.</summary>
    internal float awake, asleep;

    /// <summary>Seconds of its day that are over at the beginning.</summary>
    internal float age;
    internal SpriteRenderer face = null!;
    internal Sprite awakeFace = null!, asleepFace = null!;

    /// <summary>The hood covers the prongs of a plug.</summary>
    internal SceneObject spark = null!, hood = null!;

    public bool IsFree => plug == null && !IsAsleep;

    internal bool IsAsleep => plug == null && asleep > 0 && age % (awake + asleep) >= awake;

    Vector2 IPlaced.Place => Owner.Position;

    /// <summary>It is taken, or doesn't want to be woken.</summary>
    public void Refuse()
    {
        SoundManager.Instance.PlaySFX("question");
        Owner.PunchScale(0.12f, 0.3f, 3);
    }

    public void Spark()
    {
        spark.ActiveSelf = true;
        spark.LocalScale = new Vector2(0.4f);
        spark.ScaleTo(1.1f, 0.25f).Ease(Ease.OutBack).OnDone(() => spark.ActiveSelf = false);
    }

    protected override void OnLateFrame()
    {
        age += Time.Delta;
        hood.ActiveSelf = plug != null;
        face.Sprite = IsAsleep ? asleepFace : awakeFace;
    }
}
