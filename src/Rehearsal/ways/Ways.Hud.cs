/*
 * Leads a rehearsal session to the pause menu, the advert and loading covers, the speed-up window
 * and the invasion window. A Way joins a layout name with the steps that open it, and can add a
 * page, an account and a Needs setup for the player's data. The speed-up pages made by SpeedUps
 * differ in the work that their prepare action starts and in the route to its button. End times
 * saved in a setup count from Registry.LastServerTime, while those set inside a step count from
 * Registry.ServerNow.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>The menu can't be opened in the first moments on a map.</summary>
    private static Step Pause =>
        new(session =>
        {
            // The condition reads NoPauseUntil anew at each check, so a limit that moves during
            // the wait still holds the tap back.
            session.RunUntil(() => session.World.Clock.Now >= Registry.NoPauseUntil);
            session.Tap("btnPause");
        });

    private static Way[] Display =>
        [
            new("pause", Pause) { CloseKey = "uiPauseCloseBtn" },
            new("pause", Pause, "uiPauseTabBtn2") { Page = "account", CloseKey = "uiPauseCloseBtn" },
            new("pause_help", Pause, "uiPauseHelpBtn"),
            new("advert_cover", Step.Call(() => Registry.Hud.openAdPause())) { ClosingIsntTried = true },
            new("loading", Step.Call(() => Registry.Hud.showLoadingUi(V_Gameing_UI_Root.AnyPicture)))
            {
                ClosingIsntTried = true,
            },
            new("speed_ups", Step.Talk(System_Name_All.science), "science_spped_up_btn")
            {
                Account = Account.Mid,
                Needs = Having(player =>
                {
                    // The window needs both a running work to shorten and items to shorten it
                    // with, so the bag is filled and a science work gets an end 30 hours ahead.
                    GiveSpeedUps(player);
                    SaveUtil.saveWorkScience("science1_1", Registry.LastServerTime.AddHours(30));
                }),
            },
            SpeedUps("shelter", player => BeginShelterWorks(player, hours: 5), [.. ToShelterSpeedUps]),
            SpeedUps(
                "free",
                player => BeginShelterWorks(player, hours: 5),
                [
                    // The smallest speed-up shortens the wait by 10 minutes, and the last 2 can be skipped for free
                    Step.Call(() => Wait.Of(Wait.Shelter).MoveEnd(Registry.ServerNow.AddMinutes(12))),
                    .. ToShelterSpeedUps,
                    "UI_TimerItem[0]/useOneBtn",
                ]
            ),
            SpeedUps(
                "dispatch",
                GiveSpeedUps,
                Step.Call(SendSomebody),
                Missions,
                "UI_SurviorQuestItem[0]/speedUpBtn"
            ),
            SpeedUps(
                "drill",
                player =>
                {
                    GiveSpeedUps(player);
                    SaveUtil.saveZuanJingLevelUpEndTime(Registry.LastServerTime.AddHours(7));
                },
                ShowMachine(System_Name_All.kuang_zuan_jing_ji),
                "makeSysSpeedUpBtn"
            ),
            SpeedUps(
                "lumber",
                player =>
                {
                    GiveSpeedUps(player);
                    SaveUtil.saveFaMuJiLevelUpEndTime(Registry.LastServerTime.AddHours(3));
                },
                ShowMachine(System_Name_All.fa_mu_ji),
                "makeSysSpeedUpBtn"
            ),
            SpeedUps(
                "none",
                player =>
                {
                    // BeginShelterWorks puts speed-ups into the bag, so the removal has to follow
                    // it. What is left is a running work without an item to shorten it, and the
                    // last line saves the list in that state.
                    BeginShelterWorks(player, hours: 5);
                    player.Bag.Items.RemoveAll(item => SpeedUpKeys.Contains(item.Key));
                    SaveUtil.SavePlayerItemList();
                },
                [.. ToShelterSpeedUps]
            ),
            new("invasion", Step.Call(() => AskForInvasion(isRunning: false))) { Account = Account.Mid },
            new("invasion", Step.Call(() => AskForInvasion(isRunning: true)))
            {
                Page = "running",
                Account = Account.Mid,
            },
        ];

    /// <summary>
    /// The prepare action goes into Needs and works on the player's data, while the steps act in
    /// the running session. That is why the "free" page moves the end of its wait in a step and not
    /// in prepare.
    /// </summary>
    private static Way SpeedUps(string page, Action<PlayerObj> prepare, params Step[] steps) =>
        new("speed_ups", steps)
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(prepare),
        };

    private static Step[] ToShelterSpeedUps => [Noticeboard, "baseCityInfoSpeedUpKey"];

    private static void BeginShelterWorks(PlayerObj player, float hours)
    {
        GiveSpeedUps(player);
        SaveUtil.saveBaseCityLevelUpEndTime(Registry.LastServerTime.AddHours(hours));
    }

    /// <summary>
    /// Gives 12 of each key in SpeedUpKeys. The "none" page empties the bag by the same list, so a
    /// key added there is both given and removed.
    /// </summary>
    private static void GiveSpeedUps(PlayerObj player)
    {
        foreach (string key in SpeedUpKeys)
            player.Bag.Gain(new CollectObj(key, 12), PlayerItemListObj.NotInServerLog);
    }

    private static void AskForInvasion(bool isRunning)
    {
        // The raid's state is replaced as a whole before the window opens, so nothing of an
        // earlier raid shows in it. A running wave ends in 1 hour; otherwise WaveEndsAt lies 5
        // hours ahead.
        Registry.ShelterRaid = new()
        {
            isInitSucc = true,
            is_battle_ing = isRunning,
            MonstersLeft = 120,
            WavesNotYetLooted = 2,
            WaveEndsAt = Registry.ServerNow.AddHours(isRunning ? 1 : 5),
        };
        Registry.Hud.openMonsterWave();
    }
}
