/// <summary>Marks the plain objects that <see cref="SingletonObjManager"/> may hold.</summary>
public interface ISingletonObj;
