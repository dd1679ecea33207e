public partial class UILevelModeScreen
{
    const float BombTime = 0.5f;

    /// <summary>The picture that flies.</summary>
    public SceneObject bombPref = null!;

    /// <summary>Throws a bomb at a place in the jar; the action is the explosion.</summary>
    public void BombVisual(Vector2 fruitPosition, Action action)
    {
        var target = Canvas.FromScreen(CameraManager.Instance!.mainCamera.ToScreen(fruitPosition));
        var bomb = bombPref.Clone(flights);
        bomb.Position = boosterPanel.GetBoosterButton(EBoosterType.BOMB)!.Owner.Position;
        bomb.LocalScale = new Vector2(3);
        bomb.ActiveSelf = true;
        bomb.ScaleTo(0.5f, BombTime).Id(this);
        bomb.RotateBy(-360, BombTime).Ease(Ease.Linear).Id(this);
        bomb.FollowPath([(bomb.Position + target) / 2, target], BombTime).Id(this).OnDone(() =>
        {
            bomb.Destroy();
            action();
        });
    }
}
