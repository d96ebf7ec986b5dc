namespace EmberWilds;

/// <summary>The windows of gems: their list, their merge, and the bonuses that three gems in one piece of gear activate together.</summary>
public partial class V_Rock_Sys_UI : Component
{
    protected override void Awake()
    {
        WireList();
        Rock_Epic_close_btn.OnClick(closeRockEpic);
        initRockLevelUp();
    }
}
