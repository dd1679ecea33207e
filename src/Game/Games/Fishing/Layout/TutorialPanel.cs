using Games;

namespace Fishing;

/// <summary>Layout of the tutorial popup: two pictures explain the two halves of the game.</summary>
static class TutorialPanel
{
    public static UITutorial Build(SceneObject popups)
    {
        var popup = popups.Ui("Tutorial");
        popup.ActiveSelf = false;
        var window = popup.Window("fishing_tutorial", 900, 1180, frame: "popup-2", ribbon: "ribbon-sky");

        var catching = AddHalf(window, "Catch", 255, "fishing_tutorial_catch");
        var fish = catching.Ui("Fish", -190, -70, 150, 110).Figure("art/fishing/fish-clown", "swim");
        var hook = catching.Ui("Hook", -190, 90, 80, 86).Picture("art/fishing/hook");
        new Sequence(hook)
            .Append(hook.AnchorYTo(-40, 0.6f).Ease(Ease.InQuad))
            .Gap(0.15f)
            .Append(hook.AnchorYTo(90, 0.6f).Ease(Ease.OutQuad))
            .Join(fish.AnchorYTo(60, 0.6f).Ease(Ease.OutQuad))
            .Gap(0.7f)
            .Loops(-1).Unscaled();
        catching.Ui("Mine", 190, 0, 130, 134).Picture("art/fishing/mine");
        catching.Ui("No", 240, -50, 80, 80).Picture("art/ui/button-close");

        var slicing = AddHalf(window, "Slice", -145, "fishing_tutorial_slice");
        slicing.Ui("Front", 70, 10, 170, 190).Picture("art/fishing/fish-whale-cut-1").Get<Image>().KeepProportions = true;
        slicing.Ui("Rear", -90, -10, 170, 190).Picture("art/fishing/fish-whale-cut-2").Get<Image>().KeepProportions = true;
        slicing.Ui("Light", 0, 0, 280, 60).Picture("art/fishing/slash-trail").LocalRotation = 60;
        var hand = slicing.Ui("Hand", -130, -66, 120, 130).Figure("art/ui/hand");
        hand.AnchorTo(new Vector2(170, 60), 0.7f).Ease(Ease.InOutQuad).Loops(-1, LoopKind.Yoyo).Unscaled();

        var playButton = window.ClickButton("Go", 0, -440, 460, 150, "lemon", "play", "icon-play").UseForBackKey();
        return popup.Add(new UITutorial { skipTutorial = playButton, transform = popup.Growing() });
    }

    static SceneObject AddHalf(SceneObject window, string name, float y, string textKey)
    {
        var half = window.Ui(name, 0, y, 740, 380).Picture("art/ui/slot-normal");
        half.Ui("Words", 0, -122, 680, 100).TextByKey(textKey, 42, wrap: true, bold: false);
        return half.Ui("Picture", 0, 62, 700, 240);
    }
}
