/// <summary>Kinds of entries in the merge game's catalogues.</summary>
public enum ItemType { Fruit, Object, Ice, Cup, Booster, Avatar }
