/*
 * Turns a feature's code into an action that opens its window where the player stands. Here only
 * picks the action, and nothing opens until the caller runs it. Windows that belong to the bag go
 * through OpenBagAnd, which the growth jumps use too.
 */
namespace EmberWilds;

public sealed partial class FeatureJump
{
    /// <summary>Opens a feature's window without a journey; null for features without such a window.</summary>
    private Action? Here(int code) =>
        code switch
        {
            FeatureKind.GuildChapters
            or FeatureKind.GuildBosses
            or FeatureKind.GuildSignIn
            or FeatureKind.GuildDonation
            or FeatureKind.GuildRecycling => () => Registry.GuildWindows.jumpToGuild(code),
            FeatureKind.CoreDraw => () => hud.CoreWindows.readyOpenCoreGacha(),
            FeatureKind.CoreMerge => () => hud.CoreWindows.openCoreLevelUp(),
            FeatureKind.Crafting => () => Registry.ShelterWindows.checkOpenMake(),
            FeatureKind.Pets => () => Registry.RewardWindows.openPetList(ItemView.PetLoadout),
            FeatureKind.Bag => OpenBag,
            FeatureKind.BodyTools => () =>
                OpenBagAnd(() => hud.openChooseAddBodyTool(V_Gameing_UI_Root.ViewSlots)),
            FeatureKind.Kits => () => OpenBagAnd(() => hud.openChooseAddKit(V_Gameing_UI_Root.ViewSlots)),
            FeatureKind.Cores => () => hud.CoreWindows.openCore(V_Core_Sys_UI.PlayersCores),
            FeatureKind.Mech => () => OpenBagAnd(() => hud.TurnSheet()),
            FeatureKind.Wings => () => hud.Wardrobe.openPlayerWingList(),
            FeatureKind.DailyDeals => OpenDailyDeals,
            FeatureKind.Guild => () => Registry.GuildWindows.openGuildWindow(),
            FeatureKind.Friends => () => hud.FriendsWindow.openFriendList(),
            _ => null,
        };

    /// <summary>Opens the bag, or closes it if it is open.</summary>
    private void OpenBag() => hud.checkOpenBag(evenRightAfterAnother: false);

    /// <summary>
    /// The action runs straight after the bag's call, without waiting, so it can use only what
    /// checkOpenBag has set up by the time it returns.
    /// </summary>
    private void OpenBagAnd(Action open)
    {
        OpenBag();
        open();
    }

    private void OpenDailyDeals()
    {
        // openCharge comes first, since OpenDealTab picks a tab of that same window.
        hud.PurchaseWindow.openCharge();
        hud.PurchaseWindow.OpenDealTab();
    }
}
