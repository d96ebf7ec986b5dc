/*
 * Turns a box number into the key of one item. openBox is the entry for a player's box: it counts
 * the quest deed, then takes rare results from the saved queues and rolls the rest at once through
 * openBoxKey. The queues are themselves filled by openBoxKey, so that method must roll directly
 * and never take from a queue, or refilling would call itself without end. shopCheckKey translates
 * shop item keys to box numbers and also rolls directly.
 */
namespace EmberWilds;

public static partial class DropUtil
{
    /// <summary>
    /// Pets that join the pool from a season on and stay in it: in season 3 the entries of seasons
    /// 2 and 3 are all included. Each stem ends in an underscore because the rarity number is
    /// appended to it.
    /// </summary>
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

    /// <summary>
    /// Opens a box, and returns what is in it. For the rarest boxes this was rolled in advance: see
    /// <see cref="SaveUtil.NextRolled"/>.
    /// </summary>
    public static CollectObj openBox(int boxKind)
    {
        // The quest kind is found by offset, so the PassQuestKind values must run in the same
        // order as the box kinds from GreenGear to BlueWeapon. Without an account or season quests
        // nothing is counted, but the box still opens.
        if (boxKind is >= BoxKind.GreenGear and <= BoxKind.BlueWeapon)
            Registry.Account?.SeasonQuests?.CountDeed(
                PassQuestKind.OpenGreenGearBox + boxKind - BoxKind.GreenGear
            );
        // Arms are tried from the top, and what no queue covers is rolled now. Accessory boxes go
        // through NextRolledExcept, so that a red stone1 the player already has is passed over.
        string key = boxKind switch
        {
            BoxKind.RedGear => SaveUtil.NextRolled(RolledAhead.GearBox, boxKind),
            BoxKind.RedWeapon => SaveUtil.NextRolled(RolledAhead.WeaponBox, boxKind),
            >= BoxKind.OrangePet and <= BoxKind.BestLotteryPet => SaveUtil.NextRolled(
                RolledAhead.PetBox,
                boxKind
            ),
            >= BoxKind.OrangeStone and <= BoxKind.BestLotteryStone => NextRolledExcept(
                RolledAhead.StoneBox,
                boxKind,
                IsSpareReturnSpring
            ),
            >= BoxKind.OrangeCore and <= BoxKind.LotteryOrangeCore => SaveUtil.NextRolled(
                RolledAhead.CoreBox,
                boxKind
            ),
            _ => openBoxKey(boxKind),
        };
        return new CollectObj(key, 1);
    }

    /// <summary>Rolls what a box holds; "" for a number that is no box.</summary>
    public static string openBoxKey(int boxKind)
    {
        // Cores return before the table is read, so they need no "box_" row. The plain core boxes
        // map to rarities by offset and must stay in rarity order; the two lottery boxes are
        // outside that order and are named one by one.
        if (boxKind is >= BoxKind.WhiteCore and <= BoxKind.LotteryOrangeCore)
            return AnyCoreOf(
                boxKind switch
                {
                    BoxKind.LotteryGoldCore => Rarity.Gold,
                    BoxKind.LotteryOrangeCore => Rarity.Orange,
                    _ => Rarity.White + boxKind - BoxKind.WhiteCore,
                }
            );
        if (GdeRootUtil.getRootData<GDEBoxDropRootData>("box_" + boxKind) is not { } box)
            return "";
        // Drawn before the switch, and used by the gear, weapon, pet and stone cases.
        int rarity = RollRarity(box);
        switch (boxKind)
        {
            case BoxKind.GreenGear or BoxKind.BlueGear or BoxKind.OrangeGear or BoxKind.RedGear:
                return dropOneEquip(rarity);
            case BoxKind.GreenWeapon or BoxKind.BlueWeapon or BoxKind.OrangeWeapon or BoxKind.RedWeapon:
                return dropOneWeapon(rarity, suitsDifficulty: false);
            // Here the box kind alone decides the rarity.
            case BoxKind.OrangeLightSword or BoxKind.RedLightSword:
                return dropOneWeaponGuangJian(
                    boxKind == BoxKind.OrangeLightSword ? Rarity.Orange : Rarity.Red
                );
            case >= BoxKind.GreenPet and <= BoxKind.BestLotteryPet:
                // Without an account the season is 0, which leaves only the pets of the box's own
                // pool.
                int season = Registry.Account?.SeasonNumber ?? 0;
                // The rarity number completes the stem: "pet14_0_" with rarity 6 becomes
                // "pet14_0_6".
                return World.Current.Chance.Pick([
                        .. box.reward_pool.Split('|'),
                        .. SeasonPets.Where(p => p.Season <= season).SelectMany(p => p.Pets),
                    ]) + rarity;
            case >= BoxKind.WhiteStone and <= BoxKind.BestLotteryStone:
                // The common kinds get the first chance; the box's own pool is used only when that
                // roll returns null.
                return CommonStoneByChance(rarity)
                    ?? World.Current.Chance.Pick(box.reward_pool.Split('|')) + rarity;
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
        // Weights start at index 0 but rarities at 1. With weights 0, 0, 70, 30, 0, 0, 0 a roll of
        // 80 passes 70 and stops at 100, which is index 3 and so rarity 4. If all weights are 0,
        // the result is rarity 1.
        return WeightedPick.Index(weights) + 1;
    }

    /// <summary>Returns the key of a box's content when a shop sells the box already opened.</summary>
    public static string shopCheckKey(string itemKey)
    {
        int box = itemKey switch
        {
            ItemKey.RedCoreBox => BoxKind.RedCore,
            ItemKey.OrangeCoreBox => BoxKind.OrangeCore,
            ItemKey.GoldCoreBox => BoxKind.GoldCore,
            ItemKey.PurpleCoreBox => BoxKind.PurpleCore,
            ItemKey.RedStoneBox => BoxKind.RedStone,
            ItemKey.OrangeStoneBox => BoxKind.OrangeStone,
            ItemKey.GoldStoneBox => BoxKind.GoldStone,
            ItemKey.PurpleStoneBox => BoxKind.PurpleStone,
            ItemKey.RedPetBox => BoxKind.RedPet,
            ItemKey.OrangePetBox => BoxKind.OrangePet,
            ItemKey.GoldPetBox => BoxKind.GoldPet,
            ItemKey.PurplePetBox => BoxKind.PurplePet,
            _ => 0,
        };
        // 0 marks a key that is no listed box, and such a key is returned unchanged.
        return box == 0 ? itemKey : openBoxKey(box);
    }
}
