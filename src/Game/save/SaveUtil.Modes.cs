using System.Globalization;

namespace EmberWilds;

// Saves and loads the tries and the progress in those game modes that have no file of their own
public static partial class SaveUtil
{
    private const string GunBeforeArcheryKey = "gun_before_archery";

    /// <summary>The day of the archery challenge's week, and whether its reward was taken. A new game begins with day 1.</summary>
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

    /// <summary>The player's progress in the archery challenge.</summary>
    public static string loadSpeedBattleAbout() =>
        Saved("Player_Speed_Battle_About", whenEmpty: $"{DailyTries.Archery}|0|1|0|0|0|0|0|0");

    /// <summary>Saves the player's progress in the archery challenge.</summary>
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

    /// <summary>
    /// The gun that a newcomer gets back after the archery challenge, where he wears a bow in its place; empty for
    /// none.
    /// </summary>
    public static string LoadGunBeforeArchery() => Load(GunBeforeArcheryKey);

    /// <inheritdoc cref="LoadGunBeforeArchery"/>
    public static void SaveGunBeforeArchery(string slot) => Save(GunBeforeArcheryKey, slot);

    /// <summary>
    /// How many fights against the day's mutant are left, which mutant it is, and how often the player has paid for another
    /// mutant or other buffs. The values of a new game are replaced as soon as its first day begins.
    /// </summary>
    public static string LoadCoreBattleInfo() =>
        Saved("core_battle_info", whenEmpty: "4|1|2|1|1|0|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves the fights against the day's mutant, see <see cref="LoadCoreBattleInfo"/>.</summary>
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

    /// <summary>The fights left today in the guild's chapters, and the chapter whose reward is next. In a new game that is chapter 1. The fields behind these are spare.</summary>
    public static string LoadGuildChapterInfo() =>
        Saved("guild_chapter_info", whenEmpty: $"{DailyTries.GuildChapters}|1|3|0|0|0|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>Saves how many fights in the guild's chapters are left today, and the chapter whose reward is next.</summary>
    public static void saveGuildChapterInfo() =>
        Save(
            "guild_chapter_info",
            Row(Registry.Account.GuildChaptersLeft, Registry.Account.NextGuildChapterReward) + SixSpareFields
        );

    /// <summary>
    /// The player's damage to the world boss, and his fights left. The number of fights in the record of a new game is
    /// replaced as soon as the first day begins.
    /// </summary>
    public static string LoadWorldBossInfo() => Saved("world_boss_info", whenEmpty: "0|2|0|0|0|0|0");

    /// <summary>Saves the player's damage to the world boss, and his fights left.</summary>
    public static void saveWorldBossInfo() =>
        Save(
            "world_boss_info",
            $"{Registry.Account.WorldBossDamageInTenThousands.ToString("#.#", CultureInfo.InvariantCulture)}|{Registry.Account.WorldBossFightsLeft}|{Registry.Account.WorldBossRankingRewardTaken}"
                + SixSpareFields
        );

    /// <summary>
    /// The player's progress in the survival mode.
    /// In a new game, the last key to an island counts as given long ago, so the next key comes at once.
    /// </summary>
    public static string loadLiveAbout() =>
        Saved("Play_Live_About", whenEmpty: "0|2024-01-01|0|1|0|0,0,0,0,0,0,0,0,0,0|0|0|0|0|0|0");

    /// <summary>Saves the player's progress in the survival mode.</summary>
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

    /// <summary>Lets the survival mode begin anew, with nothing carried and nothing worn.</summary>
    public static void clearLiveAbout() =>
        Clear(CarriedKey, "Play_Live_About", "cur_live_equip_list", "cur_live_weapon_list");

    /// <summary>Saves how many mech battles are left today. The second field has always been empty.</summary>
    public static void SaveMechBattles() => saveJiJiaBattleAbout();

    public static void saveJiJiaBattleAbout() =>
        Save("Player_Ji_Jia_Battle_About", $"{Registry.Account.MechBattlesLeft}|" + SixSpareFields);

    /// <summary>How many mech battles are left today.</summary>
    public static string loadJiJiaBattleAbout() =>
        Saved("Player_Ji_Jia_Battle_About", whenEmpty: $"{DailyTries.MechBattles}|0|0|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>The day on which the player first opened the mech battle. The battle's chapters open by the days since then.</summary>
    public static string loadJiJiaBattleStartTimeAbout() => Load("Player_Ji_Jia_Battle_Time_About");

    /// <summary>Saves the day on which the player first opened the mech battle.</summary>
    public static void SaveMechBattleFirstOpenedOn() => saveJiJiaBattleStartTimeAbout();

    public static void saveJiJiaBattleStartTimeAbout() =>
        Save("Player_Ji_Jia_Battle_Time_About", Registry.MechBattleFirstOpenedOn);

    /// <summary>How often the player has got a share today of the reward for a guild boss that another member has beaten.</summary>
    public static string loadGuildBossShareData() => Load("guild_boss_share");

    /// <inheritdoc cref="loadGuildBossShareData"/>
    public static void saveGuildBossShareData() =>
        Save("guild_boss_share", Registry.Account.BossSharesReceivedToday);
}
