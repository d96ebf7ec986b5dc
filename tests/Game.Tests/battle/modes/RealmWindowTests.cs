/*
 * Covers the window of the secret realms: refused entries, the list of floors, the ranking button,
 * the price of a run, and the odds of hazards. The session starts from the setup of
 * "realms.known", but the tests walk that way themselves, so that they can change the account
 * before the window opens. They then tap a key and compare Purse with an earlier copy. The odds
 * need no window and are asked of RealmHazards directly.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class RealmWindowTests : IDisposable
{
    private readonly Session _session = new(Ways.Find("realms.known")!.Setup);
    private static int Maps => Registry.Player.Bag.getItemCount(ItemKey.HeadquartersMap);
    /// <summary>
    /// Stamina, tries for the meeting realm and headquarters maps, read anew at each use, so a test
    /// must store it before it taps. Inside this class the name means this tuple, not the Purse
    /// type that other tests ask for coins.
    /// </summary>
    private static (int, int, int) Purse => (Registry.Stamina, Registry.Account.MeetingRealmTriesLeft, Maps);

    public void Dispose() => _session.Dispose();

    [Theory]
    // Button, stamina, tries, maps and the player's record → the text that he reads. Null: the window closes, and the
    // player is offered stamina
    [InlineData("mi_jing_A_go_right_btn", 100, 0, 3, 12, "次数不足，请等待明日恢复")]
    [InlineData("mi_jing_A_rush_btn", 100, 0, 3, 12, "次数不足，请等待明日重置")]
    [InlineData("mi_jing_A_go_right_btn", 9, 3, 3, 12, null)]
    [InlineData("mi_jing_B_next_go_btn", 100, 3, 0, 12, "总部地图不足，无法进入")]
    [InlineData("mi_jing_B_next_go_btn", 9, 3, 3, 12, null)]
    [InlineData("mi_jing_B_next_go_btn", 100, 3, 3, 200, "暂未开放")]
    public void A_refused_entry_to_a_realm_costs_nothing(
        string key,
        int stamina,
        int tries,
        int maps,
        int record,
        string? toast
    )
    {
        (Registry.Stamina, Registry.Account.MeetingRealmTriesLeft, Registry.Account.HeadquartersFloorsPassed) =
            (stamina, tries, record);
        // Spends the surplus down to the row's number: everything for 0, all but three for 3. The
        // setup must therefore hold at least as many maps as the row asks for.
        Registry.Player.Bag.Spend(ItemKey.HeadquartersMap, Maps - maps);
        Ways.Find("realms.known")!.Walk(_session);
        var before = Purse;
        _session.Tap(key);
        _session.Run(1);

        // The price must be untouched and no run begun, whether the refusal is a toast or an offer
        // of stamina.
        Assert.Equal((before, false), (Purse, Registry.IsInSecretRealm));
        if (toast != null)
            Assert.Equal(toast, Registry.Hud.ToastText.Text);
        else
            Assert.False(Registry.RewardWindows.mi_jing_main.Active);
    }

    [Fact]
    public void After_four_cleared_floors_the_first_and_the_fourth_are_listed_and_the_first_can_be_entered()
    {
        Registry.Account.HeadquartersFloorsPassed = 4;
        Ways.Find("realms.known")!.Walk(_session);
        _session.Tap("mi_jing_B_choose_floor_btn");
        var window = Registry.RewardWindows;
        Assert.Equal(
            ["快速探索第4层", "进入第4层", "进入第1层"],
            window
                .mi_jing_B_go_floor_btn_txt_arr.Where(label => label.Object.ActiveInHierarchy)
                .Select(label => label.Text)
        );

        // The tries are dropped here, because they are not part of the price of a headquarters
        // floor.
        var (stamina, _, maps) = Purse;
        // Index 2 belongs to the third text listed above, the one for entering floor 1, so the
        // floor in fight must be 1 although the record is 4.
        _session.Tap("mi_jing_B_go_floor_btn_arr[2]");
        _session.RunUntil(() => MapId.IsSecretRealm(_session.Player.getCurMapId()) && Entrance.HasArrived);
        Assert.Equal(
            (stamina - Stamina.ChapterCost, maps - 1, 1),
            (Registry.Stamina, Maps, Registry.Account.HeadquartersFloorInFight)
        );
        // A range, because the countdown has already been running for a moment when it is read.
        Assert.InRange(Registry.Hud.ModeSecondsLeft, 340, 360);
        Assert.All(Registry.HeadquartersHazards, Assert.NotNull);
    }

    [Fact]
    public void The_ranking_button_closes_the_realms_window_and_opens_the_seasons_window()
    {
        Ways.Find("realms.known")!.Walk(_session);
        _session.Tap("mi_jing_rank_btn");
        _session.Run(1);
        Assert.Equal((false, true), (_session.IsShown("mi_jing_main"), _session.IsShown("pass_main")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_interrupted_run_costs_its_price_only_once_and_leaves_no_effects(bool isKilled)
    {
        Ways.Find("realms.known")!.Walk(_session);
        var (stamina, tries, maps) = Purse;
        _session.Tap("mi_jing_B_next_go_btn");
        _session.RunUntil(() => MapId.IsSecretRealm(_session.Player.getCurMapId()) && Entrance.HasArrived);
        // A restart and an orderly trip home must lead to the same result, so both branches share
        // the checks below.
        if (isKilled)
            _session.Restart();
        else
            Registry.Hud.GoHome(HomeKind.Camp);
        _session.RunUntil(() => Entrance.HasArrived && MapId.IsHub(_session.Player.getCurMapId()));
        _session.Run(2);

        // With a stock of 3 maps, 2 must remain; paying again after the restart would leave 1. The
        // tries for the meeting realm stay as they were.
        Assert.Equal((stamina - Stamina.ChapterCost, tries, maps - 1), Purse);
        // The record stays at 12, since the floor was entered but not cleared.
        Assert.Equal(
            (12, false, false),
            (Registry.Account.HeadquartersFloorsPassed, Registry.IsInSecretRealm, ModeTraits.HasCountdown)
        );
        Assert.DoesNotContain(Registry.Hud.HandicapLines, label => label.Object.Active);
    }

    /// <summary>
    /// The odds do not simply grow with the record. The first falls from 100 to 30 between records
    /// 5 and 6 and is back at 100 by 15. The second is 30 at 12 and 15, 100 at 20, only 60 at 29,
    /// then 80 at 31 and 100 at 40. Whoever moves a boundary should check the rows on both sides of
    /// it.
    /// </summary>
    [Theory]
    // The highest floor that the player has cleared → percent for the first hazard, and for the second
    [InlineData(5, 100, 100)]
    [InlineData(6, 30, 100)]
    [InlineData(12, 30, 30)]
    [InlineData(15, 100, 30)]
    [InlineData(20, 100, 100)]
    [InlineData(29, 100, 60)]
    [InlineData(31, 100, 80)]
    [InlineData(40, 100, 100)]
    public void The_players_record_decides_how_likely_each_hazard_is(int record, int first, int second) =>
        Assert.Equal(
            (first, second),
            (RealmHazards.PercentWithFirst(record), RealmHazards.PercentWithSecond(record))
        );
}
