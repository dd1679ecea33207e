namespace duzero.sdk;

// Applies different gaps and network orders for a range of sessions or play time.
public sealed partial class AdsHelper
{
    int specialStartCurr, specialEndCurr;
    bool isApplySpec;

    /// <summary>Current gap between two interstitials, in milliseconds.</summary>
    int fullDeltalTimeCurr;

    /// <summary>
    /// Applies the condition that currently holds, or restores the normal network orders after one has ended. Returns whether the
    /// orders have changed. <paramref name="isForceNew"/> applies a condition's orders again, as the settings may have changed.
    /// </summary>
    bool checkSpecialCon(bool isForceNew)
    {
        if (isForceNew)
        {
            specialStartCurr = 0;
            specialEndCurr = 0;
        }
        var wasApplied = isApplySpec;
        isApplySpec = false;
        fullDeltalTimeCurr = currConfig.fullDeltatime;
        var measure = currConfig.specialType == 0 ? Sessions : SDKManager.Instance?.totalTimePlayGame ?? 0;
        var condition = currConfig.listSpecialShow.Find(item => item.startCon <= measure && measure < item.endCon);
        var isChanged = condition != null && ApplySpecial(condition);
        if (!wasApplied || isApplySpec) return isChanged;
        currConfig.parSerStepFull(currConfig.stepShowFull);
        currConfig.parSerStepGift(currConfig.stepShowGift);
        return true;
    }

    bool ApplySpecial(SpecialConditionShow condition)
    {
        var isNew = condition.startCon != specialStartCurr || condition.endCon != specialEndCurr;
        specialStartCurr = condition.startCon;
        specialEndCurr = condition.endCon;
        if (condition.deltal4Show > 1) fullDeltalTimeCurr = condition.deltal4Show;
        var hasFull = condition.stepFull.Length > 3;
        var hasGift = condition.stepGift.Length > 3;
        isApplySpec = hasFull || hasGift;
        if (!isNew) return false;
        if (hasFull) currConfig.parSerStepFull(condition.stepFull);
        if (hasGift) currConfig.parSerStepGift(condition.stepGift);
        return isApplySpec;
    }

    /// <summary>Updates the gap and the network orders at the end of a level.</summary>
    public void checkChangeSpecialCon()
    {
        if (checkSpecialCon(isForceNew: false)) RebuildOrders();
    }
}
