namespace EmberWilds;

/// <summary>The pets in the four slots. Level and breakthroughs belong to the slot, not to the pet.</summary>
public partial class PetListObj
{
    /// <summary>The first of the two slots for helpers.</summary>
    public const int FirstAssistSlot = 2;
    private const int AllStars = 5;

    /// <summary>Below this level of the player, a pet that fills an empty slot heals him by the health that it adds.</summary>
    private const int HealsBelowLevel = 10;

    public CollectObj?[] petArr = new CollectObj?[4];

    /// <summary>The pets that the player has put into the slots. A pet in a slot for helpers isn't always on the map.</summary>
    public ref CollectObj?[] InSlots => ref petArr;

    public int[] petLevelArr = new int[4];

    public ref int[] SlotLevels => ref petLevelArr;
    public List<PetBreakObj> petBreakArr;

    public ref List<PetBreakObj> SlotBreaks => ref petBreakArr;

    public PetListObj()
    {
        var bag = Registry.Player.Bag.Items;
        string[] saved = SaveUtil.loadPetList().Split('|');
        for (int i = 0; i < InSlots.Length && i < saved.Length; i++)
        {
            InSlots[i] = bag.Find(p => p.Record.type == ItemKind.Pet && p.OwnKey == saved[i]);
            if (InSlots[i] is { } pet)
                pet.IsWorn = true;
        }
        var levels = new SavedRecord("levels of pets", SaveUtil.loadPetLvList());
        for (int i = 0; i < SlotLevels.Length; i++)
            SlotLevels[i] = levels.Amount(i);
        SlotBreaks =
        [
            .. BreakRecord
                .Read(SaveUtil.loadPetBreakAbout(), InSlots.Length)
                .Select(r => new PetBreakObj(r.Level, r.Experience)),
        ];
    }

    /// <summary>
    /// Puts a pet into a slot. The new pet takes over the stars, gems and accessories of the old one.
    /// </summary>
    public void changeOnePet(CollectObj item, int slot)
    {
        var outgoing = InSlots[slot];
        if (outgoing != null && outgoing != item)
            TakeOver(outgoing, item, isFighting: slot < FirstAssistSlot);
        item.IsWorn = true;
        InSlots[slot] = item;

        var player = Registry.Player;
        if (slot < FirstAssistSlot && item.Record.rarity == Rarity.Pink)
            player.Titles?.NoteChange(TitleKind.PinkPets);
        SaveUtil.SavePlayerItemList();
        saveToLocal();
        if (slot < FirstAssistSlot || item.PetStars == AllStars)
            Announce.To(() => Registry.Hero?.createPet(item, slot + 1));
        player.ComputeBonusesAndStats();
        if (player.curLevel < HealsBelowLevel && outgoing == null && item.Health >= 1)
            player.changeHp(item.Health);
    }

    /// <inheritdoc cref="changeOnePet"/>
    public void PutIntoSlot(CollectObj item, int slot) => changeOnePet(item, slot);

    private static void TakeOver(CollectObj outgoing, CollectObj incoming, bool isFighting)
    {
        (incoming.PetStars, outgoing.PetStars) = (outgoing.PetStars, 0);
        outgoing.IsWorn = false;
        if (isFighting && (outgoing.FirstStone ?? outgoing.SecondStone) != null)
            (incoming.FormOfPet, outgoing.FormOfPet) = (outgoing.FormOfPet, PetForm.Unchanged);
        incoming.SwapSocketsWith(outgoing);
        outgoing.Recompute();
    }

    public void saveToLocal() =>
        SaveUtil.WriteRecord(
            "cur_pet_list_key",
            string.Concat(InSlots.Select(p => (p?.OwnKey ?? SlotText.Empty) + "|"))
        );

    /// <summary>From 0; -1 if the pet is in no slot.</summary>
    public int getPetIdxByItem(CollectObj item) => Array.IndexOf(InSlots, item);

    public int getPetLvByItem(CollectObj item) =>
        getPetIdxByItem(item) is >= 0 and var slot ? SlotLevels[slot] : 0;

    public int getMinLv() => SlotLevels.Min();

    public PetBreakObj? getPetBreakByItem(CollectObj item) =>
        getPetIdxByItem(item) is >= 0 and var slot ? SlotBreaks.ElementAtOrDefault(slot) : null;
}
