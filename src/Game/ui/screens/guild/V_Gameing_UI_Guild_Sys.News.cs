using System.Text.Json;
using EmberWilds.Wire;

namespace EmberWilds;

// What the player hears of his guild without asking: a new day, and what others have done to his place in it
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>Asks quietly, when a map begins.</summary>
    public void getGuildInfo()
    {
        if (Registry.Player == null)
            return;
        if (Membership.selfGuild != null)
        {
            ShowDots();
            MyHttpUtil.getUserGuildInfoQuietly(HearNews);
        }
        else if (PlayerLevel >= Consts.GuildOpensAt)
            MyHttpUtil.getUserGuildInfo(
                json =>
                {
                    if (!TakeGuild(json))
                        return;
                    ShowDots();
                    AskForPlaceAtVein();
                },
                getUserGuildInfoFail
            );
    }

    /// <summary>Midnight has passed while the player is at home.</summary>
    public void BeginDay()
    {
        if (Membership.selfGuild != null)
            getGuildInfo();
    }

    /// <summary>He may have been sent away, promoted or deposed while he was out fighting.</summary>
    private void HearNews(JsonElement reply)
    {
        if (Membership.selfGuild == null)
            return;
        string? news = TakePlace(reply);
        ShowDots();
        AskForPlaceAtVein();
        ShowDayInRooms();
        TellOfPlace(news);
    }

    /// <summary>Takes over how the guild stands, and says what others have done to the player's place in it.</summary>
    private string? TakePlace(JsonElement reply)
    {
        var (known, led) = (Membership.selfGuild, Membership.LeadsGuild);
        bool isMember = TakeGuild(reply);
        string? news =
            known == null ? (isMember ? "你已加入联盟【{0}】" : null)
            : !isMember ? "你已不在联盟【{0}】中"
            : Membership.LeadsGuild == led ? null
            : led ? "你不再是联盟【{0}】的领袖"
            : "你成为了联盟【{0}】的领袖";
        return news == null
            ? null
            : LangUtil.getStr(news, Markup.Quoted((known ?? Membership.selfGuild!).name));
    }

    private void TellOfPlace(string? news)
    {
        if (news == null)
            return;
        Announce.Toast(news, seconds: 7);
        if (IsHouseOpen)
            ReopenHouse();
    }

    // ---- what the others do while the player is at home

    private const float ListenAgainSeconds = 10;

    /// <summary>As the back key knows the windows of the list and the hall.</summary>
    private const string ListOnTop = nameof(V_Gameing_UI_Guild_Sys) + "." + nameof(closeGuildListPaneBtnClick),
        HallOnTop = nameof(V_Gameing_UI_Guild_Sys) + "." + nameof(closeGuildHallPanelBtnClick);

    /// <summary>Seconds until the hall is read anew.</summary>
    private float _listensAgainIn;

    /// <summary>A room tells what it knows when it is entered, and nothing changes in it under the player's hands.</summary>
    private bool IsInRoom =>
        IsHouseOpen && !IsHallInFront && OpenWindows.curOpenWinList is not [ListOnTop, ..];

    private bool IsHallInFront => guildHallPanel.Active && OpenWindows.curOpenWinList is [HallOnTop, ..];

    protected override void Update()
    {
        _listensAgainIn -= Clock.RealDelta;
        if (_listensAgainIn <= 0 && IsHallInFront)
            ListenToMates();
    }

    /// <summary>Asks the server what the other members have done meanwhile.</summary>
    public void ListenToMates()
    {
        if (PlayerLevel < Consts.GuildOpensAt || IsInRoom)
            return;
        _listensAgainIn = ListenAgainSeconds;
        MyHttpUtil.getUserGuildInfoQuietly(json =>
        {
            if (IsInRoom)
                return;
            string? news = TakePlace(json);
            ShowDots();
            TellOfPlace(news);
            if (news == null && IsHallInFront)
                ShowGuild();
        });
    }

    /// <summary>The day after a contest has a reward for a guild with a place. The vein's window would learn it only when it opens; one that is open shows the new day.</summary>
    private void AskForPlaceAtVein()
    {
        var day = Membership.VeinDay;
        if (
            Membership.selfGuild != null
            && PlayerLevel >= Consts.GuildVeinOpensAt
            && (VeinWindow.IsOpen || (!day.IsContestToday() && day.PlaceRewardTaken == 0))
            && day.curTime.Date != Registry.LastServerTime.Date
        )
            MyHttpUtil.getGuildMineInfoQuietly(standing =>
            {
                day.ReadContest(standing);
                VeinWindow.ShowDay();
                ShowDots();
            });
    }

    /// <summary>A room that was open at midnight still offers what yesterday had left.</summary>
    private void ShowDayInRooms()
    {
        if (guildSignInPanel.Active)
            OfferSignings();
        if (guildDonatePanel.Active)
            ShowGuildDonatenPanelData();
        if (guildSalaryPanel.Active)
            ShowGuildSalaryPanelData();
        RecyclingWindow.ShowDay();
        ShopWindow.ShowDay();
        ChapterWindow.ShowEntries();
        VeinWindow.ShowDay();
    }

    /// <summary>False: the player has no guild, or none any more.</summary>
    private bool TakeGuild(JsonElement reply)
    {
        if (reply.Has("guild") && reply.GetProperty("guild") is var guild && guild.Has("guildid"))
        {
            Membership.setUserGuildInfo(guild);
            PayUnansweredFounding();
            Registry.Hud.RepeatBossReports();
            return true;
        }
        Membership.ForgetGuild();
        HideMarks();
        return false;
    }

    // ---- a player whose place has changed

    private bool IsHouseOpen => guildHallPanel.Active || guildListPanel.Active;

    /// <summary>Some refusals tell the player what he doesn't know yet.</summary>
    public void HearRefusal(string code)
    {
        switch (code)
        {
            case GuildRefusal.NotInGuild or GuildRefusal.NoRight when IsHouseOpen:
            case GuildRefusal.LeaderMustHandOver when !Membership.LeadsGuild && IsHouseOpen:
                ReopenHouse();
                break;
            case GuildRefusal.NotInGuild when Membership.selfGuild != null:
                LeaveHouse();
                break;
            case GuildRefusal.SignedWithCoins:
                PayUnansweredSigning(CoinSigning);
                break;
            case GuildRefusal.SignedWithGold:
                PayUnansweredSigning(GoldSigning);
                break;
        }
    }

    /// <summary>He was sent away, taken in or deposed while he was here.</summary>
    private void ReopenHouse()
    {
        CloseHouse();
        openGuildWindow();
    }

    /// <summary>What he did in a fight doesn't count. He reads why, also when he is on his way home.</summary>
    public void HearFightRefused(string code)
    {
        Announce.Toast(GuildConst.ReasonOf(code), seconds: 7);
        HearRefusal(code);
    }

    /// <summary>What was done for the guild stays done, unless he is no member any more, or digs on after midnight.</summary>
    public void HearReportRefused(string code)
    {
        bool counts = code switch
        {
            GuildRefusal.NotInGuild => Membership.selfGuild == null && !Registry.IsInGuildMine,
            GuildRefusal.VeinClosed => !Registry.IsInGuildMine,
            _ => true,
        };
        if (counts)
            return;
        if (Registry.IsInGuildMine && !Registry.IsMapChanging)
            Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0); // which clears what was told before
        HearFightRefused(code);
    }

    /// <summary>The player is no member any more: closes the guild's windows and forgets it.</summary>
    private void LeaveHouse()
    {
        CloseHouse();
        Membership.ForgetGuild();
        HideMarks();
    }

    /// <summary>The rooms that lie over the hall close first.</summary>
    private void CloseHouse()
    {
        for (int windows = OpenWindows.curOpenWinList.Count; windows > 0 && IsHouseOpen; windows--)
            OpenWindows.CloseTop();
    }
}
