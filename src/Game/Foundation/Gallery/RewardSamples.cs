namespace Foundation;

/// <summary>Icons that fly to their counters and from there to what is built.</summary>
static class RewardSamples
{
    const int Price = 5;

    public static void Build(SceneObject list, GalleryWallet wallet)
    {
        var panel = list.Section("Rewards", 640);
        var gift = panel.Ui("Gift", -240, 60, 380, 380);
        gift.UiFill("Rays", -40).Picture("art/ui/fx-rays").Add<lighting>();
        gift.UiFill("Box", 40).Figure("art/ui/gift", "Idle_5");
        panel.Sample("Tickets", -355, -215, () => wallet.Earn(1, 7, gift), "tangerine", 220);
        panel.Sample("Stars", -120, -215, () => wallet.Earn(2, 20, gift), "lemon", 220);

        var plot = panel.Ui("Plot", 250, 60, 300, 300).Picture("art/ui/slot-normal");
        var house = plot.UiFill("House", 24).Picture("art/hub/cards/chapter-1-task-3").Get<Image>();
        ShowPlan(house);
        var button = panel.Sample($"Build  {Price}", 250, -215, null, "leaf", 320).Get<Button>();
        button.Clicked += () => Build(wallet, button, plot, house);
    }

    /// <summary>Pays for the house and shows it as finished after the last icon has landed, or tops up a balance that is too low.</summary>
    static void Build(GalleryWallet wallet, Button button, SceneObject plot, Image house)
    {
        if (!wallet.Spend(0, Price, button.Owner, plot, Finish))
        {
            wallet.Earn(0, Price, plot);
            return;
        }
        button.SetInteractable(false);
        ShowPlan(house);

        void Finish()
        {
            house.Grey = 0;
            house.Tint = Color.White;
            house.Owner.PunchScale(0.15f, 0.5f, 4);
            button.SetInteractable(true);
        }
    }

    static void ShowPlan(Image house)
    {
        house.Grey = 1;
        house.Tint = Color.White.WithAlpha(0.45f);
    }
}
