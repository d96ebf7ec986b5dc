namespace EmberWilds;

/// <summary>Somebody who hands out the milestones of one mode.</summary>
/// <param name="QuestName">Takes the quest's number.</param>
/// <param name="Feature">Where the mode is played, a <see cref="FeatureKind"/>; 0 = nowhere.</param>
/// <param name="Steps">How many milestones there are, one after the other; 0 for the adventure, whose maps have them.</param>
/// <param name="Colour">Of what the window has in colour. Pale, since it dyes light drawings.</param>
public sealed record MilestoneGiver(string Title, string QuestName, int Feature, int Steps, Colour Colour)
{
    /// <summary>The two ways through a map of the adventure.</summary>
    public const int Simple = 1,
        Difficult = 2;

    /// <summary>What the key to the mode is good for while that is shut which a milestone asks for.</summary>
    public string? UseOfKeyMeanwhile { get; private init; }

    /// <summary>By the type of their quests.</summary>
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

    /// <summary>Who has this <see cref="GiverKind"/>; the adventure has one for both of its kinds.</summary>
    public static MilestoneGiver? Of(int giverKind) =>
        All.GetValueOrDefault(giverKind == GiverKind.AdventureStars ? GiverKind.Adventure : giverKind);

    /// <summary>The number of the next milestone to claim: they are claimed in their order.</summary>
    public static ref int NextClaim(int giverKind)
    {
        var account = Registry.Account;
        switch (giverKind)
        {
            case GiverKind.Archery:
                return ref account.NextArcheryMilestone;
            case GiverKind.Forest:
                return ref account.NextForestMilestone;
            case GiverKind.Headquarters:
                return ref account.NextHeadquartersMilestone;
            case GiverKind.Mine:
                return ref account.NextMineGiverMilestone;
            case GiverKind.Survival:
                return ref account.NextSurvivalMilestone;
            default:
                throw new ArgumentOutOfRangeException(
                    nameof(giverKind),
                    giverKind,
                    "has no milestones in a row"
                );
        }
    }

    /// <summary>In their own order.</summary>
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

    /// <summary>When that opens which a milestone asks for, though the mode itself is open already; null once it is.</summary>
    public static string? OpensAt(NpcQuestObj quest)
    {
        var account = Registry.Account;
        return quest.questType switch
        {
            GiverKind.Adventure or GiverKind.AdventureStars => account.AdventureGame.OpensAt(
                account.AdventureGame.Levels[quest.AdventureMap - 1],
                isDifficult: quest.AdventureMode == Difficult
            ),
            GiverKind.Forest when ForestTrail.WaitsForTomorrow(account.ForestDay, account.ForestBossHealth) =>
                "明日开启",
            GiverKind.Headquarters => Headquarters.OpensAt,
            GiverKind.Survival => SurvivalIsland.OpensAt(quest.questValue1), // the island to win
            _ => null,
        };
    }

    /// <summary>A reward waits. Somebody on the map asks this again and again, so it looks at no more than it must.</summary>
    public static bool HasReward(int giverKind)
    {
        if (giverKind is GiverKind.Adventure or GiverKind.AdventureStars)
            return Registry.Account.AdventureGame.Levels.Exists(map => map.HasReward);
        return Of(giverKind) is { } giver
            && NextClaim(giverKind) <= giver.Steps
            && new NpcQuestObj(NextClaim(giverKind), giverKind).IsReached;
    }
}
