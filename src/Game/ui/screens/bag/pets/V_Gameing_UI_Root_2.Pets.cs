namespace EmberWilds;

// The four pet slots, and the pets that are in none. The merge of pets picks its materials here, too
public partial class V_Gameing_UI_Root_2
{
    /// <summary>A card up to this height leaves room for its pet below it.</summary>
    private const float HighestCardOverPet = 296;

    public SceneObject uiPetListMain,
        pet_close_btn,
        petItemPb,
        petListEmpty,
        petCardHint;
    public Grid petGrid;
    public Puppet petUnderCard,
        petBesideCard;

    [Count(PetRules.Slots)]
    public PetPen[] petPens;

    /// <summary><see cref="ItemView.PetLoadout"/> or <see cref="ItemView.PetPicker"/>.</summary>
    public int openPetListType;

    /// <summary>The cells of the pets that are in no slot.</summary>
    public List<UI_PetItem> uiPetItemJsList = [];

    private static CollectObj?[] DeployedPets => Registry.Player.Pets.InSlots;
    private bool IsPickingPet => openPetListType == ItemView.PetPicker;
    private RowList<UI_PetItem> PetCells =>
        field ??= new(petItemPb, petGrid, uiPetItemJsList) { Empty = petListEmpty };
    private WindowDoor PetDoor =>
        new(
            PetWindow,
            petCloseBtnClick,
            IsPickingPet
                ? Door.ClosesOnBackKey
                : Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey
        );

    /// <summary>Binds the keys of the window in which pets are deployed.</summary>
    public void initPet()
    {
        pet_close_btn.OnClick(petCloseBtnClick);
        petPens.OnClickAt(slot => petRarityClick(slot + 1));
        PetCells.Reserve(Registry.Player.Bag.Items.Count(HasPetCell));
        WirePetChooser();
    }

    /// <param name="view"><see cref="ItemView.PetLoadout"/> or <see cref="ItemView.PetPicker"/>.</param>
    public void openPetList(int view)
    {
        if (PetWindow.Active)
            return;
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

    /// <summary>Shows the slots anew, and if wanted the list and the card of the first pet.</summary>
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
        if (!choosesFirst)
            KeepShownPetChosen();
        else if (DeployedPets[0] != null)
            petRarityClick(slotFromOne: 1);
        else if (PetCells.First is { } first)
            ShowSparePet(first);
        ShowPetOfCard();
    }

    public void RefreshOpenPetList() => updatePetList(choosesFirst: false, listsAnew: true);

    /// <summary>A slot was tapped: shows the card of its pet, or says why it has none.</summary>
    /// <param name="slotFromOne">1 is the first slot.</param>
    public void petRarityClick(int slotFromOne)
    {
        int slot = slotFromOne - 1;
        if (IsPickingPet)
            return;
        if (!PetRules.IsOpen(slot, Registry.Player.curLevel))
            Announce.Toast(PetRules.OpensAt(slot), seconds: 1);
        else if (DeployedPets[slot] is not { } pet)
        {
            Announce.Toast("未上阵", seconds: 1);
            if (uiPetItemJsList.Find(cell => MayGoTo(slot, cell.Item)) is { } spare)
                ShowSparePet(spare); // its card can send it there
        }
        else
        {
            Registry.ChosenPet?.hideChooseBg();
            ShowPetCard(pet, slot);
            petPens[slot].figure.Act("attack");
        }
    }

    /// <summary>Chooses a pet that is in no slot, and opens its card.</summary>
    public void ShowSparePet(UI_PetItem cell)
    {
        RowList.Choose(ref Registry.ChosenPet, cell);
        ShowPetCard(cell.Item);
    }

    /// <summary>For a window that was opened from the list and has closed the pet's card.</summary>
    public void ShowPetCardAgain()
    {
        if (!PetWindow.Active || IsPickingPet || Registry.Hud.ItemCardWindow.Active)
            return;
        int slot = Array.FindIndex(petPens, pen => pen.chosen.Active);
        if (slot >= 0)
            ShowPetCard(DeployedPets[slot]!, slot);
        else if (Registry.ChosenPet is { Exists: true } cell)
            ShowSparePet(cell);
    }

    /// <summary>No slot is marked as the chosen one any more.</summary>
    public void hideOrFightChooseShine()
    {
        foreach (var pen in petPens)
            pen.chosen.Active = false;
    }

    /// <param name="slot">From 0; null for a pet that is in none.</param>
    private void ShowPetCard(CollectObj pet, int? slot = null)
    {
        World.Interface.BlendChanges();
        hideOrFightChooseShine();
        if (slot is { } chosen)
            petPens[chosen].chosen.Active = true;
        Registry.Hud.showItemInfo(pet);
        ShowPetOfCard();
    }

    private void ShowPetOfCard()
    {
        var hud = Registry.Hud;
        var pet = hud.ItemCardWindow.Active ? Registry.ItemOnCard?.Record : null;
        string figure = pet is { type: ItemKind.Pet } ? Doll.PetFigure(pet) : "";
        bool hasRoom = hud.itemCard.Height <= HighestCardOverPet;
        (petUnderCard.Kind, petBesideCard.Kind) = hasRoom ? (figure, "") : ("", figure);
        petCardHint.Active = pet == null;
    }

    /// <summary>The card's keys act through the chosen cell, so a card that stays must keep it.</summary>
    private void KeepShownPetChosen()
    {
        if (Registry.Hud.ItemCardWindow.Active)
            RowList.Choose(
                ref Registry.ChosenPet,
                uiPetItemJsList.Find(cell => cell.Item == Registry.ItemOnCard)
            );
    }

    private void ShowPetPens()
    {
        var player = Registry.Player;
        var spare = player.Bag.Items.FindAll(HasPetCell);
        foreach (var (slot, pen) in petPens.Index())
        {
            if (DeployedPets[slot] is { } pet)
                pen.Show(pet, player.Pets, Registry.CallsToRaisePets);
            else
                pen.Empty(
                    PetRules.IsOpen(slot, player.curLevel) ? null : PetRules.OpensAt(slot),
                    spare.Exists(pet => MayGoTo(slot, pet))
                );
        }
    }

    private bool MayGoTo(int slot, CollectObj pet) =>
        PetRules.Refusal(pet, slot, DeployedPets, Registry.Player.curLevel) == null;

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
        if (IsPickingPet)
        {
            weekCards.pet_week_btn.Active = quests.btn_pet.Active = false;
            return;
        }
        weekCards.ShowKeysToIt();
        quests.ShowKeysToIt();
    }
}
