namespace EmberWilds;

// The tabs in the list of possible partners for a fight: players of about the same level, and friends
public partial class V_Gameing_UI_MAP
{
    private const int Nearby = 1,
        Friends = 2,
        FriendsShown = 6;

    /// <summary>The tab that is shown: <see cref="Nearby"/> or <see cref="Friends"/>.</summary>
    public int curOhterPlayerTabType = Nearby;

    private TabBar PartnerTabs =>
        new([otherPlayerTab1, otherPlayerTab2], [otherPlayerTab1Choose, otherPlayerTab2Choose])
        {
            List = otherPlayerGrid,
        };

    /// <summary>Shows players of about the same level.</summary>
    public void otherPlayerTab1Click(SceneObject? button = null) => ChoosePartnerTab(Nearby);

    /// <summary>Shows the player's friends.</summary>
    public void otherPlayerTab2Click(SceneObject? button = null) => ChoosePartnerTab(Friends);

    public void updateOhterPlayerTab()
    {
        if (curOhterPlayerTabType is Nearby or Friends)
            PartnerTabs.Show(curOhterPlayerTabType);
    }

    private void ChoosePartnerTab(int tab)
    {
        if (PartnerDoor.IsOpen)
            openOtherPlayerList(tab);
    }
}
