/*
 * Words the descriptions of difficulties and chapters: difficulties come from a fixed array in the
 * code, chapters from the "chapter_cards" table.
 */
namespace EmberWilds;

public static partial class LangUtil
{
    private static readonly (string Monsters, string Drops)[] Difficulties =
    [
        ("普通章节正常属性生物", "普通章节正常物资掉落几率"),
        ("生物属性加强", "可额外获取高级装备工具"),
        ("生物属性很强，需小心应付", "可额外获取高级武器工具"),
        ("生物属性极强，很难应付", "可额外获取橙色装备工具"),
        ("极度可怕的生物，你将挑战极限！", "可额外获取橙色武器工具"),
        ("无法想象的恐怖生物！", "更多材料及稀有物品"),
        ("以为这就是终结？还有更难的！", "更多材料及稀有物品"),
        ("终极一战！", "更多材料及稀有物品"),
        ("巅峰之战！", "更多材料及稀有物品"),
    ];

    /// <summary>Describes a difficulty: line 1 its monsters, line 2 what they leave.</summary>
    public static string getChapterP(int line, int difficult)
    {
        // 1 to 8 are looked up at one less than the number; 9 and whatever lies outside, 0
        // included, take the last entry, so no number can run past the array.
        var (monsters, drops) =
            difficult >= 1 && difficult < Difficulties.Length ? Difficulties[difficult - 1] : Difficulties[^1];
        return line switch
        {
            1 => monsters,
            2 => drops,
            _ => "",
        };
    }

    /// <inheritdoc cref="getChapterP"/>
    public static string DifficultyLine(int line, int difficult) => getChapterP(line, difficult);

    /// <summary>
    /// Joins the texts of the chapter's rows, in table order and without a separator; a chapter
    /// with no rows gives "".
    /// </summary>
    public static string getChapterDesc(int chapter) =>
        string.Concat(
            TextTable
                .Of("chapter_cards")[$"{chapter}"]
                .SelectMany(card => card.Texts)
                .Select(sentence => getStr(sentence))
        );
}
