namespace Fazzle;

/// <summary>
/// A door with a hole at the height of its note. Its object's position is the centre of the round sign with the note's name.
/// </summary>
public sealed class Door : Component
{
    static readonly string[] notes = ["Do", "Re", "Mi", "Fa", "So", "La", "Si"];

    /// <summary>Above this height, the timer and the hearts would cover the note's name.</summary>
    static readonly float maxTextY = LevelBuilding.AtPixel(0, 250).Y;

    public required SpriteRenderer hole, door;
    public required Label text;

    /// <summary>Height of the hole in slots.</summary>
    public required int position;

    /// <summary>Sorting order; a higher one is drawn on top.</summary>
    public required int order;

    /// <summary>The ball as it is seen through the hole once it is behind the door.</summary>
    public required SceneObject view;

    public static string NameOf(int position) => notes[position - 1];

    protected override void OnLateFrame() => text.IsOn = text.Owner.Position.Y < maxTextY;

    /// <summary>Plays the door's note and fades the door out, once the ball has passed through.</summary>
    internal void Pass()
    {
        const float secondsToFade = 0.45f;
        view.ActiveSelf = true;
        RaiseName();
        SoundManager.Instance.PlaySFX($"jumpSoundPerfect{position}");
        var fade = Owner.Add<Group>();
        Tweening.Value(1, 0, secondsToFade, a => fade.Alpha = a, Owner).Delay(secondsToFade / 2).OnDone(() => Owner.ActiveSelf = false);
    }

    void RaiseName()
    {
        const float height = 1.3f, seconds = 0.9f, secondsToFade = 0.25f;
        var name = text.Owner;
        name.Parent = Owner.Parent!.Parent;
        name.Position = hole.Owner.Position + new Vector2(0, 0.7f);
        text.Style = new TextStyle { Size = 120, Outline = 14 };
        text.Tint = Color.White;
        text.SortingOrder = 1000;
        name.MoveYTo(name.Position.Y + height, seconds).Ease(Ease.OutQuad).OnDone(name.Destroy);
        Tweening.Value(1, 0, secondsToFade, a => text.Tint = Color.White.WithAlpha(a), name).Delay(seconds - secondsToFade);
        name.ScaleTo(1.25f, seconds / 3).Ease(Ease.OutBack);
    }
}
