using System.Globalization;

namespace EmberWilds;

// Tries and progress of the game modes
public static partial class SaveUtil
{
    private const string UnfinishedSweep = "unfinished_sweep";

    /// <summary>How many sweeps of chapters are left, and when the next one comes.</summary>
    public static string getMotorRushAbout() => Load("rush_chapter_can_use_count");

    /// <summary>Saves how many sweeps of chapters are left, and when the next one comes.</summary>
    public static void SaveChapterSweeps() => saveMotorRushAbout();

    public static void saveMotorRushAbout() =>
        Save(
            "rush_chapter_can_use_count",
            $"{Registry.Account.ChapterSweepsLeft}|{ClacUtil.timeToStr(Registry.Account.NextChapterSweep)}"
        );

    /// <summary>A sweep whose report is still being written: its kind, the keys of chapter and drops, what it has yet to pay, and the special quest that was chosen last.</summary>
    public static SavedRecord LoadUnfinishedSweep() => new("unfinished sweep", Load(UnfinishedSweep));

    /// <inheritdoc cref="LoadUnfinishedSweep"/>
    public static void SaveUnfinishedSweep(
        int kind,
        string? chapter,
        string? drops,
        IEnumerable<int> encounters
    ) =>
        Save(
            UnfinishedSweep,
            $"{kind}|{chapter}|{drops}|{string.Join(',', encounters)}|{Registry.ChosenSpecialQuest?.Record.Key}"
        );

    /// <summary>The sweep's report is written to its end, and all is paid.</summary>
    public static void ForgetSweep() => Save(UnfinishedSweep, "");

    /// <summary>A new game begins with day 1 of the cycle.</summary>
    public static string LoadBattleSpeedRewardInfo() =>
        Saved("battle_speed_reward_info", whenEmpty: "1|0|0|0");

    /// <summary>Saves the day of the archery challenge's week, and whether its reward was taken.</summary>
    public static void saveBattleSpeedRewardInfo()
    {
        var a = Registry.Account;
        Save(
            "battle_speed_reward_info",
            $"{a.ArcheryDay}|{Flag(a.IsArcheryRewardTaken)}"
                + $"|{Flag(a.IsArcheryRewardEarned)}|{Flag(a.IsNextArcheryDayDue)}"
        );
    }

    /// <summary>How far the player is in the secret realms.</summary>
    public static string LoadMiJingInfo() =>
        Saved(
            "Mi_Jing_info",
            whenEmpty: $"1|0|{SysObj.HeadquartersFloorsPassedAtFirst}|{DailyTries.BrokenUpMeeting}|0|0"
        );

    /// <summary>Saves how far the player is in the secret realms.</summary>
    public static void SaveRealms() => saveMiJingInfo();

    public static void saveMiJingInfo() =>
        Save(
            "Mi_Jing_info",
            Row(
                Registry.Account.MeetingProficiency,
                Registry.Account.MeetingProficiencyExperience,
                Registry.Account.HeadquartersFloorsPassed,
                Registry.Account.MeetingRealmTriesLeft,
                Registry.Account.TotalHeadquartersFights
            )
        );

    /// <summary>The player's tries left under the rainbow.</summary>
    public static string LoadCaiHongInfo() =>
        Saved("cai_hong_info", whenEmpty: $"{DailyTries.Rainbow}|0|0|0|0|0|0");

    /// <summary>Saves the player's tries left under the rainbow.</summary>
    public static void SaveRainbow() => saveCaiHongInfo();

    public static void saveCaiHongInfo() =>
        Save("cai_hong_info", Row(Registry.Account.RainbowTriesLeft) + SixSpareFields);

    /// <inheritdoc cref="SaveArchery"/>
    public static string loadSpeedBattleAbout() =>
        Saved("Player_Speed_Battle_About", whenEmpty: $"{DailyTries.Archery}|0|1|0|0|0|0|0|0");

    /// <summary>The player's progress in the archery challenge.</summary>
    public static void SaveArchery() => saveSpeedBattleAbout();

    public static void saveSpeedBattleAbout()
    {
        var a = Registry.Account;
        Save(
            "Player_Speed_Battle_About",
            Row(a.ArcheryTriesLeft, a.BestArcheryFloor, a.OpenArcheryCourses)
                + $"|{string.Join(',', a.curBattleSpeedRewardChapter)}|{Zeros(5)}"
        );
    }

    /// <summary>Until the first start begins a day, which sets the battles and draws the mutant.</summary>
    public static string LoadCoreBattleInfo() =>
        Saved("core_battle_info", whenEmpty: "4|1|2|1|1|0|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves how many fights against the day's mutant are left, who he is, and the draws paid for.</summary>
    public static void saveCoreBattleInfo() =>
        Save(
            "core_battle_info",
            Row(
                Registry.Account.CoreBattlesLeft,
                Registry.Account.MutantKind,
                Registry.Account.MutantRarity,
                Registry.Account.MutantWeakeningStep,
                Registry.Account.MutantRewardFactor,
                Registry.Account.MutantDrawsPaid,
                Registry.Account.MutantBuffDrawsPaid,
                Registry.Account.ExtraCoreBattlesToday
            ) + SixSpareFields
        );

    /// <summary>In a new game the reward of chapter 1 is the next. What follows is spare.</summary>
    public static string LoadGuildChapterInfo() =>
        Saved("guild_chapter_info", whenEmpty: $"{DailyTries.GuildChapters}|1|3|0|0|0|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves how many fights in the guild's chapters are left today, and the chapter whose reward is next.</summary>
    public static void saveGuildChapterInfo() =>
        Save(
            "guild_chapter_info",
            Row(Registry.Account.GuildChaptersLeft, Registry.Account.NextGuildChapterReward) + SixSpareFields
        );

    /// <summary>Until the first start begins a day, which sets the fights.</summary>
    public static string LoadWorldBossInfo() => Saved("world_boss_info", whenEmpty: "0|2|0|0|0|0|0");

    /// <summary>Saves his damage to the world boss, and his fights left.</summary>
    public static void saveWorldBossInfo() =>
        Save(
            "world_boss_info",
            $"{Registry.Account.WorldBossDamageInTenThousands.ToString("#.#", CultureInfo.InvariantCulture)}|{Registry.Account.WorldBossFightsLeft}|{Registry.Account.WorldBossRankingRewardTaken}"
                + SixSpareFields
        );

    /// <summary>How far the player is in the limit challenge.</summary>
    public static string loadJiXianAbout() =>
        Saved("Player_Ji_Xian_About", whenEmpty: $"1|0|{DailyTries.LimitChallenges}|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves how far the player is in the limit challenge.</summary>
    public static void SaveLimitChallenge() => saveJiXianAbout();

    public static void saveJiXianAbout() =>
        Save(
            "Player_Ji_Xian_About",
            Row(
                Registry.Account.LimitChallengeProficiency,
                Registry.Account.LimitChallengeExperience,
                Registry.Account.LimitChallengeTriesLeft,
                Registry.Account.NextLimitChallengeMilestone,
                Registry.Account.BestLimitChallengeSeconds
            ) + SixSpareFields
        );

    /// <summary>In a new game the last key came long ago, and the first reward for quests is the next.</summary>
    public static string loadLiveAbout() =>
        Saved("Play_Live_About", whenEmpty: "0|2024-01-01|0|1|0|0,0,0,0,0,0,0,0,0,0|0|0|0|0|0|0");

    /// <summary>The player's progress in the survival mode.</summary>
    public static void SaveSurvival() => saveLiveAbout();

    public static void saveLiveAbout()
    {
        var a = Registry.Account;
        Save(
            "Play_Live_About",
            $"{a.SurvivalKeys}|{a.lastLiveKeyGetTime}|{a.FurthestIslandWon}|{a.NextSurvivalMilestone}"
                + $"|{a.SurvivalSeason}|{string.Join(',', a.IslandsWon)}|{a.SurvivalGiftDay}"
                + SixSpareFields
        );
    }

    /// <summary>The survival mode begins anew: nothing carried, nothing worn.</summary>
    public static void clearLiveAbout() =>
        Clear(CarriedKey, "Play_Live_About", "cur_live_equip_list", "cur_live_weapon_list");

    /// <summary>How far the player is in the rescue.</summary>
    public static string loadYingJiuAbout() =>
        Saved("Player_Ying_Jiu_About", whenEmpty: $"1|0|{DailyTries.Rescues}|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves how far the player is in the rescue.</summary>
    public static void SaveRescue() => saveYingJiuAbout();

    public static void saveYingJiuAbout() =>
        Save(
            "Player_Ying_Jiu_About",
            Row(
                Registry.Account.RescueLevel,
                Registry.Account.RescueExperience,
                Registry.Account.RescueTriesLeft,
                Registry.Account.ClaimedRescueMilestone,
                Registry.Account.BestRescueSeconds,
                Registry.Account.LastRescueRankingPlace,
                Registry.Account.RescueRankingRewardTaken
            ) + SixSpareFields
        );

    /// <summary>Saves how many mech battles are left today. The second field has always been empty.</summary>
    public static void SaveMechBattles() => saveJiJiaBattleAbout();

    public static void saveJiJiaBattleAbout() =>
        Save("Player_Ji_Jia_Battle_About", $"{Registry.Account.MechBattlesLeft}|" + SixSpareFields);

    /// <summary>How many mech battles are left today.</summary>
    public static string loadJiJiaBattleAbout() =>
        Saved("Player_Ji_Jia_Battle_About", whenEmpty: $"{DailyTries.MechBattles}|0|0|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>The day on which he first opened the mech's battle, from which its chapters count.</summary>
    public static string loadJiJiaBattleStartTimeAbout() => Load("Player_Ji_Jia_Battle_Time_About");

    /// <summary>Saves that day.</summary>
    public static void SaveMechBattleFirstOpenedOn() => saveJiJiaBattleStartTimeAbout();

    public static void saveJiJiaBattleStartTimeAbout() =>
        Save("Player_Ji_Jia_Battle_Time_About", Registry.MechBattleFirstOpenedOn);

    /// <summary>A new game has the drill at level 1, and begins on floor 1.</summary>
    public static string getKuanDongInfo() => Saved("Kuang_Dong_Info", whenEmpty: "1|1|0|0|0|0|0|0|0");

    /// <summary>Saves the drill, and how far the player is in the mine.</summary>
    public static void SaveMine() => saveKuanDongInfo();

    public static void saveKuanDongInfo() =>
        Save(
            "Kuang_Dong_Info",
            Row(
                Registry.Account.DrillLevel,
                Registry.Account.NextMineFloor,
                Registry.Account.MineSweepsLeft,
                Registry.Account.ClaimedMineMilestone,
                Registry.Account.NextNightmareMineFloor,
                Registry.Account.NightmareMineSweepsLeft,
                Registry.Account.ClaimedNightmareMineMilestone
            ) + SixSpareFields
        );

    /// <summary>The sweeps left in both abysses, and how far their rewards were taken.</summary>
    public static string getDeepHoleInfo() =>
        Saved("Deep_Hole_Info", whenEmpty: $"{DailyTries.SweepsOfAbyss}|0|0|0|0|0|0|0|0");

    /// <summary>Saves the sweeps left in both abysses, and how far their rewards were taken.</summary>
    public static void saveDeepHoleInfo() =>
        Save(
            "Deep_Hole_Info",
            Row(
                Registry.Account.AbyssSweepsLeft,
                Registry.Account.ClaimedAbyssMilestone,
                Registry.Account.NightmareAbyssSweepsLeft,
                Registry.Account.ClaimedNightmareAbyssMilestone
            ) + SixSpareFields
        );

    /// <summary>A new game has the lumber machine at level 1.</summary>
    public static string getFaMuChangInfo() => Saved("Fa_Mu_Chang_Info", whenEmpty: "1|0|0|0|0|0|0|0|0");

    /// <summary>Saves the level of the lumber machine, and the bosses beaten in the forest.</summary>
    public static void SaveLumberCamp() => saveFaMuChangInfo();

    public static void saveFaMuChangInfo() =>
        Save(
            "Fa_Mu_Chang_Info",
            Row(Registry.Account.LumberMachineLevel, Registry.Account.ForestBossesBeaten) + SixSpareFields
        );

    private static readonly string FreshForest = $"|1,1,1,1,1,1,1|{DailyTries.Forest}|0|0|0|0|0|0";

    /// <summary>A new game has day 0: the forest isn't open yet.</summary>
    public static string getForstInfo() => Saved("Forst_Info", whenEmpty: "0" + FreshForest);

    /// <summary>After the reward the forest begins again with its first day.</summary>
    public static void clearForstInfo() => Save("Forst_Info", "1" + FreshForest);

    /// <summary>Saves how far the player is in the forest.</summary>
    public static void SaveForest() => saveForstInfo();

    public static void saveForstInfo()
    {
        var a = Registry.Account;
        string health = string.Join(
            ',',
            a.ForestBossHealth.Select(h => h.ToString("0.####", CultureInfo.InvariantCulture))
        );
        Save(
            "Forst_Info",
            $"{a.ForestDay}|{health}|{a.ForestFightsLeft}|{Flag(a.IsForestRewardTaken)}|{a.ForestRewardGear}"
                + SixSpareFields
        );
    }

    /// <summary>The player's tries left in the graveyard.</summary>
    public static string LoadMuDiInfo() => Saved("Mu_Di_info", whenEmpty: $"{DailyTries.Graveyard}|0|0|0|0|0");

    /// <summary>Saves the player's tries left in the graveyard.</summary>
    public static void SaveGraveyard() => saveMuDiInfo();

    public static void saveMuDiInfo() =>
        Save(
            "Mu_Di_info",
            Row(
                Registry.Account.GraveyardTriesLeft,
                Registry.Account.GraveyardVisitsToday,
                Registry.Account.GraveyardAdvertsToday
            )
        );

    /// <summary>Shares that the player has got today of bosses which other members have beaten.</summary>
    public static string loadGuildBossShareData() => Load("guild_boss_share");

    /// <inheritdoc cref="loadGuildBossShareData"/>
    public static void saveGuildBossShareData() =>
        Save("guild_boss_share", Registry.Account.BossSharesReceivedToday);

    // Where a chapter that was left can go on
    private const string CheckpointKey = "save_last_chapter_progress",
        TracesKey = "chapter_traces";
    private const int HighestMapWithCheckpoints = 100;

    /// <summary>Where he can go on with a chapter that he leaves.</summary>
    public static void saveLastChapterProgress(
        int difficult,
        int mapId,
        Player_in_area_id areaId,
        int savePoint
    )
    {
        if (mapId <= HighestMapWithCheckpoints)
            Save(CheckpointKey, $"{difficult}_{mapId}_{areaId}_{savePoint}");
    }

    /// <summary>Difficulty, map, area and save point; null when there is nothing to go on with, or it is damaged.</summary>
    public static string[]? loadLastChapterProgress() =>
        Load(CheckpointKey).Split('_') is [var difficulty, var map, var area, var savePoint] checkpoint
        && int.TryParse(difficulty, CultureInfo.InvariantCulture, out _)
        && int.TryParse(map, CultureInfo.InvariantCulture, out _)
        && int.TryParse(savePoint, CultureInfo.InvariantCulture, out _)
        && Enum.TryParse(area, out Player_in_area_id known)
        && Enum.IsDefined(known)
            ? checkpoint
            : null;

    /// <summary>There is no chapter to go on with.</summary>
    public static void clearLastChapterProgress() => Clear(CheckpointKey, TracesKey);

    /// <summary>The <see cref="ChapterTraces"/>.</summary>
    public static string LoadChapterTraces() => Load(TracesKey);

    /// <inheritdoc cref="LoadChapterTraces"/>
    public static void SaveChapterTraces(string traces) => Save(TracesKey, traces);
}
