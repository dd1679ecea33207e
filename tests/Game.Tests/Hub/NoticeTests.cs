namespace Game.Tests.Hub;

public class NoticeTests
{
    const ENotiEvent Gift = ENotiEvent.Noti_DailyGift;

    [Fact]
    public void An_answer_is_kept_until_its_kind_is_posted()
    {
        using var host = new HeadlessHost();
        var notices = NotiEventDispatcher.Instance;
        var (asked, heard) = (0, new List<bool>());
        Assert.False(notices.GetResult(Gift));
        notices.RegisterCallback(Gift, () => ++asked > 1);
        Assert.Equal((false, false, 1), (notices.GetResult(Gift), notices.GetResult(Gift), asked));

        notices.PostEvent(Gift);
        Assert.Equal((true, 2), (notices.GetResult(Gift), asked));

        notices.RegisterListener(Gift, heard.Add);
        for (var i = 0; i < 3; i++) notices.PostEventNoti(Gift);
        Assert.Empty(heard);
        host.Step();
        Assert.Equal([true], heard);
        notices.RemoveListener(Gift, heard.Add);
        notices.PostEvent(Gift, false);
        Assert.Single(heard);
    }
}
