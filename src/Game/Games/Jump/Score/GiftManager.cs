namespace PimbrelJump;

/// <summary>The floating gift that pays a hammer when the hero touches it.</summary>
public sealed class GiftManager : Component;
