/*
 * Covers the shelter's card and the windows around it: naming, handing in supplies, raising the
 * shelter, and the daily gifts of the parts machine and the skins. A level-up needs its supplies
 * handed in first, then a tap on baseCityLevelUpBtn, and ends by time, by speeding up or by an
 * advert. Since several of these ends can meet, a number of cases let one arrive late and check
 * that the level has risen by one and not by two. The account, the windows and the purse are
 * static state shared with the running session, so levels and stocks are read before the steps
 * that change them.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class ShelterCardTests
{
    private const int Plenty = 5000;

    [Fact]
    public void The_card_opens_when_the_player_has_given_his_name()
    {
        var way = Ways.Find("naming")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        session.Type("renameInput", "焊工老周");
        session.Tap("renameOkBtn");
        session.RunUntil(() => session.IsShown("baseCityInfoMain"));
        Assert.Equal("焊工老周的避难所", Registry.ShelterWindows.ShelterCardName.Text);
    }

    [Fact]
    public void The_shelter_rises_a_level_after_all_supplies_were_handed_in()
    {
        using var session = new Session(Account.Mid);
        int level = Registry.Account.ShelterLevel;
        var needs = SupplyNeed.Current;
        // Just the first item that each need accepts is stocked, the same one by which RowOf finds
        // the row to tap.
        Ways.HoldExactly(Plenty, [.. needs.Select(need => need.Keys[0])]);
        Ways.Find("shelter_level_up.later")!.Walk(session);
        session.Tap("baseCityLevelUpBtn");
        session.Run(1);
        // Owning the goods is not enough: nothing has been handed in yet, so the key must not
        // start the work.
        Assert.False(Registry.ShelterWindows.IsShelterBeingRaised);

        needs.ForEach(need => HandIn(session, need));
        session.Tap("baseCityLevelUpBtn");
        session.RunUntil(() => Registry.ShelterWindows.IsShelterBeingRaised);
        const int freeSeconds = 400,
            pointsOfBiscuit = 50,
            bothGroups = 0;
        // Comes back with 400 seconds of work left. The level must still be the old one, and a
        // single tap on the speed-up key then has to finish the work.
        session.Restart(away: TimeSpan.FromSeconds(ShelterUpgrade.Seconds - freeSeconds));
        Assert.Equal(level, Registry.Account.ShelterLevel);
        // A biscuit is worth 50 points, so a need of 1000 points would take 20 of the 5000
        // biscuits. This also holds the loop in HandIn to account: no goods may be taken beyond
        // the need.
        Assert.Equal(Plenty - needs[0].PointsNeeded / pointsOfBiscuit, Purse.Held(ItemKey.Biscuit));

        Util.GoToFeature(FeatureKind.ShelterLevel);
        session.RunUntil(() => session.IsShown("baseCityInfoMain"));
        session.Tap("baseCityInfoSpeedUpKey");
        session.RunUntil(() => session.IsShown("baseCityLevelUpBg"));
        session.Restart();
        session.Run(2);
        // The supplies handed in are used up by the rise, so the progress of the next level starts
        // from zero.
        Assert.Equal(
            (level + 1, 0),
            (Registry.Account.ShelterLevel, SaveUtil.getSupplyGroupPro(bothGroups).Sum())
        );
    }

    [Fact]
    public void A_newcomer_gets_to_the_first_extension_with_Enter_alone()
    {
        using var session = new Session(Account.Mid);
        // The level is changed behind the game's back, so the supply list must be rebuilt before
        // the needs are read; otherwise the rows would belong to the account's former level.
        Registry.Account.ShelterLevel = 1;
        Registry.ShelterWindows.refreshSupplyList();
        Ways.HoldExactly(Plenty, [.. SupplyNeed.Current.Select(need => need.Keys[0])]);
        Util.GoToFeature(FeatureKind.ShelterLevel);
        session.RunUntil(() => session.IsShown("baseCityInfoMain"));
        // At most 60 presses with half a second between them, thus 30 seconds of play. The loop
        // may also end without success, which is why the state is checked after it.
        for (int presses = 0; presses < 60 && !Registry.ShelterWindows.IsShelterBeingRaised; presses++)
        {
            session.Press(Key.Enter);
            session.Run(0.5f);
        }
        Assert.True(Registry.ShelterWindows.IsShelterBeingRaised);
    }

    [Fact]
    public void An_advert_that_ends_after_the_shelters_level_up_does_not_raise_the_shelter_again()
    {
        var way = Ways.Find("shelter_card.building")!;
        using var session = new Session(way.Setup);
        int level = Registry.Account.ShelterLevel;
        Ways.HoldExactly(1, ItemKey.AdvertTicket);
        way.Walk(session);
        session.Tap("baseCityInfoAdBtn");
        session.Tap(Registry.Hud.FirstChoiceKey);
        session.RunUntil(() => !Registry.ShelterWindows.IsShelterBeingRaised);
        // The ticket has already ended the work when the advert reports that its reward was
        // earned. The report must neither add a level nor use up another advert.
        Registry.ShelterWindows.BaseCityAdViewOver(isEarned: true);

        session.Restart();
        session.Run(2);
        Assert.Equal((level + 1, 1), (Registry.Account.ShelterLevel, Registry.Account.ShelterAdvertsLeft));
    }

    [Fact]
    public void The_end_of_the_shelters_level_up_shows_no_error_to_a_player_without_a_name()
    {
        using var session = new Session(Account.Settler);
        // The end lies nine minutes ahead and the player stays away for an hour, so the level-up
        // is found finished when the game starts.
        SaveUtil.saveBaseCityLevelUpEndTime(session.Server.Now.AddMinutes(9));
        SaveUtil.LoseName(); // a player loses his name when the server has given it to somebody else
        session.Restart(away: TimeSpan.FromHours(1));
        session.RunUntil(() => session.IsShown("baseCityLevelUpBg"));
        // Some more seconds pass after the window has appeared, so that an error arriving late
        // would be seen too.
        session.Run(5);
        Assert.Equal("", Registry.Hud.ErrorText.Text);
    }

    [Fact]
    public void Two_late_answers_from_the_server_raise_the_shelter_only_once()
    {
        const string serverTime = "game.getServerTime";
        var way = Ways.Find("shelter_card.building")!;
        using var session = new Session(way.Setup);
        int level = Registry.Account.ShelterLevel;
        Ways.HoldExactly(1, ItemKey.SpeedUp);
        way.Walk(session);
        // While answers are held back, the game runs on for five seconds and may ask again. On
        // Resume the answers come together, and the second one finds the work already done.
        session.Server.HoldBack(serverTime);
        session.Tap("baseCityInfoSpeedUpKey");
        var speedUp = Registry.Hud.SpeedUpRows.Single(row => row.Item!.Key == ItemKey.SpeedUp);
        session.Tap(speedUp.useOneBtn);
        session.Run(5);
        session.Server.Resume();
        session.Run(2);
        Assert.Equal(
            (level + 1, false),
            (Registry.Account.ShelterLevel, Registry.ShelterWindows.IsShelterBeingRaised)
        );

        // The same trap for the motorcycle's sweeps. Seventeen hours overdue are worth three
        // sweeps, one that was due and two more at eight-hour steps; counting them once for each
        // of two answers would give six, outside the range checked below.
        SaveUtil.OpenFacility(System_Name_All.motor);
        (Registry.Account.ChapterSweepsLeft, Registry.Account.NextChapterSweep) = (
            0,
            session.Server.Now.AddHours(-17)
        );
        session.Server.HoldBack(serverTime);
        Registry.ShelterWindows.openChapter(ChapterWindow.Sweep);
        session.Run(5);
        session.Server.Resume();
        session.Run(2);
        Assert.InRange(Registry.Account.ChapterSweepsLeft, 3, 4);
    }

    [Fact]
    public void The_parts_machine_keeps_the_parts_of_at_most_three_days()
    {
        using var session = new Session(Account.Mid);
        // Five days away exceed what the machine stores, so the limit of three days decides the
        // yield.
        session.Restart(away: TimeSpan.FromDays(5));
        int held = Purse.Held(ItemKey.Electronics),
            tickets = AdOrTicket.Tickets;
        session.Talk(System_Name_All.m12_build);
        // The window exists after the talk, not before. Its level is the number of parts made in a
        // day: at level 13, three days would bring 39.
        int level = Registry.ElectronicsWindow!.cur_level;
        session.Tap("m12_build_get_btn");

        // A second collection right after the restart must add nothing, so the totals below are
        // those of the first tap.
        session.Restart();
        session.Talk(System_Name_All.m12_build);
        session.Tap("m12_build_get_btn");
        Assert.Equal((held + 3 * level, tickets + 3), (Purse.Held(ItemKey.Electronics), AdOrTicket.Tickets));
    }

    [Theory]
    [InlineData("parts_machine", "m12_build_get_btn")]
    [InlineData("skins.science", "skin_gift_item_btn")]
    public void At_midnight_the_open_window_offers_the_new_days_gift(string window, string key)
    {
        using var session = new Session(Account.Mid);
        Ways.Find(window)!.Walk(session);
        session.Tap(key);
        // Today's gift has just been taken, so no alert may be left. Without this check the wait
        // below could succeed at once on the old alert.
        Assert.False(OffersGift());

        session.Skip(TimeSpan.FromDays(1));
        MyHttpUtil.getServerTime(); // this request sets the game's clock to the server's time
        session.RunUntil(OffersGift);

        // Accepts the alert of either window, because the same steps serve both rows of data.
        bool OffersGift() =>
            session.IsShown("m12_build_get_btn_point") || session.IsShown("skin_gift_alert_point");
    }

    [Fact]
    public void A_finished_shelter_takes_no_more_goods()
    {
        using var session = new Session(Account.Mid);
        // The need is fetched before the level is set to the top, so that there is still something
        // whose row can be tapped.
        var need = SupplyNeed.Current[0];
        Ways.HoldExactly(Plenty, need.Keys[0]);
        Registry.Account.ShelterLevel = ShelterUpgrade.TopLevel;
        session.Talk(System_Name_All.supply_group_1);
        session.Tap(RowOf(need).supply_5_Btn);
        Assert.Equal((Plenty, 0), (Purse.Held(need.Keys[0]), need.HandedIn));
    }

    /// <summary>
    /// Identifies the row by the item record of the need's first key. Single throws if the list now
    /// shown lacks that item or has it twice, so the right supply window has to be open.
    /// </summary>
    private static UI_SupplyItem RowOf(SupplyNeed need) =>
        Registry.ShelterWindows.uiSupplyItemJsList.Single(row =>
            row.itemBase == GdeRootUtil.Needed<GDEItemRootData>(need.Keys[0])
        );

    private static void HandIn(Session session, SupplyNeed need)
    {
        session.Tap($"baseCityLevelUpSupplyBtn{need.Group}");
        // Tabs are numbered from 1 and the array from 0. A tab is tapped only if it is active.
        if (Registry.ShelterWindows.SUPPLY_TAB_ARR[need.Tab - 1].Active)
            session.Tap(Registry.ShelterWindows.SUPPLY_TAB_ARR[need.Tab - 1]);
        var row = RowOf(need);
        // Stops as soon as the need is met, and after 20 taps at the latest. A need still open
        // then raises no error here; it shows when the level-up does not start.
        for (int taps = 0; taps < 20 && !need.IsMet; taps++)
            session.Tap(row.supply_5_Btn);
        // Leaves the supply window, so that the next call finds the keys of the card again.
        session.Back();
    }
}
