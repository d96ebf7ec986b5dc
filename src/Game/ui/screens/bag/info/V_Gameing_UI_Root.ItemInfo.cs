namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject itemInfoMain,
        itemInfoVeil,
        itemInfoClose;

    /// <summary>The window with an item's card and the buttons for what the player can do with the item.</summary>
    public ref SceneObject ItemCardWindow => ref itemInfoMain;

    public Panel itemInfoPanel;
    public Widget itemInfoContent;
    public ItemCard itemCard;

    /// <summary>The card of the worn piece, shown beside the card of a piece that could replace it.</summary>
    public ItemCard wornItemCard;

    public Image curStoneRarity => itemCard.stones[0].frame;
    public Image curStoneRarity_2 => itemCard.stones[1].frame;

    public SceneObject curStoneChooseBg => itemCard.stones[0].chosen;

    public SceneObject curStoneChooseBg_2 => itemCard.stones[1].chosen;

    public Image[] itemInfoRockRarityArr => [.. itemCard.gems.Select(socket => socket.frame)];

    public SceneObject[] itemInfoRockChooseArr => [.. itemCard.gems.Select(socket => socket.chosen)];

    /// <summary>Opens the card of an item, or fills it anew.</summary>
    /// <param name="quickKey">
    /// The quick key that the item lies on: "1" to "3" for weapons, "Q" for medicine, "O" for food, "P" for water.
    /// </param>
    public void showItemInfo(
        CollectObj item,
        string? quickKey = null,
        UI_BagItem? cell = null,
        int showType = ItemView.Own
    )
    {
        closeBaseItemInfo();
        if (Registry.ItemOnCard != item)
            CloseSocketLists(); // the open lists would fill sockets that the new item may not have
        Registry.ItemOnCard = item;
        // The buttons act through the chosen cell, so it has to be the cell of this item
        if (Registry.ChosenCell?.Item != item)
            UI_BagItem.Choose(cell);
        var view = ViewOf(item, showType);
        var offer = new ItemOffer(item, view);
        if (view.IsCoreWindow && item.IsCoreFitted)
            Registry.FittedCoreOnCard = item;

        itemCard.Begin(item, NameOnCard(item, view.Break), "x" + item.CountOutsideSockets);
        FillItemCard(item, view);
        ShowGrowth(item, view, offer);
        itemCard.Finish();
        ShowWornBeside(item, view);
        ShowCardKeys(item, view, offer, quickKey);
        PlaceItemInfo(item, view);
        ItemCardWindow.Active = true;
    }

    public void clickItemCloseBtn(SceneObject? btn)
    {
        Registry.ChosenCell?.hideChooseBg();
        closeItemInfo(btn);
    }

    private void WireItemInfo()
    {
        itemInfoClose.OnClick(clickItemCloseBtn);
        itemInfoVeil.OnClick(clickItemCloseBtn);
        itemCard.setKey.OnClick(itemInfoEqGroupClick);
        itemCard.stepKey.OnClick(itemInfoBreakEpicBtnClick);
        itemCard.gemSetKey.OnClick(itemInfoRockEpicBtnClick);
        curStoneRarity.OnClick(curBagItemStoneClick);
        curStoneRarity_2.OnClick(curBagItemStoneClick_2);
        itemInfoRockRarityArr.OnClick(curBagItemRockClick1, curBagItemRockClick2, curBagItemRockClick3);
        WireCardKeys();
    }

    private ItemView ViewOf(CollectObj item, int showType) =>
        new(Registry.Player.curLevel)
        {
            IsOwn = showType != ItemView.OtherPlayers,
            HasCell = Registry.ChosenCell != null,
            IsSurvival = Registry.IsInSurvival,
            HasShelter = Registry.Player.OwnsShelter,
            IsStoreRoom = RewardWindows.is_view_sotre_room_now,
            IsCoreWindow = CoreWindows.uiCoreMain is { Active: true },
            IsWingList = Wardrobe.player_wing_list_main.Active,
            PetList = RewardWindows.PetWindow.Active ? RewardWindows.openPetListType : ItemView.NoPetList,
            FollowerLevel = Wearer.Follower?.curLevel,
            PetSlot = Registry.Player.Pets.getPetIdxByItem(item),
            Break = SlotBreakOf(item),
            IsSpareWeapon =
                item.Record.type == ItemKind.Weapon && Registry.Player.UsualWeapons.InHand?.Item != item,
        };
}
