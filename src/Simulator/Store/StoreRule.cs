namespace Simulator;

/// <summary>Scripts the purchases of a product; the first rule that names it, or "*", applies.</summary>
public sealed class StoreRule
{
    /// <summary>The game's name for the product.</summary>
    public string Product = "*";
    public StoreAnswer Answer;

    /// <summary>How long the store takes to answer.</summary>
    public double Seconds = 0.3;
    public StoreReply Confirm;
}
