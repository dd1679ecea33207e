/// <summary>How a popup's window comes in.</summary>
public enum AnimShowPopUp { None, Movement, ScalePunch }
