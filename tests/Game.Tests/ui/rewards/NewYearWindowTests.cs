/*
 * Checks the windows of the New Year event: the herald's invitation, the look for pets, the
 * rebates and the daily offers. Each test has its own session on a day when the event runs, and
 * Open shows one page, filling its rows from the event's data. Open is called again whenever
 * changed quests must show in their new order or number. Offers are renewed by the day, either by
 * crossing midnight with the stall open or by a restart a day later.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class NewYearWindowTests : IDisposable
{
    /// <summary>
    /// The first three are single pages. AllPages asks checkShowAlertPoint about the pages as a
    /// whole.
    /// </summary>
    private const int PetLook = 1,
        Rebates = 7,
        Offers = 8,
        AllPages = 999,
        FirstDayOfEvent = 20;

    private readonly Session _session = new(new SessionSetup { Account = Account.Mid, Day = FirstDayOfEvent });

    public void Dispose() => _session.Dispose();

    private static V_New_Year_Quest_UI Window => Registry.NewYearWindow!;
    private static NewYearQuestListObj Event => Registry.Player.NewYearEvent;

    private static int Held(string key) => Registry.Player.Bag.getItemCount(key);

    private void Open(int page)
    {
        Window.OnOpenNpcQuest(page);
        _session.Run(0.5f);
    }

    [Fact]
    public void The_herald_in_the_shelter_invites_to_the_feast()
    {
        _session.Talk(System_Name_All.new_year_npc);
        _session.Run(0.5f);
        Assert.Contains($"是否前往【{Registry.NewYearTitle}】庆典", Registry.Hud.twiceOkTxt.Text);
        _session.Tap("twiceOkBtn");
        // Agreeing must bring the player to the feast's map, and the wait ends only after the
        // arrival is complete.
        _session.RunUntil(() => _session.Player.getCurMapId() == MapId.NewYear && Entrance.HasArrived);
    }

    [Fact]
    public void Only_the_page_with_a_new_look_for_pets_says_why_that_look_is_locked()
    {
        Open(PetLook);
        Assert.True(_session.IsShown("s_btn_role_txt"));
        _session.Back();
        // The same window was just on the page for pets, so a text left over from it would show
        // here.
        Open(Rebates);
        Assert.False(_session.IsShown("s_btn_role_txt"));
    }

    [Fact]
    public void Each_great_rebate_that_is_reached_shows_more_rebates()
    {
        var rebates = Event.getQuestListByType(Rebates, thing: 0)!; // 0 = all quests of this kind
        // The great rebates at places 4, 6 and 8 each add some more
        int[] shown = [.. new[] { 3, 4, 6, 8 }.Select(CountWithReached)];
        // Each step leaves its rebate reached, so the counts build up and the order matters. Place
        // 3 is an ordinary rebate and shows the 6 of the start; the great ones then add 2, 2 and
        // 4.
        Assert.Equal([6, 8, 10, 14], shown);

        // Reopens the page after the change so that its rows are counted afresh, and closes it for
        // the next step.
        int CountWithReached(int place)
        {
            rebates[place].IsReached = true;
            Open(Rebates);
            int count = Window.uiNpcQuestJsList.Count;
            _session.Back();
            return count;
        }

        Open(Rebates);
        // The quest itself is kept, because claiming moves it to another row.
        var quest = Window.uiNpcQuestJsList[3].questObj;
        var reward = Util.ToItemObj(quest.Record.reward_1_str)!;
        int held = Held(reward.Key);
        _session.Tap("UI_New_Year_Quest[3]/ui_get_btn");
        // A second claim must not pay again.
        Window.uiNpcQuestJsList[3].clickGetBtn();
        Assert.Equal((1, held + reward.count), (quest.RewardTaken, Held(reward.Key)));
        _session.Back();
        Open(Rebates);
        // A claimed quest goes to the end once the page is opened again.
        Assert.Same(quest, Window.uiNpcQuestJsList[^1].questObj);
    }

    [Fact]
    public void At_midnight_the_open_stall_shows_the_offers_of_the_new_day()
    {
        Open(Offers);
        // Uses up the first offer of the old day, so that a usable key after midnight can only
        // come from the new day.
        _session.Tap("UI_New_Year_Charge_Item[0]/buyBtn");
        int day = Event.curDay;
        _session.Skip(Registry.LastServerTime.Date.AddDays(1) - Registry.ServerNow);
        MyHttpUtil.getServerTime();
        _session.Run(4);
        Assert.Equal((day + 1, true), (Event.curDay, Window.uiChargeList[0].buyBtn.Usable));
        // The rows must hold the event's current offers, in the same order, and not those of the
        // day before.
        Assert.Equal(Event.newYearChargeList, Window.uiChargeList.Select(row => row.newYearChargeObj));
    }

    [Fact]
    public void The_first_offer_of_each_day_is_free()
    {
        const int freeCoins = 888,
            goldOfOffer = 60;
        Assert.True(Window.checkShowAlertPoint(Offers));
        Open(Offers);
        int coins = Held(ItemKey.Coins);
        _session.Tap("UI_New_Year_Charge_Item[0]/buyBtn");
        Window.uiChargeList[0].clickBuyBtn();
        // The alert goes out although the second offer can still be bought, so it stands for the
        // free offer only.
        Assert.Equal((coins + freeCoins, false), (Held(ItemKey.Coins), Window.checkShowAlertPoint(Offers)));

        int gold = Held(ItemKey.Gold);
        _session.Buy("UI_New_Year_Charge_Item[1]/buyBtn");
        // The purchase takes time to complete, and the gold is checked only after the offer is
        // used up.
        _session.RunUntil(() => Event.newYearChargeList[1].TimesLeft == 0);
        _session.Run(4);
        Assert.Equal((gold + goldOfOffer, false), (Held(ItemKey.Gold), Window.uiChargeList[1].buyBtn.Usable));

        // A day later the free offer is back, and the alert for all pages must see it too.
        _session.Restart(away: TimeSpan.FromDays(1));
        Assert.True(Window.checkShowAlertPoint(AllPages));
        Open(Offers);
        Assert.True(Window.uiChargeList[0].buyBtn.Usable);
    }
}
