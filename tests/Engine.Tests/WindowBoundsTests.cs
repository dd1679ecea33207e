namespace Engine.Tests;

public sealed class WindowBoundsTests
{
    /// <summary>The saved position may be off screen, such as after the second display was disconnected.</summary>
    [Theory]
    [InlineData(0, 20, true)]
    [InlineData(0, 0, false)]
    [InlineData(-400, 100, true)]
    [InlineData(1800, 900, true)]
    [InlineData(-500, 100, false)]
    [InlineData(1900, 100, false)]
    [InlineData(100, -30, false)]
    [InlineData(100, 1070, false)]
    [InlineData(int.MinValue, int.MaxValue, false)]
    public void A_window_position_is_restored_only_if_the_title_bar_can_be_grabbed_there(int x, int y, bool expected) =>
        Assert.Equal(expected, new WindowBounds { X = x, Y = y, Width = 540, Height = 960 }.CanBeGrabbed(0, 0, 1920, 1080));

    /// <summary>Windows as first opened, shrunk to a small screen, and without ads; the last two were resized by hand.</summary>
    [Theory]
    [InlineData(true, 540, 1030, 960)]
    [InlineData(true, 381, 728, 677)]
    [InlineData(false, 540, 960, 1030)]
    [InlineData(true, 540, 960, 960)]
    [InlineData(false, 540, 1030, 1030)]
    public void Only_a_window_not_resized_by_hand_adapts_to_the_room_beside_the_picture(bool hasRoom, int width, int height, int expected)
    {
        var window = new WindowBounds { Width = width, Height = height, HasRoom = hasRoom };
        window.ToggleRoom(140);
        Assert.Equal(width, window.Width);
        Assert.Equal(expected, window.Height);
    }
}
