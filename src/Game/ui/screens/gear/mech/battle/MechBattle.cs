namespace EmberWilds;

/// <summary>One fight of the mech battle.</summary>
/// <param name="Difficulty">The difficulty, from 1.</param>
public readonly record struct MechBattle(int Difficulty, int Chapter)
{
    public const int Difficulties = 3,
        Chapters = 6;

    public const int Rewards = 5;

    private const int DaysBetweenChapters = 6;

    public static MechBattle Chosen => new(Registry.MechBattleDifficulty, Registry.MechBattleChapter);

    /// <summary>The enemies' dark damage and dark defence, and the level that is advised.</summary>
    public GDEJiJiaRootData Enemies =>
        GdeRootUtil.Needed<GDEJiJiaRootData>($"ji_jia_battle_set_{Difficulty}_{Chapter}");

    public GDENormalRewardRootData Reward =>
        GdeRootUtil.Needed<GDENormalRewardRootData>($"ji_jia_battle_reward_{Difficulty}_{Chapter}");

    /// <summary>The server's name for the fight's ranking by time. The difficulties 1 to 3 are 4001 to 4003 there.</summary>
    public string Board => $"instance_time_400{Difficulty}_{Chapter}";

    /// <param name="start">The midnight before the window was first opened.</param>
    public static DateTime OpensOn(int chapter, DateTime start) =>
        start.AddDays(DaysBetweenChapters * (chapter - 1));

    /// <param name="start">The midnight before the window was first opened.</param>
    public static bool IsOpen(int chapter, DateTime start, DateTime now) =>
        chapter == 1 || now >= OpensOn(chapter, start);

    public string? SweepRefusal(float reduction, float armourBreak) =>
        Enemies.value1_ps > armourBreak ? "机甲破防超过敌人暗属性防御时，可快速探索"
        : Enemies.value1_float > reduction ? "机甲减伤超过敌人暗属性伤害时，可快速探索"
        : null;

    public (float Damage, float Defence) Advantage(float reduction, float armourBreak) =>
        (Math.Max(0, Enemies.value1_float - reduction), Math.Max(0, Enemies.value1_ps - armourBreak));

    public string DamageLine(float reduction) =>
        Line("[FFEB78]敌人暗属性伤害+{0}", Enemies.value1_float, "（当前减免", reduction);

    public string DefenceLine(float armourBreak) =>
        Line("[FFEB78]敌人暗属性防御+{0}", Enemies.value1_ps, "（当前破防", armourBreak);

    private static string Line(string threat, float theirs, string answer, float own)
    {
        string head = LangUtil.getStr(threat, $"{MathF.Round(theirs * 100)}%"),
            colour = theirs <= own ? "[-][44FF45]" : "";
        return $"{head} {colour}{LangUtil.getStr(answer)}{ClacUtil.PercentOf(own)}）[-]";
    }
}
