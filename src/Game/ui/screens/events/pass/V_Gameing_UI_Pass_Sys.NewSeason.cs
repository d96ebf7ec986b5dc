/*
 * Tells the player that a season has opened, or that it is over, and hands out the season ticket
 * when he closes the window. open_new_pass_alert fills the window and lights the pass button of
 * the HUD. The window's key and the door itself both lead to pass_open_get_btn_Click, which stores
 * the ticket and then asks the server for the season's data.
 */
namespace EmberWilds;

// The start of a new season
public partial class V_Gameing_UI_Pass_Sys
{
    public SceneObject pass_open_alert;

    public SceneObject pass_open_get_btn,
        pass_open_item_btn,
        pass_open_item;

    public Label old_player_txt,
        pass_open_title,
        pass_open_note;

    /// <summary>
    /// Each read builds a new WindowDoor, so Open and Close run on different instances.
    /// </summary>
    private WindowDoor NewSeasonDoor =>
        new(
            pass_open_alert,
            pass_open_get_btn_Click,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    /// <param name="isMust">Has no effect.</param>
    public void open_new_pass_alert(bool isMust = false)
    {
        if (!NewSeasonDoor.Open())
            return;
        Audio_Util.Play("repair_success");
        (pass_open_title.Text, pass_open_note.Text) = IsSeasonOver
            ? ("幸存者竞赛", SeasonIsOver)
            : ("新赛季开启", "校车开走了，前面还有八十站。");
        old_player_txt.Text = Registry.Account.HasReceivedLeftRewards
            ? "上赛季没领的奖励，都放进背包了。"
            : "";
        pass_open_item.Active = true;
        Registry.Hud.passBtn.Active = true;
        Registry.Hud.MarkPassButton();
        Registry.Hud.ArrangeTopKeys();
    }

    public void pass_open_item_btn_Click(SceneObject? btn) => ItemSlot.Preview(new(ItemKey.SeasonTicket, 1));

    public void pass_open_get_btn_Click(SceneObject? btn)
    {
        if (!NewSeasonDoor.Close(btn))
            return;
        // The mark that the ticket was taken and the ticket itself go into one AllOrNothing step,
        // so that neither is kept without the other.
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.SeasonTicketTaken = 1;
            SaveUtil.saveSeasonInfo();
            // A player who still holds a ticket gets no second one, though SeasonTicketTaken is
            // set all the same.
            if (Registry.Player.Bag.getItem(ItemKey.SeasonTicket) == null)
                Registry.Player.Bag.Gain(new(ItemKey.SeasonTicket, 1), PlayerItemListObj.NotInServerLog);
        });
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.getSeasonInfo();
    }

    private void WireNewSeason()
    {
        pass_open_get_btn.OnClick(pass_open_get_btn_Click);
        pass_open_item_btn.OnClick(pass_open_item_btn_Click);
    }
}
