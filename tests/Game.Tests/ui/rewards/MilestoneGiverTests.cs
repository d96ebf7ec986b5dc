/*
 * Checks the people who give rewards for milestones: the order of claims, the two rewards of an
 * adventure map, the notes on goals that are not open yet, and the way to the sea chart. A test
 * sets the progress on the account, opens the giver's window by talking or with Open, and then
 * reads or taps its rows. Open fills the rows from the account, so progress changed while the
 * window is open needs another Open. MilestoneGiver.HasReward is compared with what the rows
 * allow.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class MilestoneGiverTests : IDisposable
{
    private readonly Session _session = new(new SessionSetup { Account = Account.Mid });

    public void Dispose() => _session.Dispose();

    private static V_Npc_Quest_UI Window => Registry.MilestonesWindow!;

    private static UI_Npc_Quest Second => Window.uiNpcQuestList[1];

    private static int Held(string key) => Registry.Player.Bag.getItemCount(key);

    /// <summary>
    /// Opens the window directly, without a talk to the giver.
    /// </summary>
    private void Open(int type)
    {
        Window.OnOpenNpcQuest(type);
        _session.Run(0.5f);
    }

    [Fact]
    public void A_milestone_can_be_claimed_only_after_the_ones_before_it()
    {
        // Floor 25 reaches the first two milestones but not the third, so just two rewards wait.
        Registry.Account.BestArcheryFloor = 25;
        Assert.True(MilestoneGiver.HasReward(GiverKind.Archery));
        _session.Talk(System_Name_All.v_av_ived_orod); // the coach of the archery
        _session.Run(0.5f);
        int food = Held(ItemKey.PetFood);
        // The second reward is tried first: it must pay nothing and tell the player to take the
        // earlier one.
        _session.Tap("UI_Npc_Quest[1]/ui_get_btn");
        Assert.Equal(
            (food, "先领前面的", false),
            (Held(ItemKey.PetFood), Second.order_txt.Text, Second.ui_get_btn.IsLit)
        );
        _session.Tap("UI_Npc_Quest[0]/ui_get_btn");
        // The extra claim must neither pay the first reward again nor take the second. The sum of
        // 10 + 20 below would expose either.
        Window.uiNpcQuestList[0].clickGetBtn();
        Assert.Equal(("", true), (Second.order_txt.Text, Second.ui_get_btn.IsLit));
        _session.Tap("UI_Npc_Quest[1]/ui_get_btn");
        const int firstTwo = 10 + 20;
        Assert.Equal(
            (food + firstTwo, false),
            (Held(ItemKey.PetFood), MilestoneGiver.HasReward(GiverKind.Archery))
        );

        _session.Restart();
        Open(GiverKind.Archery);
        // Claimed milestones move to the end of the list, so the third and fourth now come first.
        Assert.Equal([3, 4], Window.uiNpcQuestList.Take(2).Select(row => row.npcQuestObj.Place));
        Assert.Equal(ClaimedLast(2), Window.uiNpcQuestList.Select(row => row.npcQuestObj.RewardTaken));
        // The third milestone is not reached, so its key leads the player away and closes the
        // window instead of paying.
        _session.Tap("UI_Npc_Quest[0]/ui_get_btn");
        Assert.False(Window.npc_quest_main.Active);
    }

    /// <summary>
    /// The expected flags in row order: zeros for what is unclaimed, then a one for each claimed
    /// milestone. The number claimed must not exceed Steps, because Repeat rejects a negative
    /// count.
    /// </summary>
    private static IEnumerable<int> ClaimedLast(int claimed) =>
        Enumerable
            .Repeat(0, MilestoneGiver.Of(GiverKind.Archery)!.Steps - claimed)
            .Concat(Enumerable.Repeat(1, claimed));

    [Fact]
    public void A_map_of_the_adventure_pays_one_reward_for_passing_it_and_one_for_its_stars()
    {
        var map = Registry.Account.AdventureGame.Levels[4];
        // The reward for passing goes from 1 to 2 when it is claimed, unlike the one for stars,
        // whose own flag becomes 1.
        const int waiting = 1,
            taken = 2;
        (map.SimplePassClaim, map.simpleStar) = (waiting, 3);
        Open(GiverKind.Adventure);
        var (coins, gold) = (Held(ItemKey.Coins), Held(ItemKey.Gold));
        _session.Tap("UI_Npc_Quest[0]/ui_get_btn");
        // The stars' reward must still wait after the first claim, which shows that the two are
        // tracked apart.
        Assert.True(MilestoneGiver.HasReward(GiverKind.Adventure));
        _session.Tap("UI_Npc_Quest[1]/ui_get_btn");
        const int coinsForEnd = 1666,
            goldForStars = 15;
        Assert.Equal((coins + coinsForEnd, gold + goldForStars), (Held(ItemKey.Coins), Held(ItemKey.Gold)));
        Assert.Equal(
            (taken, 1, false),
            (map.SimplePassClaim, map.SimpleStarRewardTaken, MilestoneGiver.HasReward(GiverKind.Adventure))
        );
    }

    [Fact]
    public void A_milestone_says_when_the_mode_that_it_asks_for_opens()
    {
        var account = Registry.Account;
        // Checks both sides of the limit: at 2 the notes name the level needed and where to go, at
        // 3 both are empty.
        account.MeetingProficiency = 2;
        Assert.Equal(("讨伐熟练度3级开启", "先去讨伐"), NotesOfLastRow(GiverKind.Headquarters));
        account.MeetingProficiency = 3;
        Assert.Equal(("", ""), NotesOfLastRow(GiverKind.Headquarters));

        account.AdventureGame.Levels.ForEach(map => map.difficultState = AdventureObj.Open);
        Assert.Equal(("", ""), NotesOfLastRow(GiverKind.Adventure));
        // Only the last map is closed, so its day, 23 + 22 = 45, is the one named.
        account.AdventureGame.Levels[^1].difficultState = AdventureObj.Closed;
        const int dayOfLastDifficult = 23 + 22;
        Assert.Equal(($"登录第{dayOfLastDifficult}天开启", "看关卡"), NotesOfLastRow(GiverKind.Adventure));
    }

    [Fact]
    public void At_midnight_a_milestone_that_opens_on_the_new_day_no_longer_says_when_it_opens()
    {
        Open(GiverKind.Adventure);
        // The goal's text is kept to find the same milestone after midnight, when the rows may be
        // filled anew.
        string goal = Window.uiNpcQuestList.Find(row => row.opens_txt.Text == "明日开启")!.npcQuestObj.desc;
        _session.Skip(ClacUtil.NextMidnight(_session.Server.Now) - _session.Server.Now);
        MyHttpUtil.getServerTime();
        _session.Run(5);
        Assert.Equal("", Window.uiNpcQuestList.Find(row => row.npcQuestObj.desc == goal)!.opens_txt.Text);
    }

    /// <summary>
    /// Reads the notes of a giver's last milestone. The index comes from the number of quests, not
    /// of rows, and the window is closed so that each call opens it afresh.
    /// </summary>
    private (string Opens, string UnderKey) NotesOfLastRow(int type)
    {
        Open(type);
        var row = Window.uiNpcQuestList[MilestoneGiver.Quests(type).Count() - 1];
        Window.Close();
        return (row.opens_txt.Text, row.order_txt.Text);
    }

    [Fact]
    public void The_cook_on_the_pier_leads_to_the_sea_chart()
    {
        Ways.Find("npc_quests.survival")!.Walk(_session);
        _session.Tap("UI_Npc_Quest[0]/ui_get_btn");
        _session.Run(0.5f);
        // The key must do both: close the milestones and show the chart.
        Assert.Equal((false, true), (Window.npc_quest_main.Active, _session.IsShown("chapter_btn_arr")));
    }
}
