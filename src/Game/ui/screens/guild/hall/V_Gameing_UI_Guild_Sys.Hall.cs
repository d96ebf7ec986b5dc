namespace EmberWilds;

// The hall: what the guild is, and the keys to its rooms
public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildHallPanel,
        btn_hall_close,
        btn_hall_signin,
        btn_hall_salary,
        btn_hall_donate,
        btn_hall_other,
        btn_hall_shop,
        btn_hall_skill,
        btn_hall_chapter,
        btn_hall_operate,
        btn_hall_mineFight;
    public Button btn_hall_owner_view,
        btn_hall_member_view,
        btn_hall_rank_view;
    public GuildCrest hallCrest;
    public Label lbl_hall_title,
        lbl_hall_owner,
        lbl_hall_member;

    /// <summary>The guild's place in the ranking of the guilds.</summary>
    public Label lbl_hall_rank;
    public Label lbl_hall_level,
        lbl_hall_exp,
        chapterRefusal,
        veinRefusal;

    /// <summary>What the guild has on the way to its next level.</summary>
    public Bar hallExpBar;

    /// <summary>Of the guild as the hall shows them: they rise with what the player does, until the server tells anew.</summary>
    public int curGuildMemberCount,
        curGuildExp;

    private WindowDoor HallDoor =>
        new(
            guildHallPanel,
            closeGuildHallPanelBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    private GearLook LeaderLook => field ??= new(btn_hall_owner_view);

    private void WireHall()
    {
        btn_hall_close.OnClick(closeGuildHallPanelBtnClick);
        btn_hall_member_view.Object.OnClick(openGuildMemberPanel);
        btn_hall_rank_view.Object.OnClick(openGuildRankPanel);
        btn_hall_signin.OnClick(openGuildSignInPanel);
        btn_hall_salary.OnClick(openGuildSalaryPanel);
        btn_hall_donate.OnClick(openGuildDonatePanel);
        btn_hall_other.OnClick(openGuildRecycling);
        btn_hall_shop.OnClick(openGuildShop);
        btn_hall_skill.OnClick(openGuildSkill);
        btn_hall_chapter.OnClick(openGuildChapter);
        btn_hall_chapter.RefusesFor(
            () =>
                Membership.selfGuild is { level: >= LevelOfChapters } ? null : $"联盟{LevelOfChapters}级开启",
            chapterRefusal
        );
        btn_hall_operate.OnClick(openGuildOperate);
        btn_hall_mineFight.OnClick(openGuildMineFight);
        btn_hall_mineFight.RefusesFor(V_Guild_MineFight_UI.Refusal, veinRefusal);
        WireAnnouncement();
        btn_hall_other.Active = Registry.IsWingUpdateOut;
        btn_hall_mineFight.Active = Registry.IsKitUpdateOut;
    }

    /// <summary>Shows it anew when it is open already.</summary>
    public void OpenGuildHallPanel()
    {
        if (guildHallPanel.Active || HallDoor.Open())
            ShowGuildHallInfo();
    }

    public void closeGuildHallPanelBtnClick(SceneObject? btn = null) => HallDoor.Close(btn);

    public void ShowGuildHallInfo()
    {
        ShowGuild();
        hallAnnouncementScroll.ScrollToStart();
        Registry.Player.OwnRank.CountDeed(RankRule.GuildHall);
        // Who is new hasn't heard of the guild's bosses yet; who has spent all his points just hears of them again
        bool hasNoPoints = GuildData.PointsToSpend() <= 0;
        if (hasNoPoints && Hub.Here is { } hub)
            MyHttpUtil.getNotice(hub.HearNotice); // some of it is told only once, and only a hub can take it
    }

    /// <summary>Draws the hall from what is known of the guild.</summary>
    private void ShowGuild()
    {
        _listensAgainIn = ListenAgainSeconds;
        var guild = Membership.selfGuild!;
        (curGuildMemberCount, curGuildExp) = (guild.memberCount, guild.exp);
        lbl_hall_title.Text = Markup.Quoted(guild.name);
        lbl_hall_owner.Text = LangUtil.getStr(
            "领袖:{0}",
            ShownName.Of(guild.LeaderName, otherwise: "神秘组织")
        );
        lbl_hall_rank.Text = LangUtil.getStr(
            "排名:{0}",
            guild.rank < 1 ? LangUtil.getStr("未上榜") : $"{guild.rank}"
        );
        lbl_hall_level.Text = LangUtil.getStr("等级:{0}", $"{guild.level}");
        hallCrest.Show(guild.id);
        LeaderLook.Set(Membership.LeaderId, guild.LeaderName);
        ShowMemberCount();
        ShowExp();
        ShowReview();
        ShowAnnouncement();
        ShowPeople();
        ShowDots();
    }

    private void ShowMemberCount()
    {
        int most = Membership.selfGuild!.Seats;
        lbl_hall_member.Text = lbl_member_count.Text = LangUtil.getStr(
            "成员:{0}",
            $"{curGuildMemberCount}/{most}"
        );
        Tally.Show(memberMugs, curGuildMemberCount, most);
    }

    // ---- experience

    /// <summary>The server alone knows when the guild reaches its next level.</summary>
    public void addGuildExpLocal(int exp)
    {
        curGuildExp += exp;
        ShowExp();
    }

    private void ShowExp()
    {
        int next = Membership.selfGuild!.nextLevelExp;
        lbl_hall_exp.Text = LangUtil.getStr("经验值:{0}", $"{InThousands(curGuildExp)}/{InThousands(next)}");
        hallExpBar.Value = next < 1 ? 0 : Math.Min(1, curGuildExp / (float)next);
    }

    /// <summary>In full up to 100,000, and in thousands above.</summary>
    public static string InThousands(int exp)
    {
        const int LargestInFull = 100_000;
        return exp <= LargestInFull ? $"{exp}" : $"{MathF.Round(exp / 1000f)}" + LangUtil.getStr("千");
    }
}
