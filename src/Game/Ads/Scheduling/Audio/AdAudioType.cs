/// <summary>The audio ad services; remote settings name them by number.</summary>
public enum AdAudioType { Odeeo, Audiomob }
