/*
 * Lets the player pick one material from the bag for one slot. A tap on a free slot stores its
 * index and opens the list, which offers the stacks that aren't wholly in the slots yet; a tap on
 * a cell shows that stack, and the choose button puts a portion of it into the stored slot. The
 * current choice lives in Registry.ChosenMechMaterial and is cleared when the list closes.
 * WireList must run before the list is first opened, because it creates the picker.
 */
namespace EmberWilds;

public partial class V_JiJia_Enhance_UI
{
    public SceneObject ji_jia_e_item_list_main,
        ji_jia_e_close_btn,
        ji_jia_e_choose_btn,
        ji_jia_e_ItemPb,
        ji_jia_e_nothing,
        ji_jia_e_room;
    public Grid ji_jia_e_grid;
    public Image ji_jia_e_rarity_bg,
        ji_jia_e_icon;
    public Label ji_jia_e_name,
        ji_jia_e_info,
        ji_jia_e_gain;

    public List<UI_Ji_Jia_Enhance_Item> ji_jia_e_item_js_list = [];

    /// <summary>
    /// The slot that the choose button will fill, counted from 0. It is set before the list opens
    /// and means nothing while the list is closed.
    /// </summary>
    public int ji_jia_level_up_m_cur_idx;

    private Picker<UI_Ji_Jia_Enhance_Item> _picker;

    private WindowDoor ListDoor =>
        new(ji_jia_e_item_list_main, ji_jia_e_item_listCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <summary>
    /// Returns the part of a stack in the bag that isn't in the slots yet; null when the slots hold all of it.
    /// </summary>
    public CollectObj? RestOf(CollectObj stack) => Feed.Rest(stack, Slots.Filled);

    /// <param name="slot">Counted from 0.</param>
    public void clickJiJiaELevelUpM(int slot)
    {
        // A tap on a filled slot does nothing; the slot has to be emptied through closeOneM first.
        if (!Slots.IsFree(slot))
            return;
        ji_jia_level_up_m_cur_idx = slot;
        openJiJiaEnhanceList();
    }

    /// <param name="isChooseM">Has no effect.</param>
    public void openJiJiaEnhanceList(bool isChooseM = false)
    {
        if (!ListDoor.Open())
            return;
        // A stack of 5 with all 5 in the slots is left out. This also keeps the picker from
        // showing a stack without a rest, which showJiJiaOneEInfo can't handle.
        var stacks = Registry
            .Player.Bag.getItemsByType(ItemKind.MechMaterial)
            .Where(stack => RestOf(stack) != null);
        _picker.Offer(stacks, ref Registry.ChosenMechMaterial, ShowMaterial);
        ji_jia_e_choose_btn.Get<Button>().RefusesByCaption(WhyNothingIsFed, caption: "放入");
    }

    /// <summary>
    /// RestOf must not be null for this stack, since its result is used unchecked.
    /// </summary>
    public void showJiJiaOneEInfo(CollectObj material)
    {
        ItemSlot.ShowOnCard(ji_jia_e_rarity_bg, ji_jia_e_icon, ji_jia_e_name, material);
        ji_jia_e_info.Text = LangUtil.getStr(material.Record.desc);
        // Counts the portion that the choose button would put in the slot, not the whole stack, so
        // the number matches what the player gains.
        int experience = MechGear.Experience([Feed.PortionOf(RestOf(material)!)]);
        ji_jia_e_gain.Text = LangUtil.getStr("经验值+{0}", $"{experience}");
    }

    public void ShowMaterial(CollectObj material) => showJiJiaOneEInfo(material);

    public void ji_jia_e_choose_btnClick(SceneObject? button)
    {
        // Ends quietly when nothing is chosen or when the slots already hold the whole stack.
        if (Registry.ChosenMechMaterial is not { } chosen || RestOf(chosen.Item) is not { } rest)
            return;
        // Writes straight into the list that Slots was built on. That draws nothing, so the slot
        // and then the whole preview are refreshed below.
        ji_jia_level_up_m_list[ji_jia_level_up_m_cur_idx] = Feed.PortionOf(rest);
        fillOneLevelUpM(ji_jia_level_up_m_cur_idx);
        updateOver();
        // Comes last because closing clears the chosen material.
        ji_jia_e_item_listCloseClick();
    }

    public void ji_jia_e_item_listCloseClick(SceneObject? button = null)
    {
        // The choice is cleared just when the window has really closed; a refused close leaves it
        // in place.
        if (ListDoor.Close(button))
            _picker.Clear(ref Registry.ChosenMechMaterial);
    }

    private void WireList()
    {
        var rows = new RowList<UI_Ji_Jia_Enhance_Item>(ji_jia_e_ItemPb, ji_jia_e_grid, ji_jia_e_item_js_list)
        {
            Empty = ji_jia_e_nothing,
            Filler = ji_jia_e_room,
            MostRowsAboveFiller = Picker.MostCellsAboveFiller,
        };
        _picker = new(rows, ji_jia_e_rarity_bg, ji_jia_e_choose_btn);
        ji_jia_e_close_btn.OnClick(ji_jia_e_item_listCloseClick);
        ji_jia_e_choose_btn.OnClick(ji_jia_e_choose_btnClick);
    }
}
