/*
 * Shows what a sweep of the normal abyss might bring and lets the player start it from there.
 * openRushViewOver fills the grid from SweepEstimate, the get key checks stamina and tries before
 * it sweeps, and closing empties the grid again. rush_view_over_type is set only while the window
 * is open.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject rushViewOverMain,
        rushViewOverItemPb;
    public Button rushViewOverCloseBtn,
        rushViewOverGetBtn;
    public Label rushViewOverRefusal;
    public ScrollView rushViewOverScrollView;
    public Grid rushViewOverGrid;
    public List<UI_RushOverItem> rushViewOverItemList = [];

    /// <summary>A <see cref="SweepKind"/>; 0 while the window is closed.</summary>
    public int rush_view_over_type;

    private WindowDoor EstimateDoor =>
        new(rushViewOverMain, rushViewOverCloseBtnClick, Door.ClosesOnBackKey, Sound: "ui_alert");

    /// <summary>
    /// Made at the first reading and then kept, so that Clear works on the same rows that Fill
    /// made.
    /// </summary>
    private RowList<UI_RushOverItem> EstimatedThings =>
        field ??= new(rushViewOverItemPb, rushViewOverGrid, rushViewOverItemList);

    public void openRushViewOver(int sweepKind)
    {
        if (!EstimateDoor.Open())
            return;
        rush_view_over_type = sweepKind;
        // Takes the normal floor directly, as the sweep key leads here on normal only. Equal items
        // come merged, and weapons and equipment are left out.
        var things = SweepEstimate.OfAbyss(Registry.Player.NextAbyssFloor);
        EstimatedThings.Fill(things, (cell, thing) => cell.init(thing));
        rushViewOverScrollView.ScrollToStart();
    }

    public void rushViewOverGetBtnClick(SceneObject? btn)
    {
        // Without enough stamina both this window and the abyss's page close before the offer for
        // stamina opens.
        if (Registry.Stamina < TowerSweep.StaminaCost)
        {
            rushViewOverCloseBtnClick();
            deepHole1000CloseBtnClick();
            Registry.Hud.openChoose(ChooseKind.StaminaShort, TowerSweep.StaminaCost);
        }
        else if (Registry.Account.AbyssSweepsLeft < 1)
            Announce.Toast("次数不足，请等待明日恢复", seconds: 3);
        else
        {
            rushDeepHole1000Now();
            rushViewOverCloseBtnClick(btn);
        }
    }

    public void rushViewOverCloseBtnClick(SceneObject? btn = null)
    {
        // When the door doesn't close, the rows and the type must stay as they are, since the
        // window still shows them.
        if (!EstimateDoor.Close(btn))
            return;
        EstimatedThings.Clear();
        rush_view_over_type = SweepKind.NoneOpen;
    }

    private void WireSweepEstimate()
    {
        rushViewOverCloseBtn.OnClick(rushViewOverCloseBtnClick);
        rushViewOverGetBtn.OnClick(rushViewOverGetBtnClick);
        // Only missing tries refuse the key. Missing stamina doesn't, so that the click can lead
        // to the offer.
        rushViewOverGetBtn.RefusesFor(
            () => Registry.Account.AbyssSweepsLeft < 1 ? LangUtil.getStr("探索次数剩余: 0") : null,
            rushViewOverRefusal
        );
    }
}
