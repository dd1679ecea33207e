namespace PimbrelJump;

/// <summary>Plays a demonstration: slices slide in, the hero hops onto them, and a hand shows when to tap.</summary>
public sealed class ChallengeDemo : Component
{
    /// <summary>Stage pixels per world unit.</summary>
    public const float PixelsPerUnit = 150;

    /// <summary>Height of a slice on the stage.</summary>
    public const float SliceHeight = PimbrelCarpet.CarpetHeight * PixelsPerUnit;

    /// <summary>Y position on the stage at which the hero stands.</summary>
    public const float FloorY = -150;

    const float PauseSeconds = 0.8f, ClimbSeconds = 0.3f;
    const float FadeSeconds = 0.3f;
    const float OffstageX = 600;

    /// <summary>The tower with the hero; it sinks as it grows.</summary>
    public required SceneObject tower;
    public required SceneObject slice, stick;
    public required RigRenderer hero, hand;
    public required List<RigRenderer> cakes;

    DemoClip clip = null!;
    Group fade = null!;
    float time;
    int current;
    bool hasTapped;

    DemoSlice Kind => clip.Slices[current];
    bool IsAbove => Kind == DemoSlice.Above;
    float TapTime => clip.SlideSeconds - clip.TapBeforeArrival;
    float LandTime => IsAbove ? clip.SlideSeconds : TapTime + clip.AirSeconds;

    public void ShowFirstFrame(DemoClip newClip)
    {
        clip = newClip;
        foreach (var cake in cakes) cake.Skin = clip.Slice;
        fade = slice.GetOrAdd<Group>();
        hero.Play("idle", loop: true);
        IsOn = false;
        slice.ActiveSelf = false;
        hand.Owner.ActiveSelf = false;
        UpdatePositions();
    }

    public void Play(DemoClip newClip)
    {
        ShowFirstFrame(newClip);
        IsOn = true;
        slice.ActiveSelf = true;
        hand.Owner.ActiveSelf = true;
        current = 0;
        Begin();
    }

    protected override void OnFrame()
    {
        time += Time.UnscaledDelta;
        if (!hasTapped && !IsAbove && time >= TapTime) Tap();
        if (time >= LandTime + PauseSeconds)
        {
            current = (current + 1) % clip.Slices.Length;
            Begin();
        }
        UpdatePositions();
    }

    void Begin()
    {
        time = 0;
        hasTapped = false;
    }

    void Tap()
    {
        hasTapped = true;
        hand.Play("Click");
        hero.Play("jump_1");
        hero.Queue("idle", loop: true);
    }

    void UpdatePositions()
    {
        var sinceLanding = IsOn ? MathF.Max(time - LandTime, 0) : 0;
        var climbed = IsAbove ? 0 : Ease.OutQuad.At(MathF.Min(sinceLanding / ClimbSeconds, 1));
        tower.LocalPosition = tower.LocalPosition with { Y = FloorY - climbed * SliceHeight };
        hero.Owner.LocalPosition = hero.Owner.LocalPosition with { Y = GetHeroHeight() * PixelsPerUnit };
        if (IsOn) UpdateSlice(sinceLanding);
    }

    float GetHeroHeight()
    {
        if (!hasTapped) return 0;
        if (time >= LandTime) return PimbrelCarpet.CarpetHeight;
        var airTime = time - TapTime;
        return clip.JumpSpeed * airTime - clip.Gravity / 2 * airTime * airTime;
    }

    void UpdateSlice(float sinceLanding)
    {
        var side = current % 2 == 0 ? 1 : -1;
        var progress = time / clip.SlideSeconds;
        var x = IsAbove ? OffstageX * (1 - 2 * progress) : OffstageX * MathF.Max(1 - progress, 0);
        slice.LocalScale = new Vector2(side, 1);
        slice.LocalPosition = new Vector2(side * x, (IsAbove ? 2.5f : 0.5f) * SliceHeight);
        stick.ActiveSelf = Kind == DemoSlice.Plain;
        stick.LocalPosition = stick.LocalPosition with
        {
            X = PimbrelCarpet.StickPosition.X * PixelsPerUnit + OffstageX * Math.Clamp((progress - 1) * 3, 0, 1),
        };
        fade.Alpha = Kind == DemoSlice.Fading && sinceLanding == 0
            ? Math.Clamp(1 - (time - clip.SlideSeconds * 0.4f) / FadeSeconds, 0, 1)
            : 1;
    }
}
