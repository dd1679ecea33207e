// Combos and their bonus points.
public sealed partial class AdventureMode
{
    const int BonusPerMerge = 25;

    readonly List<ComboSequence> listCombo = [];

    /// <summary>Points of finished combos that are still flying to the score.</summary>
    int flyingBonus;

    /// <summary>All combo points that aren't in the score yet, including those of running combos.</summary>
    int PendingBonus
    {
        get
        {
            if (!hasScoreCount) return 0;
            var points = flyingBonus;
            foreach (var combo in listCombo) points += BonusOf(combo);
            return points;
        }
    }

    static int BonusOf(ComboSequence combo) => combo.count > 1 ? combo.count * BonusPerMerge : 0;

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
