/*
 * Tests the event stages from their button in the shelter to the entry into a fight: when the
 * button is lit, the order of the rows, the cost in stamina and tries, and the end of the event.
 * Enter starts a game with a chosen level, day and preparation and keeps it in _session, which
 * Open and Dispose use, so it has to come before Open. Limits are reached by setting stamina,
 * tries or level directly in the running game, after which the same button is tapped again.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class StagesTests : IDisposable
{
    private const string Key = "V_Activity_Update_UI/btn_open",
        FirstRow = "UI_ActivityUpdateItem[0]/enter_battle_btn";

    /// <summary>
    /// Null until Enter runs. The theory about rarities starts no game, so Dispose has to accept
    /// null.
    /// </summary>
    private Session? _session;

    public void Dispose() => _session?.Dispose();

    private static V_Activity_Update_UI Window => Registry.StageChallengeWindow!;
    private static HolidayUpdateListObj Challenge => Registry.StageChallenge!;

    /// <summary>Begins a game. The stages open at level 20, and can be tried from the server's day 8 to day 21.</summary>
    private Session Enter(int level = 35, Action<PlayerObj>? prepare = null, int day = 9)
    {
        _session = new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                Day = day,
                Level = level,
                Prepare = prepare,
            }
        );
        _session.Run(3);
        return _session;
    }

    private void Open()
    {
        _session!.Tap(Key);
        _session.Run(0.5f);
    }

    /// <summary>
    /// The next point of stamina is put an hour ahead, so none comes back while the test runs and
    /// exact amounts can be compared.
    /// </summary>
    private static void Tire(int staminaLeft) =>
        (Registry.Stamina, Registry.Account.NextStamina) = (staminaLeft, Registry.LastServerTime.AddHours(1));

    /// <summary>
    /// The grade doesn't rise with each stage: 7 and 10 are both purple, and 13 is already gold.
    /// </summary>
    [Theory]
    [InlineData(1, Rarity.Green)]
    [InlineData(7, Rarity.Purple)]
    [InlineData(10, Rarity.Purple)]
    [InlineData(13, Rarity.Gold)]
    [InlineData(20, Rarity.Red)]
    public void Later_stages_are_worth_more(int stage, int rarity) =>
        Assert.Equal(rarity, UI_ActivityUpdateItem.RarityOf(stage));

    [Fact]
    public void The_button_for_the_stages_is_seen_five_levels_before_it_opens()
    {
        Enter(level: 15);
        var (key, opening) = (Window.btn_open.Get<Button>(), Window.btn_open.Child("opening")!);
        Assert.Equal((false, true, "20级开启"), (key.IsLit, opening.Active, opening.Get<Label>().Text));
        Open();
        Assert.False(Window.activityUpdatePanel.Active);

        // The level is raised in the running game, so the button has to light up without a
        // restart.
        Registry.Player.curLevel = 20;
        _session!.Run(0.5f);
        Assert.Equal((true, false), (key.IsLit, opening.Active));
    }

    [Fact]
    public void Only_the_next_stage_can_be_tried_and_a_day_has_two_tries()
    {
        var session = Enter(prepare: _ => Ways.ClearStages(3));
        Open();
        // With stages 1 to 3 cleared, stage 4 moves to the top and the cleared ones to the end.
        // FirstRow therefore means stage 4 in the rest of this test.
        Assert.Equal([4, 5, 6], Window.uiUpdateItem.Take(3).Select(row => row.curChapter));
        Assert.Equal([1, 2, 3], Window.uiUpdateItem.TakeLast(3).Select(row => row.curChapter));
        Assert.Equal(
            [4],
            Window.uiUpdateItem.Where(row => row.enter_battle_btn.Usable).Select(row => row.curChapter)
        );
        Assert.Equal(3, Window.lamps.Count(lamp => lamp.Active));

        // The stamina is exactly the price, so entering must be allowed and leave 0.
        Tire(Stamina.ChapterCost);
        session.Tap(FirstRow);
        session.RunUntil(() => session.Player.getCurMapId() == MapId.StageChallenge && Entrance.HasArrived);
        Assert.Equal((0, 1, 4), (Registry.Stamina, Challenge.TriesLeft, Registry.EventStageInFight));

        session.Restart();
        session.Run(3);
        Open();
        // One point too little: the tap must cost neither stamina nor a try, though it closes the
        // window. The try left is still 1 after the restart, so the first entry was saved.
        const int tooLittle = Stamina.ChapterCost - 1;
        Tire(tooLittle);
        session.Tap(FirstRow);
        session.Run(0.5f);
        Assert.Equal(
            (tooLittle, 1, false),
            (Registry.Stamina, Challenge.TriesLeft, Window.activityUpdatePanel.Active)
        );
        session.Back();

        // Now stamina is plentiful and only the tries are missing. This refusal leaves the window
        // open, unlike the one for stamina.
        Challenge.TriesLeft = 0;
        Tire(staminaLeft: 50);
        session.Run(0.5f);
        Open();
        session.Tap(FirstRow);
        session.Run(0.5f);
        Assert.Equal((50, true), (Registry.Stamina, Window.activityUpdatePanel.Active));
    }

    [Fact]
    public void The_button_for_the_stages_does_not_disappear_at_an_ordinary_midnight()
    {
        var session = Enter();
        // Thirteen hours reach the next day only if the game starts after 11:00. Day 10 is well
        // inside the event, so the change of date alone must not hide the button.
        session.Skip(TimeSpan.FromHours(13));
        MyHttpUtil.getServerTime();
        session.Run(5);
        Assert.True(Window.btn_open.Active);
    }

    [Fact]
    public void The_end_of_the_stages_closes_their_window()
    {
        var session = Enter(day: 21);
        Open();
        // Day 21 is the last one, so a day later the event is over while its window is still open.
        session.Skip(TimeSpan.FromDays(1));
        MyHttpUtil.getServerTime();
        session.RunUntil(() => !Window.activityUpdatePanel.Active);
        session.Run(1);
        Assert.False(Window.btn_open.Active || Registry.Hud.IsAsideForWindow);
    }
}
