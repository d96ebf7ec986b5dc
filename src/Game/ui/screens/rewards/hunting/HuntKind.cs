namespace EmberWilds;

/// <summary>A kind of hunt, with its name and some advice for the fight.</summary>
public sealed record HuntKind(int Number, string Name, string Advice)
{
    private const string Rules =
        "1、请在2分钟内击败尽可能多的怪物，阻止它们对周围环境破坏，获得分数！\n"
        + "2、该竞技活动连续开放两天，每天可挑战1次，（花费金币可进行重复挑战，每天只记录最好成绩）\n"
        + "3、两天的成绩进行累加，得出最终成绩，参与总榜、联盟榜、小组榜的比拼\n"
        + "4、小组由10位势均力敌的玩家组成，每个人都有机会冲击小组排名冠军\n"
        + "5、活动结束后，按照排名发放对应排名奖\n";

    public static readonly HuntKind[] All =
    [
        new(HuntingStyle.Free, "狩猎竞技", "，狩猎竞技推荐使用范围攻击"),
        new(HuntingStyle.Melee, "近战竞技", "，近战竞技推荐使用近战攻击"),
        new(HuntingStyle.Guns, "枪械竞技", "，枪械竞技推荐使用远程攻击"),
    ];

    /// <summary>Null between two hunts.</summary>
    public static HuntKind? Current =>
        Array.Find(All, kind => kind.Number == Registry.Account.HuntingContest.KindToday);

    /// <summary>The advice stands in the same line as the last rule.</summary>
    public string RulesAndAdvice => Rules.TrimEnd() + Advice;

    public int Arena => MapId.HuntArena + Number - 1;

    /// <summary>Returns the rewards for the places of a ranking, from the first place on.</summary>
    /// <param name="ranking">The ranking, a <see cref="HuntRanking"/>.</param>
    public IEnumerable<GDESellRootData> Bands(int ranking) =>
        GdeRootUtil.Series<GDESellRootData>(
            $"hunting_type{Number}_rank{ranking}_",
            HuntRanking.Bands(ranking)
        );
}
