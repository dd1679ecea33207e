// Chains of merges.
public partial class AdventureMode
{
    const int PointsForLink = 25;

    readonly List<ComboSequence> listCombo = [];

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
        var bonus = combo.count * PointsForLink;
        if (hasScoreCount) underWay++;
        levelModeScreen.SetCombo(combo.count, bonus, () =>
        {
            if (!hasScoreCount) return;
            underWay--;
            if (IsOver || !IsCurrent) return;
            score += bonus;
            levelModeScreen.UpdateScoreCount(score);
            IfMissionComplete();
        });
    }
}
