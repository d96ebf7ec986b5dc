using System.Text.Json;

namespace EmberWilds;

/// <summary>The player's friends, those who want to become one, and the ways to meet others.</summary>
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

    /// <summary>The red dot on the tab of requests: somebody asks for his friendship.</summary>
    public SceneObject friendTab2NewIcon;
    public SceneObject nullTip,
        friendSeats,
        searchBtn,
        changeBtn;
    public ScrollView friendScrollView;
    public Grid friendGrid;
    public Label friendCountLbl,
        myIdTxt,
        nullTipTxt,
        titleTxt;
    public InputField idInput;
    public Button oneKeySendBtn,
        meetBtn;

    /// <summary>What belongs to one list only, below it.</summary>
    [Count(Lists)]
    public SceneObject[] friendPages;

    /// <summary>In the place of the rows while they are on their way.</summary>
    public ServerListNote friendNote;

    public List<UI_FriendItem> uiFriendItemJsList = [];

    /// <summary>One of <see cref="FriendList"/>.</summary>
    public int curFriendListType = FriendList.Friends;

    private bool _givesToAll;

    private WindowDoor FriendDoor =>
        new(uiFriendListMain, closeFriendListBtnClick, Door.HidesHud | Door.ClosesOnBackKey);

    private RowList<UI_FriendItem> Rows => field ??= new(friendItemPb, friendGrid, uiFriendItemJsList);

    private TabBar Tabs =>
        new(
            [friendTab1, friendTab2, friendTab3, friendTab4],
            [friendTab1Choose, friendTab2Choose, friendTab3Choose, friendTab4Choose]
        )
        {
            Pages = friendPages,
            AsksAgain = true,
        };

    /// <summary>It is open on friends, requests or recommendations. Who was searched for is asked from his card.</summary>
    public bool RowsOfferFriendship => FriendDoor.IsOpen && curFriendListType != FriendList.Search;

    protected override void Start()
    {
        Tabs.Bind(friendTab1Click, friendTab2Click, friendTab3Click, friendTab4Click);
        closeFriendListBtn.OnClick(closeFriendListBtnClick);
        searchBtn.OnClick(searchBtnClick);
        searchBtn.NeedsText(idInput);
        changeBtn.OnClick(changeBtnClick);
        oneKeySendBtn.OnClick(oneKeySendBtnClick);
        oneKeySendBtn.RefusesByCaption(
            () => FriendGifts.AreGiftsUsedUp || FriendGifts.HaveAllGotTheirs ? "今天都送过了" : null,
            caption: "一键赠送"
        );
        meetBtn.OnClick(friendTab4Click);
    }

    public void openFriendList()
    {
        if (FriendDoor.Open())
            showList(FriendList.Friends);
    }

    public void closeFriendListBtnClick(SceneObject? btn)
    {
        if (!FriendDoor.Close(btn))
            return;
        friendNote.Forget();
        clearList();
    }

    /// <summary>Shows the friends.</summary>
    public void friendTab1Click(SceneObject? btn = null) => Choose(FriendList.Friends);

    /// <summary>Shows those who ask for his friendship.</summary>
    public void friendTab2Click(SceneObject? btn = null)
    {
        friendTab2NewIcon.Active = false;
        Choose(FriendList.Requests);
    }

    public void friendTab3Click(SceneObject? btn) => Choose(FriendList.Search);

    /// <summary>Shows players whom he may like to meet.</summary>
    public void friendTab4Click(SceneObject? btn = null) => Choose(FriendList.Recommended);

    public void changeBtnClick(SceneObject? btn) => Choose(FriendList.Recommended);

    private void Choose(int friendList)
    {
        if (FriendDoor.IsOpen)
            showList(friendList);
    }

    public void showList(int shownList)
    {
        curFriendListType = shownList;
        friendCountLbl.Text = "";
        ShowGiftKey(hasFriends: true);
        titleTxt.Text = LangUtil.getStr(FriendList.Title(shownList));
        updateTab();
        clearList();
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
                Ask(MyHttpUtil.getSomeNoFirendPlayer);
                break;
        }
    }

    public void updateTab() => Tabs.Show(curFriendListType);

    public void clearList()
    {
        Rows.Clear();
        nullTip.Active = friendSeats.Active = false;
    }

    public void searchBtnClick(SceneObject? btn = null)
    {
        string id = idInput.Value.Trim();
        if (id == Registry.UserId)
            Announce.Toast("请查找其它玩家", seconds: 1);
        else if (id.Length == 0)
            Announce.Toast("输入为空", seconds: 1);
        else
        {
            clearList();
            Ask((hear, fail) => MyHttpUtil.searchPlayerById(hear, id, fail));
        }
    }

    /// <summary>Each friend can be given something again.</summary>
    public void BeginDay() => uiFriendItemJsList.ForEach(row => row.ShowGift());

    private void Ask(Action<Action<JsonElement>, Action> send) => friendNote.Ask(send, getFriendListSucc);

    /// <summary>The note lets only the answer for the shown list through.</summary>
    public void getFriendListSucc(JsonElement reply)
    {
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
        if (curFriendListType != FriendList.Friends)
            return;
        int count = uiFriendItemJsList.Count;
        SaveUtil.saveFriendInfo(uiFriendItemJsList);
        friendCountLbl.Text = LangUtil.getStr("好友数量:{0}/{1}", $"{count}", $"{FriendList.MostFriends}");
        ShowGiftKey(hasFriends: count > 0);
        Registry.Player.NewServerEvent?.CountDeed(EventQuestKind.Friends, count);
    }

    /// <summary>Who has nobody to give to is shown where he meets somebody.</summary>
    private void ShowGiftKey(bool hasFriends) =>
        (oneKeySendBtn.Object.Active, meetBtn.Object.Active) = (hasFriends, !hasFriends);

    private void SayNobody(string words)
    {
        (nullTip.Active, friendSeats.Active) = (true, false);
        nullTipTxt.Text = LangUtil.getStr(words);
    }

    /// <summary>Somebody has been answered: the others close up.</summary>
    public void Dismiss(UI_FriendItem row)
    {
        row.Object.Active = false;
        Rows.LayOut();
        if (Rows.First == null)
            SayNobody(FriendList.Nobody(curFriendListType));
    }

    public static void SayGiftsAreUsedUp() =>
        Announce.Toast(LangUtil.getStr("每天可赠送{0}位好友", $"{FriendList.MostGiftsADay}"), seconds: 1);

    public void oneKeySendBtnClick(SceneObject? btn)
    {
        if (FriendGifts.AreGiftsUsedUp)
        {
            SayGiftsAreUsedUp();
            return;
        }
        if (_givesToAll)
            return;
        _givesToAll = true;
        MyHttpUtil.friendOneKeySend(
            _ =>
            {
                _givesToAll = false;
                if (FriendGifts.NoteAll() == 0)
                {
                    Announce.Toast("暂无可赠送好友");
                    return;
                }
                Announce.Toast("一键赠送成功！");
                foreach (var row in uiFriendItemJsList)
                    row.ShowGift();
            },
            () => _givesToAll = false
        );
    }
}
