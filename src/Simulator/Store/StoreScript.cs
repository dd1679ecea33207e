namespace Simulator;

/// <summary>The "store" member of the script.</summary>
public sealed class StoreScript
{
    public StoreRule[] Rules = [];
    public StoreReply Connect, Products, Purchases;
    public double AnswerSeconds = 0.3;

    /// <summary>Products, by the game's names, that the store doesn't have.</summary>
    public string[] Missing = [];

    /// <summary>Seconds until a player who chose to pay later does so; negative if they never do.</summary>
    public double PayLaterSeconds = 20;

    /// <summary>Whether subscriptions renew at the end of their period; if not, they end as if cancelled.</summary>
    public bool Renews = true;

    /// <summary>Whether receipts are marked as those of test purchases.</summary>
    public bool IsTest;

    internal StoreRule RuleFor(string product) => Array.Find(Rules, rule => rule.Product == "*" || rule.Product == product) ?? new();
}
