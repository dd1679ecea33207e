namespace duzero.sdk;

/// <summary>Letter case of a text.</summary>
public enum StateCapText { None, FirstCap, FirstCapOnly, AllCap, AllLow }
