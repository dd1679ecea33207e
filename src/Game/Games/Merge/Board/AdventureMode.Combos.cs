// Chains of merges.
public partial class AdventureMode
{
    const int PointsForLink = 25;

    readonly List<ComboSequence> listCombo = [];

    /// <summary>Points of ended chains on their way to the score.</summary>
    int flyingBonus;

    /// <summary>With those of the chains that still go on.</summary>
    int BonusToCome => hasScoreCount ? flyingBonus + listCombo.Sum(static combo => BonusOf(combo)) : 0;

    static int BonusOf(ComboSequence combo) => combo.count > 1 ? combo.count * PointsForLink : 0;

    ComboSequence? GetComboSequence(Fruit fruit) => listCombo.Find(combo => combo.fruit == fruit);

    ComboSequence CreateCombo(Fruit f)
    {
        var combo = new ComboSequence(f, EndCombo);
        listCombo.Add(combo);
        return combo;
    }

    void UpdateCombos()
    {
        for (var i = listCombo.Count - 1; i >= 0; i--) listCombo[i].UpdateCombo(Time.Delta);
    }

    void EndCombo(ComboSequence combo)
    {
        listCombo.Remove(combo);
        if (combo.count <= 1) return;
        var bonus = BonusOf(combo);
        flyingBonus += bonus;
        levelModeScreen.SetCombo(combo.count, bonus, () =>
        {
            flyingBonus -= bonus;
            if (!hasScoreCount || IsOver || !IsCurrent) return;
            score += bonus;
            levelModeScreen.UpdateScoreCount(score);
            IfMissionComplete();
        });
    }
}
