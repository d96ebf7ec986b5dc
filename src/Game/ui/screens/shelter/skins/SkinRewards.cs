/*
 * Hands out the extras for a form of a skin that the player has just gained. Give picks one case
 * by the skin's group, then by whether the form is ultimate, by its rarity or by its effect_type.
 * The gift is a higher allowance on the account, a mail, or an item that GiveItem puts in the bag.
 * Nothing here remembers what was given, so Give must be called just once for each form gained, as
 * UI_SkinItem.Acquire does.
 */
namespace EmberWilds;

/// <summary>The gifts that a skin of a facility brings once, when the player gets the skin.</summary>
public static class SkinRewards
{
    private const int MoreAdvertRides = 3;

    /// <summary>The mails that the ultimate mailbox brings.</summary>
    private static readonly int[] UltimateMails = [SkinGift.Ammunition, SkinGift.Boxes, SkinGift.Ultimate];

    public static void Give(GDESkinRootData skin, bool isUltimate)
    {
        bool isOrange = skin.rarity == Rarity.Orange;
        // A skin can be orange and ultimate at once, so a group's ultimate case stands before its
        // orange one; swapped, the orange box would go out instead of the red. A group or form
        // without a case brings nothing.
        switch (skin.group)
        {
            case SkinGroup.Motorcycle when isUltimate:
                // Added to what is left, so 2 become 5.
                Registry.Account.ChapterSweepAdvertsLeft += MoreAdvertRides;
                SaveUtil.SaveAdverts();
                break;
            case SkinGroup.Craftsman when isUltimate:
                GiveItem(ItemKey.RedGearBox, origin: "激活工匠外观获得", notice: "激活工匠外观获得");
                break;
            case SkinGroup.Craftsman when isOrange:
                GiveItem(ItemKey.OrangeGearBox, origin: "激活橙色工匠台外观", notice: "激活工匠外观获得");
                break;
            case SkinGroup.Ranking
                when isUltimate || skin.effect_type is RankingLook.MoreLikes or RankingLook.MoreLikesAndCoins:
                Registry.Account.HallLikesLeft++;
                Registry.Account.ShelterLikesLeft++;
                SaveUtil.SaveIdleRewardAndLikes();
                break;
            // Not reached by an ultimate form, which the case above takes whatever its
            // effect_type. The value is rounded to whole visits, with a half going to the even
            // neighbour: 2.6 gives 3, but 2.5 gives 2.
            case SkinGroup.Ranking
                when skin.effect_type is RankingLook.MoreVisits or RankingLook.MoreVisitsAndRedName:
                SaveUtil.AddVisitsOfToday((int)MathF.Round(skin.effect_value_float));
                break;
            case SkinGroup.StoneBench when isUltimate:
                GiveItem(ItemKey.RedStoneBox, origin: "激活顶级工作台外观", notice: "激活工作台外观获得");
                break;
            case SkinGroup.StoneBench when isOrange:
                GiveItem(ItemKey.OrangeStoneBox, origin: "激活工作台外观获得", notice: "激活工作台外观获得");
                break;
            case SkinGroup.LetterBox:
                // An ultimate mailbox sends the three UltimateMails; one that isn't sends a single
                // mail, whose number is the record's effect_type.
                Array.ForEach(isUltimate ? UltimateMails : [skin.effect_type], Util.sendSkinMail);
                break;
            case SkinGroup.GemBench when isUltimate:
                GiveItem(
                    GemMerge.Key(StatKind.Attack, Rarity.Red),
                    origin: "激活顶级晶石工作台外观",
                    notice: "激活晶石工作台外观获得"
                );
                break;
            case SkinGroup.GemBench when isOrange:
                GiveItem(
                    GemMerge.Key(StatKind.Attack, Rarity.Orange),
                    origin: "激活橙晶石工作台外观",
                    notice: "激活晶石工作台外观获得"
                );
                break;
        }
    }

    private static void GiveItem([ItemKey] string key, string origin, string notice)
    {
        var item = new CollectObj(key, count: 1);
        Registry.Player.Bag.Gain(item, origin);
        // Gold itself stays quiet; the item's rarity has to be above it before other players are
        // told.
        if (item.Record.rarity > Rarity.Gold)
            MyHttpUtil.TellEveryone(item, NoticeKind.ItemGained, notice);
    }
}
