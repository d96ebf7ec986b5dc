/*
 * Describes each mode's ranking as data: which ranking to ask the server for, how many places it
 * has, and how its window is titled and coloured. A window passes one of the Of... numbers to Of,
 * which answers with a board, or with null for a number it doesn't know. Most boards are fixed
 * values, but those for chapter times and mech battles depend on the difficulty and chapter held
 * in Registry at the moment of the call. These two also share ChapterTints for the colour of their
 * titles.
 */
namespace EmberWilds;

/// <summary>The ranking of one mode of the game, which the mode's own window opens.</summary>
/// <param name="Type">The ranking, one of <see cref="RankType"/>.</param>
/// <param name="Key">The name by which the server knows the ranking.</param>
/// <param name="Header">The words for the value by which the ranking sorts.</param>
public sealed partial record ModeBoard(int Type, string Key, int Places, string Title, string Header)
{
    /// <summary>
    /// Stays white unless the board depends on a difficulty; only ChapterTime and MechBattle set
    /// it.
    /// </summary>
    public Colour TitleTint { get; init; } = Colour.White;

    /// <summary>
    /// False unless a board sets it. In Of these are the limit challenge, world boss, rescue,
    /// jewels, archery and 2048.
    /// </summary>
    public bool IsDaily { get; init; }

    /// <summary>Whether the button for invitations is shown; null leaves the button as it was.</summary>
    public bool? HasInvitations { get; init; } = false;

    /// <summary>
    /// These three must stay above ChapterTints: static fields are initialised in the order of the
    /// text, so an array placed before them would pick up colours that aren't set yet.
    /// </summary>
    private static readonly Colour Green = Colour.FromBytes(187, 255, 182),
        Blue = Colour.FromBytes(72, 172, 251),
        Purple = Colour.FromBytes(205, 26, 255);
    /// <summary>
    /// Title colours by difficulty, the first for difficulty 1, so readers index with difficulty -
    /// 1. ChapterTime takes its upper bound from the array's length, so another colour here extends
    /// its range; MechBattle has bounds of its own, and the array must cover them.
    /// </summary>
    private static readonly Colour[] ChapterTints =
    [
        Green,
        Blue,
        Purple,
        Colour.FromBytes(255, 232, 49),
        Colour.FromBytes(255, 109, 15),
        Colour.FromBytes(253, 80, 80),
        Colour.FromBytes(253, 20, 20),
    ];

    /// <summary>The numbers by which the windows of the modes ask for their rankings: see <see cref="Of"/>.</summary>
    public const int OfLimitChallenge = 1,
        OfMine = 2,
        OfChapterTime = 3,
        OfWorldBoss = 4,
        OfRescue = 5,
        OfMechBattle = 6,
        OfJewels = 7,
        OfArchery = 8,
        OfNumbers = 9,
        OfAbyss = 10,
        OfSpaceShooter = 11,
        OfAdventure = 12,
        OfChapters = 13,
        OfNightmareAbyss = 14,
        OfNightmareMine = 15,
        OfSurvivalBoss = 16;

    /// <summary>
    /// Builds a new board on each call, so a caller that keeps one doesn't see a later change of
    /// chapter or difficulty. The argument is one of the Of... constants and not a RankType; the
    /// two are separate numberings, and each arm maps one to the other. A new mode needs a constant
    /// and an arm here, or its window gets null. It also needs an arm in RankedValue.Text, which
    /// otherwise returns an empty text for its values.
    /// </summary>
    public static ModeBoard? Of(int normalType) =>
        normalType switch
        {
            OfLimitChallenge => new(
                RankType.LimitChallenge,
                Key: "ji_xian_time",
                Places: 50,
                Title: "极限挑战最短用时",
                Header: "最短用时"
            )
            {
                IsDaily = true,
            },
            OfMine => new(
                RankType.Mine,
                Key: "kuang_dong_floor",
                Places: 50,
                Title: "矿洞层级排行",
                Header: "矿洞层级"
            )
            {
                HasInvitations = true,
            },
            OfChapterTime => ChapterTime(ChosenChapter()),
            OfWorldBoss => new(
                RankType.WorldBoss,
                Key: "boss_damage",
                Places: 30,
                Title: "伤害输出排行",
                Header: "伤害输出"
            )
            {
                IsDaily = true,
                HasInvitations = true,
            },
            OfRescue => new(
                RankType.Rescue,
                Key: "ying_jiu_time",
                Places: 50,
                Title: "极限营救最短用时",
                Header: "最短用时"
            )
            {
                IsDaily = true,
            },
            OfMechBattle => MechBattle(Registry.MechBattleDifficulty, Registry.MechBattleChapter),
            OfJewels => new(
                RankType.Jewels,
                Key: "game_jewel_score",
                Places: 30,
                Title: "三消游戏-得分排行",
                Header: "最高得分"
            )
            {
                IsDaily = true,
            },
            OfArchery => new(
                RankType.Archery,
                Key: "speed_battle_floor",
                Places: 50,
                Title: "弓箭挑战层级排行",
                Header: "最高层级"
            )
            {
                IsDaily = true,
            },
            OfNumbers => new(
                RankType.Game2048,
                Key: "game_2048",
                Places: 30,
                Title: "2048得分排行",
                Header: "最高得分"
            )
            {
                IsDaily = true,
            },
            OfAbyss => new(
                RankType.Abyss,
                Key: "deep_hole",
                Places: 50,
                Title: "无尽深渊层级排行",
                Header: "最高层级"
            ),
            OfSpaceShooter => new(
                RankType.SpaceShooter,
                Key: "game_space",
                Places: 30,
                Title: "飞机大战-得分排行",
                Header: "最高得分"
            ),
            OfAdventure => new(
                RankType.Adventure,
                Key: "jump",
                Places: 30,
                Title: "duzu-星数排行",
                Header: "最高星数"
            ),
            OfChapters => new(
                RankType.Chapters,
                Key: "chapter",
                Places: 50,
                Title: "章节进度排行",
                Header: "进度排行"
            ),
            OfNightmareAbyss => new(
                RankType.NightmareAbyss,
                Key: "deep_hole_2",
                Places: 50,
                Title: "噩梦深渊跨服排行",
                Header: "噩梦最高层级"
            ),
            OfNightmareMine => new(
                RankType.NightmareMine,
                Key: "kuang_dong_floor_2",
                Places: 50,
                Title: "噩梦矿洞跨服排行",
                Header: "噩梦最高层级"
            )
            {
                HasInvitations = true,
            },
            OfSurvivalBoss => new(
                RankType.SurvivalBoss,
                Key: "live_boss_time",
                Places: 50,
                Title: "击败首领最短用时",
                Header: "最短用时"
            )
            {
                HasInvitations = null,
            },
            _ => null,
        };

    /// <summary>
    /// The digits 400 before the difficulty keep these keys apart from those of ChapterTime, which
    /// share the prefix: difficulty 2 of chapter 3 gives "instance_time_4002_3" here but
    /// "instance_time_2_3" there. The title is put together from the translated name of the
    /// difficulty and the chapter's number.
    /// </summary>
    private static ModeBoard MechBattle(int difficulty, int chapter) =>
        new(
            RankType.MechBattle,
            Key: $"instance_time_400{difficulty}_{chapter}",
            Places: 20,
            LangUtil.getStr(
                "{0}-{1}最短用时",
                LangUtil.getStr(RankedValue.DifficultyName(difficulty)),
                $"{chapter}"
            ),
            Header: "最短用时"
        )
        {
            // Null and not the default false, so that the button for invitations keeps its state,
            // as in ChapterTime. The range test below guards the index into ChapterTints; a
            // difficulty outside it gets a white title, where ChapterTime would turn red above its
            // last colour.
            HasInvitations = null,
            TitleTint = difficulty is >= Difficulty.Normal and <= Difficulty.Nightmare
                ? ChapterTints[difficulty - 1]
                : Colour.White,
        };
}
