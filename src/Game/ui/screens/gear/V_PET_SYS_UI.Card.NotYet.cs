namespace EmberWilds;

// What an item's card leads to
public partial class V_PET_SYS_UI
{
    public List<CollectObj> Pet_level_up_m_list = [];

    public void openPetStarUp() => NotBuilt.Yet();

    public void fillPetLevelUpM() => NotBuilt.Yet();

    public void updateOverPet() => NotBuilt.Yet();
}
