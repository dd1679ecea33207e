namespace duzero.sdk;

/// <summary>How the letters of a text are cased.</summary>
public enum StateCapText { None, FirstCap, FirstCapOnly, AllCap, AllLow }
