namespace PimrbelTutorial;

// The dark overlay and the hand.
public sealed partial class TutorialManager
{
    public void OnBlackImg(SceneObject blackImg, Action<SceneObject> btnPlayOnAction)
    {
        blackImg.ActiveSelf = true;
        FellAphaImg(blackImg.Get<Image>(), true);
        RotateBackAndForth(_handClick, _positonHandClickPlay);
        btnPlayOnAction(_BtnPlayGame);
    }

    public void ActiveButtonPlayGame(SceneObject otherGameOnActive, bool condition) => otherGameOnActive.ActiveSelf = condition;

    /// <summary>Fades the overlay in or out.</summary>
    public void FellAphaImg(Image otherImg, bool active)
    {
        var (from, to) = active ? (0f, OverlayAlpha) : (1f, 0f);
        Tweening.Value(from, to, timeFellImg, alpha => otherImg.Tint = otherImg.Tint.WithAlpha(alpha), otherImg.Owner);
        otherImg.Tint = otherImg.Tint.WithAlpha(from);
    }

    /// <summary>Rocks the hand back and forth over an object in an endless loop.</summary>
    public void RotateBackAndForth(SceneObject other, SceneObject otherPosition)
    {
        Tweens.Kill(other);
        other.Position = otherPosition.Position;
        other.LocalRotation = 0;
        other.RotateBy(rotationHand, timeRotation).PingPong();
    }

    void PointAt(SceneObject copy, SceneObject target)
    {
        foreach (var part in (SceneObject[])[_blackImg, copy, _handClick]) part.ActiveSelf = true;
        FellAphaImg(_blackImg.Get<Image>(), true);
        RotateBackAndForth(_handClick, target);
    }

    /// <summary>Moves the hand to a marker in the popup that has just opened.</summary>
    SceneObject MoveHandTo(string marker)
    {
        var target = Scenes.FindObject(marker);
        if (target == null) Log.Info("not found");
        _handClick.SetParent(target ?? Owner.Root, keepWorldTransform: false);
        _handClick.LocalPosition = Vector2.Zero;
        _handClick.LocalScale = new Vector2(ScaleInPopup);
        return target ?? Owner.Root;
    }

    /// <summary>Moves the hand back to the guide, because the popup's content may soon be destroyed.</summary>
    void ReturnHand()
    {
        _handClick.SetParent(Owner);
        _handClick.LocalScale = Vector2.One;
    }

    static void Hide(params SceneObject[] parts)
    {
        foreach (var part in parts) part.ActiveSelf = false;
    }
}
