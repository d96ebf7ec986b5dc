namespace EmberWilds;

/// <summary>The collection book: pets, stones and cores that the player has had.</summary>
public partial class HonorListObj
{
    public void checkFirePet(CollectObj item) => NotBuilt.Yet();
    public void checkFireStone(CollectObj item) => NotBuilt.Yet();
    public void checkFireCore(CollectObj item) => NotBuilt.Yet();
}
