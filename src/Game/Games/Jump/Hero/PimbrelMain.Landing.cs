namespace PimbrelJump;

public sealed partial class PimbrelMain
{
    public bool isLanding;

    /// <summary>Applies the outcome of a landing: moves the camera up and may win a challenge, or counts a spent shield.</summary>
    public void LandingSuccessful(PimbrelCarpet slice)
    {
        if (isLanding) return;
        isLanding = true;
        Land(slice);
        isLanding = false;
    }

    void Land(PimbrelCarpet slice)
    {
        Game.checkIfReviveInModeChallenge = false;
        var isSameSlice = slice.Owner == Game.oldCarpet;
        if (!Game.isShield) StopMove();
        else if (slice.GetOrNull<TrapController>() != null)
        {
            Game.isShield = false;
            return;
        }
        if (isSameSlice) return;
        if (Game.isShield && !ScoreController.Instance!.shield.ActiveSelf) CountSpentShield();
        else
        {
            Game.oldCarpet = slice.Owner;
            CameraFollowController.Instance!.MoveUpperOneTime(1, CameraFollowController.Instance.moveTime);
            if (Game.IsEndOfChallenge(slice))
            {
                Game.Run(Game.Win());
                LineScore.Instance.OrNull()?.Win();
            }
        }
        animator.SetTrigger("Bounce");
    }

    static void CountSpentShield()
    {
        Game.isShield = false;
        global::PimbrelMain.Manager.Instance.ShieldCount++;
        DataMissionGet.Count(EMission.Game_Jump_GetShield);
    }
}
