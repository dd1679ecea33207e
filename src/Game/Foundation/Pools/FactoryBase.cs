namespace master;

/// <summary>Holds one object per key. A derived factory fills the table when it is created.</summary>
public abstract class FactoryBase<TEnum, TInterface> where TEnum : notnull where TInterface : class
{
    protected readonly Dictionary<TEnum, TInterface> dic = [];

    public TInterface? GetObj(TEnum type) => dic.GetValueOrDefault(type);

    /// <summary>Creates one object of each class that implements the interface, and registers it under the key that it reports.</summary>
    protected void RegisterAll(Func<TInterface, TEnum> keyOf)
    {
        foreach (var type in MasterHelper.GetAllTypesThatImplement<TInterface>())
        {
            var item = (TInterface)Activator.CreateInstance(type)!;
            dic.Add(keyOf(item), item);
        }
    }
}
