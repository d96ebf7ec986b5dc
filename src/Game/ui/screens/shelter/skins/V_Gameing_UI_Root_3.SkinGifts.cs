/*
 * Shows and hands out the gift of the open tab. ShowSkinGifts redraws the dots and the gift, and
 * skin_gift_item_btn_click takes the gift and calls it again. Both rely on skinDayGiftStatusList,
 * where index group - 1 holds 0 for a gift still to be had and 1 for one taken.
 */
namespace EmberWilds;

// The free gifts in the window with the skins: one a day for each tab
public partial class V_Gameing_UI_Root_3
{
    public SceneObject skin_gift_item_btn;
    public SceneObject skin_gift_alert_point,
        skin_gift_taken;
    public Image skin_gift_icon,
        skin_gift_rarity;
    public Label skin_gift_count;

    public void ShowSkinGifts()
    {
        checkShowSkinBtnAlertPoint();
        // The dots on the buttons outside are updated even while the window is closed; the rest
        // needs an open tab.
        if (!SkinDoor.IsOpen)
            return;
        checkSkinTabAlertPoint();
        ShowSkinGift();
    }

    private void ShowSkinGift()
    {
        var gift = SkinGiftOf(cur_open_skin_type);
        ItemSlot.Show(skin_gift_rarity, skin_gift_icon, skin_gift_count, gift);
        // Follows Show, which is handed the same frame image, so that the plain frame is the one
        // that stays.
        skin_gift_rarity.Art = ItemPictures.PlainFrame(gift.Record.rarity);
        skin_gift_alert_point.Active = HasSkinGift(cur_open_skin_type);
        skin_gift_taken.Active = !HasSkinGift(cur_open_skin_type);
    }

    public void skin_gift_item_btn_click(SceneObject? btn)
    {
        if (!HasSkinGift(cur_open_skin_type))
        {
            Announce.Toast("今日已领取，请明日再领取");
            return;
        }
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.skinDayGiftStatusList[cur_open_skin_type - 1] = 1;
            SaveUtil.saveSkinDayGift();
            Registry.Player.Bag.Gain(SkinGiftOf(cur_open_skin_type), sourceInServerLog: "外观每日奖励");
        });
        ShowSkinGifts();
        Cheer.Flash(skin_gift_icon);
        Registry.ChosenShelterSkin?.Choose(); // shows the chosen skin anew, since the gift may be one of its materials
    }

    private static bool HasSkinGift(int group) => Registry.Account.skinDayGiftStatusList[group - 1] == 0;

    /// <summary>
    /// The first skin of a group carries the gift for the whole tab, so each group needs at least
    /// one skin.
    /// </summary>
    private static CollectObj SkinGiftOf(int group) =>
        Util.ToItemObj(Registry.Account.Skins.getSkinListByGroup(group)[0].Record.gift_str)!;
}
