/*
 * Opens, closes and switches the window that lists friends, requests, a search or recommended
 * players. Start wires the buttons once. openFriendList starts with the friends, and every change
 * of list goes through showList, which resets the shared widgets and asks the server for rows.
 * curFriendListType tells the handling of answers and the rows which list they belong to.
 * friendNote must forget the old request whenever the list changes or the window closes, so that a
 * late answer isn't shown.
 */
namespace EmberWilds;

/// <summary>The window of the player's friends.</summary>
public partial class V_Friend_Sys_UI : Component
{
    private const int Lists = 4;

    public SceneObject friendItemPb,
        uiFriendListMain,
        uiFriendGrid,
        closeFriendListBtn,
        friendTab1,
        friendTab2,
        friendTab3,
        friendTab4,
        friendTab1Choose,
        friendTab2Choose,
        friendTab3Choose,
        friendTab4Choose;

    public SceneObject nullTip,
        friendSeats,
        searchBtn;

    /// <summary>The button that asks the server again for players to recommend.</summary>
    public SceneObject changeBtn;
    public Label friendCountLbl,
        myIdTxt,
        nullTipTxt,
        titleTxt;
    public InputField idInput;

    /// <summary>One of <see cref="FriendList"/>.</summary>
    public int curFriendListType = FriendList.Friends;

    /// <summary>
    /// Made anew at each use; whether the window is open is therefore not kept in this object.
    /// </summary>
    private WindowDoor FriendDoor =>
        new(uiFriendListMain, closeFriendListBtnClick, Door.HidesHud | Door.ClosesOnBackKey);

    /// <summary>True while the window shows friends, requests or recommendations.</summary>
    public bool RowsOfferFriendship => FriendDoor.IsOpen && curFriendListType != FriendList.Search;

    protected override void Start()
    {
        Tabs.Bind(friendTab1Click, friendTab2Click, friendTab3Click, friendTab4Click);
        closeFriendListBtn.OnClick(closeFriendListBtnClick);
        searchBtn.OnClick(searchBtnClick);
        searchBtn.NeedsText(idInput);
        changeBtn.OnClick(changeBtnClick);
        oneKeySendBtn.OnClick(oneKeySendBtnClick);
        // The function gives the reason for refusing, or null when gifts can be sent.
        oneKeySendBtn.RefusesByCaption(
            () => FriendGifts.AreGiftsUsedUp || FriendGifts.HaveAllGotTheirs ? "今天都送过了" : null,
            caption: "一键赠送"
        );
        // A player without friends is led to the recommended players, the same as by the fourth
        // tab.
        meetBtn.OnClick(friendTab4Click);
    }

    public void openFriendList()
    {
        if (FriendDoor.Open())
            showList(FriendList.Friends);
    }

    public void closeFriendListBtnClick(SceneObject? btn)
    {
        // When the door doesn't close, the list and its pending request are left alone.
        if (!FriendDoor.Close(btn))
            return;
        friendNote.Forget();
        clearList();
    }

    public void showList(int shownList)
    {
        // Set first, because updateTab below and the later answer both read it.
        curFriendListType = shownList;
        friendCountLbl.Text = "";
        // Friends are assumed until the answer gives the real count; only then may the other
        // button appear.
        ShowGiftKey(hasFriends: true);
        titleTxt.Text = LangUtil.getStr(FriendList.Title(shownList));
        updateTab();
        // Must come before the switch: it hides the empty message, which the search case shows
        // again as its hint.
        clearList();
        // Needed for the search tab above all, which sends nothing by itself: an answer still due
        // for the previous tab would otherwise fill it.
        friendNote.Forget();
        switch (shownList)
        {
            case FriendList.Friends:
                Ask(
                    (hear, fail) => MyHttpUtil.getFriendList(hear, random: false, FriendList.MostFriends, fail)
                );
                break;
            case FriendList.Requests:
                Ask((hear, fail) => MyHttpUtil.getRequestFriendList(hear, FriendList.MostFriends, fail));
                break;
            case FriendList.Search:
                myIdTxt.Text = "我的ID: " + Registry.UserId;
                SayNobody("输入对方的ID，就能找到他");
                break;
            case FriendList.Recommended:
                // The method already takes the two callbacks in Ask's order, so it needs no
                // lambda.
                Ask(MyHttpUtil.getSomeNoFirendPlayer);
                break;
        }
    }

    public void searchBtnClick(SceneObject? btn = null)
    {
        // Trimmed before the checks, so " 42 " is searched as "42", and spaces alone count as
        // empty input.
        string id = idInput.Value.Trim();
        if (id == Registry.UserId)
            Announce.Toast("请查找其它玩家", seconds: 1);
        else if (id.Length == 0)
            Announce.Toast("输入为空", seconds: 1);
        else
        {
            // Removes the hint or the previous result while the search runs. The list type stays
            // Search, so the rows found offer only viewBtn2.
            clearList();
            Ask((hear, fail) => MyHttpUtil.searchPlayerById(hear, id, fail));
        }
    }
}
