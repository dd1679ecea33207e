namespace PimbrelJump;

/// <summary>Plays a demonstration: slices come, the hero hops onto them, a hand shows when to tap.</summary>
sealed class ChallengeDemo : Component
{
    /// <summary>Stage pixels per world unit.</summary>
    public const float Unit = 150;

    /// <summary>Height of a slice on the stage.</summary>
    public const float Step = PimbrelCarpet.CarpetHeight * Unit;

    /// <summary>Where the hero stands on the stage.</summary>
    public const float Floor = -150;

    const float RestSeconds = 0.8f, ClimbSeconds = 0.3f;
    const float FadeSeconds = 0.3f;
    const float Outside = 600;

    /// <summary>The tower with the hero; it sinks as it grows.</summary>
    public SceneObject tower = null!;
    public SceneObject slice = null!, stick = null!;
    public RigRenderer hero = null!, hand = null!;
    public List<RigRenderer> looks = [];

    DemoClip clip = null!;
    Group fade = null!;
    float time;
    int current;
    bool hasTapped;

    /// <summary>Shows the first frame without playing.</summary>
    public void Rest(DemoClip shown)
    {
        clip = shown;
        foreach (var look in looks) look.Skin = clip.Slice;
        fade = slice.GetOrAdd<Group>();
        hero.Play("idle", loop: true);
        hand.Owner.ActiveSelf = slice.ActiveSelf = IsOn = false;
        Place();
    }

    public void Play(DemoClip shown)
    {
        Rest(shown);
        hand.Owner.ActiveSelf = slice.ActiveSelf = IsOn = true;
        current = 0;
        Begin();
    }

    DemoSlice Kind => clip.Slices[current];
    bool IsAbove => Kind == DemoSlice.Above;
    float TapTime => clip.SlideSeconds - clip.TapBeforeArrival;
    float LandTime => IsAbove ? clip.SlideSeconds : TapTime + clip.AirSeconds;

    protected override void OnFrame()
    {
        time += Time.UnscaledDelta;
        if (!hasTapped && !IsAbove && time >= TapTime) Tap();
        if (time >= LandTime + RestSeconds)
        {
            current = (current + 1) % clip.Slices.Length;
            Begin();
        }
        Place();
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

    void Place()
    {
        var sinceLanding = IsOn ? MathF.Max(time - LandTime, 0) : 0;
        var climbed = IsAbove ? 0 : Ease.OutQuad.At(MathF.Min(sinceLanding / ClimbSeconds, 1));
        tower.LocalPosition = tower.LocalPosition with { Y = Floor - climbed * Step };
        hero.Owner.LocalPosition = hero.Owner.LocalPosition with { Y = HeightOfHero() * Unit };
        if (IsOn) PlaceSlice(sinceLanding);
    }

    float HeightOfHero()
    {
        if (!hasTapped) return 0;
        if (time >= LandTime) return PimbrelCarpet.CarpetHeight;
        var air = time - TapTime;
        return clip.JumpSpeed * air - clip.Gravity / 2 * air * air;
    }

    void PlaceSlice(float sinceLanding)
    {
        var side = current % 2 == 0 ? 1 : -1;
        var way = time / clip.SlideSeconds;
        var x = IsAbove ? Outside * (1 - 2 * way) : Outside * MathF.Max(1 - way, 0);
        slice.LocalScale = new Vector2(side, 1);
        slice.LocalPosition = new Vector2(side * x, (IsAbove ? 2.5f : 0.5f) * Step);
        stick.ActiveSelf = Kind == DemoSlice.Plain;
        stick.LocalPosition = stick.LocalPosition with { X = PimbrelCarpet.StickPlace.X * Unit + Outside * Math.Clamp((way - 1) * 3, 0, 1) };
        fade.Alpha = Kind == DemoSlice.Fading && sinceLanding == 0 ? Math.Clamp(1 - (time - clip.SlideSeconds * 0.4f) / FadeSeconds, 0, 1) : 1;
    }
}
