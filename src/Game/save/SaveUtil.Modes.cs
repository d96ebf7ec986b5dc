/*
 * Keeps one record or more for each special mode: archery, core battles, guild chapters, the world
 * boss, survival and mech battles. The save methods take the current values from Registry, mostly
 * from its Account, and write them in a fixed order. The load methods return raw text, with
 * starting values for most records when nothing is saved. Since fields are known only by position,
 * a save method and the default of its load method have to change together.
 */
using System.Globalization;

namespace EmberWilds;

public static partial class SaveUtil
{
    private const string GunBeforeArcheryKey = "gun_before_archery";

    /// <summary>
    /// A new game starts on archery day 1 with all three flags off.
    /// </summary>
    public static string LoadBattleSpeedRewardInfo() =>
        Saved("battle_speed_reward_info", whenEmpty: "1|0|0|0");

    public static void saveBattleSpeedRewardInfo()
    {
        var a = Registry.Account;
        Save(
            "battle_speed_reward_info",
            $"{a.ArcheryDay}|{Flag(a.IsArcheryRewardTaken)}"
                + $"|{Flag(a.IsArcheryRewardEarned)}|{Flag(a.IsNextArcheryDayDue)}"
        );
    }

    /// <summary>
    /// The daily tries come first, then the best floor 0 and one open course.
    /// </summary>
    public static string loadSpeedBattleAbout() =>
        Saved("Player_Speed_Battle_About", whenEmpty: $"{DailyTries.Archery}|0|1|0|0|0|0|0|0");

    public static void SaveArchery() => saveSpeedBattleAbout();

    /// <summary>
    /// Writes nine fields, as many as the default has: three numbers, the reward chapters as one
    /// field, and five zeros. The chapters are joined by commas so that the list, however long,
    /// doesn't move the fields behind it.
    /// </summary>
    public static void saveSpeedBattleAbout()
    {
        var a = Registry.Account;
        Save(
            "Player_Speed_Battle_About",
            Row(a.ArcheryTriesLeft, a.BestArcheryFloor, a.OpenArcheryCourses)
                + $"|{string.Join(',', a.curBattleSpeedRewardChapter)}|{Zeros(5)}"
        );
    }

    public static string LoadGunBeforeArchery() => Load(GunBeforeArcheryKey);

    /// <summary>
    /// The slot is stored as the caller gives it, and LoadGunBeforeArchery returns the same record.
    /// </summary>
    public static void SaveGunBeforeArchery(string slot) => Save(GunBeforeArcheryKey, slot);

    /// <summary>The values of a new game are replaced as soon as its first day begins.</summary>
    public static string LoadCoreBattleInfo() =>
        Saved("core_battle_info", whenEmpty: "4|1|2|1|1|0|0|0|0|0|0|0|0|0|0|0|0");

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

    /// <summary>Only the first two fields are used.</summary>
    public static string LoadGuildChapterInfo() =>
        Saved("guild_chapter_info", whenEmpty: $"{DailyTries.GuildChapters}|1|3|0|0|0|0|0|0|0|0|0|0|0|0|0|0");

    /// <summary>
    /// Only the tries left and the next reward carry values; the default's third field, 3, isn't
    /// kept by a save.
    /// </summary>
    public static void saveGuildChapterInfo() =>
        Save(
            "guild_chapter_info",
            Row(Registry.Account.GuildChaptersLeft, Registry.Account.NextGuildChapterReward) + SixSpareFields
        );

    public static string LoadWorldBossInfo() => Saved("world_boss_info", whenEmpty: "0|2|0|0|0|0|0");

    /// <summary>
    /// The damage is rounded to one decimal, with a point in every language: 12.34 becomes "12.3".
    /// The format "#.#" writes nothing for zero, so the record then begins with "|", unlike the
    /// default, which begins with "0|".
    /// </summary>
    public static void saveWorldBossInfo() =>
        Save(
            "world_boss_info",
            $"{Registry.Account.WorldBossDamageInTenThousands.ToString("#.#", CultureInfo.InvariantCulture)}|{Registry.Account.WorldBossFightsLeft}|{Registry.Account.WorldBossRankingRewardTaken}"
                + SixSpareFields
        );

    /// <summary>
    /// In a new game, the last key to an island counts as given long ago, so the next key comes at once.
    /// </summary>
    public static string loadLiveAbout() =>
        Saved("Play_Live_About", whenEmpty: "0|2024-01-01|0|1|0|0,0,0,0,0,0,0,0,0,0|0|0|0|0|0|0");

    public static void SaveSurvival() => saveLiveAbout();

    /// <summary>
    /// The islands won form a single field, joined by commas, as in the default with its ten zeros.
    /// The time of the last key is written as it stands in the account, and the season and the gift
    /// day surround the island list.
    /// </summary>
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

    /// <summary>
    /// Survival spans several records, so what is carried, the gear list and the weapon list go
    /// together with the progress. Afterwards loadLiveAbout gives the values of a new game again.
    /// </summary>
    public static void clearLiveAbout() =>
        Clear(CarriedKey, "Play_Live_About", "cur_live_equip_list", "cur_live_weapon_list");

    /// <summary>The second field has always been empty.</summary>
    public static void SaveMechBattles() => saveJiJiaBattleAbout();

    /// <summary>
    /// SixSpareFields brings its own leading "|", so the bar written here encloses the empty second
    /// field: 2 battles left begin the record with "2||". Without this bar the spare fields would
    /// move forward by one.
    /// </summary>
    public static void saveJiJiaBattleAbout() =>
        Save("Player_Ji_Jia_Battle_About", $"{Registry.Account.MechBattlesLeft}|" + SixSpareFields);

    public static string loadJiJiaBattleAbout() =>
        Saved("Player_Ji_Jia_Battle_About", whenEmpty: $"{DailyTries.MechBattles}|0|0|0|0|0|0|0|0|0|0|0|0|0");

    public static string loadJiJiaBattleStartTimeAbout() => Load("Player_Ji_Jia_Battle_Time_About");

    public static void SaveMechBattleFirstOpenedOn() => saveJiJiaBattleStartTimeAbout();

    /// <summary>
    /// This date has its own record, apart from the battles left, so saving one leaves the other
    /// untouched.
    /// </summary>
    public static void saveJiJiaBattleStartTimeAbout() =>
        Save("Player_Ji_Jia_Battle_Time_About", Registry.MechBattleFirstOpenedOn);

    /// <summary>
    /// Empty until the first save, as no default is given.
    /// </summary>
    public static string loadGuildBossShareData() => Load("guild_boss_share");

    public static void saveGuildBossShareData() =>
        Save("guild_boss_share", Registry.Account.BossSharesReceivedToday);
}
