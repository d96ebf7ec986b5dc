namespace EmberWilds.Tests;

public sealed class LoadoutRuleTests
{
    [Theory]
    [InlineData(29, 20, 0, false)]
    [InlineData(30, 20, 0, true)]
    [InlineData(79, 20, 0, true)]
    [InlineData(80, 20, 0, false)]
    [InlineData(10, 5, 6, true)]
    [InlineData(10, 5, 1, false)]
    public void A_piece_is_outgrown_after_ten_levels_and_the_light_sword_sooner(
        int player,
        int piece,
        int sort,
        bool isOutgrown
    ) => Assert.Equal(isOutgrown, SheetRules.IsOutgrown(player, piece, sort));

    [Theory]
    [InlineData(true, false, 3, "PetPack PetPack")]
    [InlineData(true, false, MapId.Camp, "PetPack PowerGuide")]
    [InlineData(false, true, MapId.NewYear, "FirstCharge FirstCharge")]
    [InlineData(false, false, 3, "PetPack FirstCharge FirstCharge")]
    [InlineData(false, false, MapId.Shelter, "PetPack FirstCharge PowerGuide")]
    [InlineData(true, true, 3, "Nothing")]
    [InlineData(true, true, MapId.MineEntrance, "PowerGuide")]
    public void After_a_death_only_what_he_lacks_is_offered(bool hasFirst, bool hasPet, int map, string lots) =>
        Assert.Equal(lots, string.Join(' ', DeathOffers.For(hasFirst, hasPet, map)));
}
