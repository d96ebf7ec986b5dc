/*
 * One window serves two views, and openPetListType decides how it opens and which pets it lists.
 * openPetList opens the door, then updatePetList draws the slots, fills the cells and chooses a
 * pet. Registry.ChosenPet keeps the chosen spare cell, while a chosen slot is marked only by its
 * pen. petCloseBtnClick closes the card and the chooser, drops the choice and empties the list.
 */
namespace EmberWilds;

// The list of pets that are in no slot. The player also picks the pets for a merge here
public partial class V_Gameing_UI_Root_2
{
    public SceneObject uiPetListMain,
        pet_close_btn,
        petItemPb,
        petListEmpty,
        petCardHint;

    public ref SceneObject PetWindow => ref uiPetListMain;

    public Grid petGrid;

    /// <summary>What the list is open for: <see cref="ItemView.PetLoadout"/> or <see cref="ItemView.PetPicker"/>.</summary>
    public int openPetListType;

    public List<UI_PetItem> uiPetItemJsList = [];

    /// <summary>
    /// The index is the slot, from 0; null is an empty slot.
    /// </summary>
    private static CollectObj?[] DeployedPets => Registry.Player.Pets.InSlots;
    private bool IsPickingPet => openPetListType == ItemView.PetPicker;
    /// <summary>
    /// Made on first use, when petItemPb and petGrid must already be set.
    /// </summary>
    private RowList<UI_PetItem> PetCells =>
        field ??= new(petItemPb, petGrid, uiPetItemJsList) { Empty = petListEmpty };
    /// <summary>
    /// Made anew on each call, so its options follow the current view: the picker may open over
    /// other windows, the loadout only when none is open. The view must therefore not change
    /// between opening and closing.
    /// </summary>
    private WindowDoor PetDoor =>
        new(
            PetWindow,
            petCloseBtnClick,
            IsPickingPet
                ? Door.ClosesOnBackKey
                : Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey
        );

    public void initPet()
    {
        pet_close_btn.OnClick(petCloseBtnClick);
        petPens.OnClickAt(slot => petRarityClick(slot + 1));
        PetCells.Reserve(Registry.Player.Bag.Items.Count(HasPetCell));
        WirePetChooser();
    }

    public void openPetList(int view)
    {
        if (PetWindow.Active)
            return;
        // Must be set before PetDoor is read, since the door's options depend on it.
        openPetListType = view;
        if (!PetDoor.Open())
            return;
        hideOrFightChooseShine();
        updatePetList(choosesFirst: true, listsAnew: true);
        closePetNewIcon();
        ShowKeysToPetOffers();
    }

    public void petCloseBtnClick(SceneObject? btn = null)
    {
        if (!PetDoor.Close(btn))
            return;
        Registry.Hud.closeItemInfo();
        petChooseCloseBtnClick();
        closePetNewIcon();
        RowList.ChooseNone(ref Registry.ChosenPet);
        PetCells.Clear();
    }

    public void updatePetList(bool choosesFirst, bool listsAnew)
    {
        if (!PetWindow.Active)
            return;
        RowList.ChooseNone(ref Registry.ChosenPet);
        ShowPetPens();
        if (listsAnew)
        {
            PetCells.Fill(Registry.Player.Bag.Items.Where(HasPetCell), (cell, pet) => cell.init(pet));
            Audio_Util.Play("ui_open_achieve");
        }
        // With choosesFirst, the pet in the first slot goes before any spare one. Without it, the
        // card stays as it is and only the matching cell is marked again.
        if (!choosesFirst)
            KeepShownPetChosen();
        else if (DeployedPets[0] != null)
            petRarityClick(slotFromOne: 1);
        else if (PetCells.First is { } first)
            ShowSparePet(first);
        // Needed even when no pet was chosen, since it also shows the hint that stands in for a
        // missing card.
        ShowPetOfCard();
    }

    public void RefreshOpenPetList() => updatePetList(choosesFirst: false, listsAnew: true);

    public void ShowSparePet(UI_PetItem cell)
    {
        RowList.Choose(ref Registry.ChosenPet, cell);
        ShowPetCard(cell.Item);
    }

    /// <summary>
    /// Chooses the cell of the pet on the card, since the card's buttons act through the chosen cell.
    /// </summary>
    private void KeepShownPetChosen()
    {
        // Find gives null when the pet on the card has no cell, as for a pet in a slot.
        if (Registry.Hud.ItemCardWindow.Active)
            RowList.Choose(
                ref Registry.ChosenPet,
                uiPetItemJsList.Find(cell => cell.Item == Registry.ItemOnCard)
            );
    }

    /// <summary>
    /// Decides which items get a cell. Pets in slots never do; the loadout takes all other pets,
    /// the picker only those of Green rarity or above that aren't picked yet.
    /// </summary>
    private bool HasPetCell(CollectObj item)
    {
        if (item.Record.type != ItemKind.Pet || DeployedPets.Contains(item))
            return false;
        var picked = Registry.Hud.PetCentre.Pet_level_up_m_list;
        return !IsPickingPet || (item.Record.rarity >= Rarity.Green && !picked.Contains(item));
    }

    private void ShowKeysToPetOffers()
    {
        var (weekCards, quests) = (Registry.Hud.WeekCardWindow, Registry.Hud.GrowthQuestsWindow);
        // The picker hides both keys to offers; in the loadout each window decides about its own
        // key.
        if (IsPickingPet)
        {
            weekCards.pet_week_btn.Active = quests.btn_pet.Active = false;
            return;
        }
        weekCards.ShowKeysToIt();
        quests.ShowKeysToIt();
    }
}
