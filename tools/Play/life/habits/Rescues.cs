/*
 * Takes the gift at the rescue's post and plays up to two rescues, then buys at most one kit. A
 * rescue that does not start or succeed ends the tries, but the shop is still visited.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Does the rescue twice a day, and spends the thanks points on kits.</summary>
internal sealed class Rescues(Hands hands, TestPlayer player, FeatureList features, Deeds deeds) : Habit(hands)
{
    private const int TriesADay = 2;

    public override void SeeToIt()
    {
        if (Player.curLevel < Consts.RescueOpensAt || !features.GoTo(FeatureKind.Rescue))
            return;
        for (int tries = 0; tries < TriesADay && Hands.Visit(System_Name_All.ying_jiu); tries++)
        {
            deeds.TakeGift(Hud.RescueWindow.ying_jiu_reward_btn, Hud.RescueWindow.ying_jiu_reward_btn_new_tip);
            if (!Hands.Tap(Hud.RescueWindow.ying_jiu_go_btn) || !new Rescue(Hands.Session, player).Play())
                break;
        }
        if (Hands.Visit(System_Name_All.ying_jiu_shop))
            Exchange();
        Hands.GoHome();
    }

    /// <summary>
    /// Of the offers that the points can pay for, those still of use are kept and the dearest is
    /// bought. An offer is of use if copies are missing or the bag holds nothing as good.
    /// </summary>
    private void Exchange()
    {
        var best = Hud
            .RescueWindow.uiYingJiuShopItemJsList.Where(row => row.price <= Purse.Held(ItemKey.ThanksPoints))
            .Where(row =>
                Copies.AreMissing(Player, row.changeItem.Key)
                || !Bag.Items.Exists(kit => IsAsGood(kit.Record, row.changeItem.Record))
            )
            .MaxBy(row => row.price);
        if (best != null)
            Hands.TapKeyOf(best, best.buyBtn);
    }

    /// <summary>
    /// A kit of rarity 4 stands in for an offered 3 of the same type and subtype, but not for a 5.
    /// </summary>
    private static bool IsAsGood(GDEItemRootData owned, GDEItemRootData offered) =>
        (owned.type, owned.subType) == (offered.type, offered.subType) && owned.rarity >= offered.rarity;
}
