namespace duzero.sdk;

/// <summary>The kind of widget that a text stands in; only the first is filled.</summary>
public enum TypeText { Text_UI, Text_Mesh_pro_ui, Text_Mesh_pro, Text_UI_Label }
