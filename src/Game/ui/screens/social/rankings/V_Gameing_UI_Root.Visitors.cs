using System.Text;

namespace EmberWilds;

// The traces of others: who has visited, liked or invited the player, told once and paid for
public partial class V_Gameing_UI_Root
{
    /// <summary>Stands in the entry of a visitor who liked the player, before the name of the ranking.</summary>
    public const string LikeSign = "@@like";
    private const int CoinsOfTrace = 100,
        StandInNames = 49,
        Visitors = 1,
        Invitations = 2;

    public SceneObject visitListMain,
        visitListCloseBtn,
        rankVisitLitBtn,
        rankInviteListBtnForForst;

    /// <summary>The red dot: somebody has asked the player to fight beside him.</summary>
    public SceneObject rankInviteLitAlertIcon;

    /// <summary>In the lumber camp's window: somebody has asked the player to fight beside him.</summary>
    public SceneObject rankInviteLitsAlertIconForForst;

    /// <summary>The red dot: somebody has visited or liked the player.</summary>
    public SceneObject rankVisitLitAlertIcon;
    public Label visitListTitle;

    /// <summary>What each of the guests did, a line for each.</summary>
    public Label visitListResultLabel;
    public ScrollView visitListScrollView;

    /// <summary>So many visitors of today still bring him coins.</summary>
    public int curTypeRankVisitByRewardCount;

    /// <summary>So many players of today who ask him to fight beside them still bring him coins.</summary>
    public int curTypeRankInviteByRewardCount;

    /// <summary>A new day pays for them again.</summary>
    public void ReadPaidVisits()
    {
        RewardedVisitorsLeft = SaveUtil.loadDailyVisitByRewardNum();
        RewardedInvitersLeft = SaveUtil.loadDailyInviteByRewardNum();
    }

    private void WireVisitors()
    {
        rankVisitLitBtn.OnClick(openVisitListClick);
        rankInviteListBtn.OnClick(openInviteListClick);
        rankInviteListBtnForForst.OnClick(openInviteListClick);
        visitListCloseBtn.OnClick(closeVisitList);
        ClosesOnBack.Bind(visitListMain, closeVisitList);
    }

    public void openVisitListClick(SceneObject? btn) => openVisitList(Visitors);

    /// <summary>Shows who has asked the player to fight beside him.</summary>
    public void openInviteListClick(SceneObject? btn = null) => openVisitList(Invitations);

    /// <summary>Marks the keys of lists that the player hasn't read, also after a restart.</summary>
    public void MarkVisitsAndInvitations()
    {
        NewVisitsDot.Active = SaveUtil.getNewVisitList() != "";
        rankInviteLitAlertIcon.Active = rankInviteLitsAlertIconForForst.Active =
            SaveUtil.getNewInviteList() != "";
    }

    /// <param name="visits"><see cref="Visitors"/> or <see cref="Invitations"/>.</param>
    public void openVisitList(int visits)
    {
        Audio_Util.Play("ui_alert");
        visitListMain.Active = true;
        visitListTitle.Text = LangUtil.getStr(visits == Visitors ? "访客列表" : "助战记录");
        ShowTraceScene(isInvitation: visits == Invitations);
        // The list goes from the save together with what it pays.
        SaveUtil.AllOrNothing(() =>
            visitListResultLabel.Text = visits == Visitors ? TellVisitors() : TellInvitations()
        );
        ShowGuestBook();
    }

    public void closeVisitList(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        visitListMain.Active = false;
    }

    private string TellVisitors()
    {
        NewVisitsDot.Active = uiRankTabAlertPointArr[SheltersDot].Active = false;
        string[] visitors = Entries(SaveUtil.getNewVisitList());
        SaveUtil.clearNewVisitList();
        _traces = [.. visitors.Select(entry => entry.Contains(LikeSign) ? GuestDeed.Like : GuestDeed.Visit)];
        return visitors.Length == 0
            ? LangUtil.getStr("暂无访客")
            : Tell(
                visitors,
                VisitorLine,
                " " + LangUtil.getStr("获赠{0}硬币", $"{CoinsOfTrace}"),
                ref RewardedVisitorsLeft,
                // takes one off by itself
                _ => SaveUtil.saveDailyVisitNumByOnce(SaveUtil.SlotOfRewardedVisitors, userid: "")
            );
    }

    private string TellInvitations()
    {
        rankInviteLitAlertIcon.Active = rankInviteLitsAlertIconForForst.Active = false;
        string[] inviters = Entries(SaveUtil.getNewInviteList());
        SaveUtil.clearNewInviteList();
        _traces = [.. inviters.Select(_ => GuestDeed.Invitation)];
        return inviters.Length == 0
            ? LangUtil.getStr("还没有人邀请你助战")
            : Tell(
                inviters,
                name => LangUtil.getStr("[53F94D]{0}[-]邀请你助战", Markup.Quoted(name)),
                " " + LangUtil.getStr("获赠{0}硬币", $"{CoinsOfTrace}"),
                ref RewardedInvitersLeft,
                SaveUtil.saveDailyInviteNumByOnce
            );
    }

    private static string[] Entries(string list) => list.Split(',', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>A line for each; the first ones pay while the day's rewards last.</summary>
    private string Tell(
        string[] entries,
        Func<string, string> line,
        string thanks,
        ref int rewardsLeft,
        Action<int> saveLeft
    )
    {
        var text = new StringBuilder();
        int coins = 0;
        foreach (string entry in entries)
        {
            text.Append(line(entry));
            if (rewardsLeft > 0)
            {
                saveLeft(--rewardsLeft);
                text.Append(thanks);
                coins += CoinsOfTrace;
            }
            text.Append('\n');
        }
        if (coins > 0)
            LikeBoard.GiveCoins(coins);
        ShowThanks(coins);
        return text.ToString();
    }

    private static string VisitorLine(string entry)
    {
        string[] parts = entry.Split(LikeSign);
        string name = PlayerName.IsMissing(parts[0])
            ? LangUtil.getOneEnName(Util.rndInt(0, StandInNames))
            : parts[0];
        return $"[53F94D]【{Markup.Quoted(name)}】[-]"
            + LangUtil.getStr(
                parts.Length > 1
                    ? $"[FF35F9]在【{Markup.Quoted(parts[1])}】对你点赞膜拜！[-]"
                    : "[35FFEE]拜访了你的避难所！[-]"
            );
    }
}
