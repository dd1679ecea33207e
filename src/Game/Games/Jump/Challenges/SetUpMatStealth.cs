namespace PimbrelJump;

/// <summary>Tells the slice makers how the next slice of a stealth run hides.</summary>
public sealed class SetUpMatStealth : Component
{
    public void SelectionChallengeMapStealToLevel(LevelConfig currentLevel, GroupCoffigStealth getValueMapSteal, int index) { }
}
