/*
 * Tests the daily supplies from the pure time arithmetic of SupplyDrive up to the window. The
 * session tests hold back, refuse or lose chosen server calls, to check what the game shows and
 * stores while its knowledge of the day is missing or out of date. Opening goes through
 * Open(bool), which also checks the red point, and the parameterless Open expects it to be lit.
 * Supplies counts the mails that settle a day on which the player signed up.
 */
using System.Globalization;

namespace EmberWilds.Tests;

/// <summary>Tests the supplies for which all players of a zone sign up, and the names that run through their window.</summary>
public sealed class ReliefTests : EventWindowGame
{
    private const string Key = "btn_whole_supplies_open",
        Reward = "show_item_obj",
        SignUp = "btn_sign_up";

    private static V_WholeSupplies_UI Relief => Registry.ZoneSuppliesWindow!;
    /// <summary>
    /// Goes through SettleAndGetToday at each read, so after a midnight it gives the new day's
    /// record. Don't keep the result across a skip of time.
    /// </summary>
    private static WholeSupplieObj Today => Registry.Account.ZoneSupplies.SettleAndGetToday();

    private static int Supplies() =>
        SaveUtil.loadAllMail()!.Count(letter => letter.title.Contains("全民物资奖励"));

    protected override void Open() => Open(hasNews: true);

    private void Open(bool hasNews)
    {
        Game.Run(3);
        Assert.Equal(hasNews, Relief.btn_whole_supplies_point.Active);
        Game.Tap(Key);
        Game.Run(0.5f);
    }

    private static DateTime At(string time) =>
        DateTime.Parse("2026-03-04 " + time, CultureInfo.InvariantCulture);

    /// <summary>
    /// The day runs from 0:00 to 22:00. At 8:00 the first step is reached with the bar at 0.071;
    /// 4:00 is half of that time, so bar and sign-ups stand halfway. After 22:00 the bar stays at
    /// 1.
    /// </summary>
    [Theory]
    [InlineData("0:01", 0, "21人", 0)]
    [InlineData("4:00", 0, "1001人", 0.071f / 2)]
    [InlineData("8:00", 1, "2001人", 0.071f)]
    [InlineData("15:00", 3, "6001人", 0.53f)]
    [InlineData("22:01", 5, ">10000人", 1)]
    public void During_the_day_more_and_more_people_sign_up(string now, int steps, string people, float bar)
    {
        double progress = new SupplyDrive(At("0:00"), At("22:00")).ProgressAt(At(now));
        Assert.Equal(steps, Enumerable.Range(0, 5).Count(step => SupplyDrive.IsReached(progress, step)));
        Assert.Equal(people, SupplyDrive.PeopleAt(progress, isPlayerIn: true));
        Assert.Equal(bar, SupplyDrive.BarAt(progress), 0.001f);
    }

    /// <summary>
    /// From 22:00 to 23:30 are 90 minutes, so 22:45 is half. From 10:00 the three hours last until
    /// 13:00, so 11:30 is half. For 6:00 to 22:00 one hour counts as 0.1, what a drive of ten hours
    /// gives, not 1/16. A zone that opens after 23:30 is at the end at once.
    /// </summary>
    [Theory]
    [InlineData("22:00", "23:00", "22:45", 0.5)] // players can sign up until 23:30 at the latest
    [InlineData("10:00", "11:00", "11:30", 0.5)] // players can sign up for at least three hours
    [InlineData("6:00", "22:00", "7:00", 0.1)]
    [InlineData("23:40", "22:00", "23:41", 1)]
    public void On_its_first_day_a_zone_has_time_for_all_steps_of_the_supplies(
        string opens,
        string ends,
        string now,
        double progress
    ) => Assert.Equal(progress, SupplyDrive.OfFirstDay(At(opens), At(ends)).ProgressAt(At(now)), 0.001);

    [Fact]
    public void A_player_who_signs_up_gets_the_reward_of_each_step_once_and_the_supplies_by_mail()
    {
        var session = OpenOnDay(3);
        // A sign-up counts only when the server accepts it: after the refusal isSignUp must still
        // be 0, and the button must work again for the next attempt.
        session.Server.Refuse("material.join");
        session.Tap(SignUp);
        session.Run(1);
        session.TakeErrors();
        Assert.Equal(0, Today.isSignUp);
        session.Server.Resume();
        TapTwice(SignUp);
        Assert.Equal((1, false), (Today.isSignUp, Relief.btn_sign_up.Active));

        int coins = Held(ItemKey.Coins);
        TapTwice(Reward);
        const int firstReward = 1000;
        Assert.Equal((coins + firstReward, 2), (Held(ItemKey.Coins), Relief.showIndex));
        // Tapping the item itself opens a preview and must not take the second reward.
        session.Tap("items_rarity[1]");
        Assert.Equal([1, 0, 0, 0, 0], Today.rewardHasGet);
        ItemSlot.ClosePreview();
        TapTwice("gift_rarity[1]");
        ItemSlot.ClosePreview();
        TapTwice(Reward);
        Assert.Equal([1, 1, 0, 0, 0], Today.rewardHasGet);
        Assert.False(Relief.btn_whole_supplies_point.Active);

        session.Restart();
        Open(hasNews: false);
        const int Nothing = -1;
        Assert.Equal((3, 1, Nothing), (Relief.showIndex, Today.isSignUp, Relief.curCanGetItemIndex));

        // Thirteen hours lead past midnight, which brings back the sign-up button and sets
        // showIndex to 1 again.
        session.Skip(TimeSpan.FromHours(13));
        session.RunUntil(() => Relief.btn_sign_up.Active);
        Assert.Equal((2, 1), (Supplies(), Relief.showIndex)); // yesterday's supplies come in two mails
    }

    [Fact]
    public void A_player_who_signs_up_just_after_midnight_has_signed_up_for_the_new_day()
    {
        var session = OpenOnDay(3);
        // Without these two answers the game can't notice that midnight has passed, so the player
        // taps the button of a day that is already over on the server.
        session.Server.LoseAnswers("user.getNotice");
        session.Server.HoldBack("game.getServerTime");
        session.Skip(TimeSpan.FromHours(12));
        session.Tap(SignUp);
        session.Run(1);
        session.Server.Resume();
        Assert.Equal((3 + 1, 1), (Today.serverOpenDay, Today.isSignUp));
        session.Run(8);
        // No mail may come, because the player never signed up for day 3.
        Assert.Equal((0, false, false), (Supplies(), Relief.isSkipDay, Relief.btn_sign_up.Active));
    }

    [Fact]
    public void No_reward_is_there_before_the_server_has_told_of_the_day()
    {
        var session = Begin(day: 3);
        // A session must exist before its server can be told to hold calls back, so the restart is
        // what makes the game load without the notice.
        session.Server.HoldBack("user.getNotice");
        session.Restart();
        Open();
        session.Tap(Reward);
        session.Run(1);
        Assert.Equal([0, 0, 0, 0, 0], Today.rewardHasGet);
        session.Server.Resume();
        session.Run(1);
        Assert.Equal(0, Relief.curCanGetItemIndex);
    }

    [Fact]
    public void The_last_midnight_closes_the_window_and_settles_the_day()
    {
        var session = OpenOnDay(8);
        session.Tap(SignUp);
        // Day 8 is the last one. After midnight there is no new day to show, so window and button
        // go, while the two mails for the finished day still come.
        session.Skip(TimeSpan.FromHours(13));
        session.RunUntil(() => !Relief.whole_supplies_main.Active);
        Assert.False(Relief.btn_whole_supplies_open.Active || Registry.Hud.IsAsideForWindow);
        Assert.Equal(2, Supplies());
    }

    [Fact]
    public void Names_run_in_five_lanes_without_touching_and_stop_with_the_window()
    {
        var session = OpenOnDay(3);
        var names = Registry.RunningLines!;
        session.Run(2.2f);
        Assert.Equal(5, names.showBarrage.Count);
        session.Run(5);
        // Within a lane, each name must start no further left than the place its predecessor
        // leaves free, give or take 1.
        foreach (var lane in names.showBarrage.Values)
            for (int i = 1; i < lane.Count; i++)
                Assert.True(lane[i].Object.LocalPosition.X >= lane[i - 1].GetNextPositionX() - 1);
        // A name is either waiting in the pool or shown in a lane, so the sum is the number of
        // objects made.
        int made = names.poolBarrage.Count + names.showBarrage.Values.Sum(lane => lane.Count);
        const int batch = 15;
        Assert.Equal(batch, made);
        session.Run(60);
        // A minute later the number is still at most 40, which shows that names from the pool are
        // used again.
        Assert.InRange(names.poolBarrage.Count + names.showBarrage.Values.Sum(lane => lane.Count), batch, 40);
        session.Run(3);
        session.Back();
        // Counted right after closing; names already on their way may finish, but no new ones may
        // join.
        int running = names.showBarrage.Values.Sum(lane => lane.Count);
        session.Run(3);
        Assert.True(names.showBarrage.Values.Sum(lane => lane.Count) <= running);
    }
}
