namespace duzero.sdk;

/// <summary>The kind of widget that shows a text; only the first is supported.</summary>
public enum TypeText { Text_UI, Text_Mesh_pro_ui, Text_Mesh_pro, Text_UI_Label }
