namespace PimbrelMain;

/// <summary>Lets the player choose a picture.</summary>
public sealed partial class AvatarPopup : Component;
