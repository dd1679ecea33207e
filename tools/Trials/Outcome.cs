/// <summary>What one try showed.</summary>
sealed record Outcome(string Case, string Player, List<Finding> Findings);
