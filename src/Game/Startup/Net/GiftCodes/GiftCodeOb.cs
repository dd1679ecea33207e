namespace Myapi;

/// <summary>The rewards of a gift code.</summary>
public sealed class GiftCodeOb
{
    public string message = "";
    public List<GiftCodeRewardOb> rewards = [];
    public int status;
}
