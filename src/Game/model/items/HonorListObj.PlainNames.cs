namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class HonorListObj
{
    /// <summary>By the record of a row, the state of each of its six entries, such as <see cref="HonorBook.Lit"/>: one for each rarity from blue to pink. Stones and cores have rows of stars, too.</summary>
    public Dictionary<GDEItemRootData, List<int>> PetRows => petHonorList;

    /// <inheritdoc cref="PetRows"/>
    public Dictionary<GDEItemRootData, List<int>> StoneRows => stoneHonorList;

    /// <inheritdoc cref="PetRows"/>
    public Dictionary<GDEItemRootData, List<int>> CoreRows => coreHonorList;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int PetsToLight => hasGetNoFirePetCount;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int StonesToLight => hasGetNoFireStoneCount;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int CoresToLight => hasGetNoFireCoreCount;

    /// <inheritdoc cref="checkFirePet"/>
    public void NotePet(CollectObj newItem) => checkFirePet(newItem);

    /// <inheritdoc cref="checkFireStone"/>
    public void NoteStone(CollectObj newItem) => checkFireStone(newItem);

    /// <inheritdoc cref="checkFireCore"/>
    public void NoteCore(CollectObj newItem) => checkFireCore(newItem);
}
