using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine;

/// <summary>Keeps X11 from ending the program at its first error, which may come from a broken graphics driver that isn't needed.</summary>
static unsafe partial class XErrors
{
    public static void Suppress()
    {
        if (SDL_GetCurrentVideoDriver() == "x11") SetHandler(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;

    [LibraryImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static partial nint SetHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);
}
