/*
 * showBaseItemInfo builds the card in a fixed order: Begin, the description and lines from
 * FillPreview, the set, step and sockets, then Finish, after which PlacePreview puts it on the
 * screen. The kind of preview decides whose equipment and steps are used, and whether the window
 * can be closed by itself. Registry.PreviewedItem keeps the item for the card's set and gem
 * buttons. closeBaseItemInfo also brings back a HUD that was hidden for a link.
 */
namespace EmberWilds;

// The preview: the window in which other windows explain an item
public partial class V_Gameing_UI_Root
{
    public SceneObject baseItemInfoMain,
        baseItemInfoBlackMask,
        baseItemInfoClose;

    public ref SceneObject PreviewWindow => ref baseItemInfoMain;

    public Panel baseItemInfoPanel;
    public Widget baseItemInfoContent;
    public ItemCard baseItemCard;

    public ref ItemCard PreviewCard => ref baseItemCard;

    /// <summary>What the preview is open for: a <see cref="PreviewKind"/>.</summary>
    public int curBaseItemInfoShowType;

    /// <summary>True while the HUD is hidden only for a preview that was opened from the news ticker.</summary>
    private bool _hidHudForLink;

    /// <param name="showType">A <see cref="PreviewKind"/>.</param>
    public void showBaseItemInfo(CollectObj collectObj, int showType, bool darkens = false)
    {
        // A link's preview may have hidden the HUD, so it is closed first to bring the HUD back
        // before another kind takes over the window. If it was closed already, the call does
        // nothing.
        if (curBaseItemInfoShowType == PreviewKind.Link && showType != PreviewKind.Link)
            closeBaseItemInfo();
        curBaseItemInfoShowType = showType;
        Registry.PreviewedItem = collectObj;
        closeItemInfo();
        // When the HUD is already aside, the flag keeps its value, so closing the preview doesn't
        // bring back a HUD that another window has hidden.
        if (showType == PreviewKind.Link && !IsAsideForWindow)
            _hidHudForLink = MoveHudAside(showsFoodAndWater: false);

        bool isOthers = showType == PreviewKind.OtherPlayer;
        int? slotStep = isOthers ? OthersSlotStep(collectObj) : null;
        // The slot's step wins, then the item's own. With a slot step of 3, another player's
        // armour is named with 3; a mech part outside that view uses its own step, and other items
        // there get 0.
        int step =
            slotStep
            ?? (isOthers || collectObj.Record.type == ItemKind.MechPart ? OthersOwnStep(collectObj) : 0);
        string name = ItemTitles.Name(collectObj, PreviewKind.ShowsSet(showType), step);
        PreviewCard.Begin(collectObj, name, collectObj.count > 1 ? "x" + collectObj.count : "");
        PreviewCard.lockMark.Active = false;
        FillPreview(collectObj, showType);
        if (PreviewKind.ShowsSet(showType) && collectObj.CountsForSet())
            PreviewCard.ShowSet(collectObj, PreviewLamps(collectObj, showType), Registry.Player.curLevel);
        // Only null leaves this line out; a slot step of 0 is still written. A step of the item
        // itself goes into the name alone.
        if (slotStep is { } shown)
            PreviewCard.ShowStep("[i]进阶阶数 {0}[i]", shown);
        if (isOthers)
            ShowOthersSockets(collectObj);
        // PlacePreview reads the card's height, so everything must be on the card by now.
        PreviewCard.Finish();
        PlacePreview(showType, darkens);
        PreviewWindow.Active = true;
    }

    public void closeBaseItemInfo(SceneObject? btn = null)
    {
        if (!PreviewWindow.Active)
            return;
        OpenWindows.Remove(closeBaseItemInfo);
        PreviewWindow.Active = false;
        // Only a HUD that this preview hid is brought back; one hidden by another window stays
        // aside.
        if (_hidHudForLink)
            MoveHudBack(lowersFoodAndWaterBars: false, playsClick: true);
        _hidHudForLink = false;
    }

    public void clickBaseItemCloseBtn(SceneObject? btn) => closeBaseItemInfo(btn);

    public void baseItemInfoRockEpicBtnClick(SceneObject? btn) =>
        GemWindows.openRockEpic(Registry.PreviewedItem!);

    public void baseItemInfoEqGroupClick(SceneObject? btn)
    {
        // The view depends on whether the other player's window is open, not on the kind of
        // preview.
        bool isOthers = ShelterWindows.other_player_main is { Active: true };
        GearUpgradeWindows.openEqGroup(
            Registry.PreviewedItem!,
            isOthers ? ItemView.OtherPlayers : ItemView.Own
        );
    }

    private void WirePreview()
    {
        baseItemInfoClose.OnClick(clickBaseItemCloseBtn);
        baseItemInfoBlackMask.OnClick(clickBaseItemCloseBtn);
        PreviewCard.setKey.OnClick(baseItemInfoEqGroupClick);
        PreviewCard.gemSetKey.OnClick(baseItemInfoRockEpicBtnClick);
        // The step is only for reading here, so its key takes no taps.
        PreviewCard.stepKey.Touchable = false;
    }

    private void FillPreview(CollectObj item, int showType)
    {
        var record = item.Record;
        bool isOthers = showType == PreviewKind.OtherPlayer;
        // These kinds are explained by their lines alone, while equipment gets both a description
        // and lines.
        if (record.type is not (ItemKind.Weapon or ItemKind.MechPart or ItemKind.Wing))
        {
            bool isColoured = record.type is ItemKind.Equipment or ItemKind.Box or ItemKind.Core;
            PreviewCard.Describe(
                ItemTitles.Description(item),
                isColoured ? Util.getColor32ByRarity(record.rarity) : Colour.White
            );
        }
        // A kind without a case, such as a box, gets no lines here and has only its description.
        switch (record.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart or ItemKind.Wing:
                WriteGearLines(
                    item,
                    record,
                    PreviewKind.IsOnePiece(showType) ? InfoType.ThisPiece : InfoType.AnyPiece,
                    isWorn: false
                );
                break;
            case ItemKind.Healing or ItemKind.Food or ItemKind.Water:
                PreviewCard.Write(ItemLines.Supply(record));
                break;
            case ItemKind.Gem:
                PreviewCard.Write(ItemLines.Gem(record));
                break;
            case ItemKind.Pet:
                // Set only for pets, and lit only for another player's pink one.
                PreviewCard.pinkPetTip.Active = isOthers && record.rarity == Rarity.Pink;
                WritePetLines(item, record, isOthers ? InfoType.ThisCompanion : InfoType.AnyPiece);
                break;
            case ItemKind.BodyTool or ItemKind.Kit:
                WriteToolLines(item, record, InfoType.AnyPiece);
                break;
            case ItemKind.Core:
                WriteCoreLines(item, record, InfoType.AnyPiece);
                break;
            case ItemKind.Skin or ItemKind.Follower:
                if (record.type == ItemKind.Skin)
                    PreviewCard.ShowSkin(record.subType);
                PreviewCard.Write(ItemLines.Traits(record));
                break;
        }
        if (!PreviewKind.IsOffer(showType))
            ShowPreviewedThing(item);
    }

    /// <summary>
    /// Must follow the switch in FillPreview, since it checks whether any lines were written. Pets
    /// and followers get a figure. Gems, stones and cores show their home even with lines; other
    /// kinds do so only without any, except skins, which ShowSkin has handled.
    /// </summary>
    private void ShowPreviewedThing(CollectObj item)
    {
        if (item.Record.type is ItemKind.Pet or ItemKind.Follower)
            PreviewCard.ShowFigure(item.Record);
        else if (
            item.Record.type is ItemKind.Gem or ItemKind.Stone or ItemKind.Core
            || (PreviewCard.Written.Count == 0 && item.Record.type is not ItemKind.Skin)
        )
            PreviewCard.ShowHome(item);
    }

    /// <summary>
    /// For a single piece, the lamps count the other player's equipment with the piece as worn.
    /// Otherwise they count the player's own equipment, with the piece as not worn.
    /// </summary>
    private SetLamp[] PreviewLamps(CollectObj piece, int showType) =>
        PreviewKind.IsOnePiece(showType)
            ? SetLamps.Of(piece, ShelterWindows.curOhterPlayerEqList, isPieceWorn: true)
            : SetLamps.Of(piece, Registry.Player.Equipment.Slots, isPieceWorn: false);
}
