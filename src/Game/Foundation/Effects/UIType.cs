/// <summary>The kind of widget that a <see cref="UIDOFX"/> moves.</summary>
public enum UIType { Button, Image, Text }
