namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>The greatest height of a card that leaves room for the pet's figure below it.</summary>
    private const float HighestCardOverPet = 296;

    public Puppet petUnderCard,
        petBesideCard;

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

    /// <param name="slot">The pet's slot, from 0; null for a pet that is in none.</param>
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
}
