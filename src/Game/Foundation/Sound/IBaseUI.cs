/// <summary>A panel that is set up when it opens and cleared when it closes.</summary>
public interface IBaseUI
{
    void Initialize() { }
    void Clear() { }
}
