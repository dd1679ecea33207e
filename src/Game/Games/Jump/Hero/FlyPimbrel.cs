namespace PimbrelJump;

/// <summary>What carries the hero.</summary>
public enum FlyPimbrel { NONE, PELICAN, CAPE }
