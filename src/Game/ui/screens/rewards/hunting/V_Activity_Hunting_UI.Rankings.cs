using System.Text.Json;

namespace EmberWilds;

// Everybody, the guilds, and the player's group of ten
public partial class V_Activity_Hunting_UI
{
    /// <summary>Counted from 0.</summary>
    private const int GroupTab = 2;
    private const int ShownPlayers = 100;

    /// <summary>So many players make up a group.</summary>
    private const int PlayersOfGroup = 10;
    private const int MostRowsWithCampfire = 3;

    public SceneObject personalRankItemPb,
        personalRewardItemPb,
        guildRankItemPb,
        guildRewardItemPb,
        teamRankItemPb,
        teamRewardItemPb;
    public Grid personal_grid_rank,
        personal_grid_reward,
        guild_grid_rank,
        guild_grid_reward,
        team_grid_rank,
        team_grid_reward;
    public ScrollView personal_scroll_rank;
    public ServerListNote personalNote,
        guildNote,
        teamNote;

    /// <summary>Scrolls to the player's own row.</summary>
    public SceneObject tab_1_my_posion_btn;
    public SceneObject personalCampfire,
        guildCampfire,
        teamCampfire;
    public List<UI_Power_Rank_Item> uiPersonalRankList = [];
    public List<UI_HuntingGuildRankItem> uiGuildRankList = [];
    public List<UI_HuntingTeamItem> uiTeamRankList = [];

    /// <summary>The player's place among all; 0 while it isn't known.</summary>
    public int myZoneRankNo;

    private RankPage<UI_Power_Rank_Item> Players =>
        field ??= new(
            new(personalRankItemPb, personal_grid_rank, uiPersonalRankList)
            {
                Filler = personalCampfire,
                MostRowsAboveFiller = MostRowsWithCampfire,
            },
            new(personalRewardItemPb, personal_grid_reward, shown: []),
            personalNote
        );

    private RankPage<UI_HuntingGuildRankItem> Guilds =>
        field ??= new(
            new(guildRankItemPb, guild_grid_rank, uiGuildRankList)
            {
                Filler = guildCampfire,
                MostRowsAboveFiller = MostRowsWithCampfire,
            },
            new(guildRewardItemPb, guild_grid_reward, shown: []),
            guildNote
        );

    private RankPage<UI_HuntingTeamItem> Group =>
        field ??= new(
            new(teamRankItemPb, team_grid_rank, uiTeamRankList)
            {
                Filler = teamCampfire,
                MostRowsAboveFiller = MostRowsWithCampfire,
            },
            new(teamRewardItemPb, team_grid_reward, shown: []),
            teamNote
        );

    /// <summary>The best of the first day and of the second together.</summary>
    private static int TotalScore =>
        Registry.Account.HuntingContest.day_1_score + Registry.Account.HuntingContest.day_2_score;

    /// <summary>Ranks all hunters.</summary>
    public void btn_personal_click(SceneObject? btn) =>
        Players.Ask(
            Bands(HuntRanking.Hunters),
            (hear, fail) =>
                MyHttpUtil.getRank(
                    hear,
                    $"hunting_rank_{Registry.Account.HuntingContest.ContestId}",
                    ShownPlayers,
                    fail
                ),
            getPersonalRankSucc
        );

    public void getPersonalRankSucc(JsonElement reply)
    {
        my_rank_txt.Text = RankPage.PlaceIn(reply);
        myZoneRankNo = RankRewards.PlaceIn(reply) ?? myZoneRankNo;
        tab_1_my_posion_btn.Get<Button>().Refuses = myZoneRankNo == 0;
        if (TotalScore > 0 && Registry.Account.HuntingContest.isOpen)
            MyHttpUtil.updateHuntingRank(Registry.Account.HuntingContest.BestToday);
        Players.Fill(
            Ranked.Players(reply),
            (row, index, player) => row.init(index, player, EventRankType.Hunting)
        );
    }

    /// <summary>To the player's own row.</summary>
    public void tab_1_my_posion_btn_click(SceneObject? btn) =>
        V_GUA_JI_UI.ScrollToPlace(personal_scroll_rank, myZoneRankNo);

    /// <summary>Ranks the guilds.</summary>
    public void btn_guild_click(SceneObject? btn) =>
        Guilds.Ask(Bands(HuntRanking.Guilds), MyHttpUtil.getHuntingGuildRankData, getGuildRankSucc);

    public void getGuildRankSucc(JsonElement reply)
    {
        if (reply.Has("myRankNo"))
            my_rank_txt.Text = RankPage.PlaceIn(reply, whose: "我的联盟排名");
        Guilds.Fill(
            reply.List<HuntingGuildData>("rank"),
            (row, _, guild) =>
            {
                row.SetCallBack(onHuntingGuildRankItemClick);
                row.Init(guild);
            }
        );
    }

    /// <summary>Ranks the player's group of ten.</summary>
    public void btn_team_click(SceneObject? btn = null) =>
        Group.Ask(
            Bands(HuntRanking.WithinGroup),
            (hear, fail) =>
                MyHttpUtil.getRank(hear, GroupBoard(ClacUtil.CurrentPowerSeason()), PlayersOfGroup, fail),
            getTeamRankSucc
        );

    public void getTeamRankSucc(JsonElement reply)
    {
        my_rank_txt.Text = RankPage.PlaceIn(reply);
        Group.Fill(Ranked.Players(reply), (row, index, player) => row.init(index, player));
    }

    /// <param name="powerSeason">The season of the power ranking whose power each row also tells; 0 = none.</param>
    private string GroupBoard(int powerSeason) =>
        $"group_hunting_rank_{Registry.Account.HuntingContest.ContestId}_{group_id}_{powerSeason}";

    private static IEnumerable<GDESellRootData> Bands(int ranking) => HuntKind.Current?.Bands(ranking) ?? [];

    private void ForgetRankings()
    {
        Players.Forget();
        Guilds.Forget();
        Group.Forget();
    }
}
