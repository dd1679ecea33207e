/// <summary>The level that unlocks each feature.</summary>
public class FeatureConfigSO
{
    public FeatureInfo[] config = [];
}
