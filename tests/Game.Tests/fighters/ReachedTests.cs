namespace EmberWilds.Tests;

public class ReachedTests
{
    [Theory]
    [InlineData(false, false, 1, 2, 2, 2, 2)] // the player is on the road, and no journey leads past his chapter
    [InlineData(true, false, 1, 3, MapId.Camp, MapId.Camp, MapId.Camp)]
    [InlineData(true, false, 1, 4, MapId.Shelter, MapId.Camp, MapId.Shelter)] // chapter 3, which leads to the shelter, is won, but the player hasn't seen the shelter yet
    [InlineData(true, true, 1, 2, MapId.Shelter, MapId.Camp, MapId.Shelter)]
    [InlineData(false, false, 2, 1, MapId.Shelter, MapId.Camp, MapId.Shelter)] // a damaged save has lost both the camp and the shelter
    public void A_player_can_travel_only_to_places_that_his_account_has_reached(
        bool hasCamp,
        bool hasShelter,
        int difficulty,
        int chapter,
        int home,
        int forCamp,
        int forShelter
    )
    {
        var reached = new Reached(hasCamp, hasShelter, difficulty, chapter);
        Assert.Equal(home, reached.Home);
        Assert.Equal(forCamp, reached.MapOrHome(MapId.Camp));
        Assert.Equal(forShelter, reached.MapOrHome(MapId.Shelter));
        Assert.Equal(MapId.GuildBoss, reached.MapOrHome(MapId.GuildBoss));
    }
}
