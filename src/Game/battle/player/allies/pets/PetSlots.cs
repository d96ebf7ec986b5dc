/*
 * Ties each pet slot to the player's item, the pet's actor and the actor's object. Pet and Item
 * look a slot up, Fill writes all three values together, and TemplateOf finds the prefab path for
 * an item's pet.
 */
namespace EmberWilds;

/// <summary>The player's pets by their slots, which are counted from 1.</summary>
public static class PetSlots
{
    public const int Count = 4;
    public const int LastFetchingSlot = 2;

    public static V_Pet? Pet(int number)
    {
        // Numbers other than 2, 3 and 4 mean the first slot, so 0 or 5 gives the first pet; Item
        // and Fill follow the same rule.
        var pet = number switch
        {
            2 => Registry.SecondPetActor,
            3 => Registry.ThirdPetActor,
            4 => Registry.FourthPetActor,
            _ => Registry.PetActor,
        };
        // An actor that fails Exists comes back as null, so callers need only one test.
        return pet is { Exists: true } ? pet : null;
    }

    public static CollectObj? Item(int number) =>
        number switch
        {
            2 => Registry.Player.curPet2,
            3 => Registry.Player.curPet3,
            4 => Registry.Player.curPet4,
            _ => Registry.Player.curPet,
        };

    public static void Fill(int number, CollectObj item, V_Pet pet)
    {
        var player = Registry.Player;
        if (number == 2)
            (player.curPet2, Registry.SecondPetActor, Registry.SecondPetObject) = (item, pet, pet.Object);
        else if (number == 3)
            (player.curPet3, Registry.ThirdPetActor, Registry.ThirdPetObject) = (item, pet, pet.Object);
        else if (number == 4)
            (player.curPet4, Registry.FourthPetActor, Registry.FourthPetObject) = (item, pet, pet.Object);
        else
            (player.curPet, Registry.PetActor, Registry.PetObject) = (item, pet, pet.Object);
    }

    /// <summary>
    /// A changed form overrides the item's own key; otherwise a key such as pet_4 gives
    /// LoadPrefab/Pet/pet_4.
    /// </summary>
    public static string TemplateOf(CollectObj item) =>
        item.FormOfPet switch
        {
            PetForm.Tavro => "LoadPrefab/Pet/pet_tavro",
            PetForm.Daskir => "LoadPrefab/Pet/pet_daskir",
            PetForm.Snowman => "LoadPrefab/Pet/pet_snow",
            _ => Template(item.Record.pb_key),
        };

    [TemplateName]
    public static string Template([CheckedWith("Item.pb_key type=10")] string pbKey) =>
        "LoadPrefab/Pet/" + pbKey;
}
