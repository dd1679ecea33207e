namespace PimbrelJump;

/// <summary>Configures how the next slice of a stealth run hides.</summary>
public sealed class SetUpMatStealth : Component
{
    public void SelectionChallengeMapStealToLevel(LevelConfig currentLevel, GroupCoffigStealth getValueMapSteal, int index)
    {
        var slices = currentLevel switch
        {
            LevelConfig.EASY => getValueMapSteal.Easy,
            LevelConfig.MEDIUM => getValueMapSteal.medium,
            LevelConfig.DIFFICULT => getValueMapSteal.difficult,
            LevelConfig.EASYREVIVE => getValueMapSteal.easyRevive,
            _ => null,
        };
        if (slices != null) SetUpSteal(slices, index);
    }

    public void SetUpSteal(LevelMapMagic setMapSteal, int indexConfiglevelCarpet)
    {
        var slice = setMapSteal.time.ElementAtOrDefault(indexConfiglevelCarpet);
        var fades = slice is { dispappear.choose: true };
        var crosses = !fades && slice is { dispappearUpper.choose: true };
        var factory = SpawnFactory.Instance!;
        factory._fade = fades;
        factory.fadeUpper = crosses;
        factory._apper = (fades || crosses) && slice!.dispappear.chooseFadeOut;
        if (!fades && !crosses) return;
        var fade = fades ? slice!.dispappear : slice!.dispappearUpper;
        SpawnCarpet.Instance!.fadeTime = fade.fadeTime;
        SpawnCarpet.Instance.fadeDuration = fade.fadeDuration;
    }
}
