/// <summary>One goal: its icon and how many are still missing.</summary>
public sealed class UIRequireDisplay : Component
{
    const float BumpScale = 1.5f, BumpTime = 0.2f, CelebrateTime = 1.2f;

    public required Image iconMission;
    public required Label requireAmount;
    public required SceneObject completeMark;

    /// <summary>Light that rotates behind a goal that has just been met.</summary>
    public required SceneObject glowObj;

    /// <summary>Whether the goal is met and has been celebrated.</summary>
    public bool animated;

    int previousAmount;

    public MissionRequire? missionRequire { get; private set; }

    /// <summary>Shows goals in the existing displays, and clones the prototype if there are too few.</summary>
    public static void Fill(List<UIRequireDisplay> displays, UIRequireDisplay prototype, SceneObject holder, MissionRequire[] goals)
    {
        while (displays.Count < goals.Length) displays.Add(prototype.Owner.Clone(holder).Get<UIRequireDisplay>());
        for (var i = 0; i < displays.Count; i++)
        {
            if (i < goals.Length) displays[i].SetInfo(goals[i]);
            else displays[i].SetActive(false);
        }
    }

    public void SetActive(bool isShown) => Owner.ActiveSelf = isShown;

    public void SetInfo(MissionRequire require)
    {
        missionRequire = require;
        SetActive(true);
        iconMission.Sprite = DataManager.Instance?.itemObjectContainer.GetItemObject(require.itemID, require.itemType)?.icon;
        var isMet = require.requireAmount < 1;
        requireAmount.SetValue(require.requireAmount);
        requireAmount.Owner.ActiveSelf = !isMet;
        completeMark.ActiveSelf = isMet;
        if (isMet && !animated) Celebrate();
        else if (!isMet && require.requireAmount != previousAmount) Pulse(BumpTime);
        animated = isMet;
        previousAmount = require.requireAmount;
    }

    protected override void OnDisable()
    {
        Tweens.Kill(this);
        Owner.LocalScale = Vector2.One;
        glowObj.ActiveSelf = false;
    }

    void Celebrate()
    {
        glowObj.ActiveSelf = true;
        glowObj.Spin(4).Unscaled().Id(this);
        Pulse(CelebrateTime).OnDone(() => glowObj.ActiveSelf = false);
    }

    /// <summary>Scales the goal up over the given time, then quickly back.</summary>
    Tween Pulse(float time)
    {
        Tweens.Kill(Owner);
        Owner.LocalScale = Vector2.One;
        return new Sequence(Owner).Append(Owner.ScaleTo(BumpScale, time)).Append(Owner.ScaleTo(1, BumpTime)).Id(this);
    }
}
