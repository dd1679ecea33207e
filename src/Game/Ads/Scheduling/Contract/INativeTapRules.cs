namespace duzero.sdk;

/// <summary>A network whose full-screen native ads have rules for taps.</summary>
public interface INativeTapRules
{
    void setCfNtFull(string? scfntfullClick);

    /// <summary>Sets areas where taps don't count. Not every plug-in supports them.</summary>
    void setCfNtFullFbExcluse(string? scf) { }
}
