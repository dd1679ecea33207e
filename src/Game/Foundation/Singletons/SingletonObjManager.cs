/// <summary>Plain objects that a scene provides as singletons.</summary>
public sealed class SingletonObjManager : master.Singleton<SingletonObjManager>
{
    public List<ISingletonObj> listSingleton = [];

    public T? checkHasSingleton<T>() where T : class => listSingleton.OfType<T>().FirstOrDefault();
}
