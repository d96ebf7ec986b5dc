/*
 * Runs the window where boxes are traded for better ones. openBoxShop toggles it and, once the
 * door has opened, builds one row for each pair in box_change_key_list; closing clears the rows
 * again. The pairs stay in the list between openings, and the pairs of cores join it once the
 * player's level and the core update allow them.
 */
using static EmberWilds.ItemKey;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject uiBoxShopMain,
        boxShopItemPb,
        box_shop_close_btn;

    public SceneObject box_shop_open_btn;
    public Grid boxShopGrid;
    public List<UI_BoxShopItem> uiBoxShopItemJsList = [];

    /// <summary>Each trade names the boxes that the player gives, and then the box that he gets.</summary>
    public List<string[]> box_change_key_list =
    [
        [WhiteStoneBox, GreenStoneBox],
        [GreenStoneBox, BlueStoneBox],
        [BlueStoneBox, PurpleStoneBox],
        [PurpleStoneBox, GoldStoneBox],
    ];

    /// <summary>True once the boxes of cores have joined the list.</summary>
    public bool hasAddDlc1CoreDb;

    private WindowDoor BoxShopDoor =>
        new(
            uiBoxShopMain,
            boxShopCloseBtnClick,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );
    private RowList<UI_BoxShopItem> BoxShopRows =>
        field ??= new(boxShopItemPb, boxShopGrid, uiBoxShopItemJsList);

    public void openBoxShop(SceneObject? btn)
    {
        if (BoxShopDoor.IsOpen)
        {
            boxShopCloseBtnClick();
            return;
        }
        // Done before the door is tried, so the bag is closed even if the box shop doesn't open.
        Registry.Hud.closeBag();
        if (!BoxShopDoor.Open())
            return;
        addBoxShopListView();
        BoxShopRows.First?.Choose();
    }

    public void boxShopCloseBtnClick(SceneObject? btn = null)
    {
        if (!BoxShopDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenBoxTrade);
        BoxShopRows.Clear();
    }

    /// <summary>
    /// Adds rows without clearing old ones, so it needs the empty list that closing leaves; two
    /// calls in a row would show each trade twice.
    /// </summary>
    public void addBoxShopListView()
    {
        // The flag keeps the pairs of cores from being added again at the next opening.
        if (!hasAddDlc1CoreDb && Registry.IsCoreUpdateOut && Registry.Player.curLevel >= Consts.CoresOpenAt)
        {
            hasAddDlc1CoreDb = true;
            box_change_key_list.AddRange(
                [WhiteCoreBox, GreenCoreBox],
                [GreenCoreBox, BlueCoreBox],
                [BlueCoreBox, PurpleCoreBox],
                [PurpleCoreBox, GoldCoreBox]
            );
        }
        box_change_key_list.ForEach(addBoxShopItemPrefabToGrid);
        BoxShopRows.LayOut();
    }

    /// <summary>
    /// Each pair needs two keys, the given box first.
    /// </summary>
    public void addBoxShopItemPrefabToGrid(string[] pair) => BoxShopRows.Add().init(pair[0], pair[1]);

    public void updateBoxShopList() => uiBoxShopItemJsList.ForEach(row => row.updateInfo());

    private void WireBoxShop()
    {
        box_shop_open_btn.OnClick(openBoxShop);
        box_shop_close_btn.OnClick(boxShopCloseBtnClick);
    }
}
