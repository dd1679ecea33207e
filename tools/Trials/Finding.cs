/// <summary>One result of a try: a measured value (Of is 0), or how many times out of a total something happened.</summary>
sealed record Finding(string Name, float Value, int Of);
