namespace Fazzle;

sealed class NailGameLevel : DataMiniGame
{
    /// <summary>How far a good hit drives the nail, in units; the way to the mark is 0.73.</summary>
    public float depth = 0.08f;

    /// <summary>How far the nail sways, and the seconds of a whole swing.</summary>
    public float degrees = 22, seconds = 2.4f;

    /// <summary>The share of a second, quicker sway that makes the first hard to foresee.</summary>
    public float unrest;

    /// <summary>It jumps aside after each good blow.</summary>
    public bool isShy;

    /// <summary>Units a second that the wood presses the nail out again.</summary>
    public float rise;
}
