/// <summary>How likely each size is to come next while the pile is below a certain height.</summary>
public sealed class HeightWeightConfig
{
    public float heightThreshold;
    public float[] weights = new float[5];
}
