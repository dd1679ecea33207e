/// <summary>Counts the bugs that are still to be collected. Nothing in the game uses this.</summary>
public sealed class BugMission : Component
{
    const float CountDelay = 1;

    public List<BugRequirement> requiredBugs = [];
    public required SceneObject bugMissionPreb, bugMissionContainer;

    protected override void OnStart() => StartUI(bugMissionPreb, bugMissionContainer);

    /// <summary>Creates a row for each bug, with its icon and the number still missing.</summary>
    public void StartUI(SceneObject template, SceneObject container)
    {
        foreach (var requirement in requiredBugs)
        {
            var row = template.Clone(container);
            row.ActiveSelf = true;
            row.Children[0].Get<Image>().Sprite = requirement.Icon;
            requirement.requiredAmountText = row.Children[1].Get<Label>();
            UpdateUI(requirement);
        }
    }

    public void CollectBug(BugTypes bugType)
    {
        foreach (var requirement in requiredBugs.Where(requirement => requirement.bugType == bugType && requirement.requiredAmount > 0))
        {
            requirement.requiredAmount--;
            Tweening.Call(CountDelay, () => UpdateUI(requirement), Owner);
        }
        if (CheckMissionCompletion()) Log.Info("Bug Collect Complete!!");
    }

    public bool CheckMissionCompletion() => requiredBugs.TrueForAll(static requirement => requirement.requiredAmount < 1);

    static void UpdateUI(BugRequirement requirement) => requirement.requiredAmountText?.SetValue(requirement.requiredAmount);

    public sealed class BugRequirement
    {
        public BugTypes bugType;
        public Sprite? Icon;
        public int requiredAmount;
        public Label? requiredAmountText;
    }
}
