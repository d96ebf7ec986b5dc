/*
 * Checks that memory given out for unpacking ground pictures is not given out again before its
 * unpacking has ended, even if its place is already marked as not taken.
 */
namespace Engine.Tests;

public class GroundAheadTests
{
    [Fact]
    public async Task Memory_is_not_used_again_while_a_picture_is_still_being_unpacked_into_it()
    {
        using var mayUnpack = new ManualResetEventSlim();
        var ahead = new GroundAhead(unpack: (_, _, _, _) => mayUnpack.Wait());
        var picture = new Picture("ground", GroundPiece.SidePixels, GroundPiece.SidePixels, pivot: default);
        List<GroundAhead.Place> places = [];
        while (ahead.Begin(picture) is { } place)
            places.Add(place);
        Assert.InRange(places.Count, 2, 8);

        places[1].IsTaken = false;
        Assert.Null(ahead.Begin(picture));

        mayUnpack.Set();
        // Without this wait, Begin could run before the unpacking has ended.
        await places[1].Unpacking;
        Assert.Same(places[1], ahead.Begin(picture));
    }
}
