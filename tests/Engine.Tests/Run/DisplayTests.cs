namespace Engine.Tests;

public class DisplayTests
{
    /// <summary>0: no cap, or a display that tells no rate. The full rate needs no cap.</summary>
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
}
