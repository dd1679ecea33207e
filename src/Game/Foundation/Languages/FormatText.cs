namespace duzero.sdk;

/// <summary>Whether a text has a place for a value.</summary>
public enum FormatText { None, F_String, F_Int, F_Float }
