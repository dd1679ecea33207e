namespace duzero.sdk;

/// <summary>Whether a text has a placeholder, and for which type of value.</summary>
public enum FormatText { None, F_String, F_Int, F_Float }
