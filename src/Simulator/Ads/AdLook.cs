namespace Simulator;

/// <summary>The first four stand beside the game, the last two hold it still.</summary>
public enum AdLook { Strip, Rectangle, Collapsible, Closable, Poster, Card }
