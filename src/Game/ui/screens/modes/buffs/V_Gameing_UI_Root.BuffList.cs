/*
 * Lists the buffs the player has picked in the current run. openJiXianBuffList goes through the
 * door first and, once it is open, sets the title and fills the rows from RunBuffs.Picked; the
 * close handler, which the door also receives, clears those rows when the door reports that it has
 * closed.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject ji_xian_buff_list_main;
    public SceneObject ji_xian_buff_list_close_btn,
        ji_xian_buff_list_Item_Grid_Obj,
        ji_xian_buff_list_nothing,
        jiXianBuffItemPb;
    public Label ji_xian_buff_list_Name;
    public ScrollView ji_xian_buff_list_ScrollView;
    public Grid ji_xian_buff_list_ItemGrid;
    public List<UI_Ji_Xian_Buff_item> ui_Ji_Xian_Buff_item_list = [];

    private WindowDoor BuffListDoor =>
        new(
            ji_xian_buff_list_main,
            ji_xian_buff_list_close_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    /// <summary>
    /// Made at first access and then kept, so Fill and Clear work on the same row list.
    /// </summary>
    private RowList<UI_Ji_Xian_Buff_item> HeldBuffs =>
        field ??= new(jiXianBuffItemPb, ji_xian_buff_list_ItemGrid, ui_Ji_Xian_Buff_item_list)
        {
            Empty = ji_xian_buff_list_nothing,
        };

    public void openJiXianBuffList(SceneObject? btn = null)
    {
        if (!BuffListDoor.Open())
            return;
        // In neither mode the label keeps its text; with both flags set, the limit challenge's
        // title wins.
        if (Registry.IsInLimitChallenge || Registry.IsInArchery)
            ji_xian_buff_list_Name.Text = LangUtil.getStr(
                Registry.IsInLimitChallenge ? "极限挑战-现有增益列表" : "弓箭挑战-现有增益列表"
            );
        HeldBuffs.Fill(Registry.Player.RunBuffs.Picked, (row, buff) => row.init(buff));
    }

    public void ji_xian_buff_list_close_btn_click(SceneObject? btn)
    {
        if (BuffListDoor.Close(btn))
            HeldBuffs.Clear();
    }
}
