namespace duzero.sdk;

/// <summary>A network whose full-screen native ads have rules for taps.</summary>
public interface INativeTapRules
{
    void setCfNtFull(string? scfntfullClick);
    void setCfNtFullFbExcluse(string? scf);
}
