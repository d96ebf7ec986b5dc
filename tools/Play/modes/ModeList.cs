/*
 * Lists the modes that the runs play: for each the map, the window to start from, the keys to tap
 * in it and a figure for its reward. Mode.SetOut reads that figure before tapping the keys, and
 * ModeRuns expects a higher one afterwards. So each reward function here must return something
 * that a successful game raises. Modes that come in series are built by the helpers below, whose
 * outfits also prepare the saved progress that the fight needs.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

internal static class ModeList
{
    /// <summary>
    /// The index picks the first partner in the list.
    /// </summary>
    private const string AnyPartner = "UI_OtherPlayerItem[0]/chooseBtn";

    /// <summary>
    /// The series are properties, evaluated while this field is being initialised; a static field
    /// that they read would have to stand above it. Modes may share a name, as the parcels do, but
    /// EndingRuns then takes just the first of them.
    /// </summary>
    internal static readonly Mode[] All =
    [
        new("guildboss", MapId.GuildBoss, "guild_boss", ["btn_operate_battle_enter"], Letters),
        new("guildchapter", MapId.GuildChapter, "guild_chapters", ["fightBtn"], Coins),
        new("orevein", MapId.GuildMine, "guild_vein", ["guild_mineFight_challenge_btn"], GuildsOre),
        new("graveyard", MapId.Graveyard, "graveyard", ["muDiStartBtn"], Coins),
        .. Guardians,
        new("limit", MapId.FirstLimitChallenge, "limit.veteran", ["ji_xian_go_btn"], GearMaterials)
        {
            Maps = 5,
            GoesFromMapToMap = true,
        },
        new("mine", MapId.MineFloor, "mine.normal", ["enter", AnyPartner], FloorsOfMine),
        new("abyss", MapId.Abyss, "abyss", ["enter"], FloorsOfAbyss)
        {
            GoesFromMapToMap = true,
            MayBeLost = true,
            ServerDay = 4, // three floors open each day, and the player has to meet all five kinds of floors
            Place = static () => $"floor {(int)Registry.Player.getCurAreaId()}",
        },
        new("realms", MapId.FirstSecretRealm, "realms.known", ["mi_jing_A_go_right_btn"], HeadquartersMaps)
        {
            Maps = 10,
        },
        new(
            "headquarters",
            MapId.FirstSecretRealm,
            "realms.known",
            ["mi_jing_B_next_go_btn"],
            FloorsOfHeadquarters
        )
        {
            Maps = 10,
        },
        new("hunt", MapId.HuntArena, "hunting.glade", ["btn_goto_hunting"], HuntScore) { MayBeLost = true },
        new("meleehunt", MapId.MeleeArena, "hunting.cloister", ["btn_goto_hunting"], HuntScore)
        {
            MayBeLost = true,
        },
        new("gunhunt", MapId.GunArena, "hunting.range", ["btn_goto_hunting"], HuntScore) { MayBeLost = true },
        Parcel(quest: 1, serverDay: 1, row: 1),
        Parcel(quest: 2, serverDay: 2, row: 1),
        Parcel(quest: 3, serverDay: 3, row: 1),
        Parcel(quest: 4, serverDay: 4, row: 0),
        Parcel(quest: 5, serverDay: 1, row: 0),
        Parcel(quest: 6, serverDay: 2, row: 0),
        Parcel(quest: 7, serverDay: 3, row: 0),
        new("archery", MapId.FirstArchery, "archery.beginner", ["speed_battle_go_btn"], Coins)
        {
            Maps = 5,
            GoesFromMapToMap = true,
        },
        new("worldboss", MapId.WorldBoss, "map", ["mapWorldBossBtn"], Letters) { MayBeLost = true },
        new("rainbow", MapId.Rainbow, "confirm.rainbow", ["twiceOkBtn"], Candies),
        .. Islands,
        new("core", MapId.CoreBattle, "core_battle", ["core_battle_go_btn"], Coins)
        {
            Maps = 4,
            Place = static () => $"mutant {Registry.Account.MutantKind}",
        },
        .. MechBattles,
        new(
            "stages",
            MapId.StageChallenge,
            "stages.first",
            ["UI_ActivityUpdateItem[0]/enter_battle_btn"],
            Coins
        )
        {
            Maps = 2,
        },
    ];

    /// <summary>Before the player meets a guardian, all earlier ones are beaten.</summary>
    private static IEnumerable<Mode> Guardians =>
        Enumerable
            .Range(0, 7)
            .Select(guardian => new Mode(
                "forest",
                MapId.FirstForest,
                "forest.first",
                [$"forstDayArr[{guardian}]", AnyPartner],
                () => (long)(100 * (1 - Registry.Account.ForestBossHealth[guardian]))
            )
            {
                // The reward is the guardian's lost health in whole percent, so a defeat can bring
                // something too: 0.75 left gives 25. Less than one percent is cut to 0 and counts
                // as nothing.
                MayBeLost = true,
                Outfit = _ =>
                {
                    // Guardians count from 0 here and days from 1, so guardian 2 is met on day 3.
                    Registry.Account.ForestDay = guardian + 1;
                    // Sets the health of the earlier guardians to zero: for guardian 2 these are
                    // entries 0 and 1, and its own stays.
                    Array.Clear(Registry.Account.ForestBossHealth, 0, guardian);
                    SaveUtil.SaveForest();
                },
            });

    /// <param name="serverDay">A day of the server on which the list shows the quest in <paramref name="row"/>.</param>
    private static Mode Parcel(int quest, int serverDay, int row) =>
        new(
            "parcel",
            MapId.FirstSpecialQuest + quest - 1,
            "special_quests",
            [$"UI_ActiveQuestItem[{row}]/goBtn"],
            Coins
        )
        {
            ServerDay = serverDay,
        };

    /// <summary>Each island comes with the gear that those before it drop.</summary>
    private static IEnumerable<Mode> Islands =>
        new[] { 0, 0, 40, 40, 80, 80, 120, 120, 160, 200 }.Select((gearLevel, i) => Island(i + 1, gearLevel));

    /// <summary>
    /// Islands count from 1, but their buttons and IslandsWon from 0: island 3 has gear level 40
    /// and taps chapter_btn_arr[2].
    /// </summary>
    private static Mode Island(int island, int gearLevel) =>
        new(
            "survival",
            MapId.SurvivalBase + island,
            "survival.early",
            [$"chapter_btn_arr[{island - 1}]", "twiceOkBtn"],
            IslandsCleared
        )
        {
            ServerDay = 19,
            Outfit = player =>
            {
                // The reward is the sum over the islands, which an island already counted as won
                // might not raise again.
                Registry.Account.IslandsWon[island - 1] = 0;
                SaveUtil.SaveSurvival();
                // Level 0, as for the first two islands, leaves the player's gear as it is.
                if (gearLevel > 0)
                    Ways.WearFinds(player, gearLevel, rarity: Rarity.Gold);
            },
        };

    /// <summary>
    /// Each pair becomes a mode of its own name, such as mech-2-3. Difficulty 1 needs no tab, 2
    /// taps tabNormal[0] and 3 tabNormal[1]. The level grows with the chapter: chapter 1 on Normal
    /// gives 50, chapter 2 on Hard gives 100.
    /// </summary>
    private static IEnumerable<Mode> MechBattles =>
        from difficulty in Enumerable.Range(1, MechBattle.Difficulties)
        from chapter in Enumerable.Range(1, MechBattle.Chapters)
        select MechFight(difficulty, chapter);

    /// <summary>A mech battle at the level that its window advises.</summary>
    private static Mode MechFight(int difficulty, int chapter) =>
        new(
            $"mech-{difficulty}-{chapter}",
            MapId.MechBattle,
            "mech_battle.open",
            [.. TabOf(difficulty), $"chapter_btn[{chapter - 1}]", "enter_battle_btn", AnyPartner],
            Coins
        )
        {
            Level = difficulty switch
            {
                Difficulty.Normal => 44 + 6 * chapter,
                Difficulty.Hard => 76 + 12 * chapter,
                _ => 140 + 10 * chapter,
            },
            TakesMech = true,
            Outfit = Ways.WearMech,
            Maps = (difficulty, chapter) == (Difficulty.Normal, 1) ? 4 : 1,
        };

    /// <summary>The tab to tap for a difficulty.</summary>
    private static string[] TabOf(int difficulty) => difficulty > 1 ? [$"tabNormal[{difficulty - 2}]"] : [];

    /// <summary>
    /// No mail at all counts as zero letters.
    /// </summary>
    private static long Letters() => SaveUtil.loadAllMail()?.Count ?? 0;

    private static long Coins() => Purse.Held(Currency.Coins);

    private static long Candies() => Purse.Held(ItemKey.Candy);

    /// <summary>
    /// Adds up the stacks of both materials, so more of either one counts as a reward.
    /// </summary>
    private static long GearMaterials() =>
        Registry
            .Player!.Bag.Items.Where(item => item.Key is ItemKey.GearAdvance or ItemKey.GearBreak)
            .Sum(item => item.count);

    private static long FloorsOfMine() => Registry.Account.NextMineFloor;

    private static long FloorsOfAbyss() => Registry.Player.NextAbyssFloor;

    private static long HeadquartersMaps() => Registry.Player.Bag.getItemCount(ItemKey.HeadquartersMap);

    private static long FloorsOfHeadquarters() => Registry.Account.HeadquartersFloorsPassed;

    private static long IslandsCleared() => Registry.Account.IslandsWon.Sum();

    /// <summary>
    /// Must end higher than before, so a hunt that only equals the day's best counts as no reward.
    /// </summary>
    private static long HuntScore() => Registry.Account.HuntingContest.BestToday;

    /// <summary>
    /// Read from the data of the vein window, which Mode.SetOut has walked to before it asks.
    /// </summary>
    private static long GuildsOre() => Registry.GuildWindows.VeinWindow.guildMineData.mineral;
}
