namespace EmberWilds;

// The window's keys in the bar that folds out, which are shown and hidden by their parents
public partial class V_Gameing_UI_Root_3
{
    /// <summary>
    /// The player's level from which he gets the bench even if he has missed the scene that teaches crafting.
    /// </summary>
    private const int CraftingForAllLevel = 8;

    /// <summary>The player's level from which on he can make several things at once.</summary>
    private const int SeveralAtOnceLevel = CraftingForAllLevel;

    /// <summary>The key that opens the window of friends.</summary>
    public SceneObject btnFriend;

    /// <summary>Shows the key to the bench once the player can craft.</summary>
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

    /// <summary>Shows the friends' key once the player knows the camp.</summary>
    private void OfferFriendsKey() => btnFriend.Parent!.Active = Registry.Player.KnowsCamp;
}
