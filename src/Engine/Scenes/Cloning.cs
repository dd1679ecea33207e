using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Copies a tree of objects with the values of their components.</summary>
sealed class Cloning(bool withListeners)
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, Value[]> values = new();

    readonly Dictionary<object, object> copies = [];

    public void Copy(SceneObject source, SceneObject copy)
    {
        CopyTree(source, copy);
        foreach (var (from, to) in copies)
        {
            if (from is Component)
            {
                foreach (var value in ValuesOf(from.GetType()))
                    CopyValue(value, from, to);
            }
        }
    }

    void CopyTree(SceneObject source, SceneObject copy)
    {
        copies[source] = copy;
        source.CopyStateTo(copy);
        foreach (var component in source.ComponentList)
        {
            if (component.IsDestroyed) continue;
            var clone = (Component)Activator.CreateInstance(component.GetType())!;
            clone.Owner = copy;
            clone.IsOn = component.IsOn;
            copy.ComponentList.Add(clone);
            copies[component] = clone;
        }
        foreach (var child in source.ChildList.ToArray())
        {
            if (!child.IsDestroyed && child != copy)
                CopyTree(child, new SceneObject(child.Name, copy));
        }
    }

    void CopyValue(Value value, object from, object to)
    {
        var original = value.Read(from);
        var current = value.Read(to);
        if (value.Write == null)
        {
            var isShared = ReferenceEquals(current, original);
            if (!isShared) Fill(current as IList, original as IList);
            return;
        }
        var copy = CopyOf(original);
        if (!Equals(current, copy)) value.Write(to, copy);
    }

    void Fill(IList? list, IList? source)
    {
        if (list is not { IsReadOnly: false, IsFixedSize: false } || source == null) return;
        list.Clear();
        foreach (var item in source) list.Add(CopyOf(item));
    }

    /// <summary>Returns what a value becomes in the copy: the copied object, a new list, or the same value.</summary>
    object? CopyOf(object? value)
    {
        if (value == null) return null;
        if (copies.TryGetValue(value, out var copy)) return copy;
        switch (value)
        {
            case Array { Rank: 1 } array:
                var newArray = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (var i = 0; i < array.Length; i++) newArray.SetValue(CopyOf(array.GetValue(i)), i);
                return newArray;
            case IList list when value.GetType().IsGenericType && value.GetType().GetGenericTypeDefinition() == typeof(List<>):
                var newList = (IList)Activator.CreateInstance(value.GetType())!;
                Fill(newList, list);
                return newList;
            case Delegate listener:
                return Delegate.Combine([.. listener.GetInvocationList().Select(Redirect)]);
            default:
                return value;
        }
    }

    /// <summary>Returns a handler that calls the copy of its target, or the same handler if its target wasn't copied.</summary>
    Delegate Redirect(Delegate handler) =>
        handler.Target != null && copies.TryGetValue(handler.Target, out var target)
            ? Delegate.CreateDelegate(handler.GetType(), target, handler.Method)
            : handler;

    IEnumerable<Value> ValuesOf(Type type) =>
        values.GetOrAdd(type, FindValues).Where(v => withListeners || !typeof(Delegate).IsAssignableFrom(v.Type));

    static Value[] FindValues(Type type)
    {
        var found = new List<Value>();
        for (var level = type; level != null && level != typeof(Component); level = level.BaseType)
        {
            foreach (var field in level.GetFields(Declared))
            {
                if (field.IsPublic || field.IsAssembly || field.IsFamilyOrAssembly)
                    found.Add(new Value(field.FieldType, field.GetValue, field.IsInitOnly ? null : field.SetValue));
            }
            foreach (var property in level.GetProperties(Declared))
            {
                if (property.GetIndexParameters().Length > 0 || !IsAccessible(property.GetMethod)) continue;
                if (IsAccessible(property.SetMethod))
                    found.Add(new Value(property.PropertyType, property.GetValue, property.SetValue));
                else if (property.SetMethod == null && typeof(IList).IsAssignableFrom(property.PropertyType))
                    found.Add(new Value(property.PropertyType, property.GetValue, null));
            }
        }
        return [.. found];
    }

    static bool IsAccessible(MethodInfo? accessor) => accessor is { IsPrivate: false, IsFamily: false };

    /// <summary>A field or property that code outside the component can set, or a list that it can fill.</summary>
    sealed record Value(Type Type, Func<object, object?> Read, Action<object, object?>? Write);
}
