namespace Engine.Tests;

public class DisplayTests
{
    /// <summary>The last number is the frame cap that the game uses; 0 = the display's own rate.</summary>
    [Theory]
    [InlineData(43, 60, 0)]
    [InlineData(29, 60, 60 / 2)]
    [InlineData(29, 59, 59 / 2.0)]
    [InlineData(55, 144, 144 / 2)]
    [InlineData(35, 144, 144 / 4)]
    [InlineData(43, 144, 144 / 3)]
    [InlineData(55, 50, 0)]
    [InlineData(0, 144, 0)]
    [InlineData(43, 0, 43)]
    public void A_frame_cap_is_rounded_up_to_a_whole_share_of_the_displays_rate(
        int cap,
        int display,
        double even
    ) => Assert.Equal(even, Display.EvenCap(cap, display));

    [Theory]
    [InlineData(320, 180, 1280, 720, true)]
    [InlineData(1500, 100, 800, 450, false)]
    [InlineData(-40, 700, 1280, 720, true)]
    [InlineData(320, 180, 1920, 1080, false)] // the window comes from a larger display
    public void A_window_gets_its_old_place_back_only_if_it_fits_on_the_display(
        int left,
        int top,
        int width,
        int height,
        bool hasRoom
    ) => Assert.Equal(hasRoom, new Display.Room(0, 0, 1600, 900).Holds(new(left, top, width, height)));
}
