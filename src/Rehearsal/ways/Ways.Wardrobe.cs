/*
 * Leads from the bag to the hero's skins and wings; the skins way first gives the player BlueFire,
 * and both wing ways share the taps in ToWings.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Step[] ToWings => [BagKey, "player_ji_jia_btn", "player_ji_jia_wing_rarity"];

    private static Way[] Wardrobe =>
        [
            new("hero_skins", BagKey, "playerSkinBtn")
            {
                Account = Account.Mid,
                Needs = Having(_ => SaveUtil.AddOwnedSkin(HeroSkin.BlueFire)),
            },
            new("wings", ToWings) { Account = Account.Late },
            new("wing_list", [.. ToWings, "UI_EqWingItem[0]/changeKey"]) { Account = Account.Late },
        ];
}
