/*
 * Switches the partner list between nearby players and friends. A tab click goes through
 * ChoosePartnerTab to openOtherPlayerList, which notes the tab and asks the server anew, while
 * updateOhterPlayerTab just redraws the tabs.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    private const int Nearby = 1,
        Friends = 2,
        FriendsShown = 6;

    /// <summary><see cref="Nearby"/> or <see cref="Friends"/>.</summary>
    public int curOhterPlayerTabType = Nearby;

    private TabBar PartnerTabs =>
        new([otherPlayerTab1, otherPlayerTab2], [otherPlayerTab1Choose, otherPlayerTab2Choose])
        {
            List = otherPlayerGrid,
        };

    public void otherPlayerTab1Click(SceneObject? button = null) => ChoosePartnerTab(Nearby);

    public void otherPlayerTab2Click(SceneObject? button = null) => ChoosePartnerTab(Friends);

    public void updateOhterPlayerTab()
    {
        if (curOhterPlayerTabType is Nearby or Friends)
            PartnerTabs.Show(curOhterPlayerTabType);
    }

    private void ChoosePartnerTab(int tab)
    {
        // A click that comes after the list has closed must not send a request.
        if (PartnerDoor.IsOpen)
            openOtherPlayerList(tab);
    }
}
