/// <summary>What a gift box is doing.</summary>
public enum GiftBoxState { START, IDLE, OPEN, END }
