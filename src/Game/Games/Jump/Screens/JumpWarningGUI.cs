/// <summary>The arrows that show from which side the next slice comes.</summary>
public sealed class JumpWarningGUI : Component
{
    const string Blinking = "WarnL";

    public required SceneObject ArrowR, ArrowL;

    RigRenderer animatorR = null!, animatorL = null!;

    public void Init()
    {
        animatorR = ArrowR.Get<RigRenderer>();
        animatorL = ArrowL.Get<RigRenderer>();
        HideAll();
    }

    public void HideAll()
    {
        ArrowL.ActiveSelf = false;
        ArrowR.ActiveSelf = false;
    }

    public void ActiveArrow(bool isRight)
    {
        ArrowR.ActiveSelf = isRight;
        ArrowL.ActiveSelf = !isRight;
        (isRight ? animatorR : animatorL).Play(Blinking, loop: true);
    }
}
