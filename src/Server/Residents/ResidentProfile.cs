/*
 * Looks up what a resident shows at one level in the embedded profiles.json, which is loaded once,
 * and reads single figures out of it. A column is one text of fields joined by "|", so a figure is
 * a position in that text, split and parsed again at each access. Profiles share the loaded
 * dictionaries, so nothing may write into them.
 */
using System.Text.Json;
using EmberWilds.Server.Social;

namespace EmberWilds.Server.Residents;

/// <summary>What a resident (a survivor whom the server plays) shows of itself.</summary>
internal sealed class ResidentProfile(Dictionary<string, string> columns)
{
    private const string Shelter = "base_info",
        Figures = "prop_info";

    private static readonly Dictionary<string, Dictionary<string, string>> Written = Load();

    /// <summary>
    /// The key is name and level, as in "name 80". A pair that profiles.json lacks throws, so the
    /// file must cover each level that a resident reaches.
    /// </summary>
    public static ResidentProfile Of(Resident resident, int level) => new(Written[resident.ProfileAt(level)]);

    public long ShelterLevel => Number(Shelter, field: 1);

    public long Difficulty => long.Parse(Progress[0]);

    public long Chapter => long.Parse(Progress[1]);

    /// <summary>
    /// Lower difficulties count in full, the present one only up to the chapter before Chapter:
    /// "2,4" gives all chapters of difficulty 1, then 1 to 3 of difficulty 2.
    /// </summary>
    public List<(int Difficulty, int Chapter)> ClearedChapters =>
        [
            .. from difficulty in Enumerable.Range(1, (int)Difficulty)
            let cleared = difficulty < Difficulty ? BoardBounds.ChaptersOf(difficulty) : (int)Chapter - 1
            from chapter in Enumerable.Range(1, cleared)
            select (difficulty, chapter),
        ];
    public long HeadquartersFloorsPassed => Number(Shelter, field: 6);

    /// <summary>The record holds the next floor, not the last one that was passed.</summary>
    public long AbyssFloorsPassed => Number(Shelter, field: 7) - 1;
    public long NextMineFloor => Number(Shelter, field: 10);
    public long NightmareAbyssFloorsPassed => Number(Shelter, field: 11) - 1;
    public long NextNightmareMineFloor => Number(Shelter, field: 12);
    public long BestArcheryFloor => Number(Shelter, field: 13);

    /// <summary>With "|" between them, as the ranking takes them.</summary>
    public string AttackDefenceHealth => string.Join('|', Fields(Figures)[1..4]);

    public long Power => Number(Figures, field: 8);

    private string[] Progress => Fields(Shelter)[4].Split(',');

    /// <summary>
    /// Works on a copy, since the dictionary is shared. The zone replaces the last field: "a|b|1"
    /// becomes "a|b|2" for zone 2.
    /// </summary>
    public Dictionary<string, string> ColumnsIn(string zone) =>
        new(columns) { [Shelter] = string.Join('|', [.. Fields(Shelter)[..^1], zone]) };

    private string[] Fields(string column) => columns[column].Split('|');

    private long Number(string column, int field) => long.Parse(Fields(column)[field]);

    private static Dictionary<string, Dictionary<string, string>> Load()
    {
        using var file = typeof(ResidentProfile).Assembly.GetManifestResourceStream("profiles.json")!;
        return JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(file)!;
    }
}
