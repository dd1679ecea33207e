using R3;

public sealed class BusTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<object?> heard = [];

    public void Dispose() => host.Dispose();

    Observer.CallBackObserver Hearer(string name) => _ => heard.Add(name);

    void HearData(object? data) => heard.Add(data);

    [Fact]
    public void A_notice_reaches_each_callback_once_in_the_order_of_places()
    {
        var (a, b, c, d) = (Hearer("A"), Hearer("B"), Hearer("C"), Hearer("D"));
        foreach (var callback in new[] { a, b, c, a }) Observer.AddObserver("t", callback);
        Observer.RemoveObserver("t", b);
        Observer.RemoveObserver("never used", b);
        Observer.AddObserver("t", d);
        Observer.AddObserver("t", HearData);
        Observer.AddObserver("t", HearData);
        Observer.Notify("t", 5);
        Observer.Notify("never used");
        Assert.Equal(["A", "D", "C", 5], heard);
    }

    [Fact]
    public void Changes_during_a_notice_count_from_the_next_on_and_a_failure_stops_nobody()
    {
        var (b, late) = (Hearer("B"), Hearer("late"));
        Observer.AddObserver("t", _ =>
        {
            Observer.RemoveObserver("t", b);
            Observer.AddObserver("t", late);
            throw new InvalidOperationException("on purpose");
        });
        Observer.AddObserver("t", b);
        Observer.Notify("t");
        Assert.Equal(["B"], heard);
        Observer.Notify("t");
        Assert.Equal(["B", "late"], heard);
    }

    [Fact]
    public void A_watched_value_tells_of_changes_and_with_force_of_every_notice()
    {
        master.Observer.GetObservable("gold", 0).Subscribe(heard.Add);
        master.Observer.Notify("gold", 5, true);
        master.Observer.Notify("gold", 5, true);
        master.Observer.Notify("gold", 5, false);
        master.Observer.Notify("gold", 6, false);
        Assert.Equal([0, 5, 5, 6], heard);
        master.Observer.Notify("new", 1, false);
        Assert.Equal(1, master.Observer.getReactiveProperty("new", 9).Value);
    }
}
