namespace EmberWilds;

/// <summary>A person who hands out the milestones of one mode.</summary>
/// <param name="QuestName">The name of each quest, with "{0}" in place of its number.</param>
/// <param name="Feature">The feature to which a quest leads, a <see cref="FeatureKind"/>; 0 for none.</param>
/// <param name="Steps">The number of milestones, which come one after the other; 0 for the adventure, where each map
/// has milestones of its own.</param>
public sealed partial record MilestoneGiver(
    string Title,
    string QuestName,
    int Feature,
    int Steps,
    Colour Colour
)
{
    public const int Simple = 1,
        Difficult = 2;

    private static readonly Dictionary<int, MilestoneGiver> All = new()
    {
        [GiverKind.Adventure] = new(
            Title: "duzu任务",
            QuestName: "小游戏任务{0}",
            FeatureKind.Adventure,
            Steps: 0,
            Colour.Parse("E88AD0")
        )
        {
            UseOfKeyMeanwhile = "看关卡",
        },
        [GiverKind.Archery] = new(
            Title: "弓箭挑战任务",
            QuestName: "弓箭挑战任务{0}",
            FeatureKind.Archery,
            Steps: 30,
            Colour.Parse("F0A050")
        ),
        [GiverKind.Forest] = new(
            Title: "伐木场任务",
            QuestName: "伐木场任务{0}",
            FeatureKind.Forest,
            Steps: 200,
            Colour.Parse("8CC860")
        )
        {
            UseOfKeyMeanwhile = "看伐木场",
        },
        [GiverKind.Headquarters] = new(
            Title: "怪物总部任务",
            QuestName: "怪物总部任务{0}",
            FeatureKind.SecretRealm,
            Steps: 100,
            Colour.Parse("E0707A")
        )
        {
            UseOfKeyMeanwhile = "先去讨伐",
        },
        [GiverKind.Mine] = new(
            Title: "矿洞任务",
            QuestName: "矿洞任务{0}",
            FeatureKind.Mine,
            Steps: 166,
            Colour.Parse("60C4DC")
        ),
        [GiverKind.Survival] = new(
            Title: "生存区任务",
            QuestName: "生存区任务{0}",
            Feature: 0,
            Steps: 6,
            Colour.Parse("B8BCD0")
        )
        {
            UseOfKeyMeanwhile = "看海图",
        },
    };

    /// <summary>Returns the person for a <see cref="GiverKind"/>.</summary>
    public static MilestoneGiver? Of(int giverKind) =>
        All.GetValueOrDefault(giverKind == GiverKind.AdventureStars ? GiverKind.Adventure : giverKind);

    public static IEnumerable<NpcQuestObj> Quests(int giverKind)
    {
        if (giverKind != GiverKind.Adventure)
            return Enumerable
                .Range(1, Of(giverKind)?.Steps ?? 0)
                .Select(step => new NpcQuestObj(step, giverKind));
        return from level in new[] { Simple, Difficult }
            from map in Registry.Account.AdventureGame.Levels
            from kind in new[] { GiverKind.Adventure, GiverKind.AdventureStars }
            select new NpcQuestObj(map, kind, level);
    }
}
