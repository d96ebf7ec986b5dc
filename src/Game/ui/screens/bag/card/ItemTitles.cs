/*
 * Derives the words of a card's head from an item's record: name, quality, level, kind and
 * description. ItemCard.Begin takes the quality and kind from here and passes them through
 * LangUtil.getStr, while Description and Level return text that is ready to show. Nothing is
 * stored between calls, and most choices hang on the record's type, so a new item kind has to be
 * considered in several of the switches.
 */
namespace EmberWilds;

/// <summary>The words at the head of an item's card.</summary>
public static class ItemTitles
{
    private static readonly int[] ColouredKinds =
    [
        ItemKind.Weapon,
        ItemKind.Equipment,
        ItemKind.Box,
        ItemKind.Core,
        ItemKind.MechPart,
        ItemKind.Wing,
    ];

    private static readonly string[] AllAmmunition =
    [
        ItemKey.HandgunBullets,
        ItemKey.RifleBullets,
        ItemKey.Arrows,
        ItemKey.Fuel,
    ];

    /// <param name="step">The tier of the item or of the slot in which it is worn.</param>
    public static string Name(CollectObj item, bool namesSet, int step)
    {
        // Stones get a prefix and their stars and never a set name. For other items the set name
        // comes first and the tier last: set A, piece B and step 3 give "A·B+3", while step 0 adds
        // nothing.
        string name = item.ShownName;
        if (item.Record.type == ItemKind.Stone)
            name = LangUtil.getStr("配件-") + name + Util.getStarStrByLv(item.StarsOfAccessory);
        else if (namesSet && item.CountsForSet())
            name = $"{item.GearSetRecord!.name}·{name}";
        return step > 0 ? $"{name}+{step}" : name;
    }

    public static string Quality(CollectObj item)
    {
        // Only weapons, equipment and mech parts of orange or red rarity carry a quality word; an
        // empty result hides the label.
        if (item.Record.type is not (ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart))
            return "";
        bool isOrange = item.Record.rarity == Rarity.Orange;
        if (!isOrange && item.Record.rarity != Rarity.Red)
            return "";
        // The arms are tried from the top, so 0 is taken as perfect before the ranges are looked
        // at. A positive value below GoodOrangeFrom gives a word for orange pieces and none for
        // red ones.
        return (isOrange ? item.OrangeQuality : item.RedQuality) switch
        {
            CollectObj.PerfectQuality => "完美品", // 0 means perfect; below 0, the piece is unidentified
            >= Consts.GoodOrangeFrom => "良好品",
            > 0 when isOrange => "残次品",
            _ => "",
        };
    }

    /// <summary>
    /// Null means that the kind has no level, which Level turns into an empty text. The other arms
    /// rely on the item having the record that belongs to its type.
    /// </summary>
    public static int? LevelOf(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.Weapon or ItemKind.Equipment => item.EquipRecord!.level,
            ItemKind.BodyTool => item.BodyToolRecord!.level,
            ItemKind.Kit => item.KitRecord!.level,
            ItemKind.MechPart => item.MechPartLevel,
            ItemKind.Wing => item.wing_level,
            _ => null,
        };

    public static string Level(CollectObj item) => LevelOf(item) is { } level ? ItemSlot.Level(level) : "";

    public static string Description(CollectObj item) =>
        LangUtil.getStr(item.Record.type == ItemKind.Stone ? item.StoneRecord!.desc_more : item.Record.desc);

    /// <summary>
    /// Kinds in ColouredKinds take the colour of their rarity; the rest take the caller's colour.
    /// </summary>
    public static void Describe(Label label, CollectObj item, Colour otherwise)
    {
        label.Text = Description(item);
        label.Tint = ColouredKinds.Contains(item.Record.type)
            ? Util.getColor32ByRarity(item.Record.rarity)
            : otherwise;
    }

    /// <summary>
    /// The guarded weapon arm must stay first: it adds the ammunition for guns, and melee weapons
    /// fall through to the plain place below it.
    /// </summary>
    public static string KindText(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.Weapon when item.EquipRecord is { type: not EquipType.Melee } gun =>
                $"{Place(gun.type)} · {Ammunition(item, gun.use_bullet_type)}",
            ItemKind.Weapon or ItemKind.Equipment => Place(item.EquipRecord!.type),
            ItemKind.Healing => "药品",
            ItemKind.Food => "食物",
            ItemKind.Water => "饮品",
            ItemKind.Bullets => "弹药",
            ItemKind.Box => "宝箱",
            ItemKind.Pet => "宠物",
            ItemKind.Stone => "配件 · 点所穿装备的“+”安装",
            ItemKind.MusicRecord => "收藏",
            ItemKind.Follower => "追随者",
            ItemKind.BodyTool => "装置",
            ItemKind.Kit => "套件",
            ItemKind.Gem => "晶石 · 点所穿装备的“+”安装",
            ItemKind.Skin => "皮肤",
            ItemKind.Core => "核心",
            ItemKind.MechPart => "机甲部件",
            ItemKind.Wing => "机甲翅膀",
            ItemKind.Material
            or ItemKind.MechMaterial
            or ItemKind.WingMaterial
            or ItemKind.BodyToolMaterial
            or ItemKind.KitMaterial => "材料",
            _ => "道具",
        };

    private static string Ammunition(CollectObj gun, int kind)
    {
        // The gun's bullet kind has to match the subType of a record in AllAmmunition, because
        // First throws when none does.
        string rounds = AllAmmunition
            .Select(GdeRootUtil.Needed<GDEItemRootData>)
            .First(r => r.subType == kind)
            .name;
        // The colour code equals ItemCard.Worse, so the two need changing together.
        return Wearer.LacksRounds(gun) ? $"[FF6A62]没有{rounds}[-]" : rounds;
    }

    /// <summary>
    /// The last arm takes the remaining gun types, and also any equipment type added without an arm
    /// of its own.
    /// </summary>
    private static string Place(int equipType) =>
        equipType switch
        {
            EquipType.Melee => "武器 · 近战",
            EquipType.Handgun => "武器 · 短枪",
            EquipType.Clothes => "装备 · 衣服",
            EquipType.Shoes => "装备 · 鞋子",
            EquipType.Trousers => "装备 · 裤子",
            EquipType.Hat => "装备 · 帽子",
            EquipType.Armour => "装备 · 护甲",
            _ => "武器 · 远程",
        };
}
