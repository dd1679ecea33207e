namespace PimbrelJump;

/// <summary>The challenges, which are runs of a fixed length; only the first two are offered.</summary>
public enum ChallengeMap { Stealth, Moon, Stone, Home }
