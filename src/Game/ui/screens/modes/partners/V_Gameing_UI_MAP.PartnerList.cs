/*
 * Fills the partner list from the server's replies, either players of about the same level or
 * friends. A reply is dropped unless its tab is still on show in an open list. ShowPartners then
 * draws the rows, gives each a figure and sets the buttons by tab, fight and number of players.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public ServerListNote partnerNote;
    public ScrollView otherPlayerScrollView;
    public Grid otherPlayerGrid;

    public List<UI_OtherPlayerItem> uiOtherPlayerItemJsList = [];

    /// <summary>
    /// Made on first use and kept, so that filling and clearing work on the same rows.
    /// </summary>
    private RowList<UI_OtherPlayerItem> Partners =>
        field ??= new(otherPlayerItemPb, otherPlayerGrid, uiOtherPlayerItemJsList)
        {
            Empty = otherPlayerNobody,
        };

    public void getOtherPlayerListSucc(JsonElement reply)
    {
        if (Takes(Nearby))
            ShowPartners(
                reply.List<RankDataForOnePlayer>("rank"),
                (row, player) => row.init(player, friend: null, Fight)
            );
    }

    public void getFriendListSucc(JsonElement reply)
    {
        if (Takes(Friends))
            ShowPartners(
                reply.List<FriendPlayer>("list"),
                (row, friend) => row.init(ranked: null, friend, Fight)
            );
    }

    /// <summary>Returns what to do when the server sends no list.</summary>
    private Action Lonely(Action failed) =>
        () =>
        {
            // The foundry keeps this button off while a choice is awaited. With no list there is
            // no row to choose, so the player needs this way out.
            closeOtherPlayerListBtn.Usable = true;
            failed();
        };

    private void ShowPartners<T>(List<T> players, Action<UI_OtherPlayerItem, T> draw)
    {
        Audio_Util.Play("ui_open_achieve");
        int look = V_OtherPlayer.DrawLook(),
            coat = 0;
        Partners.Fill(
            players,
            (row, player) =>
            {
                draw(row, player);
                // The coat starts at 0 and runs from 1 to CoatCount, then begins again: were the
                // count 3, the rows would get 1, 2, 3, 1. Set after draw, because ShowLook reads
                // the battleType that init stores.
                row.ShowLook(look, coat = coat % V_OtherPlayer.CoatCount + 1);
                look = Fight == PartnerFor.Foundry ? look : look % V_OtherPlayer.LookCount + 1; // neighbours in the list look different, except at the foundry
            }
        );
        meetFriendsBtn.Object.Active = curOhterPlayerTabType == Friends && Fight != PartnerFor.Foundry;
        closeOtherPlayerListBtn.Usable |= players.Count == 0; // nobody to choose: at the foundry the player may go on alone
    }
}
