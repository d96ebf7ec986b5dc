namespace EmberWilds.Rehearsal;

// The windows of the head-up display itself
public static partial class Ways
{
    private static V_Gameing_UI_Root Hud => Registry.Hud!;

    /// <summary>A map that has just begun keeps the menu shut for a moment.</summary>
    private static Step Pause =>
        new(session =>
        {
            session.RunUntil(() => session.World.Clock.Now >= Registry.PauseOpensAt);
            session.Tap("btnPause");
        });

    private static Way[] Display =>
        [
            new("pause", Pause) { CloseKey = "uiPauseCloseBtn" },
            new("pause", Pause, "uiPauseTabBtn2") { Page = "account", CloseKey = "uiPauseCloseBtn" },
            new("pause_help", Pause, "uiPauseHelpBtn"),
            new("advert_cover", Step.Call(() => Hud.openAdPause())) { StaysOpen = true },
            new("loading", Step.Call(() => Hud.showLoadingUi(V_Gameing_UI_Root.AnyPicture))) { StaysOpen = true },
            new("speed_ups", Step.Talk(System_Name_All.science), "science_spped_up_btn")
            {
                Account = Account.Mid,
                Needs = Having(player =>
                {
                    GiveSpeedUps(player);
                    SaveUtil.saveWorkScience("science1_1", Registry.LastServerTime.AddHours(30));
                }),
            },
            SpeedUps("shelter", Step.Call(() => Hud.OpenSpeedUps(Wait.Shelter))),
            SpeedUps("dispatch", Step.Call(SpeedUpAMission)),
            SpeedUps("drill", Step.Call(() => Hud.OpenSpeedUps(Wait.Drill))),
            SpeedUps("lumber", Step.Call(() => Hud.OpenSpeedUps(Wait.LumberMachine))),
            new("speed_ups", Step.Call(() => Hud.OpenSpeedUps(Wait.Shelter))) { Page = "none" },
            new("invasion", Step.Call(() => AskForInvasion(isRunning: false))) { Account = Account.Mid },
            new("invasion", Step.Call(() => AskForInvasion(isRunning: true)))
            {
                Page = "running",
                Account = Account.Mid,
            },
        ];

    private static Way SpeedUps(string page, Step opening) =>
        new("speed_ups", opening)
        {
            Page = page,
            Account = Account.Mid,
            Needs = setup => setup with { Prepare = GiveSpeedUps },
        };

    private static void GiveSpeedUps(PlayerObj player)
    {
        foreach (string key in SpeedUpKeys)
            player.Bag.Gain(new CollectObj(key, 12), PlayerItemListObj.NoLog);
    }

    private static void AskForInvasion(bool isRunning)
    {
        Registry.ShelterRaid = new()
        {
            isInitSucc = true,
            is_battle_ing = isRunning,
            waveMax = 120,
            canGetRewardCount = 2,
            nextWaveTime = Registry.ServerNow.AddHours(isRunning ? 1 : 5),
        };
        Hud.openMonsterWave();
    }
}
