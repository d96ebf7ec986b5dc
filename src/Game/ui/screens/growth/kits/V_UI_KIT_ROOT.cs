namespace EmberWilds;

/// <summary>The windows in which a kit is raised: its level-up, the list of what it can be fed, and its break.</summary>
public partial class V_UI_KIT_ROOT : Component
{
    /// <summary>The kit whose card was open when the window came up.</summary>
    private CollectObj _kit;

    private static V_Gameing_UI_Root Hud => MyGameGolbal.vGameingUIRoot!;
    private static PlayerObj Player => MyGameGolbal.playerObj!;

    protected override void Awake()
    {
        WireList();
        WireBreak();
        initKitLevelUp();
    }

    /// <summary>Brings all else that shows the kit up to date.</summary>
    private void ShowChangedKit()
    {
        if (MyGameGolbal.last_click_bag_item_js is { IsAlive: true } cell)
            Announce.To(cell.updateInfo);
        if (_kit.myKitHasByUse)
        {
            Player.updateAllCur();
            Announce.To(Hud.updatePlayerInfo);
        }
        Announce.To(() => Hud.showItemInfo(_kit, "NULL", null, 1));
        if (_kit.myKitHasByUse)
            Announce.To(() => Hud.openChooseAddKit(1));
    }
}
