namespace Simulator;

/// <summary>The "store" member of the script.</summary>
public sealed class StoreScript
{
    public StoreRule[] Rules = [];
    public StoreReply Connect, Products, Purchases;
    public double AnswerSeconds = 0.3;

    /// <summary>Products, by the game's names, that the store doesn't have.</summary>
    public string[] Missing = [];

    /// <summary>When someone who chose to pay later does; below 0 he never does.</summary>
    public double PayLaterSeconds = 20;

    /// <summary>A subscription goes on after its period, as its offer says; without it, as for someone who has cancelled it.</summary>
    public bool Renews = true;

    /// <summary>Whether receipts are marked as those of test purchases.</summary>
    public bool IsTest;

    internal StoreRule RuleFor(string product) => Array.Find(Rules, rule => rule.Product == "*" || rule.Product == product) ?? new();
}
