namespace EmberWilds;

// Windows that open wherever the player is
public sealed partial class FeatureJump
{
    private Action? Here(int code) =>
        code switch
        {
            FeatureKind.GuildChapters
            or FeatureKind.GuildBosses
            or FeatureKind.GuildSignIn
            or FeatureKind.GuildDonation
            or FeatureKind.GuildRecycling => () => Guild.jumpToGuild(code),
            FeatureKind.CoreDraw => () => hud.v_Core_Sys_UI.readyOpenCoreGacha(),
            FeatureKind.CoreMerge => () => hud.v_Core_Sys_UI.openCoreLevelUp(),
            FeatureKind.Crafting => () => Third.checkOpenMake(),
            FeatureKind.Pets => () => Second.openPetList(ItemView.PetLoadout),
            FeatureKind.Bag => OpenBag,
            FeatureKind.BodyTools => () => OpenBagAnd(() => hud.openChooseAddBodyTool(V_Gameing_UI_Root.ViewSlots)),
            FeatureKind.Kits => () => OpenBagAnd(() => hud.openChooseAddKit(V_Gameing_UI_Root.ViewSlots)),
            FeatureKind.Cores => () => hud.v_Core_Sys_UI.openCore(V_Core_Sys_UI.PlayersCores),
            FeatureKind.Mech => () => OpenBagAnd(() => hud.player_ji_jia_btn_click()),
            FeatureKind.Wings => () => hud.v_Player_Skin_UI.openPlayerWingList(),
            FeatureKind.DailyDeals => OpenDailyDeals,
            FeatureKind.Guild => () => Guild.openGuildWindow(),
            FeatureKind.Friends => () => hud.v_Friend_Sys_UI.openFriendList(),
            _ => null,
        };

    private void OpenBag() => hud.checkOpenBag(mustOpen: false);

    private void OpenBagAnd(Action open)
    {
        OpenBag();
        open();
    }

    /// <summary>Over the window that leads here, if one is open.</summary>
    private void OpenDailyDeals()
    {
        hud.v_Charge_Sys_UI.openCharge();
        hud.v_Charge_Sys_UI.openTabBg4();
    }
}
