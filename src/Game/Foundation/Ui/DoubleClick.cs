/// <summary>The moment after a button led somewhere: its second click may still come, and isn't meant for what it meets there.</summary>
public struct DoubleClick
{
    const float Longest = 0.4f;

    double end;

    public readonly bool MayCome => Time.RealNow < end;

    public void Await() => end = Time.RealNow + Longest;
}
