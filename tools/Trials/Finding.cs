/// <summary>One result of a try: a measured value, or how many times out of a total something happened.</summary>
/// <param name="Of">The total; 0 for a measured value.</param>
sealed record Finding(string Name, float Value, int Of);
