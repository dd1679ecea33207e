using duzero.sdk;

namespace PimbrelMain;

/// <summary>Root of the merge game, which has its own audio manager.</summary>
public sealed class MiniGame1() : BaseID(EGameGet.Game_Merge)
{
    protected override void OnStart()
    {
        var sound = SoundManager.Instance;
        AudioManager.Instance?.EnableMusic(sound.onMusic);
        AudioManager.Instance?.EnableSound(sound.onSound);
        GameHelper.ChangeSettingVibrate(sound.onVibrate);
        UIManager.Instance?.ShowAudioMinigame();
    }

    protected override void OnDestroy() => Tweens.Kill(this);
}
