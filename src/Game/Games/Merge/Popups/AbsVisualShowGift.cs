/// <summary>Presents received rewards.</summary>
public abstract class AbsVisualShowGift : Component
{
    public abstract bool CanVisual(ETypeReceiveGiftt typeReceiveGiftt);
    public abstract void Show(Action onClose, DataResource[] gifts);
    public abstract void Hide();
}
