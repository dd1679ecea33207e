/// <summary>How received rewards are presented.</summary>
public enum ETypeReceiveGiftt { none, popup, full_screen, fixed_ui, subpack, unlockUnit }
