namespace EmberWilds;

// The buttons of the workbench and of the friends in the bar that folds out. Each is shown and hidden together with
// its parent
public partial class V_Gameing_UI_Root_3
{
    /// <summary>
    /// The player's level from which he gets the workbench even if he has missed the scene that teaches crafting.
    /// </summary>
    private const int CraftingForAllLevel = 8;

    /// <summary>The player's level from which on he can make several items at once.</summary>
    private const int SeveralAtOnceLevel = CraftingForAllLevel;

    /// <summary>The button that opens the window of friends.</summary>
    public SceneObject btnFriend;

    /// <summary>Shows the button that leads to the workbench once the player can craft.</summary>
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

    /// <summary>Shows the friends' button once the player knows the camp.</summary>
    private void OfferFriendsKey() => btnFriend.Parent!.Active = Registry.Player.KnowsCamp;
}
