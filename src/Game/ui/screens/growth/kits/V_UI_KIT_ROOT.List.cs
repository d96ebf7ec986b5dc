/*
 * Lets the player pick one item for a slot of the level-up window. openKitList offers items from
 * the bag, a click on a cell sets Registry.ChosenKit and calls showKitInfo, and the choose button
 * puts the chosen item into the slot noted in kit_level_up_m_cur_idx. Closing the list clears the
 * choice.
 */
namespace EmberWilds;

public partial class V_UI_KIT_ROOT
{
    public SceneObject kitListMain,
        kitListCloseBtn,
        kitRoom;

    public SceneObject kitChooseBtn;
    public SceneObject kitItemPb;
    public SceneObject kitNullTxt;
    public Grid kitGrid;
    public Image kitRarityBg,
        kitIcon;
    public Label kitNameLabel,
        kitInfoLabel,
        kit_offer_exp_txt;

    public List<UI_KitItem> uiKitItemJsList = [];

    private Picker<UI_KitItem> _picker;

    private WindowDoor ListDoor =>
        new(kitListMain, kitListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <param name="isChooseM">Has no effect.</param>
    public void openKitList(bool isChooseM = true)
    {
        if (!ListDoor.Open())
            return;
        var offers = Kits.Rules.Offers(Registry.Player.Bag.Items, _kit, _slots.Filled);
        _picker.Offer(offers, ref Registry.ChosenKit, showKitInfo);
        kitChooseBtn.Get<Button>().RefusesByCaption(() => Kits.Rules.WhyNothingIsFed(_kit), caption: "放入");
    }

    public void showKitInfo(CollectObj item)
    {
        ItemSlot.ShowOnCard(kitRarityBg, kitIcon, kitNameLabel, item);
        // Material has to be told apart first, because the other branch takes the level record as
        // present.
        kitInfoLabel.Text = Kits.Rules.IsMaterial(item) ? item.Record.desc : item.KitRecord!.desc1;
        // Values the same portion that kitInfoBtnClick would lay into the slot.
        kit_offer_exp_txt.Text = LangUtil.getStr(
            "经验值+{0}",
            $"{Kits.Rules.Experience([Feed.PortionOf(item)])}"
        );
    }

    public void kitInfoBtnClick(SceneObject? btn)
    {
        // With nothing chosen the click has no effect and the list stays open.
        if (Registry.ChosenKit is not { } chosen)
            return;
        // The list is written first, since fillOneKitLevelUpM reads the material from it;
        // updateOverKit follows because it counts the filled slots.
        kit_level_up_m_list[kit_level_up_m_cur_idx] = Feed.PortionOf(chosen.Item);
        fillOneKitLevelUpM(kit_level_up_m_cur_idx);
        updateOverKit();
        kitListCloseClick();
    }

    public void kitListCloseClick(SceneObject? btn = null)
    {
        if (ListDoor.Close(btn))
            _picker.Clear(ref Registry.ChosenKit);
    }

    private void WireList()
    {
        _picker = new(
            new(kitItemPb, kitGrid, uiKitItemJsList)
            {
                Empty = kitNullTxt,
                Filler = kitRoom,
                MostRowsAboveFiller = Picker.MostCellsAboveFiller,
            },
            kitRarityBg,
            kitChooseBtn
        );
        kitListCloseBtn.OnClick(kitListCloseClick);
        kitChooseBtn.OnClick(kitInfoBtnClick);
    }
}
