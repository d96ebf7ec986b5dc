/*
 * Leads to the world map and to windows around it: the mech preview, partners, buffs and
 * milestones. Some ways tap through the map, while others call the HUD directly to open a window
 * without its usual path. Milestones share a layout but come from two places, the jewel game's
 * score and the shelter's noticeboard, and each needs its own state to be set before the window
 * opens.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    public static Step ToWorldMap => Step.Talk(System_Name_All.map);

    private static Way[] WorldMap =>
        [
            new("map", ToWorldMap) { Account = Account.Mid },
            new(
                "mech_preview",
                Step.Call(() => Registry.IsMechUpdateOut = false),
                ToWorldMap,
                "mapJiJiaBattleReadyBtn"
            )
            {
                // The level is raised or lowered to the one at which the mech opens, as the
                // preview is about that very step.
                Account = Account.Mid with { Level = Consts.MechOpensAt },
                LeavesTraces = true, // the next way needs the jewel game, which is closed without the mech update
            },
            new(
                "milestone",
                ToGameRoom,
                Step.Call(() => ScoreWithJewels(JewelDataObj.PointsPerReward)),
                Step.Talk(System_Name_All.game_clear_three),
                "reward_items[0]"
            )
            {
                Page = "jewels",
                Account = ArcadeVisitor,
            },
            PartnersAt("nearby"),
            PartnersAt("friends", "otherPlayerTab2"),
            new(
                "buff_choice",
                Step.Call(() => Registry.Hud.openBuffChoose(isAtStart: true)),
                "buff_choose_btn_arr[1]"
            )
            {
                CloseKey = "buff_choose_close_btn",
            },
            new("run_buffs", Step.Call(OpenRunBuffs)),
            ShelterMilestone("shelter"),
        ];

    /// <summary>
    /// Opens the partners for a mech battle without a visit to the map; with no further steps the
    /// window stays on its first tab.
    /// </summary>
    private static Way PartnersAt(string page, params Step[] steps) =>
        new("partners", [Step.Call(() => Registry.Hud.WorldMap.OpenPartners(PartnerFor.MechBattle)), .. steps])
        {
            Page = page,
            Account = Account.Mid,
        };

    private static Way ShelterMilestone(string page) =>
        new("milestone", [Noticeboard, "baseCityInfoRewardBtn"])
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(_ => LeaveShelterRewards()),
        };

    /// <summary>
    /// Gives the run the first twelve buffs of the list, or all if there are fewer, each as a new
    /// object, and only then opens the window that lists them.
    /// </summary>
    private static void OpenRunBuffs()
    {
        var held = Registry.Player.RunBuffs;
        foreach (var buff in held.allBuffList.Take(12))
            held.addBuff(new MapBuffObj(buff));
        Registry.Hud.openJiXianBuffList();
    }

    /// <summary>
    /// Sets the score outright and doesn't add to it, then saves it. The "jewels" way passes
    /// PointsPerReward, just enough for one reward.
    /// </summary>
    public static void ScoreWithJewels(int points)
    {
        Registry.Account.JewelGame.curScore = points;
        SaveUtil.saveGameJewelData();
    }

    /// <summary>
    /// Records the first milestone as claimed, and saves that, before the noticeboard is opened.
    /// </summary>
    private static void LeaveShelterRewards()
    {
        Registry.Account.ClaimedShelterMilestone = 1;
        SaveUtil.SaveShelterLevelAndSurvivors();
    }
}
