using System.Reflection;

/// <summary>Wires UI components to the fields of other objects by type. Nothing in the game uses this.</summary>
public static class CastTypeUI
{
    static readonly Type[] supportedTypes =
    [
        typeof(Button), typeof(Image), typeof(TextField), typeof(Canvas), typeof(Stack), typeof(Mask), typeof(ScrollView),
        typeof(Slider), typeof(Label), typeof(Toggle), typeof(PointerArea),
    ];

    /// <summary>Returns the scene object itself, or that of a UI component; otherwise null.</summary>
    public static SceneObject? CastType(object? obj) => obj switch
    {
        SceneObject item => item,
        Component component when Array.Exists(supportedTypes, k => k.IsInstanceOfType(component)) => component.Owner,
        _ => null,
    };

    /// <summary>
    /// Sets a field of type <see cref="SceneObject"/> or of a UI component, from the object that owns the given component.
    /// </summary>
    public static void FindObjAndSetValue(Component obj, FieldInfo fieldInfo, object objSetup)
    {
        if (fieldInfo.FieldType == typeof(SceneObject))
        {
            fieldInfo.SetValue(objSetup, obj.Owner);
        }
        else if (supportedTypes.Contains(fieldInfo.FieldType))
        {
            var component = obj.Owner.Components.FirstOrDefault(c => !c.IsDestroyed && fieldInfo.FieldType.IsInstanceOfType(c));
            fieldInfo.SetValue(objSetup, component);
        }
    }
}
