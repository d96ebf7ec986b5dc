namespace EmberWilds;

/// <summary>The windows of kits.</summary>
public partial class V_UI_KIT_ROOT : Component
{
    public void openKitLevelUp() => NotBuilt.Yet();
}
