/*
 * Fills and opens the share card, either for an item or for a text of the caller's. Both
 * openShareUI methods go through Open, which chooses the picture file and fills in name, text,
 * slogan, clothes and weapon; the item is added afterwards. Awake has to run first, because it
 * wires the buttons and sets both file paths.
 */
namespace EmberWilds;

/// <summary>
/// The window with a card that the player can show to friends: the player in his gear, and something to be proud of.
/// </summary>
public sealed partial class V_Share_Sys_UI : Component
{
    public SceneObject main_share_ui;

    public Label lbl_player_name,
        lbl_player_id,
        lbl_share_txt,
        share_note,
        lbl_share_game_desc_txt;
    public SceneObject share_thing;
    public Image share_house,
        share_body,
        share_weapon,
        share_item_frame,
        share_item_icon;

    [Count(5)]
    public Image[] share_clothes;

    /// <summary>
    /// The files in which the picture is saved: the first for a card with an item, the second for all other cards.
    /// </summary>
    public string photoPath1 = "",
        photoPath2 = "";

    public string[] game_desc =
    [
        "[i]冲出怪物海！以一敌百，爽快割草！[/i]",
        "[i]废土捡垃圾！搜刮物资，变废为宝！[/i]",
        "[i]经营避难所！种植采集，发展科技！[/i]",
        "[i]打造神武器！战力升级，所向披靡！[/i]",
        "[i]海外玩家热玩！风靡海外，求生狂潮！[/i]",
    ];

    /// <summary>
    /// Built anew on each use, so nothing can be remembered in the WindowDoor between opening and
    /// closing.
    /// </summary>
    private WindowDoor Card =>
        new(main_share_ui, closeShareUI, Door.HidesHud | Door.ClosesOnBackKey, Sound: "ui_alert");

    public void openShareUI(CollectObj item)
    {
        Open(
            LangUtil.getStr("我获得了") + $"{Util.getColorByRarity(item.Record.rarity)}{item.ShownName}[-]",
            photoPath1
        );
        // Has to follow Open, which hides share_thing for cards without an item.
        ItemSlot.Show(share_item_frame, share_item_icon, item);
        share_thing.Active = true;
    }

    public void openShareUI(string text) => Open(text, photoPath2);

    public void closeShareUI(SceneObject? btn = null)
    {
        // The card must stay on the screen until the snapshot is done, so closing is ignored while
        // it is being saved.
        if (!_isSaving)
            Card.Close(btn);
    }

    protected override void Awake()
    {
        btn_qq_share.OnClick(onBtnQQShareClick);
        btn_wechat_share.OnClick(onBtnWeChatShareClick);
        btn_wechat_friend_share.OnClick(onBtnWeChatFriendShareClick);
        btn_ios_share.OnClick(onBtnIosShareClick);
        btn_close.OnClick(closeShareUI);
        btn_close_2.OnClick(closeShareUI);
        no_share_btn.OnClick(no_share_btn_click);
        // Without a save folder the pictures go to the system's temporary folder.
        string folder = World.Setup.SaveFolder ?? Path.GetTempPath();
        photoPath1 = Path.Combine(folder, "onMobileSavedScreen.png");
        photoPath2 = Path.Combine(folder, "onMobileSavedScreen2.png");
    }

    private void Open(string text, string path)
    {
        if (!Card.Open())
            return;
        // Kept for later: Share passes this path to the snapshot and then to the platform.
        photoPath = path;
        lbl_player_name.Text = ShownName.Of(Registry.Player.playerName, otherwise: "神秘来客");
        lbl_player_id.Text = "ID: " + Registry.UserId;
        lbl_share_txt.Text = text;
        lbl_share_game_desc_txt.Text = game_desc[Util.rndInt(0, game_desc.Length)];
        ShelterLooks.ShowWornLook(share_house, SkinGroup.Shelter);
        new Doll(share_body, share_clothes).ShowPlayer();
        share_clothes[^1].Object.Active = false; // armour is worn under the clothes
        // With no weapon in hand the picture is emptied, so that the one from an earlier card
        // doesn't stay.
        var held = Registry.Player.UsualWeapons.InHand;
        share_weapon.Art = held == null ? "" : ItemPictures.Icon(held.Item);
        share_thing.Active = false;
        share_note.Text = VornSdk.Instance.ShareNote;
        // After a successful share the card was closed in its saved look, with the slogan and
        // without buttons, so the usual look has to be restored here.
        openSomeUi();
    }
}
