/*
 * Draws the player's sheet in the bag and routes the clicks on it. WireSheet attaches the handlers
 * of the whole sheet, including those of the mech page and the item details. updatePlayerInfo is
 * the full redraw: it reads Registry.Player and hands each area to its own Show method. Those
 * methods can light the marks of outgrown gear but do not put them out; that happens in
 * closeEquipNewIcon, when a worn piece is clicked.
 */
namespace EmberWilds;

// The player's sheet in the bag: the hero's picture, gear and values
public partial class V_Gameing_UI_Root
{
    /// <summary>The values of <see cref="SheetRules.Values"/>, the power rating first.</summary>
    [Count(8)]
    public Label[] player_p_arr;
    public Label player_name_txt;

    public Image uiBagSkinIcon,
        player_held_weapon;

    [Count(5)]
    public Image[] player_clothes_arr;

    /// <summary>The places of the player's equipment, from the clothes to the armour.</summary>
    [Count(5)]
    public WornSlot[] PLAYER_EQ_ARR;

    public SceneObject player_view_armor_btn,
        guide_for_eq_break_1;

    /// <summary>
    /// Built anew at each read over the same pictures, so nothing stored in the Doll itself lasts
    /// from one redraw to the next.
    /// </summary>
    private Doll SheetDoll => new(uiBagSkinIcon, player_clothes_arr);

    public void updatePlayerInfo()
    {
        player_name_txt.Text = PlayerName.IsMissing(Registry.Player.playerName)
            ? LangUtil.getStr("未起名")
            : Registry.Player.playerName;
        SheetDoll.ShowPlayer();
        ShowSheetKit();
        ShowSheetTool(player_body_tool_1, toolSlot: 0, Consts.BodyToolsOpenAt);
        ShowSheetTool(player_body_tool_2, toolSlot: 1, Consts.SecondToolOpensAt);
        ShowSheetWeapons();
        ShowSheetGear();
        ShowSheetValues();
        ShowSheetWing();
        ShowSheetMech();
    }

    /// <param name="slot">From 0.</param>
    public void playerEqClick(int slot) => ShowWornCard(Registry.Player.UsualGear.Slots[slot]?.Item);

    /// <summary>Hides the clothes while the button is pressed, so that the armour under them can be seen.</summary>
    public void player_view_armor_btn_press(SceneObject? btn, bool isPressed)
    {
        // Only the first and the last picture trade places; those between them keep their state.
        player_clothes_arr[0].Object.Active = !isPressed;
        player_clothes_arr[^1].Object.Active = isPressed;
    }

    public void playerSkinBtnClick(SceneObject? btn)
    {
        LeaveBag();
        Wardrobe.openPlayerSkinList();
    }

    private void WireSheet()
    {
        PLAYER_EQ_ARR.OnClickAt(playerEqClick);
        player_weapon_arr.OnClickAt(playerWpClick);
        player_body_tool_1.OnClick(_ => playerBodyToolClick(bay: 0));
        player_body_tool_2.OnClick(_ => playerBodyToolClick(bay: 1));
        player_kit.OnClick(playerKitClick);
        player_view_armor_btn.OnPress(player_view_armor_btn_press);
        // Run once by hand to set the released state, so that the last picture is hidden before
        // the button is first pressed.
        player_view_armor_btn_press(btn: null, isPressed: false);
        playerSkinBtn.OnClick(playerSkinBtnClick);
        player_ji_jia_btn.OnClick(player_ji_jia_btn_click);
        WireMechPage();
        WireDetails();
        WireMechBonuses();
        WireEquipList();
        WireChoosers();
    }

    private void CloseSheet()
    {
        closePlayerInfoClick();
        closeJiJiaEpic();
        closeJiJiaEnhanceEpic();
        equipListCloseClick();
        uiBagChooseKitMain.Active = uiBagChooseBodyToolMain.Active = false;
    }

    /// <summary>
    /// Shared by the clicks on gear and weapons. An empty place does nothing; a filled one opens
    /// its card and puts out the marks at every place, not just at the one clicked.
    /// </summary>
    private void ShowWornCard(CollectObj? item)
    {
        if (item == null)
            return;
        showItemInfo(item);
        closeEquipNewIcon();
    }

    private void ShowSheetGear()
    {
        var worn = Registry.Player.UsualGear.Slots;
        // The button is of use only with something in the last slot, the armour, to uncover.
        player_view_armor_btn.Active = worn[^1] != null;
        // The loop runs over the widgets, so Slots must hold at least as many places, in the same
        // order.
        for (int i = 0; i < PLAYER_EQ_ARR.Length; i++)
        {
            if (worn[i]?.Item is not { } piece)
            {
                PLAYER_EQ_ARR[i].Empty();
                continue;
            }
            var breaks = Registry.Player.GearBreaks.getEqBreakByItem(piece);
            // A piece without a break record gets a white ring.
            PLAYER_EQ_ARR[i].Show(piece, breaks?.getEqBreakRarity() ?? Rarity.White, SheetRules.Step(breaks));
            if (SheetRules.IsOutgrown(Registry.Player.curLevel, piece.EquipRecord!.level))
                showEquipNewIcon(piece.EquipRecord.type);
        }
    }

    private void ShowSheetValues()
    {
        var power = player_p_arr[0];
        // The label is the only memory of the last rating shown, so its text must be read before
        // the loop overwrites it.
        string before = power.Text;
        foreach (var (label, (title, value)) in player_p_arr.Zip(SheetRules.Values(Registry.Player)))
            label.Text = $"[B9ADD0]{LangUtil.getStr(title)}[-] {value}";
        // The rating bounces only if its text changed while the bag was already in view. Right
        // after opening, the label may still hold an old rating, and the difference would not be
        // news to the player.
        if (power.Text != before && BagWindow.Active && !Panel.HasJustOpened(BagWindow))
            Cheer.Bounce(power);
    }
}
