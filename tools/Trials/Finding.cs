/// <summary>One thing that a try showed: a figure, or how often something happened of so many times.</summary>
sealed record Finding(string Name, float Value, int Of);
