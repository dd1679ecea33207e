using Platform;

namespace Simulator;

/// <summary>An address as the phone keeps it.</summary>
sealed class PhoneUri : SimulatedObject
{
    string text = "";

    public PhoneUri() => On("parse", (string address) =>
    {
        text = address;
        return (IHostObject)this;
    });

    public override string ToString() => text;
}
