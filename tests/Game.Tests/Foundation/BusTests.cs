/*
 * Checks the two message buses: Observer, which calls the callbacks registered under a name, and
 * master.Observer, which holds an observable value for each key. Callbacks write to the shared
 * list received, so a comparison covers both which callbacks ran and in what order.
 */
using R3;

namespace Game.Tests;

public sealed class BusTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<object?> received = [];

    public void Dispose() => host.Dispose();

    Observer.CallBackObserver Recorder(string name) => _ => received.Add(name);

    void RecordData(object? data) => received.Add(data);

    [Fact]
    public void A_notification_reaches_each_callback_once_and_a_new_one_takes_the_place_of_a_removed_one()
    {
        var a = Recorder("A");
        var b = Recorder("B");
        var c = Recorder("C");
        var d = Recorder("D");
        foreach (var callback in new[] { a, b, c, a }) Observer.AddObserver("t", callback);
        Observer.RemoveObserver("t", b);
        Observer.RemoveObserver("never used", b);
        Observer.AddObserver("t", d);
        // Each use of the method name makes a new delegate, but the two are equal, so the second
        // is recognised as a duplicate.
        Observer.AddObserver("t", RecordData);
        Observer.AddObserver("t", RecordData);
        Observer.Notify("t", 5);
        Observer.Notify("never used");
        // D is called second because it took the free place of B, not the end of the list.
        Assert.Equal(["A", "D", "C", 5], received);
    }

    [Fact]
    public void Changes_during_a_notification_apply_to_the_next_and_a_failing_callback_stops_no_other()
    {
        var b = Recorder("B");
        var late = Recorder("late");
        Observer.AddObserver("t", _ =>
        {
            Observer.RemoveObserver("t", b);
            Observer.AddObserver("t", late);
            throw new InvalidOperationException("on purpose");
        });
        Observer.AddObserver("t", b);
        Observer.Notify("t");
        // B was removed while the notification was running and is still called; late has to wait
        // for the next one.
        Assert.Equal(["B"], received);
        Observer.Notify("t");
        Assert.Equal(["B", "late"], received);
    }

    [Fact]
    public void An_observed_value_reports_changes_and_every_forced_notification()
    {
        // Subscribing delivers the current value, 0, at once. The unforced 5 is dropped because
        // the value is already 5.
        master.Observer.GetObservable("gold", 0).Subscribe(received.Add);
        master.Observer.Notify("gold", 5, isForce: true);
        master.Observer.Notify("gold", 5, isForce: true);
        master.Observer.Notify("gold", 5, isForce: false);
        master.Observer.Notify("gold", 6, isForce: false);
        Assert.Equal([0, 5, 5, 6], received);
        master.Observer.Notify("new", 1, isForce: false);
        // The notification created the value, so the default of 9 is not used.
        Assert.Equal(1, master.Observer.getReactiveProperty("new", 9).Value);
    }
}
