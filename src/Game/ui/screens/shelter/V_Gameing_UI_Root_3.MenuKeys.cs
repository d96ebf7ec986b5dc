namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>
    /// The player's level from which he gets the workbench even if he has missed the scene that teaches crafting.
    /// </summary>
    private const int CraftingForAllLevel = 8;

    private const int SeveralAtOnceLevel = CraftingForAllLevel;

    public SceneObject btnFriend;

    private void OfferCraftingKey()
    {
        bool isOpen = SaveUtil.IsFacilityOpen(System_Name_All.make);
        if (!isOpen && Registry.Player.curLevel >= CraftingForAllLevel)
        {
            SaveUtil.OpenFacility(System_Name_All.make);
            isOpen = true;
        }
        WorkbenchKey.Parent!.Active = isOpen;
        if (isOpen)
            Announce.To(initMake);
    }

    private void OfferFriendsKey() => btnFriend.Parent!.Active = Registry.Player.KnowsCamp;
}
