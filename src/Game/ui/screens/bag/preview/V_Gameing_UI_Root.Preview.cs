namespace EmberWilds;

// The preview, in which every window explains an item
public partial class V_Gameing_UI_Root
{
    private const int PreviewDepth = 2000;
    private const float PreviewVeil = 0.5f,
        PreviewMask = 0.75f;

    /// <summary>An offer's card in a shop that keeps no place for it.</summary>
    private const float OfferPreviewX = -326;

    public SceneObject baseItemInfoMain,
        baseItemInfoBlackMask,
        baseItemInfoClose;
    public Panel baseItemInfoPanel;
    public Widget baseItemInfoContent;
    public ItemCard baseItemCard;

    /// <summary>A <see cref="PreviewKind"/>.</summary>
    public int curBaseItemInfoShowType;

    /// <summary>The HUD has stepped aside for a link, and for no window below it.</summary>
    private bool _hidHudForLink;

    /// <summary>Opens the preview, or shows another item in it.</summary>
    /// <param name="showType">A <see cref="PreviewKind"/>.</param>
    /// <param name="darkens">Darkens more of what lies behind.</param>
    public void showBaseItemInfo(CollectObj collectObj, int showType, bool darkens = false)
    {
        if (curBaseItemInfoShowType == PreviewKind.Link && showType != PreviewKind.Link)
            closeBaseItemInfo();
        curBaseItemInfoShowType = showType;
        Registry.PreviewedItem = collectObj;
        closeItemInfo();
        if (showType == PreviewKind.Link && !isOpenAnyWindow)
            _hidHudForLink = openWindow(showsFoodAndWater: false);

        bool isOthers = showType == PreviewKind.OtherPlayer;
        int? slotStep = isOthers ? OthersSlotStep(collectObj) : null;
        int step =
            slotStep ?? (isOthers || collectObj.baseData.type == ItemKind.MechPart ? OthersOwnStep(collectObj) : 0);
        string name = ItemTitles.Name(collectObj, PreviewKind.ShowsSet(showType), step);
        baseItemCard.Begin(collectObj, name, collectObj.count > 1 ? "x" + collectObj.count : "");
        baseItemCard.lockMark.Active = false;
        FillPreview(collectObj, showType);
        if (PreviewKind.ShowsSet(showType) && collectObj.CountsForSet())
            baseItemCard.ShowSet(collectObj, PreviewLamps(collectObj, showType), Player.curLevel);
        if (slotStep is { } shown)
            baseItemCard.ShowStep("[i]进阶阶数 {0}[i]", shown);
        if (isOthers)
            ShowOthersSockets(collectObj);
        baseItemCard.Finish();
        PlacePreview(showType, darkens);
        baseItemInfoMain.Active = true;
    }

    public void closeBaseItemInfo(SceneObject? btn = null)
    {
        if (!baseItemInfoMain.Active)
            return;
        OpenWindows.Remove(closeBaseItemInfo);
        baseItemInfoMain.Active = false;
        if (_hidHudForLink)
            closeWindow(returnsFoodAndWater: false, clicks: true);
        _hidHudForLink = false;
    }

    public void clickBaseItemCloseBtn(SceneObject? btn) => closeBaseItemInfo(btn);

    public void baseItemInfoRockEpicBtnClick(SceneObject? btn) => GemWindows.openRockEpic(Registry.PreviewedItem!);

    public void baseItemInfoEqGroupClick(SceneObject? btn)
    {
        bool isOthers = v_Gameing_UI_Root_3.other_player_main is { Active: true };
        GearUpgradeWindows.openEqGroup(Registry.PreviewedItem!, isOthers ? ItemView.OtherPlayers : ItemView.Own);
    }

    private void WirePreview()
    {
        baseItemInfoClose.OnClick(clickBaseItemCloseBtn);
        baseItemInfoBlackMask.OnClick(clickBaseItemCloseBtn);
        baseItemCard.setKey.OnClick(baseItemInfoEqGroupClick);
        baseItemCard.gemSetKey.OnClick(baseItemInfoRockEpicBtnClick);
        baseItemCard.stepKey.Touchable = false;
    }

    private void FillPreview(CollectObj item, int showType)
    {
        var record = item.baseData;
        bool isOthers = showType == PreviewKind.OtherPlayer;
        if (record.type is not (ItemKind.Weapon or ItemKind.MechPart or ItemKind.Wing))
        {
            bool isColoured = record.type is ItemKind.Equipment or ItemKind.Box or ItemKind.Core;
            baseItemCard.Describe(
                ItemTitles.Description(item),
                isColoured ? Util.getColor32ByRarity(record.rarity) : Colour.White
            );
        }
        switch (record.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart or ItemKind.Wing:
                showEquipP(
                    item,
                    record,
                    PreviewKind.IsOnePiece(showType) ? InfoType.ThisPiece : InfoType.AnyPiece,
                    isWorn: false
                );
                break;
            case ItemKind.Healing or ItemKind.Food or ItemKind.Water:
                baseItemCard.Write(ItemLines.Supply(record));
                break;
            case ItemKind.Gem:
                baseItemCard.Write(ItemLines.Gem(record));
                break;
            case ItemKind.Pet:
                baseItemCard.pinkPetTip.Active = isOthers && record.rarity == Rarity.Pink;
                showPetP(item, record, isOthers ? InfoType.ThisCompanion : InfoType.AnyPiece);
                break;
            case ItemKind.BodyTool or ItemKind.Kit:
                showBodyToolP(item, record, InfoType.AnyPiece);
                break;
            case ItemKind.Core:
                showCoreP(item, record, InfoType.AnyPiece);
                break;
            case ItemKind.Skin or ItemKind.Follower:
                if (record.type == ItemKind.Skin)
                    baseItemCard.ShowSkin(record.subType);
                baseItemCard.Write(ItemLines.Traits(record));
                break;
        }
    }

    private SetLamp[] PreviewLamps(CollectObj piece, int showType) =>
        PreviewKind.IsOnePiece(showType)
            ? SetLamps.Of(piece, v_Gameing_UI_Root_3.curOhterPlayerEqList, isPieceWorn: true)
            : SetLamps.Of(piece, Player.Equipment.equipArr, isPieceWorn: false);

    /// <summary>The step of the slot in which the other player wears a piece of equipment or holds his weapon.</summary>
    private int? OthersSlotStep(CollectObj item)
    {
        var other = v_Gameing_UI_Root_3;
        bool hasSlot = item.baseData.type == ItemKind.Equipment || other.curOhterPlayerWeapon?.itemObj == item;
        return hasSlot && other.curOhterPlayerBreakListObj is { } slots
            ? slots.getEqBreakByItem(item, slots)?.curLevel
            : null;
    }

    /// <summary>The step of another player's pet travels in the field of the mech level.</summary>
    private static int OthersOwnStep(CollectObj item) =>
        item.baseData.type == ItemKind.Pet ? item.MechPartLevel : item.OwnBreakStep;

    private void ShowOthersSockets(CollectObj item)
    {
        baseItemCard.stones[0].Show(item.FirstStone, emptyCaption: "", takesTaps: false, alertsWhenEmpty: false);
        baseItemCard.stones[1].Show(item.SecondStone, emptyCaption: "", takesTaps: false, alertsWhenEmpty: false);
        for (int i = 0; i < baseItemCard.gems.Length; i++)
            baseItemCard
                .gems[i]
                .Show(item.getOneRockByIdx(i), emptyCaption: "", takesTaps: false, alertsWhenEmpty: false);
        bool hasFullSet = item.baseData.rarity >= Rarity.Orange && !item.Gems.Contains(null);
        if (hasFullSet || item.baseData.type == ItemKind.Pet)
            baseItemCard.ShowGemSet(ItemCard.GemSetColour(item));
    }

    /// <summary>An offer's card stays beside the shop's list, which also closes it.</summary>
    private void PlacePreview(int showType, bool isShowMask)
    {
        bool isOffer = PreviewKind.IsOffer(showType);
        baseItemInfoClose.Active = !isOffer;
        if (isOffer)
            OpenWindows.Remove(closeBaseItemInfo);
        else
            OpenWindows.Add(closeBaseItemInfo);
        if (isOffer && ItemCardDock.Shown(World) is { } dock)
        {
            CardPlace.Dock(baseItemInfoPanel, baseItemInfoBlackMask, baseItemInfoContent, baseItemCard.Height, dock);
            return;
        }
        int depth = showType is PreviewKind.OtherPlayer or PreviewKind.RewardOnTop
            ? OtherPlayersItemDepth
            : PreviewDepth;
        float veil = isShowMask ? PreviewMask : PreviewVeil;
        CardPlace.Float(baseItemInfoPanel, baseItemInfoBlackMask, depth, darkness: isOffer ? 0 : veil);
        CardPlace.Stand(baseItemInfoContent, x: isOffer ? OfferPreviewX : 0, baseItemCard.Height);
    }
}
