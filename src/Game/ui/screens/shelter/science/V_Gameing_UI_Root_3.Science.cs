/*
 * Opens and closes the research window and wires its buttons. openScience works as a toggle: it
 * closes an open window, and otherwise fills it only if the door really opens. The rows are laid
 * out and marked before the first one is chosen, and closing drops the choice.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject scienceMain,
        scienceItemPb,
        science_info_line_1,
        science_up_btn_guide_shine,
        science_locked_mark,
        science_complete_mark;

    public Button science_close_btn;

    private WindowDoor ScienceDoor =>
        new(scienceMain, scienceCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_science");

    public void openScience()
    {
        if (Registry.Hud.IsPastWindowChange && ScienceDoor.IsOpen)
            scienceCloseBtnClick();
        else if (ScienceDoor.Open())
        {
            Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.SciencePacks);
            ShelterLooks.ShowWornLook(science_desk, SkinGroup.Science);
            ScienceRows.LayOut();
            MarkReadySciences();
            // With no rows at all, the window opens without a chosen one.
            ScienceRows.First?.Choose();
            updateScienceRightTimeTxt();
        }
    }

    public void scienceCloseBtnClick(SceneObject? btn = null)
    {
        // If the door doesn't close, the chosen row is kept.
        if (ScienceDoor.Close(btn))
            RowList.ChooseNone(ref Registry.ChosenScience);
    }

    private void WireScience()
    {
        science_close_btn.OnClick(scienceCloseBtnClick);
        science_up_btn.OnClick(scienceUpClick);
        science_spped_up_btn.OnClick(science_spped_up_btn_click);
        science_ad_speed_up_btn.OnClick(science_ad_speed_up_btn_click);
    }
}
