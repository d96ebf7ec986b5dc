namespace EmberWilds;

// The card of an owned item
public partial class V_Gameing_UI_Root
{
    private const int ItemInfoDepth = 1850,
        OtherPlayersItemDepth = 3000;
    private const float ItemInfoVeil = 0.8f;

    /// <summary>Right of the middle: the worn piece and the lists of the sockets stand on its left.</summary>
    private const float ItemInfoX = 171;

    public SceneObject itemInfoMain,
        itemInfoVeil,
        itemInfoClose;
    public Panel itemInfoPanel;
    public Widget itemInfoContent;

    /// <summary>The card of a thing that the player owns.</summary>
    public ItemCard itemCard;

    /// <summary>Beside it, the piece that he would take off for it.</summary>
    public ItemCard wornItemCard;

    public Image curStoneRarity => itemCard.stones[0].frame;
    public Image curStoneRarity_2 => itemCard.stones[1].frame;

    /// <summary>Lit while the list of stones fills the first socket.</summary>
    public SceneObject curStoneChooseBg => itemCard.stones[0].chosen;

    /// <summary>Lit while the list of stones fills the second socket.</summary>
    public SceneObject curStoneChooseBg_2 => itemCard.stones[1].chosen;

    public Image[] itemInfoRockRarityArr => [.. itemCard.gems.Select(socket => socket.frame)];

    /// <summary>By socket: lit while the list of gems fills it.</summary>
    public SceneObject[] itemInfoRockChooseArr => [.. itemCard.gems.Select(socket => socket.chosen)];

    /// <summary>Opens the card, or fills it anew.</summary>
    /// <param name="quickKey">The quick key that the item lies on: "1" to "3", "Q", "O" for food, "P" for water. Only scripts tell it.</param>
    /// <param name="cell">The cell that was tapped.</param>
    /// <param name="showType"><see cref="ItemView.Own"/> or <see cref="ItemView.OtherPlayers"/>.</param>
    public void showItemInfo(
        CollectObj item,
        string? quickKey = null,
        UI_BagItem? cell = null,
        int showType = ItemView.Own
    )
    {
        closeBaseItemInfo();
        if (Registry.ItemOnCard != item)
            CloseSocketLists(); // they would fill the sockets of a thing that may have none
        Registry.ItemOnCard = item;
        // The keys act through the chosen cell: it must never be another item's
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

    private static BreakRecord? SlotBreakOf(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.Pet when item.IsWorn => Registry.Player.Pets.getPetBreakByItem(item),
            ItemKind.Weapon or ItemKind.Equipment when item.IsWornByPlayer && !Registry.IsInSurvival =>
                Registry.Player.GearBreaks.getEqBreakByItem(item),
            _ => null,
        };

    private static string NameOnCard(CollectObj item, BreakRecord? slot) =>
        ItemTitles.Name(item, namesSet: true, slot?.curLevel ?? item.OwnBreakStep);

    private void FillItemCard(CollectObj item, ItemView view)
    {
        var record = item.Record;
        if (record is { type: ItemKind.Stone or ItemKind.Gem, rarity: Rarity.Pink })
            itemCard.shine.ShowRedShine(alsoBehind: true);
        switch (record.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart when item.IsUnidentified:
                itemCard.ShowQuality("未鉴定");
                itemCard.Describe(LangUtil.getStr("鉴定后显示品相与属性。"), Colour.White);
                break;
            case ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart or ItemKind.Wing:
                WriteGearLines(item, record: null, InfoType.Owned, item.IsInUse);
                if (record.type == ItemKind.Wing && !view.IsWingList)
                    itemCard.ShowLevel(text: "", Colour.White);
                break;
            case ItemKind.Pet:
                FillPetCard(item, view);
                break;
            case ItemKind.BodyTool or ItemKind.Kit:
                WriteToolLines(item, record: null, InfoType.Owned);
                itemCard.ShowLevel(ItemTitles.Level(item), Colour.White);
                break;
            case ItemKind.Core:
                if (record.rarity < Rarity.Pink)
                    itemCard.Describe(ItemTitles.Description(item), Util.getColor32ByRarity(record.rarity));
                itemCard.ShowHome(item);
                WriteCoreLines(item, record: null, InfoType.Owned);
                showCore8P(item);
                break;
            case ItemKind.Stone:
                itemCard.Describe(ItemTitles.Description(item), Colour.White);
                itemCard.ShowHome(item);
                showStone8P(item);
                break;
            case ItemKind.Gem:
                string text = ItemTitles.Description(item);
                if (view.PlayerLevel < Consts.GemsOpenAt)
                    text = $"[78FF84]{text}（{Consts.GemsOpenAt}级开启晶石镶嵌功能）[-]";
                itemCard.Describe(text, Colour.White);
                itemCard.ShowHome(item);
                itemCard.Write(ItemLines.Gem(record));
                break;
            default:
                var colour =
                    record.type == ItemKind.Box ? Util.getColor32ByRarity(record.rarity) : Colour.White;
                itemCard.Describe(ItemTitles.Description(item), colour);
                itemCard.ShowHome(item);
                if (record.type is ItemKind.Healing or ItemKind.Food or ItemKind.Water or ItemKind.StaminaMeal)
                    itemCard.Write(ItemLines.Supply(record));
                break;
        }
    }

    private void FillPetCard(CollectObj pet, ItemView view)
    {
        string? trait = pet.Record.valueType1 switch
        {
            StatKind.Attack => "特性:攻击+",
            StatKind.Defence => "特性:防御+",
            StatKind.Health => "特性:生命+",
            _ => null,
        };
        if (trait != null)
            itemCard.ShowTrait($"{LangUtil.getStr(trait)}{ValueText(PerCent, pet.Record.value1)}%");
        itemCard.pinkPetTip.Active = pet.Record.rarity == Rarity.Pink;
        WritePetLines(pet, record: null, InfoType.Owned);
        if (view.PetList != ItemView.PetLoadout)
            return;
        itemCard.count.Text = "";
        itemCard.ShowStars(pet.PetStars);
        if (view.HasShelter && pet.IsWorn)
            itemCard.ShowLevel(Registry.Player.Pets.getPetLvByItem(pet) + "级", Colour.White);
    }

    /// <summary>Set, step and sockets.</summary>
    private void ShowGrowth(CollectObj item, ItemView view, ItemOffer offer)
    {
        if (item.CountsForSet())
        {
            var together =
                !item.IsWorn ? Wearer.Equipment
                : item.IsWornByPlayer ? Registry.Player.Equipment.Slots
                : Wearer.LastViewedFollower?.Gear.Slots ?? [];
            itemCard.ShowSet(item, SetLamps.Of(item, together, item.IsWorn), view.PlayerLevel);
        }
        if (offer.ShowsStep)
            itemCard.ShowStep("[i]进阶阶数 {0}>[i]", view.Break!.curLevel);
        if (offer.ShowsGemSet)
            itemCard.ShowGemSet(
                offer.HasGemSockets ? ItemCard.GemSetColour(item) : Colour.FromBytes(200, 200, 200)
            );
        bool takesStones = Registry.Player.KnowsCamp && Sockets.HasSpareFor(item, ItemKind.Stone),
            takesGems = offer.HasGemSockets && Sockets.HasSpareFor(item, ItemKind.Gem);
        for (int i = 0; i < offer.StoneSockets; i++)
            itemCard
                .stones[i]
                .Show(
                    i == 0 ? item.FirstStone : item.SecondStone,
                    emptyCaption: "配件",
                    takesTaps: !view.IsStoreRoom,
                    alertsWhenEmpty: takesStones
                );
        for (int i = 0; offer.HasGemSockets && i < itemCard.gems.Length; i++)
            itemCard
                .gems[i]
                .Show(
                    item.getOneRockByIdx(i),
                    emptyCaption: "晶石",
                    takesTaps: !view.IsStoreRoom,
                    alertsWhenEmpty: takesGems
                );
    }

    /// <summary>What the player would take off for this piece.</summary>
    private void ShowWornBeside(CollectObj item, ItemView view)
    {
        bool isCompared = view.IsOwn && !item.IsInUse && !item.IsUnidentified;
        var worn = isCompared ? Wearer.InPlaceOf(item) : null;
        wornItemCard.Object.Active = worn != null;
        if (worn == null)
            return;
        wornItemCard.Begin(worn, NameOnCard(worn, SlotBreakOf(worn)), countText: "");
        wornItemCard.ShowLevel(view.IsSurvival ? "" : ItemTitles.Level(worn), Colour.White);
        wornItemCard.ShowGun(worn, worn: null);
        wornItemCard.Write(ItemLines.GearToCompare(worn));
        wornItemCard.Finish();
    }

    /// <summary>A pet's card is a part of the pet list, which also closes it.</summary>
    private void PlaceItemInfo(CollectObj item, ItemView view)
    {
        var dock =
            item.Record.type == ItemKind.Pet && view.PetList != ItemView.NoPetList
                ? ItemCardDock.Shown(World)
                : null;
        itemInfoClose.Active = dock == null;
        if (dock != null)
        {
            CardPlace.Dock(itemInfoPanel, itemInfoVeil, itemInfoContent, itemCard.Height, dock);
            OpenWindows.Remove(closeItemInfo);
            return;
        }
        float height = Math.Max(itemCard.Height, wornItemCard.Object.Active ? wornItemCard.Height : 0);
        CardPlace.Float(
            itemInfoPanel,
            itemInfoVeil,
            view.IsOwn ? ItemInfoDepth : OtherPlayersItemDepth,
            ItemInfoVeil
        );
        CardPlace.Stand(itemInfoContent, ItemInfoX, height);
        // Filled anew under a window that it has opened, it keeps its turn at the back key
        // Below 0: the back key doesn't know it
        if (!ItemCardWindow.Active || OpenWindows.CountAbove(closeItemInfo) < 0)
            OpenWindows.Add(closeItemInfo);
    }
}
