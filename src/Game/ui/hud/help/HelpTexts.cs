/*
 * Turns a topic's table rows into one text with a line break between entries. LinesOf colours each
 * row and fills it in according to its "with" column, which can yield one line, several or none.
 */
using System.Text.RegularExpressions;

namespace EmberWilds;

/// <summary>Makes the page of a <see cref="HelpTopic"/> from its lines in help_pages.csv.</summary>
public static partial class HelpTexts
{
    public static string Of(int topic) =>
        string.Join('\n', TextTable.Of("help_pages")[$"{topic}"].SelectMany(LinesOf));

    [GeneratedRegex(@"\{rarity(\d)\}")]
    private static partial Regex RarityMark { get; }

    private static IEnumerable<string> LinesOf(TextRow row)
    {
        string text = RarityMark.Replace(
            row["text"],
            mark => Util.getColorByRarity(int.Parse(mark.Groups[1].Value))
        );
        // A row for charging vanishes while that is closed, and "pet_skills" gives a line per
        // skill. An unlisted value is itself inserted into the text.
        return row["with"] switch
        {
            "" => [LangUtil.getStr(text)],
            "charging" => Build_Set.is_open_charge ? [LangUtil.getStr(text)] : [],
            "visit_level" => [LangUtil.getStr(text, $"{Consts.VisitsOpenAt}")],
            // allPetListRoot holds what pets can learn
            "pet_skills" => Gen_Drop_Pool.allPetListRoot.Select(skill =>
                LangUtil.getStr(text, skill.name, Describe(skill))
            ),
            var value => [LangUtil.getStr(text, value)],
        };
    }

    /// <summary>
    /// The first value is a fraction shown as a percentage: 0.15 becomes 15.
    /// </summary>
    private static string Describe(GDEPetSkillRootData skill) =>
        LangUtil.getStr(skill.desc, $"{skill.value1 * 100:F0}", $"{skill.value2:F0}");
}
