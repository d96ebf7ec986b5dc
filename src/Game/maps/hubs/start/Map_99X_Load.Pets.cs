namespace EmberWilds;

public partial class Map_99X_Load
{
    private const int ShowPlaces = 5;

    public SceneObject[] map_999_pet_pos_arr = [];

    /// <summary>The figures of the pets on show, one for each place; null for a free place.</summary>
    public readonly SceneObject?[] show_pet_arr = new SceneObject?[ShowPlaces];
    public readonly CollectObj?[] show_pet_item_arr = new CollectObj?[ShowPlaces];

    public void showOnePet(CollectObj item)
    {
        int place = Array.LastIndexOf(show_pet_item_arr, null);
        if (place < 0 || place >= map_999_pet_pos_arr.Length)
            return;
        if (World.Templates.Make(PetSlots.Template(item.Record.pb_key))?.Get<V_Pet>() is not { } pet)
            return;
        pet.IsOnShow = true;
        // A pet on show is in no slot, so the number of the slot doesn't matter
        pet.initAi(slot: 1, item);
        pet.disablePetAi();
        pet.Object.SetParent(Object);
        pet.Position = map_999_pet_pos_arr[place].Position;
        pet.enablePetAi();
        (show_pet_arr[place], show_pet_item_arr[place]) = (pet.Object, item);
    }

    public void hideOnePet(CollectObj pet)
    {
        for (int place = 0; place < ShowPlaces; place++)
        {
            if (show_pet_item_arr[place] != pet)
                continue;
            show_pet_arr[place]?.Destroy();
            (show_pet_arr[place], show_pet_item_arr[place]) = (null, null);
        }
    }

    /// <summary>Shows the pets that have stayed at home.</summary>
    public void UpdateOwnPets()
    {
        if (!IsShelter || Registry.IsVisiting)
            return;
        var free = OwnPets().ToList();
        foreach (var pet in show_pet_item_arr.OfType<CollectObj>().Except(free).ToList())
            hideOnePet(pet);
        foreach (var pet in free.Except(show_pet_item_arr).OfType<CollectObj>().ToList())
            showOnePet(pet);
    }

    /// <summary>
    /// The pets on show in the visited shelter. Older versions wrote a number behind each pet, which means nothing any
    /// more.
    /// </summary>
    private static IEnumerable<CollectObj> HostsPets() =>
        Registry
            .HostsPets.Select(entry => OtherPlayersItem.Rebuild(entry.Split('#')[0], []))
            .OfType<CollectObj>()
            .Where(item => item.Record.type == ItemKind.Pet);

    private static IEnumerable<CollectObj> OwnPets()
    {
        CollectObj?[] deployed =
        [
            Registry.Player.curPet,
            Registry.Player.curPet2,
            Registry.Player.curPet3,
            Registry.Player.curPet4,
        ];
        return Registry.Player.Bag.Items.Where(item => item.IsPetOnShow && !deployed.Contains(item));
    }

    private void ShowPets()
    {
        foreach (var pet in Registry.IsVisiting ? HostsPets() : OwnPets())
            showOnePet(pet);
    }
}
