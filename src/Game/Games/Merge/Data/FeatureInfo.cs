public struct FeatureInfo
{
    public EFeature feature;
    public int levelUnlock;
}
