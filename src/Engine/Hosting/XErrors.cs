using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine;

/// <summary>X11 ends a program at its first error, even if that comes from a broken graphics driver that the game can do without.</summary>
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
