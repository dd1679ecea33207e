using Hub;

/// <summary>Checks the state that the hub must be in whenever nothing covers it, wherever the player came from.</summary>
static class HubCheck
{
    /// <summary>Returns what is wrong; null if nothing is, or if the hub is covered.</summary>
    public static string? FindFault()
    {
        var hub = PimbrelMain.UIManager.Instance!;
        if (IsCovered(hub)) return null;

        var tab = hub.mainButtons[hub.currentIDPanel].popup;
        var visible = hub.mainButtons.Where(static b => b.popup.IsActive).Select(static b => b.popup).ToArray();
        var isOnlyTabVisible = visible.Length == 1 && visible[0] == tab;
        if (!isOnlyTabVisible || Math.Abs(tab.Rect.AnchoredPosition.X) > 1)
            return $"{tab} is current, but {string.Join<SceneObject>(", ", visible)} shown";

        if (hub.checkTabMinigames != (hub.currentIDPanel == PimbrelMain.UIManager.GamesTab)) return "games would return to the wrong tab";
        if (!hub.homeUI.selectionGame.checkClickOne) return "Play doesn't respond";
        if (Time.Scale != 1 || Physics.Gravity != Physics.NormalGravity)
            return $"the time scale is {Time.Scale}, and gravity {Physics.Gravity}";
        if (Camera.Main is not { HalfHeight: HubScene.CameraHalfHeight } camera || camera.Owner.Position != Vector2.Zero)
            return "the camera is displaced";

        var music = Scenes.FindAll<AudioSource>().FindAll(static source => source is { IsPlaying: true, Loop: true })
            .ConvertAll(static source => source.Clip?.Name);
        if (SoundManager.Instance.onMusic && music is not ["BGMain"]) return "wrong music: " + string.Join(", ", music);
        return null;
    }

    static bool IsCovered(PimbrelMain.UIManager hub) =>
        HubPlayer.IsInGame || hub.loading.Owner.IsActive || PopupRoot.Top != null || hub.claimGift.Owner.IsActive
            || hub._viewOldChapterScrolView.ActiveSelf || Pimbrel.BuildManager.Instance!.isBuilding
            || Scenes.Find<Simulator.FullScreenAd>() is { IsLive: true };
}
