using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Draws through OpenGL.</summary>
sealed unsafe class GpuSurface : WindowSurface
{
    /// <summary>OpenGL's constant GL_RGBA8.</summary>
    const uint Rgba8Format = 0x8058;

    /// <summary>OpenGL's constant GL_RENDERER, which requests the name of the graphics card or driver.</summary>
    const uint RendererQuery = 0x1F01;
    const int StencilBits = 8;
    const long BytesPerPixel = 4;

    /// <summary>Size of Skia's cache in full-window layers, enough that fading groups don't allocate memory in every frame.</summary>
    const int CachedLayers = 3;

    /// <summary>Names of OpenGL drivers that render on the processor.</summary>
    static readonly string[] emulators =
        ["llvmpipe", "softpipe", "SwiftShader", "Basic Render Driver", "Software Renderer", "Software Rasterizer"];

    readonly SDL_GLContextState* gl;
    readonly delegate* unmanaged<uint> getResetStatus;

    GpuSurface(SDL_Window* window, SDL_GLContextState* gl, GRContext context) : base(window)
    {
        this.gl = gl;
        Context = context;
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        if (SDL_GL_ExtensionSupported("GL_ARB_robustness"))
            getResetStatus = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetGraphicsResetStatusARB");
        Name = $"OpenGL on {Marshal.PtrToStringUTF8(getString(RendererQuery))}";
    }

    public override string Name { get; }
    public override GRContext Context { get; }
    public override bool IsLost => getResetStatus != null && getResetStatus() != 0;

    /// <summary>Whether OpenGL runs on the processor, which takes several times as long as drawing without it.</summary>
    public bool IsEmulated => emulators.Any(name => Name.Contains(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Opens a hidden window, so that nothing flashes if it is discarded again. Returns null without OpenGL.</summary>
    public static GpuSurface? TryOpen(string title, WindowBounds bounds) =>
        TryOpen(title, bounds, notifyOnReset: true) ?? TryOpen(title, bounds, notifyOnReset: false);

    static GpuSurface? TryOpen(string title, WindowBounds bounds, bool notifyOnReset)
    {
        SDL_GL_ResetAttributes();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        if (notifyOnReset)
        {
            // The first attribute changes nothing, but SDL ignores the second without it.
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_COMPATIBILITY);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_RESET_NOTIFICATION,
                (int)SDL_GLContextResetNotification.SDL_GL_CONTEXT_RESET_LOSE_CONTEXT);
        }
        var window = bounds.Open(title, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window == null) return null;
        var gl = SDL_GL_CreateContext(window);
        if (gl != null)
        {
            SDL_GL_SetSwapInterval(1);
            using var functions = GRGlInterface.Create(AddressOf);
            if (functions != null && GRContext.CreateGl(functions) is { } context) return new GpuSurface(window, gl, context);
            SDL_GL_DestroyContext(gl);
        }
        SDL_DestroyWindow(window);
        return null;
    }

    /// <summary>Returns the address of an OpenGL function, or 0 for an EGL function: GLX returns one that crashes when called.</summary>
    static nint AddressOf(string name) => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name);

    protected override SKSurface Create()
    {
        Context.SetResourceCacheLimit(CachedLayers * BytesPerPixel * Width * Height);
        using var target = new GRBackendRenderTarget(Width, Height, sampleCount: 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8Format));
        return SKSurface.Create(Context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public override void Present()
    {
        Context.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public override void Dispose()
    {
        Context.Dispose();
        SDL_GL_DestroyContext(gl);
        base.Dispose();
    }
}
