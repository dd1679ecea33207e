/// <summary>A manager that is found by the name of its kind, whatever its class.</summary>
public interface IManagerComposition
{
    string GetName();
}
