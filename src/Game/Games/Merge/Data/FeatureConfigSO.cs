/// <summary>The level that unlocks each feature.</summary>
public sealed class FeatureConfigSO
{
    public FeatureInfo[] config = [];
}
