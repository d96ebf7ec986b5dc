/*
 * Turns the saved lists of new visitors and new invitations into the text of the guest book. Both
 * Tell methods go the same way: they switch off the red dots, read the list, clear it, fill
 * _traces with one deed per entry, and hand the entries to Tell with a line maker, the coin text
 * and the counter of rewards left. openVisitList runs them inside SaveUtil.AllOrNothing.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The sign in the entry of a visitor who liked the player. The name of the ranking follows it.</summary>
    public const string LikeSign = "@@like";

    private string TellVisitors()
    {
        NewVisitsDot.Active = uiRankTabAlertPointArr[SheltersDot].Active = false;
        string[] visitors = Entries(SaveUtil.getNewVisitList());
        SaveUtil.clearNewVisitList();
        // One deed per entry, in the order of the list. The sign has to be looked for in the raw
        // entry, since VisitorLine cuts it out.
        _traces = [.. visitors.Select(entry => entry.Contains(LikeSign) ? GuestDeed.Like : GuestDeed.Visit)];
        return visitors.Length == 0
            ? LangUtil.getStr("暂无访客")
            : Tell(
                visitors,
                VisitorLine,
                " " + LangUtil.getStr("获赠{0}硬币", $"{CoinsOfTrace}"),
                ref RewardedVisitorsLeft,
                // saveDailyVisitNumByOnce lowers the saved RewardedVisitorsLeft by one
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

    /// <summary>
    /// Empty pieces are dropped, so an empty list gives an array of length 0, which is what selects
    /// the "nobody came" texts.
    /// </summary>
    private static string[] Entries(string list) => list.Split(',', StringSplitOptions.RemoveEmptyEntries);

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
