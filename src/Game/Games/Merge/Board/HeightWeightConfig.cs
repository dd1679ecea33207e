/// <summary>How likely each size comes next while the fruits don't reach a height.</summary>
public class HeightWeightConfig
{
    public float heightThreshold;
    public float[] weights = new float[5];
}
