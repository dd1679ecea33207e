using System.Numerics;

/// <summary>An object of a scene with its drawing, for contenders that draw it without the engine.</summary>
sealed record SceneItem(SceneObject Item, Artwork Art, bool IsUi)
{
    /// <summary>Returns the transform from the drawing's pixels to the window's.</summary>
    public Matrix3x2 ToWindow()
    {
        var pixels = IsUi ? 1 : 0.01f;
        var toScreen = IsUi
            ? Matrix3x2.CreateTranslation(Canvas.Size / 2) * Matrix3x2.CreateScale(Screen.Height / Canvas.Size.Y)
            : Camera.Main!.ToScreenMatrix;
        return Matrix3x2.CreateTranslation(-Art.Area.MidX, -Art.Area.MidY) * Matrix3x2.CreateScale(pixels, -pixels)
            * Item.WorldMatrix * toScreen * new Matrix3x2(1, 0, 0, -1, 0, Screen.Height);
    }
}
