using Platform;

namespace Simulator;

/// <summary>A URI object of the phone.</summary>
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
