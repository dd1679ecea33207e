using Games;

namespace PimbrelJump;

/// <summary>Layout of a challenge's offer: a demonstration, the prizes, and buttons to play or decline.</summary>
static class ChallengeLayout
{
    static readonly Vector2 stageSize = new(760, 560);

    public static UIpopupChallenge Build(SceneObject layer)
    {
        var popup = layer.Ui("Challenge");
        popup.ActiveSelf = false;
        var window = popup.Window("challenge_title", 920, 1420, frame: "popup-2", ribbon: "ribbon-tangerine").DelayTaps();
        var (map, demo) = BuildStage(window.Ui("Stage", 0, 275, stageSize.X, stageSize.Y));
        var text = window.Ui("Words", 0, -55, 760, 98).TextByKey("challenge_text", 42, wrap: true, bold: false);
        var prizes = window.Ui("Prizes", 0, -190, 700, 170).Row(60);
        var hammer = AddPrize(prizes, "Hammer", "icon-hammer");
        var ticket = AddPrize(prizes, "Ticket", "icon-ticket");
        var play = window.ClickButton("PlayChallenge", 0, -380, 560, 180, "lemon", "play", "icon-play");
        var exit = window.TextButton("NoThanks", -540, "no_thanks").UseForBackKey();

        return popup.Add(new UIpopupChallenge
        {
            playChallenge = play,
            exitChallenge = exit,
            demoText = text.Get<Label>(),
            titleText = window.Title(),
            hammer = hammer,
            hammerCount = hammer.AmountOf(),
            ticket = ticket,
            ticketCount = ticket.AmountOf(),
            backGround = window.Get<Image>(),
            thumbnailMap = map,
            _videoPlayer = demo,
        });
    }

    static SceneObject AddPrize(SceneObject row, string name, string icon)
    {
        var prize = row.Ui(name, width: 270, height: 160);
        prize.Ui("Icon", -62, 0, 150, 150).Picture("art/ui/" + icon);
        prize.Ui("Amount", 72, 0, 130, 100).Text("", 72, Color.White, outline: 9);
        return prize;
    }

    static (Image Map, ChallengeDemo Demo) BuildStage(SceneObject stage)
    {
        const float mapHeightRatio = 5420f / 1080;
        const int sliceCount = 5;
        const float stickScale = 0.78f;
        var sliceSize = new Vector2(450, 145) * (ChallengeDemo.PixelsPerUnit / World.PixelsPerUnit);
        var heroSize = new Vector2(440, 460) * (0.4f * ChallengeDemo.PixelsPerUnit / World.PixelsPerUnit);

        stage.Add(new Mask { CornerRadius = 44 });
        var map = stage.Ui("Map", 0, 0, stageSize.X, stageSize.X * mapHeightRatio, new Vector2(0.5f, 0), new Vector2(0.5f, 0))
            .Picture("art/jump/background-moon");
        var tower = stage.Ui("Tower", 0, ChallengeDemo.FloorY, 0, 0);
        var cakes = new List<RigRenderer>();
        for (var i = sliceCount; i > 0; i--) cakes.Add(AddSlice(tower, -(i - 0.5f) * ChallengeDemo.SliceHeight));

        var movingSlice = tower.Ui("Moving", 0, 0, 0, 0);
        var stick = movingSlice.Ui("Stick", 0, 0, 0, 0);
        stick.Ui("Rod", 0, 4, 400 * stickScale, 130 * stickScale).Picture("art/jump/stick");
        cakes.Add(AddSlice(movingSlice, 0));

        var hero = tower.Ui("Hero", 0, 0, heroSize.X, heroSize.Y, pivot: new Vector2(0.5f, 0.02f)).Figure("art/hero/hero")
            .Get<RigRenderer>();
        var hand = stage.Ui("Hand", 312, -214, 118, 129).Figure("art/ui/hand").Get<RigRenderer>();
        foreach (var rig in cakes.Append(hero).Append(hand)) rig.Unscaled = true;
        var demo = stage.Add(new ChallengeDemo
        {
            tower = tower,
            slice = movingSlice,
            stick = stick,
            hero = hero,
            hand = hand,
            cakes = cakes,
        });
        return (map.Get<Image>(), demo);

        RigRenderer AddSlice(SceneObject parent, float y) =>
            parent.Ui("Slice", 0, y, sliceSize.X, sliceSize.Y).Figure("art/jump/slice").Get<RigRenderer>();
    }
}
