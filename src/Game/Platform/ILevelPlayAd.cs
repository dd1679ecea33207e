namespace Platform;

/// <summary>An ad from the mediation SDK. A banner can be hidden and shown again; any other ad can be shown only once.</summary>
public interface ILevelPlayAd
{
    event Action<LevelPlayEvent, LevelPlayInfo>? EventRaised;

    void Load();
    void Show(string placement);
    void Hide();
    void Destroy();
}
