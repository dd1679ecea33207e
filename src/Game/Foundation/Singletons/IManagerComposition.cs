/// <summary>A manager that can be found under the name of its kind, whatever class it really is.</summary>
public interface IManagerComposition
{
    string GetName();
}
