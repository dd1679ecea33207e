namespace duzero.sdk;

/// <summary>A network whose full-screen native ads have rules for taps.</summary>
public interface INativeTapRules
{
    void setCfNtFull(string? scfntfullClick);

    /// <summary>Areas that don't count; not every plug-in knows them.</summary>
    void setCfNtFullFbExcluse(string? scf) { }
}
