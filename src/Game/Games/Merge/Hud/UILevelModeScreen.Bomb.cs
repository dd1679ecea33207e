public partial class UILevelModeScreen
{
    const float BombTime = 0.5f;

    /// <summary>Cloned for each bomb that flies.</summary>
    public SceneObject bombPref = null!;

    /// <summary>Throws a bomb at a position in the jar. The callback runs when it arrives.</summary>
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
