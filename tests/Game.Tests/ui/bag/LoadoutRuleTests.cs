namespace EmberWilds.Tests;

public sealed class LoadoutRuleTests
{
    /// <summary>The <see cref="WeaponFamily"/> of gear that isn't a weapon.</summary>
    private const int Gear = 0;

    [Theory]
    [InlineData(29, 20, Gear, false)]
    [InlineData(30, 20, Gear, true)]
    [InlineData(79, 20, Gear, true)]
    [InlineData(80, 20, Gear, false)] // from level 80 on, no piece counts as outgrown
    [InlineData(10, 5, WeaponFamily.TorchLightSword, true)]
    [InlineData(10, 5, WeaponFamily.Club, false)]
    public void A_piece_is_outgrown_after_ten_levels_and_the_light_sword_sooner(
        int player,
        int piece,
        int family,
        bool isOutgrown
    ) => Assert.Equal(isOutgrown, SheetRules.IsOutgrown(player, piece, family));

    /// <summary>The game picks one of these offers after a death, so one that is there twice comes more often.</summary>
    [Theory]
    [InlineData(true, false, MapId.MinePit, "PetPack PetPack")]
    [InlineData(true, false, MapId.Camp, "PetPack PowerGuide")]
    [InlineData(false, true, MapId.NewYear, "FirstCharge FirstCharge")]
    [InlineData(false, false, MapId.MinePit, "PetPack FirstCharge FirstCharge")]
    [InlineData(false, false, MapId.Shelter, "PetPack FirstCharge PowerGuide")]
    [InlineData(true, true, MapId.MinePit, "Nothing")]
    [InlineData(true, true, MapId.MineEntrance, "PowerGuide")]
    public void After_a_death_only_things_that_the_player_lacks_are_offered(
        bool hasFirst,
        bool hasPet,
        int map,
        string lots
    ) => Assert.Equal(lots, string.Join(' ', DeathOffers.For(hasFirst, hasPet, map)));
}
