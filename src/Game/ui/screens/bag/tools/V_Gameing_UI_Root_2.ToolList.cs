/*
 * Lets the player choose one body tool from the bag as feeding material for the slot in
 * bodyTool_level_up_m_cur_idx, which has to be set before the list opens. openBodyToolList hands
 * the offers to the picker, together with Registry.ChosenBodyTool by reference and
 * showBodyToolInfo as the callback that fills the info card. bodyToolInfoBtnClick then moves the
 * choice into the slot, redraws the preview and closes the list, which clears the choice.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject bodyToolListMain,
        bodyToolListCloseBtn,
        bodyToolBtn,
        bodyToolItemPb,
        bodyToolNullTxt,
        bodyToolRoom;
    public Grid bodyToolGrid;
    public Image bodyToolRarityBg,
        bodyToolIcon;
    public Label bodyToolNameLabel,
        bodyToolInfoLabel,
        bodyToolOfferExpTxt;

    public List<UI_BodyToolItem> uiBodyToolItemJsList = [];

    /// <summary>
    /// Built on first use and then kept, so the scene objects must be assigned by then, and
    /// assigning them anew later doesn't reach the picker.
    /// </summary>
    private Picker<UI_BodyToolItem> ToolPicker =>
        field ??= new(
            new(bodyToolItemPb, bodyToolGrid, uiBodyToolItemJsList)
            {
                Empty = bodyToolNullTxt,
                Filler = bodyToolRoom,
                MostRowsAboveFiller = Picker.MostCellsAboveFiller,
            },
            bodyToolRarityBg,
            bodyToolBtn
        );
    /// <summary>
    /// Made anew at each access, so nothing that must last from Open to Close may be kept in the
    /// door itself.
    /// </summary>
    private WindowDoor ToolListDoor =>
        new(bodyToolListMain, bodyToolListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <param name="isChooseM">Has no effect.</param>
    public void openBodyToolList(bool isChooseM = true)
    {
        if (!ToolListDoor.Open())
            return;
        var offers = BodyTools.Rules.Offers(Registry.Player.Bag.Items, _raisedTool, _toolSlots.Filled);
        ToolPicker.Offer(offers, ref Registry.ChosenBodyTool, showBodyToolInfo);
    }

    public void showBodyToolInfo(CollectObj item)
    {
        // Counts the same portion that bodyToolInfoBtnClick puts in the slot, so the experience
        // shown is what the choice would add.
        int worth = BodyTools.Rules.Experience([Feed.PortionOf(item)]);
        ItemSlot.ShowOnCard(bodyToolRarityBg, bodyToolIcon, bodyToolNameLabel, item);
        bodyToolInfoLabel.Text = LangUtil.getStr(item.Record.desc);
        bodyToolOfferExpTxt.Text = LangUtil.getStr("经验值+{0}", $"{worth}");
    }

    public void bodyToolInfoBtnClick(SceneObject? btn)
    {
        // Without a choice the click does nothing, and the list stays open.
        if (Registry.ChosenBodyTool is not { } chosen)
            return;
        // The order matters: fillOneBodyToolLevelUpM reads this entry, updateOverBodyTool reads
        // the filled slots, and closing clears the choice.
        bodyTool_level_up_m_list[bodyTool_level_up_m_cur_idx] = Feed.PortionOf(chosen.Item);
        fillOneBodyToolLevelUpM(bodyTool_level_up_m_cur_idx);
        updateOverBodyTool();
        bodyToolListCloseClick();
    }

    public void bodyToolListCloseClick(SceneObject? btn = null)
    {
        // The choice is dropped only if the door really closed.
        if (ToolListDoor.Close(btn))
            ToolPicker.Clear(ref Registry.ChosenBodyTool);
    }

    private void WireBodyToolList()
    {
        bodyToolListCloseBtn.OnClick(bodyToolListCloseClick);
        bodyToolBtn.OnClick(bodyToolInfoBtnClick);
    }
}
