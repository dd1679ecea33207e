/// <summary>The icons of a fly effect: the children of its object, each used by one flight at a time.</summary>
sealed class FlyingIcons(SceneObject holder)
{
    const float SmallestBow = 0.15f, LargestBow = 0.45f;

    /// <summary>Takes up to <paramref name="most"/> idle icons. They become active at once, still invisible, so that no other flight takes them.</summary>
    public List<SceneObject> Take(int most)
    {
        var taken = holder.Children.Where(static icon => !icon.ActiveSelf && icon.Get<Image>() != null).Take(most).ToList();
        foreach (var icon in taken) (icon.ActiveSelf, icon.LocalScale) = (true, Vector2.Zero);
        return taken;
    }

    public static void Show(SceneObject icon, Sprite? sprite, Vector2 place, float scale)
    {
        icon.Get<Image>()!.Sprite = sprite;
        icon.Position = place;
        icon.LocalScale = new Vector2(scale);
        icon.LocalRotation = 0;
    }

    /// <summary>Returns how far a flight curves to a random side, as a fraction of its length. It avoids curves that leave the screen.</summary>
    public static float BowBetween(Vector2 from, Vector2 to)
    {
        var bow = Dice.Between(SmallestBow, LargestBow);
        if (Dice.Shared.NextSingle() < 0.5f) bow = -bow;
        if (IsSeen(Bend(from, to, bow))) return bow;
        return IsSeen(Bend(from, to, -bow)) ? -bow : 0;
    }

    /// <summary>Returns the point at a fraction (0 to 1) of the curve between two points.</summary>
    public static Vector2 OnCurve(Vector2 from, Vector2 to, float bow, float share)
    {
        var bend = Bend(from, to, bow);
        return Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, to, share), share);
    }

    static Vector2 Bend(Vector2 from, Vector2 to, float bow) => (from + to) / 2 + new Vector2(from.Y - to.Y, to.X - from.X) * bow;

    static bool IsSeen(Vector2 place) => Box.Around(Vector2.Zero, Canvas.Size).Contains(place);

    public void HideAll()
    {
        foreach (var icon in holder.Children)
            if (icon.Get<Image>() != null)
                icon.ActiveSelf = false;
    }
}
