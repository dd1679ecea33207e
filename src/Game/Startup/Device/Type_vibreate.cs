namespace duzero.sdk;

/// <summary>Kinds of vibration, by what they signal or by strength.</summary>
public enum Type_vibreate { Vib_Max, Vib_Error, Vib_Success, Vib_Waring, Vib_Light, Vib_Medium, Vib_Heavy, Vib_Min }
