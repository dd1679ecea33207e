namespace Myapi;

/// <summary>A level's difficulty, as the backend names it.</summary>
public enum TypeDif { Easy, Normal, Hard }
