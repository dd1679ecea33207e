namespace duzero.sdk;

/// <summary>A kind of ad that listens to its plug-in.</summary>
public interface IAdKind
{
    void Subscribe();
    void Unsubscribe();
}
