/*
 * Lets the player choose a free core, either for a merge or to pay for a star. openCoreList fills
 * the rows and shows the first core; showCoreInfo notes the purpose in core_btn_type, by which
 * coreChooseBtnClick decides where the core goes. Registry.ChosenCore is shared with the rows of
 * uiCoreItemList, so closing the list has to set it anew. WireList creates _list and has to run
 * first.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    /// <summary>What a core is chosen for.</summary>
    public const int ForMerge = 1,
        ForStar = 3;

    public SceneObject coreListMain;

    public SceneObject coreCloseBtn,
        coreListItemPb,
        uiCoreNullTxt,
        coreRoom;

    public Button coreChooseBtn;
    public Grid coreListGrid;
    public Image coreRarityBg,
        coreIcon;
    public Label coreNameLabel,
        coreInfoLabel;
    public List<UI_CoreItem> uiCoreItemJsList = [];

    /// <summary>
    /// The purpose given to the last showCoreInfo. The choose button goes by this, not by what
    /// openCoreList was given.
    /// </summary>
    public int core_btn_type;

    private RowList<UI_CoreItem> _list;

    private WindowDoor ListDoor =>
        new(coreListMain, coreListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <param name="purpose"><see cref="ForMerge"/> or <see cref="ForStar"/>.</param>
    /// <param name="wantedRarity">The rarity of the cores that pay for the next star; a merge needs none.</param>
    public void openCoreList(int purpose, int wantedRarity = 0)
    {
        // A list that is still open is closed and cleared first, so no rows of an earlier purpose
        // remain.
        coreListCloseClick();
        ListDoor.Open();
        _list.Fill(FreeCores.Where(IsListed), Show);
        RowList.Choose(ref Registry.ChosenCore, _list.First);
        // Without a fitting core there is nothing to choose, so the card and the button are
        // hidden.
        if (_list.First is { } first)
            showCoreInfo(first.Item, purpose);
        else
            closeCoreInfo();

        // Pink cores and those in core_level_up_m_list are left out for both purposes. A star also
        // needs exactly the wanted rarity: if that is 3, a core of rarity 4 is left out, though a
        // merge would list it.
        bool IsListed(CollectObj core) =>
            core.Record.rarity < Rarity.Pink
            && !core_level_up_m_list.Contains(core)
            && (
                purpose != ForStar
                || (core.Record.rarity == wantedRarity && !Registry.CoreStarMaterials.Contains(core))
            );

        void Show(UI_CoreItem row, CollectObj core)
        {
            (row.OnTap, row.windowType) = (UI_CoreItem.OpensCoreCard, purpose);
            row.init(core);
        }
    }

    /// <param name="purpose"><see cref="ForMerge"/> or <see cref="ForStar"/>.</param>
    public void showCoreInfo(CollectObj item, int purpose)
    {
        GDECoreRootData?[] effects =
        [
            item.CoreRecord,
            item.AbsorbedCore1,
            item.AbsorbedCore2,
            item.AbsorbedCore3,
        ];
        core_btn_type = purpose;
        ItemSlot.ShowOnCard(coreRarityBg, coreIcon, coreNameLabel, item);
        // An effect can be null; OfType drops those, so the text has no empty lines for them.
        coreInfoLabel.Text = string.Join(
            '\n',
            effects.OfType<GDECoreRootData>().Select(effect => effect.desc)
        );
        // The text of a mismatch takes the place of the button's label, so the player reads why
        // the core is refused. For a star this stays null, as the list was already filtered by
        // rarity.
        string? mismatch = purpose == ForMerge ? Merge.Mismatch(Materials, item) : null;
        coreChooseBtn.Refuses = mismatch != null;
        coreChooseBtn.Text = LangUtil.getStr(mismatch ?? "选择");
        coreRarityBg.Object.Active = coreChooseBtn.Object.Active = true;
    }

    public void closeCoreInfo() => coreRarityBg.Object.Active = coreChooseBtn.Object.Active = false;

    public void coreChooseBtnClick(SceneObject? btn)
    {
        if (!V_Gameing_UI_Root.TakesItemKeys || Registry.ChosenCore?.Item is not { } core)
            return;
        // A merge is checked again at the press. If it doesn't admit the core, the method returns
        // early and the list stays open for another choice.
        if (core_btn_type == ForStar)
            PutForStar(core);
        else if (Merge.Admits(Materials, core))
            PutForMerge(core);
        else
            return;
        coreListCloseClick();
    }

    public void coreListCloseClick(SceneObject? btn = null)
    {
        // If the door doesn't close, the rows and the choice stay as they are.
        if (!ListDoor.Close(btn))
            return;
        _list.Clear();
        // ChosenCore may still point to a row that was just cleared, so it moves to the row of the
        // open item card, or to none.
        ChooseRowOfOpenCard();
    }

    /// <summary>Chooses the row of the core whose card is open, or none.</summary>
    private void ChooseRowOfOpenCard() =>
        RowList.Choose(
            ref Registry.ChosenCore,
            uiCoreItemList.Find(row => Registry.Hud.ItemCardWindow.Active && row.Item == Registry.ItemOnCard)
        );

    private void WireList()
    {
        _list = new(coreListItemPb, coreListGrid, uiCoreItemJsList)
        {
            Empty = uiCoreNullTxt,
            Filler = coreRoom,
            MostRowsAboveFiller = Picker.MostCellsAboveFiller,
        };
        coreCloseBtn.OnClick(coreListCloseClick);
        coreChooseBtn.OnClick(coreChooseBtnClick);
    }
}
