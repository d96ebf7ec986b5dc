/*
 * Fills the card of one accessory and decides what its button does. showStoneInfo turns the card's
 * type and the state of the socket into stone_btn_type, from which the texts, the button and the
 * marks follow; stoneInfoBtnClick later acts on the same field.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Button stoneBtn;

    public Image stoneRarityBg,
        stoneIcon;
    public Label stoneNameLabel,
        stoneInfoLabel,
        stoneBtnTxt,
        stoneListTipTxt,
        stoneEquipInfoLabel;

    public Label stoneIdleTxt;

    [Count(5)]
    public SceneObject[] stoneStarArr;

    public SocketAction stone_btn_type;

    /// <param name="showType">Which card is shown, such as <see cref="SocketCell.FittedCard"/>.</param>
    public void showStoneInfo(CollectObj item, int showType)
    {
        int rarity = item.Record.rarity;
        stone_btn_type = Sockets.ActionOf(showType, StoneInSocket != null);
        ItemSlot.ShowOnCard(stoneRarityBg, stoneIcon, stoneNameLabel, item);
        // Adds the stars to the name that ShowOnCard has just set, so it must come after that
        // call.
        stoneNameLabel.Text += Util.getStarStrByLv(item.StarsOfAccessory);
        stoneInfoLabel.Text = item.StoneRecord!.desc_more;
        ItemSlot.ShowFirst(stoneStarArr, item.StarsOfAccessory);
        stoneEpicBtn.Active = rarity == Rarity.Pink;

        bool isFitted = stone_btn_type == SocketAction.None,
            goesIn = stone_btn_type is SocketAction.Change or SocketAction.Insert;
        // This text also decides whether the button is usable: any reason shown here disables it.
        stoneEquipInfoLabel.Text =
            goesIn ? StoneRules.Refusal(Registry.ItemOnCard!.Record.type, item.StoneRecord.type)
            : stone_btn_type == SocketAction.ChooseForMerge ? Merge.Mismatch(stone_level_up_m_list, item) ?? ""
            : "";
        stoneBtn.Usable = stoneEquipInfoLabel.Text == "";
        // A weapon-only accessory gives no text above, so the button stays usable; FitStone then
        // explains the refusal in a toast.
        stoneBtn.Refuses = goesIn && StoneRules.LacksWeapon(Registry.ItemOnCard!, item);
        stoneIdleTxt.Text = Sockets.Warning(stone_btn_type, item);
        stoneBtnTxt.Text = Sockets.Caption(stone_btn_type, insert: "安装");
        stoneBtn.Object.Active = !isFitted;
        stoneHasAdd.Active = isFitted;
        _stoneList.ShowCard(isShown: true);
        // The card now shows the fitted accessory, not a cell of the list. Without a choice,
        // stoneEpicBtnClick falls back to StoneInSocket.
        if (isFitted)
            RowList.ChooseNone(ref Registry.ChosenStone);
        if (isFitted || goesIn)
            MarkStoneSocket();
    }
}
