/*
 * Holds what the result banner says for each kind of result. V_Gameing_UI_Root.showNormalLevelUp
 * calls Of with the kind, passes the texts through LangUtil.getStr, writes them to the labels and
 * shows the banner for Seconds. An empty Caption or Line switches its label off, so a kind sets
 * only the parts it needs.
 */
namespace EmberWilds;

/// <summary>The words of the banner that tells a result, such as the new level of a machine.</summary>
/// <param name="Title">Null for an unknown kind, which leaves the last title on the banner.</param>
/// <param name="Line">The {0} stands for the inLine of <see cref="V_Gameing_UI_Root.ShowResult"/>, such as the new level.</param>
public sealed record ResultBanner(string? Title, string Badge, string Line = "")
{
    /// <summary>
    /// These are the kinds that ShowResult takes. A new one needs its own arm in Of, or it ends in
    /// the default arm.
    /// </summary>
    public const int Science = 1,
        Experiment = 2,
        Recipe = 3,
        RealmLevel = 4,
        LimitChallengeLevel = 5,
        LimitChallenge = 6,
        Drill = 7,
        LumberMachine = 8,
        Rescue = 9,
        Archery = 10,
        Hunt = 11,
        MeleeArena = 12,
        GunArena = 13;

    /// <summary>
    /// ScoreSeconds is for the four kinds that end an archery, hunting or arena round; Recipe and
    /// LimitChallenge set times of their own.
    /// </summary>
    private const float UsualSeconds = 8.5f,
        ScoreSeconds = 11;

    /// <summary>
    /// Stands apart from Line, which can carry a number of its own: Drill reached at "5" shows the
    /// caption and the 5 without a line, while Recipe with the inLine "2" fills the {0} of its
    /// line.
    /// </summary>
    public string Caption { get; init; } = "";
    public float Seconds { get; init; } = UsualSeconds;

    /// <summary>
    /// Builds a new record on each call. The default arm still replaces the picture with the one of
    /// Science and uses the usual 8.5 seconds; only the title stays as it was.
    /// </summary>
    public static ResultBanner Of(int kind) =>
        kind switch
        {
            Science => new(
                Title: "科技升级完成",
                Badge: "Res_Texture/ui/reached_science",
                Line: "等级提升至{0}级"
            ),
            Experiment => new(
                Title: "新实验完成",
                Badge: "Res_Texture/ui/reached_test",
                Line: "等级提升至{0}级"
            ),
            Recipe => new(
                Title: "获得新配方",
                Badge: "Res_Texture/ui/reached_recipe",
                Line: "学会了{0}种食物制作"
            )
            {
                Seconds = 10,
            },
            RealmLevel => new(Title: "讨伐怪物熟练度升级", Badge: "Res_Texture/ui/reached_hunter")
            {
                Caption = "当前等级",
            },
            LimitChallengeLevel => new(Title: "极限挑战熟练度升级", Badge: "Res_Texture/ui/reached_limit")
            {
                Caption = "当前等级",
            },
            LimitChallenge => new(Title: "极限挑战成功", Badge: "Res_Texture/ui/reached_street")
            {
                Caption = "挑战用时",
                Seconds = 12,
            },
            Drill => new(Title: "钻井机升级", Badge: "Res_Texture/ui/reached_drill") { Caption = "当前等级" },
            LumberMachine => new(Title: "伐木机升级", Badge: "Res_Texture/ui/reached_timber")
            {
                Caption = "当前等级",
            },
            Rescue => new(Title: "极限营救成功", Badge: "Res_Texture/ui/reached_rescue")
            {
                Caption = "营救用时",
            },
            Archery => new(Title: "弓箭挑战最高层级", Badge: "Res_Texture/ui/reached_bow")
            {
                Caption = "层级",
                Seconds = ScoreSeconds,
            },
            Hunt => new(Title: "狩猎完成，本次得分", Badge: "Res_Texture/ui/reached_hunt", Line: "分")
            {
                Seconds = ScoreSeconds,
            },
            MeleeArena => new(
                Title: "近战竞技完成，本次得分",
                Badge: "Res_Texture/ui/reached_blade",
                Line: "分"
            )
            {
                Seconds = ScoreSeconds,
            },
            GunArena => new(Title: "枪械竞技完成，本次得分", Badge: "Res_Texture/ui/reached_gun", Line: "分")
            {
                Seconds = ScoreSeconds,
            },
            _ => new(Title: null, Badge: "Res_Texture/ui/reached_science"),
        };
}
