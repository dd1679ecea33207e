namespace PimbrelJump;

/// <summary>
/// The style of a challenge's offer: the popup's frame, the map on its stage, the title's outline, and the demonstration.
/// </summary>
sealed record ChallengeStyle(string TitleKey, string Frame, string Map, Color OutlineColor, DemoClip? Demo = null)
{
    static readonly DemoClip stealth = new("skin-magic", SlideSeconds: 1.15f, TapBeforeArrival: 0.5f, JumpSpeed: 7, Gravity: 19.62f,
        [DemoSlice.Plain, DemoSlice.Fading, DemoSlice.Above, DemoSlice.Fading]);

    static readonly DemoClip moon = new("skin-moon", SlideSeconds: 1.4f, TapBeforeArrival: 0.9f, JumpSpeed: 2.8f, Gravity: 3.924f,
        [DemoSlice.Plain, DemoSlice.Plain]);

    public static ChallengeStyle Of(ChallengeMap map) => map switch
    {
        ChallengeMap.Stealth => new("challenge_stealth", "popup-4", "magic", Color.Bytes(142, 47, 85), stealth),
        ChallengeMap.Moon => new("challenge_moon", "popup-2", "moon", Color.Bytes(140, 35, 53), moon),
        ChallengeMap.Stone => new("challenge_title", "popup-3", "universe", Color.Bytes(74, 42, 182)),
        _ => new("challenge_title", "popup-1", "kitchen", Color.Bytes(140, 35, 53)),
    };
}
