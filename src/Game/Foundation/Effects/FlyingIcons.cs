/// <summary>The icons that a fly effect holds: the children of its object, each in one flight at a time.</summary>
sealed class FlyingIcons(SceneObject holder)
{
    /// <summary>Takes up to a number of icons that don't fly now.</summary>
    public List<SceneObject> Take(int most)
    {
        var free = new List<SceneObject>();
        foreach (var icon in holder.Children)
            if (free.Count < most && !icon.ActiveSelf && icon.Get<Image>() != null)
                free.Add(icon);
        return free;
    }

    public static void Show(SceneObject icon, Sprite? sprite, Vector2 place, float scale)
    {
        icon.ActiveSelf = true;
        icon.Get<Image>()!.Sprite = sprite;
        icon.Position = place;
        icon.LocalScale = new Vector2(scale);
        icon.LocalRotation = 0;
        icon.Get<Trail>()?.Clear();
    }

    public void HideAll()
    {
        foreach (var icon in holder.Children)
            if (icon.Get<Image>() != null)
                icon.ActiveSelf = false;
    }
}
