using System.Numerics;
using duzero.sdk;
using Simulator;

namespace Game.Tests;

public sealed class BoardTests
{
    static void MakeTemplate<T>(string path) where T : BaseAdCanvasObject, new() => Templates.Register(path, board =>
    {
        var holder = SceneObject.Build("holder", board, o => o.LocalScale = new(2));
        var face = new SceneObject("face", holder).Add<SpriteRenderer>();
        var fallback = new SceneObject("default", holder).Add<SpriteRenderer>();
        var frame = SceneObject.Build("frame", board, o => o.LocalPosition = new(0, 3));
        board.Add(new T { listAdInfo = [new BaseAdInfo { mesh = face, defaultMesh = fallback }], listObBoard = [frame] });
    });

    [Fact]
    public void Ad_boards_are_reused_and_follow_their_target()
    {
        using var host = new HeadlessHost();
        Simulation.Install();
        MakeTemplate<GoogleObject>("board");
        var service = new SceneObject("service").Add<GoogleHelper>(s => s.AdsPrefabs[AdCanvasSize.Size6x5] = "board");
        var target = new SceneObject("target");

        var board = GetAd()!;
        Assert.Null(GetAd());
        host.Step();
        target.Position = new(0, 15);
        host.Run(1);
        Assert.Equal(7.5f, board.Owner.Position.Y, 0.2f);
        host.Run(2);
        Assert.Equal(15, board.Owner.Position.Y, 0.2f);

        service.freeAll();
        Assert.False(board.Owner.IsActive);
        Assert.Same(board, GetAd());

        BaseAdCanvasObject? GetAd() =>
            service.getAdsWithType(AdCanvasSize.Size32x5, "road", Vector2.Zero, Vector3.Zero, target, 0, isFloowY: true);
    }

    [Fact]
    public void A_board_without_an_ad_shows_its_default_image_or_is_hidden()
    {
        using var host = new HeadlessHost();
        Simulation.Install();
        MakeTemplate<GoogleObject>("hidden");
        MakeTemplate<GadsmeObject>("filled");

        var hidden = (GoogleObject)GetAd(new SceneObject("google").Add<GoogleHelper>(), "hidden");
        var filled = GetAd(new SceneObject("gadsme").Add<GadsmeHelper>(), "filled");
        Assert.False(IsVisible(hidden));
        Assert.True(IsVisible(filled));

        hidden.OnAdLoaded();
        hidden.setScaleAd(new(3, 1));
        hidden.showAds();
        Assert.True(IsVisible(hidden));
        Assert.Equal(new Vector2(6, 2), hidden.listAdInfo[0].mesh.Owner.Parent!.LocalScale);
        Assert.Equal(new Vector2(0, 3), hidden.listObBoard[0].LocalPosition);

        static BaseAdCanvasObject GetAd(BaseAdCanvas service, string template)
        {
            service.AdsPrefabs[AdCanvasSize.Size6x5] = template;
            return service.getAdsWithType(AdCanvasSize.Size6x5, "road", Vector2.Zero, Vector3.Zero, null, 0, isFloowY: false)!;
        }

        static bool IsVisible(BaseAdCanvasObject board) => board.listAdInfo[0].mesh.IsOn && board.listObBoard[0].ActiveSelf;
    }

    [Theory]
    [InlineData(255, false, false)]
    [InlineData(1, true, false)]
    [InlineData(16, false, true)]
    public void A_setting_decides_whether_a_tap_on_an_ad_board_blocks_app_open_ads(
        int switches, bool allowedAfterGoogle, bool allowedAfterGadsme)
    {
        using var host = new HeadlessHost(Simulation.Setup);
        host.Run(1);
        Prefs.SetInt("cf_adcanvas_click", switches);
        var phone = GameHelper.Instance!;

        Assert.Equal(allowedAfterGoogle, IsAllowedAfter(GoogleHelper.Instance!.onclickGoogle));
        Assert.Equal(allowedAfterGadsme, IsAllowedAfter(Scenes.Find<GadsmeHelper>()!.onclickGadsme));

        bool IsAllowedAfter(Action tap)
        {
            phone.isAlowShowAppOpenAd = true;
            tap();
            var isAllowed = phone.isAlowShowAppOpenAd;
            host.Run(3.7f);
            Assert.True(phone.isAlowShowAppOpenAd);
            return isAllowed;
        }
    }
}
