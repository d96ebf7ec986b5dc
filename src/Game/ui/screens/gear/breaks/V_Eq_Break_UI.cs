namespace EmberWilds;

/// <summary>The windows that a card of gear leads to: its break, the traits of its steps, its rebuild and its set.</summary>
public partial class V_Eq_Break_UI : Component
{
    /// <summary>The piece whose card was open when its break or its rebuild was opened.</summary>
    private CollectObj _gear;

    protected override void Awake()
    {
        WireBreak();
        WireRebuild();
        Eq_Break_Epic_close_btn.OnClick(Eq_Break_Epic_close_btn_click);
        eq_group_close_btn.OnClick(closeEqGroup);
    }
}
