/// <summary>How a <see cref="UIDOFX"/> moves.</summary>
public enum DOType { Shake, Scale, Rotate, DOTo }
