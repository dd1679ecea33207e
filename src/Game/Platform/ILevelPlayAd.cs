namespace Platform;

/// <summary>One ad of the mediation. A banner can be shown and hidden again; any other is used up by its show.</summary>
public interface ILevelPlayAd
{
    event Action<LevelPlayMoment, LevelPlayInfo>? Happened;

    void Load();
    void Show(string placement);
    void Hide();
    void Destroy();
}
