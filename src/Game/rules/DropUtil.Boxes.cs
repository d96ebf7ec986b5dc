namespace EmberWilds;

// Boxes
public static partial class DropUtil
{
    /// <summary>Pets that join the boxes with a season, and stay.</summary>
    private static readonly (int Season, string[] Pets)[] SeasonPets =
    [
        (2, ["pet14_0_"]),
        (3, ["pet16_0_", "pet17_0_"]),
        (4, ["pet15_0_"]),
        (5, ["pet18_0_"]),
        (6, ["pet20_0_"]),
        (7, ["pet19_0_"]),
        (8, ["pet21_0_"]),
    ];

    /// <summary>Opens a box. The good ones hold what was rolled long ago.</summary>
    public static CollectObj openBox(int sub_type)
    {
        if (sub_type is >= 11 and <= 14)
            Registry.sysObj?.passQuestListObj?.check_one_quest_progress(sub_type + 6);
        string key = sub_type switch
        {
            19 => SaveUtil.getOneByDDD(4, sub_type),
            20 => SaveUtil.getOneByDDD(5, sub_type),
            >= 25 and <= 28 => SaveUtil.getOneByDDD(3, sub_type),
            >= 36 and <= 39 => NextNew(2, sub_type, IsSecondSpring),
            >= 76 and <= 79 => SaveUtil.getOneByDDD(9, sub_type),
            _ => openBoxKey(sub_type),
        };
        return new CollectObj(key, 1);
    }

    /// <summary>Rolls what a box holds; "" for a number that is no box.</summary>
    public static string openBoxKey(int sub_type)
    {
        if (sub_type is >= 71 and <= 79)
            return RandomCore(
                sub_type switch
                {
                    78 => 5,
                    79 => 6,
                    _ => sub_type - 70,
                }
            );
        if (GdeRootUtil.getRootData<GDEBoxDropRootData>("box_" + sub_type) is not { } box)
            return "";
        int rarity = RollRarity(box);
        switch (sub_type)
        {
            case 11 or 13 or 15 or 19:
                return dropOneEquip(rarity);
            case 12 or 14 or 16 or 20:
                return dropOneWeapon(rarity, isChapter: false);
            case 17 or 18:
                return dropOneWeaponGuangJian(sub_type - 11);
            case >= 21 and <= 28:
                int season = Registry.sysObj?.curSeasonNo ?? 0;
                return World.Current.Chance.Pick([
                        .. box.reward_pool.Split('|'),
                        .. SeasonPets.Where(p => p.Season <= season).SelectMany(p => p.Pets),
                    ]) + rarity;
            case >= 31 and <= 39:
                return CommonStone(rarity) ?? World.Current.Chance.Pick(box.reward_pool.Split('|')) + rarity;
            default:
                return "";
        }
    }

    private static int RollRarity(GDEBoxDropRootData box)
    {
        ReadOnlySpan<float> weights =
        [
            box.rarity_1_rate,
            box.rarity_2_rate,
            box.rarity_3_rate,
            box.rarity_4_rate,
            box.rarity_5_rate,
            box.rarity_6_rate,
            box.rarity_7_rate,
        ];
        return WeightedPick.Index(weights) + 1;
    }

    /// <summary>Some goods of a shop are boxes that are opened as they are sold; any other key comes back as it is.</summary>
    public static string shopCheckKey(string item_key)
    {
        int box = item_key switch
        {
            ItemKey.RedCoreBox => 77,
            ItemKey.OrangeCoreBox => 76,
            ItemKey.GoldCoreBox => 75,
            ItemKey.PurpleCoreBox => 74,
            ItemKey.RedStoneBox => 37,
            ItemKey.OrangeStoneBox => 36,
            ItemKey.GoldStoneBox => 35,
            ItemKey.PurpleStoneBox => 34,
            ItemKey.RedPetBox => 26,
            ItemKey.OrangePetBox => 25,
            ItemKey.GoldPetBox => 24,
            ItemKey.PurplePetBox => 23,
            _ => 0,
        };
        return box == 0 ? item_key : openBoxKey(box);
    }
}
