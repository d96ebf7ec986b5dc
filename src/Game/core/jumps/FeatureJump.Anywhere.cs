namespace EmberWilds;

// Windows that open wherever the player is
public sealed partial class FeatureJump
{
    private Action? Here(int code) =>
        code switch
        {
            15 or 16 or 419 or 422 or 424 => () => Guild.jumpToGuild(code),
            210 => From(Consts.const_core_open_level, () => hud.v_Core_Sys_UI.readyOpenCoreGacha(null)),
            212 => From(Consts.const_core_open_level, () => hud.v_Core_Sys_UI.openCoreLevelUp()),
            409 => () => Third.checkOpenMake(true),
            425 => () => Second.openPetList(1),
            426 => OpenBag,
            427 => () => OpenBagAnd(() => hud.openChooseAddBodyTool(1)),
            428 => () => OpenBagAnd(() => hud.openChooseAddKit(1)),
            429 => From(Consts.const_core_open_level, () => hud.v_Core_Sys_UI.openCore(1)),
            430 => () => OpenBagAnd(() => hud.player_ji_jia_btn_click(null)),
            431 => From(Consts.const_wing_open_level, () => hud.v_Player_Skin_UI.openPlayerWingList(null)),
            432 => OpenDailyDeals,
            433 => () => Guild.openGuildWindow(null),
            434 => () => hud.v_Friend_Sys_UI.openFriendList(),
            _ => null,
        };

    private void OpenBag() => hud.checkOpenBag(true, false);

    private void OpenBagAnd(Action open)
    {
        OpenBag();
        open();
    }

    /// <summary>Over the window that leads here, if one is open.</summary>
    private void OpenDailyDeals()
    {
        hud.v_Charge_Sys_UI.openCharge(null);
        hud.v_Charge_Sys_UI.openTabBg4();
    }
}
