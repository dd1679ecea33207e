namespace Game.Tests;

public sealed class BattlePassTests
{
    [Fact]
    public void A_battle_pass_is_stored_under_its_field_names_and_can_be_read_back()
    {
        var pass = new DB_BattlePass
        {
            timeActive = 60,
            db_Gift = [new() { require = 5, premiumGifts = new() { name = "all", data = [new() { amount = 2 }] } }],
        };
        var text = Json.Write(pass);
        Assert.StartsWith("""{"db_Gift":[{"require":5,"freeGifts":{"name":"","data":[]},"premiumGifts":{"name":"all","data":[{""", text);
        Assert.EndsWith("timeActive\":60,\"gift_bonus_bank\":[]}", text);
        var step = Json.Read<DB_BattlePass>(text)!.Db_Gift[0];
        Assert.Equal(2, step.GetGroupGift(EGiftBattlePass.Premium).Data[0].amount);
        Assert.Empty(step.GetGroupGift((EGiftBattlePass)9).Data);
    }
}
