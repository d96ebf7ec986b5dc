namespace EmberWilds;

/// <summary>The books of pets, stones and cores: what the player has had, and what of it is lit.</summary>
public partial class HonorListObj
{
    /// <summary>By the record of a row: 0 not got, 1 got, 2 lit.</summary>
    public Dictionary<GDEItemRootData, List<int>> petHonorList = [], stoneHonorList = [], coreHonorList = [];

    public void checkFirePet(CollectObj item) => NotBuilt.Yet();
    public void checkFireStone(CollectObj item) => NotBuilt.Yet();
    public void checkFireCore(CollectObj item) => NotBuilt.Yet();
}
