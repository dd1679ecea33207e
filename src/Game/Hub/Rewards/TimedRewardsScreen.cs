using PimbrelMain;

/// <summary>Layout of the timed rewards. The component must work while its popup is hidden, so it stands on an object of its own.</summary>
public static class TimedRewardsScreen
{
    public static RewardTime Build(SceneObject popups)
    {
        var holder = popups.UiFill("TimedRewards");
        holder.HubPopup("Popup", "timed_title", 900, 1240, null);
        return holder.Add<RewardTime>();
    }
}
