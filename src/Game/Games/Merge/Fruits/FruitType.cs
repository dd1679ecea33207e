/// <summary>The eleven sizes of fruit. Two of one size merge into the next.</summary>
public enum FruitType { Size1, Size2, Size3, Size4, Size5, Size6, Size7, Size8, Size9, Size10, Size11 }
