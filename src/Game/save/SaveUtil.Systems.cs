using System.Globalization;

namespace EmberWilds;

public static partial class SaveUtil
{
    private const string SystemsKey = "is_open_sys_set",
        SettingsKey = "game_set_about";
    private const string FirstSystems = "baseCity,0|make,0|science,0|lab,0|motor,0|quest,0|camp,0";

    /// <summary>Whether a system is open. One that isn't in the record yet is added to it as closed.</summary>
    public static bool GetOneSysIsOpen(System_Name_All sysName)
    {
        string saved = Saved(SystemsKey, FirstSystems + "|diary,0");
        bool isKnown = false;
        foreach (string entry in saved.Split('|'))
        {
            if (entry.Split(',') is not [var name, var number] || name != sysName.ToString())
                continue;
            isKnown = true;
            if (int.TryParse(number, CultureInfo.InvariantCulture, out int value) && value >= 0)
                return value > 0;
        }
        if (!isKnown)
            Save(SystemsKey, $"{saved}|{sysName},0");
        return false;
    }

    public static bool IsFacilityOpen(System_Name_All sysName) => GetOneSysIsOpen(sysName);

    public static int GetOneSysLevel(System_Name_All sysName)
    {
        string start = sysName + ",";
        string? entry = Saved(SystemsKey, FirstSystems)
            .Split('|')
            .FirstOrDefault(e => e.StartsWith(start, StringComparison.Ordinal));
        return int.TryParse(entry?[start.Length..], CultureInfo.InvariantCulture, out int level)
            ? Math.Max(0, level)
            : 0;
    }

    public static int LevelOfFacility(System_Name_All sysName) => GetOneSysLevel(sysName);

    public static void SetOneSysIsOpen(System_Name_All sysName, int level = 1)
    {
        string start = sysName + ",";
        string[] entries = Saved(SystemsKey, FirstSystems + "|login_reward,0").Split('|');
        string changed = start + level.ToString(CultureInfo.InvariantCulture);
        bool isKnown = Array.Exists(entries, e => e.StartsWith(start, StringComparison.Ordinal));
        entries = Array.ConvertAll(entries, e => e.StartsWith(start, StringComparison.Ordinal) ? changed : e);
        Save(SystemsKey, string.Join('|', isKnown ? entries : [.. entries, changed]));
    }

    /// <param name="level">The new level of a machine; for any other system 1 = open. 0 closes the machine or system.</param>
    public static void OpenFacility(System_Name_All sysName, int level = 1) => SetOneSysIsOpen(sysName, level);

    /// <summary>The player's settings: music, sounds, frame rate, a stick that stays in its place, notices, damage numbers, effects, way arrow; the rest is spare.</summary>
    public static string[] loadGameSet() =>
        Saved(SettingsKey, whenEmpty: "1|1|2|0|1|1|1|1|0|0|0|0|0|0|0").Split('|');

    /// <param name="frameRateChoice">1 to 3: 35, 45 or 60 frames a second.</param>
    public static void saveGameSet(
        bool musicOpen,
        bool soundEffectOpen,
        int frameRateChoice,
        bool isStickFixed,
        bool showsNotices,
        bool showsDamage,
        bool showsEffects,
        bool wayArrow
    ) =>
        Save(
            SettingsKey,
            $"{Flag(musicOpen)}|{Flag(soundEffectOpen)}|{frameRateChoice}|{Flag(isStickFixed)}|{Flag(showsNotices)}"
                + $"|{Flag(showsDamage)}|{Flag(showsEffects)}|{Flag(wayArrow)}{SixSpareFields}"
        );

    public static bool getBETATitle() => Load("beta_title_has_get").Length > 0;

    public static void saveBETATitle() => Save("beta_title_has_get", Noted.Yes);
}
