/*
 * Creates, shows and hides the player's pets by slot. showPet makes existing pets visible again,
 * or else builds them from the player's slotted items through createPet, which fills PetSlots
 * before PlacePet looks the pet up there.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const int StarsToShowInLastSlots = 5;

    public bool isHasPet() => Registry.PetObject is { Exists: true };

    public bool FirstPetExists() => isHasPet();

    /// <summary>Shows the player's pets.</summary>
    public void showPet()
    {
        if (!AllowsCompany)
            return;
        if (FirstPetExists())
        {
            ShowPets(true);
            return;
        }
        var pets = Registry.Player.Pets.InSlots;
        for (int slot = 1; slot <= PetSlots.Count; slot++)
        {
            // Slots count from 1 and the list from 0, so slot 2 reads pets[1]. Beyond
            // LastFetchingSlot a pet with 4 stars is left out.
            if (
                pets[slot - 1] is { } pet
                && (slot <= PetSlots.LastFetchingSlot || pet.PetStars == StarsToShowInLastSlots)
            )
                createPet(pet, slot);
        }
    }

    public void hidePet() => ShowPets(false);

    /// <param name="wantedSlot">The pet's slot, 1 to 4.</param>
    public void createPet(CollectObj item, int wantedSlot)
    {
        // Numbers out of range fall back to slot 1: 0 becomes 1, while 3 stays 3.
        int slot = wantedSlot is > 1 and <= PetSlots.Count ? wantedSlot : 1;
        Remove(PetSlots.Pet(slot)?.Object);
        var pet = World.Templates.Make(PetSlots.TemplateOf(item), CompanyParent)!.Get<V_Pet>();
        PetSlots.Fill(slot, item, pet);
        if (item.FormOfPet > PetForm.Unchanged)
            pet.Kind = Enum.Parse<Pet_All_Pb>(Doll.PetFigure(item.Record));
        pet.initAi(slot, petOnShow: null);
        PlacePet(slot);
        pet.Appear();
        pet.Object.Active = AllowsCompany;
    }

    private static void ShowPets(bool isShown)
    {
        for (int slot = 1; slot <= PetSlots.Count; slot++)
            PetSlots.Pet(slot)?.Object.Active = isShown;
    }
}
