/// <summary>How a popup's window is animated when it opens.</summary>
public enum AnimShowPopUp { None, Movement, ScalePunch }
