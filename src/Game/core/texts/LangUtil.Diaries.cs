/*
 * Serves the diaries that can be read in the game: title, page count and writer come from a
 * dictionary by id, the pages' texts from the "diary_pages" table. The first request for a page
 * copies that table into ri_ji_dict, and later ones read the copy. Id and page number together
 * form the key of a page.
 */
namespace EmberWilds;

public static partial class LangUtil
{
    /// <summary>"Writer" is the player who wrote the story; "" for the game's own stories.</summary>
    private static readonly Dictionary<string, (string Title, int Pages, string Writer)> Diaries = new()
    {
        ["101"] = ("病人日记", 7, ""),
        ["102"] = ("一位母亲的日记", 9, ""),
        ["103"] = ("医护人员日记", 7, ""),
        ["104"] = ("宅男的日记", 8, ""),
        ["105"] = ("租房客的日记", 4, ""),
        ["106"] = ("爱犬者日记", 4, ""),
        ["107"] = ("唐人街居民日记", 4, ""),
        ["108"] = ("一位青年的日记", 6, ""),
        ["109"] = ("小女孩的日记", 7, ""),
        ["110"] = ("随记2", 1, ""),
        ["111"] = ("随记3", 1, ""),
        ["112"] = ("随记4", 1, ""),
        ["113"] = ("丈夫的随记", 1, ""),
        ["114"] = ("随记1", 1, ""),
        ["201"] = ("鲍里斯随记", 4, "Pelwin"),
        ["203"] = ("神射手随记", 5, "Pelwin"),
        ["205"] = ("随记5", 6, "Qaros"),
        ["207"] = ("丹尼尔随记", 3, "Qaros"),
        ["209"] = ("铁匠的随记", 5, "Pelwin"),
        ["211"] = ("双胞胎守卫者的故事", 5, "Pelwin"),
        ["213"] = ("灵魂舞者的故事", 5, "Pelwin"),
        ["215"] = ("士兵随记", 4, "Qaros"),
    };

    public static Dictionary<string, string>? ri_ji_dict;

    public static bool isInitRiJi;

    /// <summary>
    /// Keeps the first row of each key, from its "text" column; a key's further rows are dropped.
    /// </summary>
    public static void initRiJi()
    {
        var pages = TextTable.Of("diary_pages");
        ri_ji_dict = pages.Keys.ToDictionary(key => key, key => pages[key][0]["text"]);
    }

    /// <summary>The text of a diary's page; "" when there is no such page.</summary>
    public static string getRiJiStr(string key)
    {
        if (!isInitRiJi)
        {
            // Set before the load, so a first load that throws isn't tried again here; pages then
            // read as "".
            isInitRiJi = true;
            initRiJi();
        }
        // The table writes a line break as a backslash and an n, which become a real one here.
        return ri_ji_dict?.GetValueOrDefault(key)?.Replace("\\n", "\n") ?? "";
    }

    public static string getDiaryName(string id) =>
        Diaries.TryGetValue(id, out var diary) ? getStr(diary.Title) : "";

    /// <summary>
    /// An unknown id counts as one page, though its name and writer are "".
    /// </summary>
    public static int getDiaryPageNum(string id) => Diaries.TryGetValue(id, out var diary) ? diary.Pages : 1;

    public static string getDiaryWrite(string id) =>
        Diaries.TryGetValue(id, out var diary) ? diary.Writer : "";

    /// <summary><paramref name="page"/> counts from 1.</summary>
    public static string getDiaryTxt(string id, int page) => getRiJiStr($"book_{id}_{page}");
}
