/*
 * Turns a buff into a line of text with a colour, a stack and the seconds left. Of picks the name
 * through NamesOf and returns null for kinds that have none, while OfBlocks makes the line for
 * blocked hits. Names stay untranslated until ToString, which also uses them to choose the format.
 */
namespace EmberWilds;

/// <summary>A line of the head-up display that names a good effect on the player.</summary>
public readonly record struct BuffLine(string Name, Colour Colour, int Stack, int Seconds)
{
    private const int GreatLevel = 4,
        GreatFieldLevel = 2,
        FullStack = 5;
    private const string DoubleExperience = "双倍经验",
        Blocks = "抵挡{0}次";
    private static readonly Colour Pale = Colour.FromBytes(255, 255, 165),
        Orange = Colour.FromBytes(255, 116, 26),
        Green = Colour.FromBytes(82, 255, 82);

    /// <summary>
    /// The caller passes the current time, which must come from the same clock as the buff's
    /// createTime.
    /// </summary>
    public static BuffLine? Of(BuffObj buff, float now)
    {
        int kind = buff.Record.sub_type,
            level = buff.Record.type_sub_level;
        if (NamesOf(kind, level) is not ({ } name, var great))
            return null;
        // Needs both the level and a stronger name: AttackUp at level 4 turns orange, but
        // MoveSpeedUp at level 4 keeps its usual name and stays pale.
        bool isGreat = great != null && level == GreatLevel;
        var colour =
            isGreat ? Orange
            : kind is BuffKind.GiantAttackUp or BuffKind.GiantCriticalUp ? Green
            : Pale;
        // These keys are shown as "max" whatever their real stack count is.
        bool isAlwaysFull =
            buff.Key
            is BuffKey.GreatHitRateUp
                or BuffKey.GreatAttackSpeedUp
                or BuffKey.TalentDefenceUp
                or BuffKey.GreatDefenceUp
                or BuffKey.GreatDodgeUp;
        // A stack of 0 leaves the count out of the text.
        int stack =
            kind == BuffKind.Invincible ? 0
            : isAlwaysFull ? FullStack
            : buff.StackCount;
        float left = buff.Seconds - (now - buff.createTime);
        // Rounding up keeps "1s" on screen until the time is over. With 10 seconds, created at 100
        // and now 103.4, 6.6 are left: shown as 7, but as 6 for double experience, which is cut
        // off.
        int seconds = (int)(kind == BuffKind.DoubleExperience ? left : MathF.Ceiling(left));
        return new(isGreat ? great! : name, colour, stack, seconds);
    }

    /// <summary>
    /// The stack carries the number of blocks; the 0 seconds are not shown.
    /// </summary>
    public static BuffLine OfBlocks(int count) => new(Blocks, Pale, count, Seconds: 0);

    /// <summary>
    /// A stack of exactly 5 reads " max", 3 reads " x3", and 1 or 0 adds nothing.
    /// </summary>
    public override string ToString() =>
        Name switch
        {
            Blocks => LangUtil.getStr(Blocks, $"{Stack}"),
            DoubleExperience =>
                $"{LangUtil.getStr(Name)} {ClacUtil.DurationText(Seconds, withoutHoursBelowADay: true)}",
            _ =>
                $"{LangUtil.getStr(Name)}{(Stack == FullStack ? " max" : Stack < 2 ? "" : $" x{Stack}")} {Seconds}s",
        };

    /// <summary>
    /// A null Great means that the kind has no stronger name. LightField marks its level 2 with a
    /// plus in the usual name instead, and so keeps the pale colour.
    /// </summary>
    private static (string? Usual, string? Great) NamesOf(int kind, int level) =>
        kind switch
        {
            BuffKind.AttackSpeedUp => ("攻速提升", "攻速大幅提升"),
            BuffKind.AttackUp => ("攻击提升", "攻击大幅提升"),
            BuffKind.DefenceUp => ("防御提升", "防御大幅提升"),
            BuffKind.HitRateUp => ("命中提升", "命中率大幅提升"),
            BuffKind.DodgeUp => ("闪避提升", "闪避大幅提升"),
            BuffKind.CriticalUp => ("暴击率提升", "暴击率大幅提升"),
            BuffKind.HealthUp => ("生命上限提升", "生命上限大幅提升"),
            BuffKind.MoveSpeedUp => ("移速提升", null),
            BuffKind.Invincible => ("无敌", null),
            BuffKind.TalentAttackUp => ("攻击提升", null),
            BuffKind.BlockUp => ("格挡率提升", null),
            BuffKind.GiantAttackUp => ("攻击大幅提升", null),
            BuffKind.GiantCriticalUp => ("暴击率大幅提升", null),
            BuffKind.LightField => (level == GreatFieldLevel ? "光之领域+" : "光之领域", null),
            BuffKind.CriticalDamageUp => ("暴击伤害提升", null),
            BuffKind.GearSetHealthUp => ("生命上限提升", null),
            BuffKind.DoubleExperience => (DoubleExperience, null),
            _ => (null, null),
        };
}
