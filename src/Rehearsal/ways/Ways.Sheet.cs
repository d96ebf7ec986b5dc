/*
 * Builds the ways to the bag and to what opens from it: details, mech, gear list, kits and tools.
 * They begin with BagKey, but the "fit" pages first receive the item to be fitted.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string MechKey = "player_ji_jia_btn";

    /// <summary>
    /// The "fit" pages tap UI_BagItem[0], so Give has to run before the bag opens and the given
    /// item has to lie in the first place.
    /// </summary>
    private static Way[] Sheet =>
        [
            new("bag", BagKey, MechKey) { Page = "mech", Account = Account.Late },
            new("details", BagKey, "playerInfoOpenBtn"),
            new("mech_sets", BagKey, MechKey, "JiJia_Epic_open_btn") { Account = Account.Late },
            new("mech_levels", BagKey, MechKey, "JiJia_Enhance_Epic_open_btn") { Account = Account.Late },
            new("gear_list", BagKey, "equipListOpenBtn"),
            new("kit_slots", BagKey, "player_kit") { Account = Account.Late },
            new("kit_slots", Give("kit3_0_6"), BagKey, "UI_BagItem[0]", "itemInfoUseKitBtn")
            {
                Page = "fit",
                Account = Account.Late,
            },
            new("tool_slots", BagKey, "player_body_tool_1")
            {
                Account = Account.Mid,
                OnlyForItsAccount = true,
                Needs = setup => setup with { Level = Consts.SecondToolOpensAt }, // the third and the fourth slot are still locked
            },
            new("tool_slots", Give("bodyTool1_0_7"), BagKey, "UI_BagItem[0]", "itemInfoUseBodyToolBtn")
            {
                Page = "fit",
                Account = Account.Late,
            },
        ];
}
