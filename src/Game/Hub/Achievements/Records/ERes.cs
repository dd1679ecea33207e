/// <summary>What a milestone pays.</summary>
public enum ERes { Star, Ticket }
