namespace Engine;

public enum StackLayout { Across, Down, Grid }

/// <summary>Lays its active children out in a row, a column or a grid.</summary>
public sealed partial class Stack : Component
{
    public StackLayout Layout { get; set; } = StackLayout.Down;
    public Vector2 Gap { get; set; }

    /// <summary>Space to the edges of the rectangle.</summary>
    public Border Padding { get; set; }

    /// <summary>Alignment of the children if there is spare room, from (0, 0) at the lower left to (1, 1) at the upper right.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f, 1);

    /// <summary>Size of every cell of a grid; 0 keeps the children's sizes.</summary>
    public Vector2 Cell { get; set; }

    /// <summary>Number of columns of a grid; 0 means as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Whether the children are stretched perpendicular to the stacking direction.</summary>
    public bool StretchChildren { get; set; }

    /// <summary>Whether its own rectangle becomes as large as its content in the stacking direction.</summary>
    public bool FitOwnSize { get; set; }
}
