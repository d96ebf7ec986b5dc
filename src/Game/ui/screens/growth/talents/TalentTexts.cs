/*
 * Builds the Chinese text lines of the talent sheet from a talent's kind, its table row and a
 * level. Of picks a pair of templates for the kind, Values turns the row's two numbers into
 * strings for a level, and LangUtil.getStr receives the template and those strings. Current does
 * this for the level reached and Following for the level after it. Why stands apart and maps a
 * lock to the sentence that explains it. Nothing is stored, so each call reflects the talent as it
 * is now.
 */
namespace EmberWilds;

/// <summary>The texts that say what a kind of talent does, now and at its next level.</summary>
/// <param name="Skill">The <see cref="HeroSkill"/> that the talent improves; 0 for none.</param>
public sealed record TalentTexts(string Now, string Next, int Skill = 0)
{
    /// <summary>
    /// Wordings of the next-level line that several kinds share. Their {0} takes the first string
    /// from Values, so a kind whose rising number is value2 needs a template of its own with {1}.
    /// </summary>
    private const string NextRise = "下一级提升{0}",
        NextChance = "下一级{0}几率",
        NextSeconds = "下一级{0}秒",
        NextTimes = "下一级{0}次",
        NextShorter = "下一级缩短{0}";

    /// <summary>True when the talent's value is a number of seconds or things, and not a share.</summary>
    private bool Counts { get; init; }

    /// <summary>True when <see cref="Now"/> is only the name of a stat.</summary>
    private bool IsStat { get; init; }

    /// <param name="kind">A <see cref="TalentKind"/>.</param>
    public static TalentTexts Of(int kind) =>
        kind switch
        {
            TalentKind.Attack => Stat("攻击提升"),
            TalentKind.Health => Stat("生命提升"),
            TalentKind.Defence => Stat("防御提升"),
            TalentKind.CriticalDamage => Stat("暴击伤害提升"),
            TalentKind.Hit => Stat("命中率提升"),
            TalentKind.Critical => Stat("暴击率提升"),
            TalentKind.Dodge => Stat("闪避率提升"),
            TalentKind.ShotsThatKill => new(Now: "射击时{0}几率一击必败", NextChance),
            TalentKind.HealingKill => new(Now: "击败目标回复{0}生命值", Next: "下一级回复{0}"),
            TalentKind.StunningCritical => new(Now: "暴击时{0}几率使目标昏迷2秒", NextChance),
            TalentKind.HealingCritical => new(Now: "暴击时{0}几率回复生命值", NextChance),
            TalentKind.HitRateInRage => new(Now: "怒气爆发期间提升{0}命中率", NextRise),
            TalentKind.DodgeInRage => new(Now: "怒气爆发期间提升{0}闪避率", NextRise),
            TalentKind.RageFromCritical => new(Now: "暴击时额外获取{0}怒气", Next: "下一级额外获取{0}怒气"),
            TalentKind.FasterRage => new(Now: "战斗中提高{0}怒气获取速度", NextRise),
            TalentKind.SecondBlow => new(Now: "攻击时{0}几率获得1次额外攻击", NextChance),
            TalentKind.CheatDeath => new(Now: "{0}几率躲避造成失败的攻击", NextChance),
            TalentKind.HarderCritical => new(Now: "{0}几率提高{1}暴击伤害", Next: "下一级{0}几率提高{1}"),
            TalentKind.FasterReload => new(Now: "提升{0}更换弹夹速度", NextRise),
            TalentKind.CriticalAgainstWounded => new(Now: "对{0}血量以下敌人提升{1}暴击率", NextRise),
            TalentKind.CriticalAfterCritical => new(Now: "暴击后下次有{0}几率再次暴击", NextChance),
            TalentKind.RageStuns => new(Now: "技能暴怒可造成{0}秒眩晕", NextSeconds, HeroSkill.RageBurst)
            {
                Counts = true,
            },
            TalentKind.RagePoisons => new(Now: "技能暴怒可造成{0}次中毒", NextTimes, HeroSkill.RageBurst)
            {
                Counts = true,
            },
            TalentKind.ShieldProtects => new(Now: "开启电磁盾同时无敌{0}秒", NextSeconds, HeroSkill.Shield)
            {
                Counts = true,
            },
            TalentKind.ShieldStrikesBack => new(
                Now: "开启电磁盾同时触发{0}次伤害",
                NextTimes,
                HeroSkill.Shield
            )
            {
                Counts = true,
            },
            TalentKind.MineSparks => new(
                Now: "电雷引爆同时释放{0}个电球",
                Next: "下一级{0}个",
                HeroSkill.LandMine
            )
            {
                Counts = true,
            },
            TalentKind.MineFreezes => new(Now: "冰雷引爆同时冰冻{0}秒", NextSeconds, HeroSkill.LandMine)
            {
                Counts = true,
            },
            TalentKind.SprintRaisesHit => new(Now: "疾跑同时提高命中{0}秒", NextSeconds, HeroSkill.Sprint)
            {
                Counts = true,
            },
            TalentKind.SprintRaisesDodge => new(Now: "疾跑同时提高闪避{0}秒", NextSeconds, HeroSkill.Sprint)
            {
                Counts = true,
            },
            TalentKind.SecondMine => new(Now: "地雷{0}几率额外安置1颗", NextChance, HeroSkill.LandMine),
            TalentKind.RageRefills => new(Now: "{0}几率怒气爆发", NextChance, HeroSkill.RageBurst),
            TalentKind.SprintSooner => new(Now: "疾跑冷却时间缩短{0}", NextShorter, HeroSkill.Sprint),
            TalentKind.ShieldSooner => new(Now: "电磁盾冷却时间缩短{0}", NextShorter, HeroSkill.Shield),
            _ => new(Now: "", Next: ""),
        };

    /// <summary>
    /// At level 0 both values are multiplied by 0, so the line shows the effect with zero amounts
    /// and not the first level's.
    /// </summary>
    public static string Current(TalentObj talent)
    {
        var texts = Of(talent.Record.type);
        var (first, second) = texts.Values(talent.Record, talent.curLevel);
        // A stat's text has no placeholder, so the amount has to be appended after a space;
        // passing it to getStr would lose it.
        if (texts.IsStat)
            return $"{LangUtil.getStr(texts.Now)} {first}";
        // This kind's sentence names the health limit before the critical rise, while the row
        // holds the rise in value1_float and the limit in value2. The two are therefore swapped
        // here: {0} gets the second string and {1} the first.
        return talent.Record.type == TalentKind.CriticalAgainstWounded
            ? LangUtil.getStr(texts.Now, second, first)
            : LangUtil.getStr(texts.Now, first, second);
    }

    /// <summary>
    /// For a talent at its top level this still computes a level beyond the maximum; showTalentInfo
    /// hides the line in that case.
    /// </summary>
    public static string Following(TalentObj talent)
    {
        var texts = Of(talent.Record.type);
        var (first, second) = texts.Values(talent.Record, talent.curLevel + 1);
        // No swap is needed here: the next-level template of CriticalAgainstWounded has only {0},
        // which is the critical rise.
        return LangUtil.getStr(texts.Next, first, second);
    }

    /// <summary>
    /// The last arm takes every reason not listed, TalentLock.None included, so the result only
    /// makes sense while the talent is really locked.
    /// </summary>
    public static string Why(TalentLock reason) =>
        LangUtil.getStr(
            reason switch
            {
                TalentLock.Above => "需要先升满上级天赋",
                TalentLock.FirstRow => "需要先在上一层消耗总共5点",
                TalentLock.RowTotal => "需要先在上一层左中右天赋消耗总共10点\n（注意:上一层，非上方全部）",
                _ => "左右两个分支只能选其一",
            }
        );

    private static TalentTexts Stat(string name) => new(name, NextRise) { IsStat = true };

    /// <summary>
    /// Both values grow linearly with the level. With Counts set, 0.5 at level 3 becomes "1.5" and
    /// 2 at level 1 becomes "2", as the format drops trailing zeros and keeps at most three
    /// decimals. Otherwise value1_float goes through PercentOf, as value2 does in both cases.
    /// </summary>
    private (string First, string Second) Values(GDETalentRootData row, int level) =>
        (
            Counts ? $"{row.value1_float * level:0.###}" : ClacUtil.PercentOf(row.value1_float * level),
            ClacUtil.PercentOf(row.value2 * level)
        );
}
