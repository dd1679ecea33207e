/// <summary>The results of one try.</summary>
sealed record Outcome(string Case, string Player, List<Finding> Findings);
