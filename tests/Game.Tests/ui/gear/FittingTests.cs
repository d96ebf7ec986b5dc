/*
 * Tests work on gear and accessories: breakthroughs of slots, rebuilding of pieces, bonuses of
 * sets, and stars. Each test prepares the bag or the worn gear directly, then mostly taps through
 * the windows as a player would. Changes that cost materials or coins are followed by a restart,
 * so that result and payment are compared as they were saved. Pieces are found again by OwnKey,
 * since rebuilding changes Key and a restart loads the bag anew.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class FittingTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so each one starts with its own game and
    /// disposes it.
    /// </summary>
    private readonly Session _session = new(new SessionSetup { Account = Account.Late });

    public void Dispose() => _session.Dispose();

    private static V_Eq_Break_UI Gear => Registry.Hud.GearUpgradeWindows;
    private static V_STONE_SYS_UI Stones => Registry.Hud.AccessoryCentre;
    private PlayerObj Player => _session.Player;

    private CollectObj Give(string key, int count = 1)
    {
        Ways.HoldExactly(count, key);
        // Relies on the newest item standing first in the bag. The object returned stays valid
        // when a later call puts another item in front of it.
        return Player.Bag.Items[0];
    }

    [Fact]
    public void No_slot_for_gear_can_be_more_than_three_breakthroughs_ahead_of_the_lowest()
    {
        // The lowest slot has level 0 and the tested one level 3, which is the greatest distance
        // allowed. The other slots get level 1 so that slot 0 alone sets the limit.
        var places = Player.GearBreaks.eqBreakArr;
        (places[0], places[1]) = (new(level: 0, exp: 0), new(level: 3, exp: 90));
        for (int place = 2; place < places.Count; place++)
            places[place] = new(level: 1, exp: 0);
        Ways.HoldExactly(10, ItemKey.GearAdvance, ItemKey.GearBreak);
        _session.Tap("UI_B");
        _session.Tap("PLAYER_EQ_ARR[0]");
        _session.Tap("itemInfoBreakBtn");
        var key = Gear.eq_break_sheet.key.Object;
        _session.Tap(key);
        // The first tap can fill the experience from 90 to 100. Any further step would be the
        // fourth breakthrough, so the level stays 3 and no breakthrough material is spent.
        _session.Tap(key);
        const int fullExperience = 100;
        Assert.Equal(
            (3, fullExperience, 10),
            (places[1].curLevel, places[1].curExp, Purse.Held(ItemKey.GearBreak))
        );

        places[0] = new(level: 1, exp: 0);
        // With slot 0 at level 1 the tested slot may reach 4. The stats are computed before the
        // power is noted, so that the rise below comes from the breakthrough and not from slot 0.
        Player.ComputeStats();
        int power = Player.PowerRating;
        _session.Tap(key);
        Assert.True(Player.PowerRating > power);
        _session.Restart();
        Assert.Equal(4, Player.GearBreaks.eqBreakArr[1].curLevel);
        Assert.Equal((0, 0), (Purse.Held(ItemKey.GearAdvance), Purse.Held(ItemKey.GearBreak)));
    }

    /// <summary>
    /// Level 40 becomes 50 and then 60, and the price is the sum of both steps, as in 46000 + 76000
    /// = 122000 coins.
    /// </summary>
    [Theory]
    [InlineData("ak1_40_7", 0.8f, "ak1_60_7", 46000 + 76000)]
    [InlineData("ak1_40_6", CollectObj.PerfectQuality, "ak1_60_6", 23000 + 38000)]
    [InlineData("hat_40_6", 0.88f, "hat_60_6", 23000 + 38000)]
    public void A_worn_piece_of_gear_can_be_rebuilt_twice(string key, float quality, string rebuilt, int price)
    {
        // The quality under test goes to the property that belongs to the piece's rarity, red or
        // not; the other one is set to perfect.
        var piece = Give(key);
        (piece.OrangeQuality, piece.RedQuality) =
            piece.Record.rarity == Rarity.Red
                ? (CollectObj.PerfectQuality, quality)
                : (quality, CollectObj.PerfectQuality);
        // changeOneWeapon returns false for a piece that isn't a weapon, such as the hat, which is
        // then worn as gear.
        if (!Player.UsualWeapons.changeOneWeapon(piece))
            Player.UsualGear.changeOneEquip(piece);
        string affix = piece.Record.epic1;
        int coins = Purse.Held(Currency.Coins);
        _session.Tap("UI_B");
        Registry.Hud.showItemInfo(piece);
        // Two attempts rebuild the piece and the third must do nothing. The promised value is read
        // before the tap and compared with the real one after it, so preview and result have to
        // agree.
        for (int attempt = 0; attempt < 3; attempt++)
        {
            _session.Tap("itemInfoEqMakeBtn");
            string promised = Gear.eq_make_after.side_val.Text;
            _session.Tap("eq_make_now_btn");
            // A second click right after the tap must neither rebuild again nor take more coins.
            Gear.eq_make_now_btn_click();
            Assert.Equal(attempt < 2, promised.Contains($"{BaseValue.Of(piece)[0].Amount}"));
            _session.Back();
        }
        // These values are noted before the restart and compared by name with the loaded piece, so
        // a loss in saving shows up.
        var values = new
        {
            piece.BareAttack,
            piece.BareHealth,
            piece.BareCriticalRate,
            piece.BareHitRate,
        };
        string quickKey = Registry.Hud.weapon_2_icon.Art;

        _session.Restart();
        var kept = Player.Bag.Items.Single(item => item.OwnKey == piece.OwnKey);
        Assert.Equal((rebuilt, affix, true), (kept.Key, kept.Record.epic1, kept.IsWorn));
        Assert.Equivalent(values, kept);
        Assert.Equal((coins - price, quickKey), (Purse.Held(Currency.Coins), Registry.Hud.weapon_2_icon.Art));
    }

    [Fact]
    public void A_follower_keeps_his_rebuilt_weapon()
    {
        var weapon = Registry.Follower!.InHand!.Item;
        var rebuild = GearRebuild.Of(weapon);
        rebuild.Apply(weapon);
        _session.Restart();
        // Follower and weapon are looked up again, because the variable still holds the weapon of
        // the game before the restart.
        Assert.Equal(rebuild.NewLevel, Registry.Follower!.InHand!.Record.level);
    }

    [Fact]
    public void A_piece_of_gear_keeps_its_set_when_it_is_rebuilt()
    {
        for (int set = 1; set <= 5; set++)
        {
            var hat = Give($"hat_50_7_{set}");
            // The preview is made before the piece changes. Its icon can then be compared with
            // that of the really rebuilt hat.
            var shown = GearRebuild.Of(hat).Preview(hat);
            Assert.Equal((50, set, set), (hat.EquipRecord!.level, hat.GearSet, shown.GearSet));
            GearRebuild.Of(hat).Apply(hat);
            Assert.Equal(ItemPictures.Icon(hat), ItemPictures.Icon(shown));
        }
    }

    /// <summary>A set has three bonuses: for two, for three and for five worn pieces.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(4, 2)]
    [InlineData(5, 3)]
    public void A_set_gives_the_bonuses_for_the_pieces_that_are_worn(int pieces, int bonuses)
    {
        Ways.WearSet(pieces);
        _session.Tap("UI_B");
        _session.Tap("PLAYER_EQ_ARR[0]");
        _session.Tap("setKey");
        // Four pieces give two bonuses, those for two and for three; the fourth piece adds none.
        Assert.Equal(bonuses, Gear.eq_group_bonus_lights.Count(light => light.Active));
        Assert.Equal(pieces, Gear.eq_group_pieces.Count(slot => slot.icon.Object.Active));
    }

    [Fact]
    public void The_place_of_a_missing_piece_in_another_players_set_stays_empty()
    {
        Ways.WearSet(pieces: 5);
        // The player wears all five pieces, and the other player lacks the first. An icon in the
        // first place would mean that the window had looked at the player's own gear.
        EquipObj?[] worn = [null, .. _session.Player.Equipment.Slots.Skip(1)];
        Registry.ShelterWindows.other_player_five_equip_obj_arr = worn;
        Gear.openEqGroup(worn[1]!.Item, ItemView.OtherPlayers);
        Assert.Equal(
            [false, true, true, true, true],
            Gear.eq_group_pieces.Select(slot => slot.icon.Object.Active)
        );
    }

    [Fact]
    public void A_new_star_never_uses_up_an_accessory_that_sits_in_a_socket()
    {
        var (socketed, spare) = (Give("stone3_0_7", count: 2), Give("stone4_0_7"));
        // Of the two pieces one sits in a socket, so only one is free to be used up.
        socketed.StoneCountInSockets = 1;
        var stone = Give("stone12_0_8");
        stone.StarsOfAccessory = 3;
        _session.Tap("UI_B");
        _session.Tap("UI_BagItem[0]");
        _session.Tap("itemInfoStoneBreakBtn");
        var key = Stones.Stone_break_sheet.key.Object;

        Registry.StoneStarMaterials.Add(socketed);
        // The one free piece isn't enough for a star. The tap must not fall back on the piece in
        // the socket, so 3 stars and 2 pieces remain.
        _session.Tap(key);
        Assert.Equal((3, 2), (stone.StarsOfAccessory, socketed.count));
        _session.Back();
        Registry.StoneStarMaterials.Add(spare);
        _session.Tap(key);
        // The first tap spends the free piece and the spare one. The second comes at once, when
        // only the socketed piece is left, and must change nothing.
        _session.TapAtOnce(key);
        Assert.Equal((4, 1), (stone.StoneAffixes.Count, socketed.count));
        _session.Back();
        Assert.False(Stones.Stone_break_main.Active);

        _session.Restart();
        Assert.Equal(4, Player.Bag.Items.Single(item => item.OwnKey == stone.OwnKey).StarsOfAccessory);
        // The socketed accessory is still there after loading and the spare one is gone, so the
        // payment was saved along with the star.
        Assert.Equal((1, 0), (Purse.Held("stone3_0_7"), Purse.Held("stone4_0_7")));
    }
}
