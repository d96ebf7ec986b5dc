namespace EmberWilds;

// Its keys in the bar that folds out, which are shown and hidden by their parents
public partial class V_Gameing_UI_Root_3
{
    /// <summary>Who has missed the scene that teaches crafting gets it at this level.</summary>
    private const int CraftingForAllLevel = 8;

    /// <summary>From here on he can make several at once.</summary>
    private const int SeveralAtOnceLevel = CraftingForAllLevel;

    /// <summary>Opens the window of friends.</summary>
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
