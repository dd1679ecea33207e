namespace Game.Tests;

public sealed class NoticeTests
{
    const ENotiEvent Gift = ENotiEvent.Noti_DailyGift;

    [Fact]
    public void The_result_of_a_notice_is_cached_until_the_notice_is_posted()
    {
        using var host = new HeadlessHost();
        var notices = NotiEventDispatcher.Instance;
        var calls = 0;
        var results = new List<bool>();
        Assert.False(notices.GetResult(Gift));
        notices.RegisterCallback(Gift, () =>
        {
            calls++;
            return calls > 1;
        });
        Assert.False(notices.GetResult(Gift));
        Assert.False(notices.GetResult(Gift));
        Assert.Equal(1, calls);

        notices.PostEvent(Gift);
        Assert.True(notices.GetResult(Gift));
        Assert.Equal(2, calls);

        notices.RegisterListener(Gift, results.Add);
        for (var i = 0; i < 3; i++) notices.PostEventNoti(Gift);
        Assert.Empty(results);
        host.Step();
        Assert.Equal([true], results);
        notices.RemoveListener(Gift, results.Add);
        notices.PostEvent(Gift, param: false);
        Assert.Single(results);
    }
}
