/// <summary>A manager that is looked up by the name it reports, usually that of its base class.</summary>
public interface IManagerComposition
{
    string GetName();
}
