namespace EmberWilds;

/// <summary>The windows that open from the card of a piece of gear.</summary>
public partial class V_Eq_Break_UI : Component
{
    private CollectObj _gear;

    protected override void Awake()
    {
        WireBreak();
        WireRebuild();
        Eq_Break_Epic_close_btn.OnClick(Eq_Break_Epic_close_btn_click);
        eq_group_close_btn.OnClick(closeEqGroup);
    }
}
