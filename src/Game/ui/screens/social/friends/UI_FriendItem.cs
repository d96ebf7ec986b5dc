using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Somebody in the friends' window, as he stands there in his gear.</summary>
public partial class UI_FriendItem : Component
{
    private const int DaysUntilMissed = 3;

    public Label title_txt,
        name_txt,
        lv_txt,
        step_txt;

    /// <summary>How long the friend hasn't been here; empty until he is missed.</summary>
    public Label time_txt;
    public Label giftBtnTxt;
    public Button viewBtn,
        viewBtn2,
        giftBtn,
        agreeBtn,
        cancelBtn,
        addBtn;
    public AttachedTween tweenColor;

    /// <summary>Four pieces of gear, and the body below them.</summary>
    [Count(5)]
    public Image[] figure;

    /// <summary>The friend's user id.</summary>
    public string player_id = "";
    public string playerName = "",
        level = "";

    /// <summary>From 1; 0 when he has told none.</summary>
    public int playerStep;
    public DateTime lastLoginTime;

    /// <summary>Null until it was asked for.</summary>
    public JsonElement? playerData;
    public int listType = FriendList.Friends;

    private static V_Friend_Sys_UI Friends => Registry.Hud.FriendsWindow;

    public void init(FriendPlayer onePlayer, int listType)
    {
        viewBtn.OnClick(clickViewBtn);
        viewBtn2.OnClick(clickViewBtn2);
        giftBtn.OnClick(giftBtnClick);
        giftBtn.RefusesWhile(() => FriendGifts.AreGiftsUsedUp);
        agreeBtn.OnClick(agreeBtnClick);
        cancelBtn.OnClick(cancelBtnClick);
        addBtn.OnClick(addBtnClick);
        (player_id, playerName, level) = (onePlayer.userid, onePlayer.displayName, onePlayer.level);
        (this.listType, playerData) = (listType, null);
        _ = int.TryParse(onePlayer.playerStep, CultureInfo.InvariantCulture, out playerStep);
        bool isDated = uint.TryParse(onePlayer.lastLoginTime, CultureInfo.InvariantCulture, out uint seen);
        lastLoginTime = isDated ? ClacUtil.intToTime(seen) : DateTime.MinValue;
        Registry.Hud.Dress(figure, onePlayer.equip_list, onePlayer.WornPieces, onePlayer.player_skin);
        updateInfo(onePlayer.flag);
    }

    public void updateInfo(string nameFlag)
    {
        playerName = ShownName.Of(playerName, otherwise: "神秘组织");
        name_txt.Text = playerName;
        ShownName.Read(nameFlag).Show(name_txt, tweenColor, title_txt);
        lv_txt.Text = $"{LangUtil.getStr("等级:")} {Markup.Quoted(level)}";
        var step = Ranked.Step(playerStep);
        step_txt.Text = step == null ? "" : "段位: " + step.name;
        if (step != null)
            step_txt.Tint = Util.getColor32ByRarity(step.rariry);

        bool isFriend = listType == FriendList.Friends;
        viewBtn.Object.Active = giftBtn.Object.Active = isFriend;
        viewBtn2.Object.Active = !isFriend;
        agreeBtn.Object.Active = cancelBtn.Object.Active = listType == FriendList.Requests;
        addBtn.Object.Active = listType == FriendList.Recommended;
        viewBtn.Usable = viewBtn2.Usable = agreeBtn.Usable = cancelBtn.Usable = addBtn.Usable = true;
        ShowGift();
        time_txt.Text = isFriend ? Missed() : "";
    }

    private string Missed()
    {
        int days = lastLoginTime == DateTime.MinValue ? 0 : (Registry.LastServerTime - lastLoginTime).Days;
        return days >= DaysUntilMissed ? LangUtil.getStr("超过{0}天未上线", $"{days}") : "";
    }

    /// <summary>Lets the gift's key be used unless this friend has got today's.</summary>
    public void ShowGift() => giftBtn.Usable = !Registry.Account.HadGiftToday(player_id);

    public void clickViewBtn(SceneObject? btn) => viewPlayer(viewBtn);

    public void clickViewBtn2(SceneObject? btn) => viewPlayer(viewBtn2);

    public void viewPlayer(Button key)
    {
        Audio_Util.Play("ui_click");
        string asked = player_id;
        Registry.ShelterWindows.AskForPlayerOnce(
            asked,
            playerData,
            key,
            isAwaited: () => IsStill(asked),
            data =>
            {
                playerData = data;
                ShowCard(data);
            }
        );
    }

    private void ShowCard(JsonElement profile) => RankedRow.ShowCard(profile, RankedRow.NoValue, playerName);

    public void addBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        addBtn.Usable = false;
        string asked = player_id;
        MyHttpUtil.addFriend(
            asked,
            () => Announce.Toast("申请成功，请等待对方同意", seconds: 1),
            () => GiveBack(asked, addBtn)
        );
    }

    public void cancelBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        MyHttpUtil.cancelFriend(player_id);
        Announce.Toast("已拒绝", seconds: 3);
        Friends.Dismiss(this);
    }

    /// <summary>They are friends when the server says so: one of the two may have no room.</summary>
    public void agreeBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        agreeBtn.Usable = cancelBtn.Usable = false;
        string asked = player_id;
        MyHttpUtil.agreeFriend(
            asked,
            isFriend =>
            {
                Announce.Toast(isFriend ? "成功加为好友" : "好友已满，无法添加", seconds: 3);
                if (!isFriend)
                    GiveBack(asked, agreeBtn, cancelBtn);
                else if (IsStill(asked))
                    Friends.Dismiss(this);
            },
            () => GiveBack(asked, agreeBtn, cancelBtn)
        );
    }

    private bool IsStill(string player) => Object.ActiveInHierarchy && player_id == player;

    private void GiveBack(string player, params ReadOnlySpan<Button> keys)
    {
        if (!IsStill(player))
            return;
        foreach (var key in keys)
            key.Usable = true;
    }

    public void giftBtnClick(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (FriendGifts.AreGiftsUsedUp)
        {
            V_Friend_Sys_UI.SayGiftsAreUsedUp();
            return;
        }
        giftBtn.Usable = false;
        FriendGifts.Give(
            player_id,
            () =>
            {
                ShowGift();
                Announce.Toast("赠送成功", seconds: 1);
            },
            ShowGift
        );
    }
}
