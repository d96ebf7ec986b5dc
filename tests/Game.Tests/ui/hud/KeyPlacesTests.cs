/*
 * Checks how a row of four places hands them to buttons that come and go. Each test passes lists
 * of keys to Seat with made-up times, then reads the places back through Places. Times must rise
 * within a test, because a gap is freed by its age.
 */
namespace EmberWilds.Tests;

public sealed class KeyPlacesTests
{
    private readonly KeyPlaces<string> _row = new(4);

    [Fact]
    public void The_gap_of_a_button_that_has_gone_stays_empty_for_a_while()
    {
        Seat("mail trophy gift", now: 0);
        Seat("mail gift rank", now: 1);
        // -1 means that the button has no place
        Assert.Equal("0 -1 2 3", Places("mail trophy gift rank"));
        Seat("mail gift rank wheel", now: 5);
        // The gap at 1 is still kept at time 5, and free by 7.
        Assert.Equal(-1, _row.PlaceOf("wheel"));
        Seat("mail gift rank wheel", now: 7);
        Assert.Equal("0 2 3 1", Places("mail gift rank wheel"));
    }

    [Fact]
    public void The_gap_of_a_button_stays_as_long_as_a_window_is_open()
    {
        Seat("trophy gift", now: 0);
        Seat("gift", now: 1, isSeen: false);
        Seat("gift", now: 60, isSeen: false);
        Seat("gift rank wheel pass", now: 61);
        Assert.Equal("1 2 3 -1", Places("gift rank wheel pass"));
        _row.Clear();
        Seat("gift rank wheel pass", now: 62);
        Assert.Equal("0 1 2 3", Places("gift rank wheel pass"));
    }

    [Fact]
    public void An_urgent_button_finds_a_place_in_a_full_row()
    {
        Seat("gift rank wheel pass", now: 0);
        // mail is urgent, so it takes place 3 from pass at once, without waiting for the gap to
        // age.
        Seat("mail gift rank wheel", now: 1, urgentCount: 1);
        Assert.Equal("3 0 1 2", Places("mail gift rank wheel"));
    }

    private void Seat(string keys, float now, int urgentCount = 0, bool isSeen = true) =>
        _row.Seat(keys.Split(' '), urgentCount, isSeen, now);

    private string Places(string keys) => string.Join(' ', keys.Split(' ').Select(_row.PlaceOf));
}
