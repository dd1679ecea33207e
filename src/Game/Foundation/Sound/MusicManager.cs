/// <summary>Marks the object that carries the music.</summary>
public class MusicManager : Component;
