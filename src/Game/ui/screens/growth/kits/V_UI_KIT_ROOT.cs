namespace EmberWilds;

/// <summary>
/// The windows in which a kit is raised: its level-up, the list of what it can be fed, and its breakthrough.
/// </summary>
public partial class V_UI_KIT_ROOT : Component
{
    private CollectObj _kit;

    protected override void Awake()
    {
        WireList();
        WireBreak();
        initKitLevelUp();
    }

    private void ShowChangedKit()
    {
        Registry.ChosenCell?.updateInfo();
        if (_kit.IsKitFitted)
        {
            Registry.Player.ComputeBonusesAndStats();
            Registry.Hud.updatePlayerInfo();
            Registry.Hud.openChooseAddKit(V_Gameing_UI_Root.ViewSlots);
        }
        Registry.Hud.showItemInfo(_kit);
    }
}
