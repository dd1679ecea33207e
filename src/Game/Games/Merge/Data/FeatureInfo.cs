/// <summary>A feature and the level that unlocks it.</summary>
public struct FeatureInfo
{
    public EFeature feature;
    public int levelUnlock;
}
