/*
 * Builds the lines for gear: first its values, then what its kind adds, then its accessories. Gear
 * describes a piece with its rolled affixes, GearToCompare the worn piece beside it, and AnyGear a
 * piece not yet made, whose affixes are only counted. All three go through Values, which leaves
 * out absent stats and compares bare values, so that gems, accessories and breakthroughs don't
 * distort the difference. Optional lines are null until WithoutNulls drops them.
 */
namespace EmberWilds;

public static partial class ItemLines
{
    /// <summary>Returns the lines of one certain piece, with the affixes that it has rolled.</summary>
    /// <param name="isForFollower">Whether a follower wears the item, or would wear it.</param>
    public static IEnumerable<ItemLine> Gear(CollectObj item, CollectObj? worn, bool isForFollower = false) =>
        [.. Values(item, worn), .. Extras(item, isForFollower), .. Stones(item)];

    /// <summary>
    /// The piece is compared with itself, so no line carries a difference. Weapons and equipment
    /// show bare attack, defence and health here, while other kinds show their full values.
    /// </summary>
    public static IEnumerable<ItemLine> GearToCompare(CollectObj worn)
    {
        bool passesOn = worn.Record.type is ItemKind.Weapon or ItemKind.Equipment;
        return
        [
            .. Values(worn, worn, isBare: passesOn),
            .. Extras(worn, Wearer.IsForFollower(worn)),
            .. Stones(worn),
        ];
    }

    /// <summary>Returns the lines of a piece that the player doesn't have yet: they say how many affixes it will roll.</summary>
    public static IEnumerable<ItemLine> AnyGear(CollectObj item, int rarity, CollectObj? worn)
    {
        // The order of the arms matters: a wing gets its gifts at any rarity, and only then does
        // the rarity range decide. A purple piece promises 2 advanced affixes, the higher rarities
        // 3. Legendary ones number one for each step above gold, so gold itself gives 0 and
        // Promise drops that line.
        var extras = item.Record.type switch
        {
            ItemKind.Wing => WingGifts(item.Record),
            _ when rarity is < Rarity.Purple or > Rarity.Red => [],
            ItemKind.MechPart => [Say("额外获得{0}个机甲属性", number: rarity == Rarity.Red ? 3 : 2, Gold)],
            _ => WithoutNulls(
                Say("获得{0}个高级属性", number: rarity == Rarity.Purple ? 2 : 3, Advanced),
                Promise("获得{0}个传奇属性", count: rarity - Rarity.Gold, Legendary),
                rarity >= Rarity.Orange ? new("可改造2次，每次提升10级", Legendary) : null
            ),
        };
        return [.. Values(item, worn), .. extras, .. Stones(item)];
    }

    /// <summary>
    /// Only affixes can be idle for a follower, so isForFollower has no effect on wings and mech
    /// parts.
    /// </summary>
    private static IEnumerable<ItemLine> Extras(CollectObj item, bool isForFollower) =>
        item.Record.type switch
        {
            ItemKind.Wing => WingGifts(item.Record),
            ItemKind.MechPart => WithoutNulls(item.AddOn1, item.AddOn2, item.AddOn3)
                .Select(addOn => new ItemLine(addOn.desc, Gold)),
            _ => Affixes(item, isForFollower),
        };

    /// <summary>Returns the lines with the values of a piece.</summary>
    /// <param name="isBare">Whether attack, defence and health are written without the bonuses of accessories, gems and breakthroughs.</param>
    private static IEnumerable<ItemLine> Values(CollectObj item, CollectObj? worn = null, bool isBare = false)
    {
        // With nothing worn, the item is compared with itself; each difference is then 0 and is
        // written as "".
        var other = worn ?? item;
        return WithoutNulls(
            Whole("攻击", "Res_Texture/ui/stat_attack", item.Attack, item.BareAttack, other.BareAttack),
            Whole("防御", "Res_Texture/ui/stat_defence", item.Defence, item.BareDefence, other.BareDefence),
            Whole("生命", "Res_Texture/ui/stat_health", item.Health, item.BareHealth, other.BareHealth),
            Rate(
                "暴击率",
                "Res_Texture/ui/stat_critical",
                item.CriticalRate,
                item.BareCriticalRate - other.BareCriticalRate
            ),
            Rate(
                "暴击伤害",
                "Res_Texture/ui/stat_critical_damage",
                item.CriticalDamageRate,
                item.BareCriticalDamageRate - other.BareCriticalDamageRate
            ),
            Rate("命中", "Res_Texture/ui/stat_hit", item.HitRate, item.BareHitRate - other.BareHitRate),
            Rate("闪避", "Res_Texture/ui/stat_dodge", item.DodgeRate, item.BareDodgeRate - other.BareDodgeRate)
        );

        // The difference is taken between bare values even when the full value is shown. With
        // value 120, basis 100 and a worn basis of 90, the line reads 120 with "+10", and Basis
        // holds "100" to explain what was compared. With isBare the line reads 100 and Basis stays
        // empty, as it does when value equals basis.
        StatLine? Whole(string name, [PictureName] string icon, int value, int basis, int othersBasis)
        {
            // A stat that this item lacks gets no line, even if the worn piece has it.
            if (value < 1)
                return null;
            bool namesBasis = worn != null && !isBare && value != basis;
            string difference = Signed(basis - othersBasis, $"{basis - othersBasis}");
            return new(LangUtil.getStr(name), icon, $"{(isBare ? basis : value)}", difference)
            {
                Basis = namesBasis ? $"{basis}" : "",
            };
        }
    }

    /// <summary>
    /// Here value is the full rate, but more is the difference of the bare rates, worked out by the
    /// caller. A rate of exactly 0 gets no line.
    /// </summary>
    private static StatLine? Rate(string name, [PictureName] string icon, float value, float more) =>
        value == 0
            ? null
            : new(
                LangUtil.getStr(name),
                icon,
                ClacUtil.PercentOf(value),
                Signed(more, ClacUtil.PercentOf(more))
            );

    /// <summary>
    /// Only gains need a sign added, as a negative whole number brings its own minus: 10 becomes
    /// "+10" and -10 stays "-10". StatLine relies on the leading "+" to colour a line as better.
    /// </summary>
    private static string Signed(float more, string text) =>
        more switch
        {
            0 => "",
            > 0 => "+" + text,
            _ => text,
        };

    /// <summary>
    /// The tables hold one entry for each rarity, starting at rarity 1, hence the index rarity - 1.
    /// The subType picks the first gift; the longer duration is added for every wing.
    /// </summary>
    private static IEnumerable<ItemLine> WingGifts(GDEItemRootData wing)
    {
        Colour colour = Util.getColor32ByRarity(Rarity.Orange);
        int i = wing.rarity - 1;
        var gift = wing.subType switch
        {
            StatKind.Attack => Say("变身机甲形态后命中率+{0}%", Consts.wing_ming_zhong_arr[i], colour),
            StatKind.Defence => Say("变身机甲形态后暴击率+{0}%", Consts.wing_crtical_arr[i], colour),
            StatKind.Health => Say("变身机甲形态后暴击伤害+{0}%", Consts.wing_crtical_damage_arr[i], colour),
            _ => null,
        };
        return WithoutNulls(
            gift,
            Say("变身机甲形态持续时间增加{0}秒", Consts.wing_change_times_arr[i], colour)
        );
    }

    /// <summary>
    /// Expects each fitted stone to have a StoneRecord; an empty socket gives no line.
    /// </summary>
    private static IEnumerable<ItemLine> Stones(CollectObj item) =>
        WithoutNulls(item.FirstStone, item.SecondStone)
            .Select(stone => new ItemLine(stone.StoneRecord!.desc, Consts.const_stone_p_txt_color));
}
