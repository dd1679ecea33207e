/// <summary>Counts the bugs that are still wanted.</summary>
public class BugMission : Component
{
    const float CountDelay = 1;

    public List<BugRequirement> requiredBugs = [];
    public SceneObject bugMissionPreb = null!, bugMissionContainer = null!;

    public class BugRequirement
    {
        public BugTypes bugType;
        public Sprite? Icon;
        public int requiredAmount;
        public Label requiredAmountText = null!;
    }

    protected override void OnStart() => StartUI(bugMissionPreb, bugMissionContainer);

    /// <summary>Creates a row for each bug, with its icon and the number still missing.</summary>
    public void StartUI(SceneObject template, SceneObject container)
    {
        foreach (var wanted in requiredBugs)
        {
            var row = template.Clone(container);
            row.ActiveSelf = true;
            row.Children[0].Get<Image>()!.Sprite = wanted.Icon;
            wanted.requiredAmountText = row.Children[1].Get<Label>()!;
            UpdateUI(wanted);
        }
    }

    public void CollectBug(BugTypes bugType)
    {
        foreach (var wanted in requiredBugs.Where(wanted => wanted.bugType == bugType && wanted.requiredAmount > 0))
        {
            wanted.requiredAmount--;
            Tweening.Call(CountDelay, () => UpdateUI(wanted), Owner);
        }
        if (CheckMissionCompletion()) Log.Info("Bug Collect Complete!!");
    }

    public bool CheckMissionCompletion() => requiredBugs.TrueForAll(static wanted => wanted.requiredAmount < 1);

    static void UpdateUI(BugRequirement wanted) => wanted.requiredAmountText.SetValue(wanted.requiredAmount);
}
