/*
 * Plays the workshop where facilities get new looks: buying with gold, making from materials,
 * raising to the ultimate form, and the daily gift. Looks are listed by group, and SkinService
 * tells which one a group wears. Most cases give the account what is needed, walk to the group's
 * window and tap; the last one calls the rows' success step directly, to cover the groups without
 * paying. Stocks are read before the steps that change them.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SkinWorkshopTests
{
    private const int UltimateLook = 7;
    private static SkinService Skins => Registry.Account.Skins;

    [Fact]
    public void Three_tickets_raise_the_finest_look_to_its_ultimate_form()
    {
        using var session = new Session(Account.Mid);
        // The group's last entry is the finest look, the same one tapped later as UI_SkinItem[3].
        var price = SkinRules.Price(Skins.getSkinListByGroup(SkinGroup.Craftsman)[^1].Record);
        Ways.GiveMaterials(session.Player, new([new(ItemKey.Gold, price), new(ItemKey.OrangeSkinTicket, 2)]));
        // Read after the gold was handed out, so the price can be subtracted from it.
        int gold = Purse.Held(Currency.Gold);
        Ways.Find("skins.craftsman")!.Walk(session);

        session.Tap("skinBuyBtn");
        session.Tap("twiceOkBtn");
        Assert.Equal((gold - price, 1), (Purse.Held(Currency.Gold), Purse.Held(ItemKey.OrangeGearBox)));
        // Buying does not yet put the look on, and the two tickets held do not reach for the
        // ultimate form, so its key stays off.
        Assert.Equal(0, Skins.WornSkin(SkinGroup.Craftsman));
        Assert.False(Registry.ShelterWindows.skinLeftMakeBtn.Usable);

        // Two more tickets make four; the form costs three, and one is left at the end.
        Ways.GiveMaterials(session.Player, new([new(ItemKey.OrangeSkinTicket, 2)]));
        session.Tap("UI_SkinItem[3]");
        session.Tap("skinLeftMakeBtn");
        session.Tap("twiceOkBtn");
        Assert.False(session.IsShown("skinBuyBtn"));

        session.Restart();
        Assert.Equal((1, 1), (Purse.Held(ItemKey.OrangeSkinTicket), Purse.Held(ItemKey.RedGearBox)));
        Assert.Equal(UltimateLook, Skins.WornSkin(SkinGroup.Craftsman));
    }

    [Fact]
    public void A_look_is_made_of_its_materials_and_worn_on_the_map()
    {
        using var session = new Session(Account.Mid);
        var materials = SkinRules.MaterialsFor(Skins.getSkinListByGroup(SkinGroup.Bed)[0].Record);
        Ways.GiveMaterials(session.Player, materials);
        Ways.Find("skins.bed")!.Walk(session);

        session.Tap("skinMakeBtn");
        session.Tap("UI_SkinItem[0]/useBtn");
        // The materials still exist as a list, but the player no longer holds them: making the
        // look has spent them.
        Assert.False(materials.AreHeld);
        // The look is read from the map's own bed, so the choice must reach the map and not just
        // the window.
        Assert.Equal(1, Map_999_skin_main.Here!.sleep.skin_no);
    }

    [Fact]
    public void Each_facility_gives_its_gift_once_a_day()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = 3 });
        var gift = Util.ToItemObj(Skins.getSkinListByGroup(SkinGroup.Science)[0].Record.gift_str)!;
        // Read once before the loop, so the second number of each pair counts the gifts since the
        // beginning.
        int before = Purse.Held(gift.Key);
        // The time away adds up: one hour later it is still the same day and the tap gives
        // nothing, while 24 hours more bring the second gift.
        foreach (var (hoursAway, gifts) in ((int, int)[])[(0, 1), (1, 1), (24, 2)])
        {
            session.Restart(away: TimeSpan.FromHours(hoursAway));
            Ways.Find("skins.science")!.Walk(session);
            session.Tap("skin_gift_item_btn");
            Assert.Equal(before + gifts * gift.count, Purse.Held(gift.Key));
            // The first tab's alert goes out with its gift and the second stays lit, so the gift
            // of one facility does not use up that of another.
            Assert.Equal(
                [false, true],
                Registry.ShelterWindows.skin_tab_alert_point_arr.Take(2).Select(dot => dot.Active)
            );
        }
    }

    [Fact]
    public void Every_skin_can_reach_its_ultimate_form_and_its_bonus_counts_at_once()
    {
        using var session = new Session(Account.Late);
        // Taken before looks are gained, as the base of the comparison at the end.
        int visits = VisitsLeft();
        Registry.ShelterWindows.openSkin(SkinGroup.Science);
        foreach (int group in Skins.ByGroup.Keys)
        {
            Registry.ShelterWindows.showSkinList(group);
            // Three passes over the rows are enough to bring the group to its ultimate look.
            // Calling buySkinSucc goes past the keys and the price.
            for (int round = 0; round < 3; round++)
                Registry.ShelterWindows.uiSkinItemJsList.ForEach(row => row.buySkinSucc());
            session.Run(0.5f);
            Assert.Equal(UltimateLook, Skins.WornSkin(group));
        }
        // The group's first two looks are left out of the expected gain. The numbers are compared
        // exactly and without a restart, so the bonus must already count in the running game.
        float more = Skins
            .getSkinListByGroup(SkinGroup.Ranking)
            .Skip(2)
            .Sum(skin => skin.Record.effect_value_float);
        Assert.Equal(visits + more, VisitsLeft());

        static int VisitsLeft() => SaveUtil.LoadVisitsLeft()[0]; // the first number is for the ranking of shelters
    }
}
