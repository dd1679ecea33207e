/// <summary>
/// Spreads a few icons into a ring, then flies them one by one to the reward's counter. Purely visual: pay the reward first.
/// </summary>
public sealed class ItemFlyUI : Component
{
    const float ExtraWait = 0.5f;

    /// <summary>Cloned for each flying icon.</summary>
    public required Image icon;

    /// <summary>Plays at each arrival.</summary>
    public Particles? fx;
    public float radius = 30;
    public float spawnMoveTime = 0.1f, delayTime = 0.1f, flyTime = 1;

    readonly List<Image> listIcon = [];

    /// <summary>
    /// Flies the icons and returns how many seconds to wait. The callback receives the index of each arriving icon and the total.
    /// </summary>
    public float Animate(SceneObject target, int amount, Action<int, int>? complete = null) =>
        Fly(target, amount, complete, spawnMoveTime, delayTime, delayTime / 2);

    /// <summary>Like <see cref="Animate"/>, but slower.</summary>
    public float AnimateTicket(SceneObject target, int amount, Action<int, int>? complete = null) =>
        Fly(target, amount, complete, 0.25f, 0.5f, 0.1f);

    protected override void OnDisable()
    {
        Tweens.Kill(this, complete: true);
        foreach (var image in listIcon) image.Owner.Destroy();
        listIcon.Clear();
    }

    float Fly(SceneObject target, int amount, Action<int, int>? complete, float burstTime, float delay, float bumpTime)
    {
        var icons = CreateList(amount);
        Sequence? bump = null;
        for (var i = 0; i < amount; i++)
        {
            var index = i;
            var item = icons[i];
            item.Rect.AnchoredPosition = Vector2.Zero;
            var angle = (i - 1) * MathF.Tau / amount;
            var distance = radius * (1 + Dice.Shared.NextSingle());
            var position = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * distance;
            item.AnchorTo(position, burstTime).Id(this).OnDone(() => FlyToTarget(item, index));
        }
        return flyTime + ExtraWait;

        void FlyToTarget(SceneObject item, int index) =>
            item.MoveTo(target.Position, flyTime).Delay(delay * index).Ease(Ease.InCubic).Id(this).OnDone(() => Arrive(item, index));

        void Arrive(SceneObject item, int index)
        {
            fx?.Play();
            bump?.Kill();
            bump = new Sequence(this).Append(target.ScaleTo(1.1f, bumpTime)).Append(target.ScaleTo(1, bumpTime));
            item.ActiveSelf = false;
            complete?.Invoke(index, amount);
        }
    }

    List<SceneObject> CreateList(int amount)
    {
        var icons = new List<SceneObject>();
        for (var i = 0; i < amount; i++)
        {
            var item = GetImage().Owner;
            item.ActiveSelf = true;
            icons.Add(item);
        }
        return icons;
    }

    Image GetImage()
    {
        if (listIcon.Find(static image => !image.Owner.ActiveSelf) is { } free) return free;
        var image = icon.Owner.Clone(Owner).Get<Image>();
        listIcon.Add(image);
        return image;
    }
}
