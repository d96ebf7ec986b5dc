namespace EmberWilds;

/// <summary>Row of a list: pet loadout.</summary>
public partial class UI_PetItem : Component
{
    public CollectObj? collectObj;

    public void useThisPet() => NotBuilt.Yet();
}
