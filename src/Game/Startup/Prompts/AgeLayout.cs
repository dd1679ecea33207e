using duzero.sdk;

namespace Startup;

/// <summary>Layout of the age question: a number between two buttons that change it.</summary>
static class AgeLayout
{
    const int MinAge = 3, MaxAge = 99;

    public static void Build(SceneObject popup)
    {
        var window = popup.Window("age_title", 900, 900, frame: "popup-3", ribbon: "ribbon-grape");
        window.Ui("Words", 0, 225, 700, 70).TextByKey("age_text", 46);
        var number = window.Ui("Number", 0, 30, 300, 240).Picture("art/ui/panel-cream").UiFill("Text", 30).Text("---", 120);
        var younger = StepButton(window, "Younger", -285, "icon-minus");
        var older = StepButton(window, "Older", 285, "icon-plus");
        var confirm = window.TextButton("Confirm", 0, -270, 420, 150, "leaf", "confirm").Tappable();

        popup.Add(new ChooseAgeCtr
        {
            Agetxt = number.Get<Label>(),
            LeftBtn = younger,
            RightBtn = older,
            ConfirmBtn = confirm.Get<Button>(),
            minValue = MinAge,
            maxValue = MaxAge,
        });
        popup.Add(new WrapperChoiseAge { btClose = confirm.Get<Button>().UseForBackKey() });
    }

    static Button StepButton(SceneObject window, string name, float x, string icon) =>
        window.Ui(name, x, 30, 150, 150).Picture("art/ui/round-sky").Icon("art/ui/" + icon, 80, 0, 5).Tappable().Get<Button>();
}
