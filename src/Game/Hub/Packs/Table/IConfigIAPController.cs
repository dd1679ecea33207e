namespace master;

/// <summary>Provides the rules of a kind of pack, or null while it isn't offered.</summary>
public interface IConfigIAPController
{
    DB_PackConfig? GetPackConfig(PackType type);
}
