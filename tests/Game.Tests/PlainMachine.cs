using System.Globalization;
using System.Runtime.CompilerServices;

/// <summary>The simulated phone speaks the system's language; the tests read English on every machine.</summary>
static class PlainMachine
{
    [ModuleInitializer]
    internal static void Speak() =>
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
}
