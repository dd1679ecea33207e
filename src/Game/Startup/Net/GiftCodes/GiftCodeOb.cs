namespace Myapi;

/// <summary>What a gift code is worth.</summary>
public sealed class GiftCodeOb
{
    public string message = "";
    public List<GiftCodeRewardOb> rewards = [];
    public int status;
}
