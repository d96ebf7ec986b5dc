/*
 * Compares constants declared in code with the rows that GdeRootUtil loads, so that a key without
 * a row, or a row of a kind that has no constant, fails a test. The tables are loaded in the
 * constructor, which xUnit runs anew for each test. Values reads the constants of a class by
 * reflection, so a constant added there is checked without a change here.
 */
namespace EmberWilds.Tests;

/// <summary>Checks that the names in code and the rows of the tables fit together.</summary>
public sealed class KindsTests : IDisposable
{
    private readonly TestGame _game = new();

    public KindsTests() => GdeRootUtil.init();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_named_item_has_a_record() =>
        Assert.All(
            Values<string>(typeof(ItemKey)),
            key => Assert.NotNull(GdeRootUtil.getRootData<GDEItemRootData>(key))
        );

    [Fact]
    public void Every_named_buff_has_a_record_of_a_named_kind()
    {
        // A buff without a record makes ?. yield null, which equals no int constant, so the test
        // fails for a missing row as well as for an unnamed kind.
        int?[] kinds = Values<int?>(typeof(BuffKind));
        Assert.All(
            Values<string>(typeof(BuffKey)),
            key => Assert.Contains(GdeRootUtil.getRootData<GDEBuffRootData>(key)?.sub_type, kinds)
        );
    }

    [Fact]
    public void Everybody_who_speaks_in_a_conversation_has_a_face()
    {
        // These names are exempt from the check. A new speaker for whom FaceOf returns null fails
        // the test unless his name is added here.
        string[] unseen = [StoryLines.Hero, "狗", "代班", "收音机", "电台", "猫眼里的邻居"];
        var talks = TextTable.Of("talks");
        var speakers = GdeRootUtil
            .GetAllGDEData(typeof(GDEStoryMsgRootData))!
            .Cast<GDEStoryMsgRootData>()
            .Select(line => line.name)
            .Concat(talks.Keys.SelectMany(key => talks[key]).Select(row => row["speaker"]));
        Assert.DoesNotContain(speakers.Except(unseen), speaker => StoryLines.FaceOf(speaker) == null);
    }

    [Fact]
    public void Every_quest_asks_for_something_that_the_game_counts()
    {
        AllKnown(typeof(PassQuestKind), Rows<GDEPassQuestRootData>().Select(q => (q.Key, q.type)));
        AllKnown(typeof(PassQuestKind), Rows<GDEHolidayQuestRootData>().Select(q => (q.Key, q.type)));
        AllKnown(typeof(GoldQuestKind), Rows<GDEGoldQuestRootData>().Select(q => (q.Key, q.type)));
        AllKnown(typeof(DailyQuestKind), Quests("quest_"));
        AllKnown(typeof(NewYearQuestKind), Quests("new_year_quest_"));
        foreach (string family in (string[])["day7_", "day14_", "two_day_quest_"])
            AllKnown(typeof(EventQuestKind), Quests(family));

        static IEnumerable<T> Rows<T>()
            where T : IGDEData => GdeRootUtil.GetAllGDEData(typeof(T))!.Cast<T>();

        // Several families share one table and differ in the start of the key. The ordinal match
        // at the start keeps "new_year_quest_1" out of the family "quest_", though it contains
        // that text.
        static IEnumerable<(string, int)> Quests(string family) =>
            Rows<GDEQuestRootData>()
                .Where(q => q.Key.StartsWith(family, StringComparison.Ordinal))
                .Select(q => (q.Key, q.type));

        static void AllKnown(Type kinds, IEnumerable<(string Key, int Kind)> quests)
        {
            int[] known = Values<int>(kinds);
            // Assert.All passes on an empty sequence, so without this a prefix that matches no row
            // would go unnoticed.
            Assert.NotEmpty(quests);
            Assert.All(quests, quest => Assert.Contains(quest.Kind, known));
        }
    }

    /// <summary>
    /// GetValue(null) can read static fields only, and the cast throws on a field of another type,
    /// so the class must have nothing but public static fields of type T.
    /// </summary>
    private static T[] Values<T>(Type names) =>
        [.. names.GetFields().Select(field => (T)field.GetValue(null)!)];
}
