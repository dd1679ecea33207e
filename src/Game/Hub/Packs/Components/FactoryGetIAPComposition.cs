using master;

/// <summary>The components of a pack manager by the name of their class; of two with one name the first counts.</summary>
public sealed class FactoryGetIAPComposition : FactoryBase<string, IIAPComponent>
{
    public FactoryGetIAPComposition(AbsIAPManager iAPManager)
    {
        foreach (var type in MasterHelper.GetAllTypesThatImplement<IIAPComponent>())
        {
            if (dic.ContainsKey(type.Name)) continue;
            var component = (IIAPComponent)Activator.CreateInstance(type)!;
            component.Initialized(iAPManager);
            dic.Add(type.Name, component);
        }
    }
}
