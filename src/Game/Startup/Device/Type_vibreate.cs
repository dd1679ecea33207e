namespace duzero.sdk;

/// <summary>What a vibration tells the player's hand.</summary>
public enum Type_vibreate { Vib_Max, Vib_Error, Vib_Success, Vib_Waring, Vib_Light, Vib_Medium, Vib_Heavy, Vib_Min }
