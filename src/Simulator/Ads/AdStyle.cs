namespace Simulator;

/// <summary>How an ad looks. The first four appear beside the game; the last two cover and suspend it.</summary>
public enum AdStyle { Strip, Rectangle, Collapsible, Closable, Poster, Card }
