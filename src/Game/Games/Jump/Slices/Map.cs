namespace PimbrelJump;

/// <summary>The styles of the slices; the first two also name pacing tables.</summary>
public enum Map { Earth, Moon, Magic, Universe, Home, Orange, Macaron, Donut, Cupcake, CreamCake }
