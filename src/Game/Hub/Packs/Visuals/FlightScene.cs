/*
 * Registers a scene that puts the three reward animations on one canvas, with a button to replay
 * each. The reward and the star fly to the same trophy, and the bonus time appears in place.
 */
using duzero.sdk;

namespace Snarvel;

/// <summary>A test scene with a button for each reward animation, opened with "--open flights".</summary>
static class FlightScene
{
    public static void Register() => Scenes.Register("flights", Build);

    static void Build() => UiBuilding.NewCanvas("Flights", 0, canvas =>
    {
        SoundObjects.Build();
        canvas.UiFill("Background").Picture("art/hub/backgrounds/tab-games");
        var target = canvas.Ui("Goal", 360, 780, 150, 150).Picture("art/ui/icon-trophy");
        var buttons = canvas.Ui("Buttons", 0, -700, 1000, 160).Row(20);
        var reward = canvas.UiFill("Rewards").AddRewardFlight();
        var star = canvas.AddStarFlight(new Vector2(0, -300), target);
        var bonus = canvas.AddBonusTime();
        // AddRewardFlight makes the layer itself the target, so the real one has to be set before
        // the first flight.
        reward.targetPosition = target;

        AddButton(buttons, "Reward", button => reward.Visual(new(new(RES_type.TICKET), 5), button));
        AddButton(buttons, "Star", _ => star.VisualFly(target, null));
        AddButton(buttons, "Bonus", _ => bonus.SetBonusTime(30, null));
    });

    /// <summary>
    /// Passes the button to the action, because the reward flight starts at its centre.
    /// </summary>
    static void AddButton(SceneObject buttons, string name, Action<SceneObject> show)
    {
        var button = buttons.Ui(name, width: 310, height: 150).Picture("art/ui/button-lemon").Caption(name);
        button.OnTap(() => show(button));
    }
}
