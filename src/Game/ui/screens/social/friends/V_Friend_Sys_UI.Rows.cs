/*
 * Turns the server's answers into rows of the friends' window. showList or a search sends a
 * request through Ask, and the answer arrives in getFriendListSucc, which fills the rows according
 * to curFriendListType. Only the list of friends goes on to the count, the save and the event
 * quest. An empty list shows a message in place of the rows.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Friend_Sys_UI
{
    public ScrollView friendScrollView;
    public Grid friendGrid;
    public ServerListNote friendNote;

    public List<UI_FriendItem> uiFriendItemJsList = [];

    /// <summary>
    /// Built at first use and then kept. It is given uiFriendItemJsList itself, from which the code
    /// below reads the count after a fill.
    /// </summary>
    private RowList<UI_FriendItem> Rows => field ??= new(friendItemPb, friendGrid, uiFriendItemJsList);

    public void clearList()
    {
        Rows.Clear();
        nullTip.Active = friendSeats.Active = false;
    }

    private void Ask(Action<Action<JsonElement>, Action> send) => friendNote.Ask(send, getFriendListSucc);

    /// <summary>
    /// Fills the list with the server's answer. <see cref="friendNote"/> lets only the answer for the shown list
    /// through.
    /// </summary>
    public void getFriendListSucc(JsonElement reply)
    {
        // An answer may come after the window was closed; it must not play the sound or fill
        // hidden rows.
        if (!FriendDoor.IsOpen)
            return;
        Audio_Util.Play("ui_open_achieve");
        Rows.Fill(
            Acquaintances.Read(reply, curFriendListType),
            (row, player) => row.init(player, curFriendListType)
        );
        friendSeats.Active = uiFriendItemJsList.Count > 0;
        if (!friendSeats.Active)
            SayNobody(FriendList.Nobody(curFriendListType));
        // Rows of other lists aren't friends, so they must not reach the saved friends or the
        // quest's count.
        if (curFriendListType != FriendList.Friends)
            return;
        int count = uiFriendItemJsList.Count;
        SaveUtil.saveFriendInfo(uiFriendItemJsList);
        friendCountLbl.Text = LangUtil.getStr("好友数量:{0}/{1}", $"{count}", $"{FriendList.MostFriends}");
        ShowGiftKey(hasFriends: count > 0);
        Registry.Player.NewServerEvent?.CountDeed(EventQuestKind.Friends, count);
    }

    private void SayNobody(string words)
    {
        (nullTip.Active, friendSeats.Active) = (true, false);
        nullTipTxt.Text = LangUtil.getStr(words);
    }

    public void Dismiss(UI_FriendItem row)
    {
        // Hidden before LayOut and First are used, so that both deal with the rows that remain.
        // When none does, the empty message of the current list takes over.
        row.Object.Active = false;
        Rows.LayOut();
        if (Rows.First == null)
            SayNobody(FriendList.Nobody(curFriendListType));
    }
}
