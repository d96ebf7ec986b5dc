/*
 * Holds the colours and helpers that the other line builders share, along with the lines for
 * supplies, cores, gems and traits. A builder makes optional lines as null and passes them through
 * WithoutNulls, so the order of the arguments is the order on the card. Say translates a text and
 * fills in its number, Promise does the same only for a count above 0, and Affixes writes the
 * rolled affixes of gear, pets and tools.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>Writes the texts that cards show about an item, line by line.</summary>
public static partial class ItemLines
{
    /// <summary>
    /// Advanced and Legendary colour affixes that an item has; some builders use Promised instead
    /// for legendary affixes still to be rolled.
    /// </summary>
    private static readonly Colour Advanced = Colour.Parse("78F9FF");
    private static readonly Colour Legendary = Colour.Parse("FF7308");

    private static readonly Colour Promised = Colour.Parse("FF9B08"),
        Gold = Colour.Parse("FFDA08"),
        Skill = Colour.Parse("F542FF"),
        Asleep = Colour.Parse("929292"),
        Gain = Colour.Parse("5BC6FB"),
        Loss = Colour.Parse("FB6060");

    /// <summary>
    /// Returns null for an effect that has no text here. Supply then drops the line, while
    /// showBaseP writes an empty one.
    /// </summary>
    public static ItemLine? Restoring(int effect, float restored)
    {
        // Rounds down, also below zero: 12.7 is shown as a gain of 12, and -2.5 becomes -3, shown
        // as a loss of 3. The sign is told by the wording and colour, so the number itself is
        // written without it.
        int amount = (int)MathF.Floor(restored);
        bool gains = amount >= 1;
        string? text = effect switch
        {
            ItemEffect.Heal => gains ? "恢复{0}%生命值" : "损失{0}%生命值",
            ItemEffect.Food => gains ? "恢复饥饿值{0}点" : "损失饥饿值{0}点",
            ItemEffect.Water => gains ? "恢复水份{0}点" : "损失水份{0}点",
            ItemEffect.Stamina => gains ? "恢复体力{0}点" : "损失体力{0}点",
            _ => null,
        };
        return text == null ? null : Say(text, Math.Abs(amount), gains ? Gain : Loss);
    }

    /// <summary>Says what food, drink or medicine restores.</summary>
    public static IEnumerable<ItemLine> Supply(GDEItemRootData item) =>
        item.valueType1 == ItemEffect.Buff
            ? []
            : WithoutNulls(Restoring(item.valueType1, item.value1), Restoring(item.valueType2, item.value2));

    /// <param name="isForFollowers">Whether followers would use the core.</param>
    public static IEnumerable<ItemLine> Core(CollectObj core, bool isForFollowers)
    {
        // The core's own effect comes first, then the absorbed ones in slot order; empty slots are
        // skipped. Each effect is judged separately, so one core can mix active lines with grey
        // ones for followers.
        return WithoutNulls(core.AbsorbedCore1, core.AbsorbedCore2, core.AbsorbedCore3, core.AbsorbedCore4)
            .Select(absorbed => Effect(absorbed, Gold))
            .Prepend(Effect(core.CoreRecord!, Legendary));

        ItemLine Effect(GDECoreRootData effect, Colour colour) =>
            isForFollowers && Idle.IsCoreOfHero(effect.type)
                ? IdleForFollowers(effect.desc)
                : new(effect.desc, colour);
    }

    public static IEnumerable<ItemLine> AnyCore(CollectObj core, int rarity)
    {
        // Below blue a core has no extra effects. From blue on it has at least 1, and the count
        // grows only from two steps above purple: purple gives Max(1, 0) = 1, two steps higher
        // gives 2.
        int absorbed = rarity < Rarity.Blue ? 0 : Math.Max(1, rarity - Rarity.Purple);
        return WithoutNulls(
            new(core.CoreRecord!.desc, Promised),
            Promise("额外获得{0}个核心属性", absorbed, Advanced)
        );
    }

    public static IEnumerable<ItemLine> Gem(GDEItemRootData gem)
    {
        string[] values = ["攻击", "防御", "生命"];
        // The gem types for attack, defence and health must follow each other in this order, as
        // the distance from the attack type is the index: 0 is attack, 1 defence, 2 health. A
        // subType outside these three throws once the lines are read.
        string value = LangUtil.getStr(values[gem.subType - StatGrowth.Of(StatKind.Attack).GemType]);
        yield return new(LangUtil.getStr("镶嵌后道具{0}属性+{1}%", value, Number(gem.value1 * 100)), Gain);
        // Pink gems have a second effect, which raises the character itself by value2, not just
        // the item that holds the gem.
        if (gem.rarity == Rarity.Pink)
            yield return new(LangUtil.getStr("角色{0}额外+{1}%", value, Number(gem.value2 * 100)), Legendary);
    }

    public static IEnumerable<ItemLine> Traits(GDEItemRootData item)
    {
        // Followers are told apart by pb_key and skins by subType; anything else has no trait
        // lines.
        string[] texts = item switch
        {
            { type: ItemKind.Follower, pb_key: "Girl_Hunter" } =>
            [
                "使用十字弓，穿刺伤害",
                .. FollowerSkills(item.pb_key),
                "其它特有天赋技能",
            ],
            { type: ItemKind.Follower, pb_key: "Cowboy" } =>
            [
                "使用M4A1，三连发",
                .. FollowerSkills(item.pb_key),
                "其它特有天赋技能",
            ],
            { type: ItemKind.Skin, subType: HeroSkin.BlueFire } => ["燃烧着冰蓝色的火焰，冰冻敌人"],
            { type: ItemKind.Skin, subType: HeroSkin.Lamplight } => ["力大无穷，一击即可打爆可破坏物"],
            _ => [],
        };
        return texts.Select(text => new ItemLine(LangUtil.getStr(text), Advanced));
    }

    /// <summary>Returns what the talents of a follower's fourth and seventh row do.</summary>
    private static IEnumerable<string> FollowerSkills(string follower) =>
        from talent in (string[])["4_a", "4_b", "7_a", "7_b"]
        let text = GdeRootUtil.Needed<GDETalentRootData>($"{follower}_{talent}").desc
        select LangUtil.getStr("天赋") + ":" + text.Split('。')[0].Replace("每隔一阵，", "");

    /// <summary>
    /// Idleness is tested before the kind, so a super affix that does nothing for followers turns
    /// grey as well. Otherwise kinds from FirstSuperKind upwards are legendary, and lower ones
    /// advanced.
    /// </summary>
    private static IEnumerable<ItemLine> Affixes(CollectObj item, bool isForFollower = false) =>
        WithoutNulls(item.Affix1, item.Affix2, item.Affix3, item.SuperAffix1, item.SuperAffix2)
            .Select(affix =>
                isForFollower && Idle.IsAffixOfHero(affix.type)
                    ? IdleForFollowers(affix.desc)
                    : new(affix.desc, affix.type >= PlayerObj.FirstSuperKind ? Legendary : Advanced)
            );

    private static ItemLine IdleForFollowers(string effect) =>
        new(effect + LangUtil.getStr(Idle.NotForFollowers), Asleep);

    /// <summary>
    /// Zero and negative counts give null, so callers can pass a plain subtraction such as rarity -
    /// Rarity.Gold without testing it first.
    /// </summary>
    private static ItemLine? Promise(string text, int count, Colour colour) =>
        count > 0 ? Say(text, count, colour) : null;

    private static ItemLine Say(string text, float number, Colour colour) =>
        new(LangUtil.getStr(text, Number(number)), colour);

    /// <summary>Writes a number with at most seven digits, so that 0.07 × 100 is shown as 7.</summary>
    private static string Number(float value, string format = "G7") =>
        value.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>
    /// OfType skips nulls and keeps the order of the rest.
    /// </summary>
    private static IEnumerable<T> WithoutNulls<T>(params T?[] some)
        where T : class => some.OfType<T>();
}
