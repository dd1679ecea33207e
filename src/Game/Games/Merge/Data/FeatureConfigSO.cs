/// <summary>From which level on each feature is there.</summary>
public class FeatureConfigSO
{
    public FeatureInfo[] config = [];
}
