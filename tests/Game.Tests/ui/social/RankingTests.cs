using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class RankingTests
{
    private const string LongestName = "末班乘客末班乘客末班乘客末班乘客";
    private const string SheltersTab = "uiRankTabBtn1",
        NearbyTab = "uiRankTabBtn4";

    private static Session AtRankings(int? level = null)
    {
        var session = new Session(new SessionSetup { Account = Account.Mid, Level = level });
        session.Talk(System_Name_All.rank);
        session.Run(Session.GlanceSeconds);
        return session;
    }

    [Theory]
    [InlineData(RankType.ShelterLevel, 31, 0, "避难所等级: 31")]
    [InlineData(RankType.Rescue, 3725, 0, "营救用时: 1:02:05")]
    [InlineData(RankType.WorldBoss, 0, 0, "伤害: 万")]
    [InlineData(RankType.PowerInAllZones, 123456, 0, "战力: 12.3万")]
    [InlineData(RankType.ChaptersInAllZones, 3, 12, "难度3（噩梦）-12章")]
    public void A_value_is_told_in_the_words_of_its_ranking(int type, int value, int chapter, string text) =>
        Assert.Equal(text, RankedValue.Text(type, value, chapter));

    [Fact]
    public void Names_in_a_ranking_show_markup_as_plain_text_and_a_damaged_entry_loses_only_its_row()
    {
        using var session = AtRankings();
        session.Tap(SheltersTab);
        session.Run(1);
        string longest = Row(id: "3", LongestName, flag: "2,5,12");
        string[] rows =
        [
            Row(id: "1", "[FF0000]红[-]"),
            Row(id: "2", "x", like: "many"),
            Row(id: "2", "x", step: "999"),
            Row(id: "2", new string('长', 5000)),
            "7",
            longest,
            Row(id: "4", "NULL", flag: "1,0,99999999999,x"),
        ];
        Registry.Hud.getRankSucc(Reply($"[{string.Join(',', rows)}]"));

        var shown = Registry.Hud.uiRankItemJsList;
        Assert.Equal(
            ["[FF0000]红[-]的避难所", LongestName + "的避难所", "神秘组织的避难所"],
            shown.Select(row => Markup.Plain(row.name_txt.Text))
        );
        Assert.Equal([true, true, false], shown.Select(row => row.viewBtn.Object.Active));
        // Names may contain markup, which the inspection reports as "raw"
        Assert.DoesNotContain(Inspection.Of(session, Registry.Hud.RankingWindow), flaw => flaw.Rule != "raw");
    }

    [Fact]
    public void Each_of_the_three_best_players_has_a_line_of_his_own_even_if_the_names_are_long()
    {
        using var session = new Session(Account.Mid);
        Registry.RewardWindows.openJiXian();
        session.Run(1);
        Registry.RewardWindows.getJiXianRankSucc(
            Reply($"[{Row(id: "1", LongestName)},{Row(id: "2", "WWWWWWWWWWWWWWWW")},{Row(id: "3", "老赵")}]")
        );
        Assert.False(Registry.RewardWindows.ji_xian_rank_txt.IsCutShort);
        Assert.EndsWith("\n季军玩家: 老赵", Registry.RewardWindows.ji_xian_rank_txt.Text);
    }

    [Fact]
    public void The_names_of_winners_show_markup_as_plain_text()
    {
        using var session = new Session(Account.Mid);
        string line = Podium.WinnersText(Reply($"[{Row(id: "1", "[FF0000]红")},{Row(id: "2", "NULL")}]"));
        Assert.Equal("冠军: [FF0000]红  亚军: 神秘组织", Markup.Plain(line));
    }

    /// <summary>Each player's own game tells the server what he wears, so any of it may be wrong.</summary>
    [Theory]
    [InlineData("\"99999999999\"", "\"\"")]
    [InlineData("null", "null")]
    [InlineData("\"x\"", "\"||||||\"")]
    public void A_player_with_damaged_gear_is_still_shown_in_the_ranking(string skin, string gear)
    {
        using var session = AtRankings();
        string strange = $$"""{{Row(id: "1", "甲")[..^1]}},"player_skin":{{skin}},"equip_list":{{gear}}}""";
        Registry.Hud.getRankSucc(Reply($"[{strange},{Row(id: "2", "乙")}]"));
        Assert.Equal(["甲", "乙"], Registry.Hud.uiRankVornName.Take(2).Select(name => name.Text));
        Assert.Equal(
            [true, true, false, false, false],
            Registry.Hud.uiRankVornArr.Select(place => place.Active)
        );
    }

    [Fact]
    public void Other_players_soon_see_a_new_rank_even_if_the_first_report_of_it_failed()
    {
        using var session = new Session(Account.Mid);
        session.Server.Refuse("user.savePlayerData");
        session.Player.OwnRank.stepUpNow();
        session.Run(2);
        session.Server.Resume();
        session.Run(Consts.SecondsUntilProfileIsSent + 5);

        var board = session.AwaitReply(tell =>
            MyHttpUtil.getRank(tell, $"power_rank_{ClacUtil.CurrentPowerSeason()}", places: 100)
        );
        var own = Ranked.Players(board).Single(player => player.userid == Registry.UserId);
        Assert.Equal($"{session.Player.OwnRank.Number}", own.playerStep);
    }

    [Fact]
    public void A_late_answer_for_one_ranking_does_not_fill_another()
    {
        using var session = AtRankings();
        session.Server.HoldBack("user.getRank");
        Registry.Hud.uiRankTabBtn1Click();
        session.Run(1);
        Registry.Hud.uiRankTabBtn4Click();
        session.Run(1);
        var nearby = Registry.Hud.uiRankItemJsList.Select(row => row.player_id).ToList();
        session.Server.Resume();
        session.Run(1);
        Assert.NotEmpty(nearby);
        Assert.Equal(nearby, Registry.Hud.uiRankItemJsList.Select(row => row.player_id));
        Assert.All(Registry.Hud.uiRankItemJsList, row => Assert.Equal(RankType.ClosestInLevel, row.rankType));
    }

    [Fact]
    public void A_ranking_without_an_answer_can_be_asked_for_again()
    {
        using var session = AtRankings();
        session.Server.Refuse("user.getRank");
        session.Tap(SheltersTab);
        session.Run(1);
        Assert.Empty(Registry.Hud.uiRankItemJsList);
        session.Server.Resume();
        session.Tap("again");
        session.RunUntil(() => Registry.Hud.uiRankItemJsList.Count > 10);
        Assert.False(session.IsShown("again"));
    }

    [Fact]
    public void A_like_is_paid_once_and_a_lost_one_can_be_given_again()
    {
        using var session = AtRankings();
        var account = Registry.Account;
        int coins = Purse.Held(Currency.Coins),
            likes = account.HallLikesLeft;
        session.Server.LoseAnswers("user.like");
        session.Tap("uiRankVornLikeBtnArr[1]");
        session.Run(1);
        Assert.Equal("通信失败，请确保网络通畅", Registry.Hud.ErrorText.Text);
        Assert.Equal((coins, likes), (Purse.Held(Currency.Coins), account.HallLikesLeft));
        session.Server.Resume();

        session.Server.HoldBack("user.like");
        Registry.Hud.uiRankVornLikeBtnClick(placeFromZero: 1);
        Registry.Hud.uiRankVornLikeBtnClick(placeFromZero: 1);
        session.Run(1);
        Registry.Hud.rankCloseBtnClick();
        session.Run(1);
        Registry.Hud.openRank();
        session.Run(1);
        Registry.Hud.uiRankVornLikeBtnClick(placeFromZero: 1);
        session.Server.Resume();
        session.Run(1);
        const int thanksForLike = 100;
        Assert.Equal((coins + thanksForLike, likes - 1), (Purse.Held(Currency.Coins), account.HallLikesLeft));
        Assert.False(Registry.Hud.uiRankVornLikeAlertPointArr[1].Active);

        // The second player has got his like already, so his button always refuses.
        foreach (int left in (int[])[1, 0, 1])
        {
            account.HallLikesLeft = left;
            session.Run(1);
            Assert.Equal((left == 0, true), (Refuses(0), Refuses(1)));
        }

        static bool Refuses(int place) => Registry.Hud.uiRankVornLikeBtnArr[place].Get<Button>().Refuses;
    }

    [Fact]
    public void After_the_last_like_of_the_day_no_player_can_be_liked_any_more()
    {
        using var session = AtRankings();
        Registry.Account.ShelterLikesLeft = 1;
        session.Tap(SheltersTab);
        session.Run(1);
        session.Tap("UI_RankItem[2]/likeBtn");
        session.Run(1);
        Assert.Equal(0, Registry.Account.ShelterLikesLeft);
        Assert.DoesNotContain(Registry.Hud.uiRankItemJsList, row => row.likeBtn.Object.Active);
    }

    [Fact]
    public void Visiting_another_players_shelter_uses_up_one_visit()
    {
        using var session = AtRankings();
        session.Tap(NearbyTab);
        session.Run(1);
        int left = Registry.Hud.curTypeRankVisitCount;
        string host = Registry.Hud.uiRankItemJsList[0].player_id;
        session.Tap("UI_RankItem[0]/visitBtn");
        session.RunUntil(() => Registry.IsVisiting && Entrance.HasArrived, mostSeconds: 20);
        // The visits that are left, and the players who were visited; -1 stands for nobody
        Assert.Equal([$"{left - 1}", $"-1#{host}"], SaveUtil.loadDailyVisitNum(RankType.ClosestInLevel)!);
    }

    [Theory]
    [InlineData(System_Name_All.game_2048)]
    [InlineData(System_Name_All.game_clear_three)]
    public void An_arcade_game_takes_moves_again_when_its_ranking_is_closed(System_Name_All machine)
    {
        using var session = new Session(Ways.ArcadeVisitor);
        Ways.ToGameRoom.Take(session);
        session.Talk(machine);
        session.Run(2);
        session.Tap("rank_btn");
        session.RunUntil(() => Registry.Hud.uiNormalRankItemJsList.Count > 0);
        Assert.False(TakesMoves());
        session.Back();
        session.Run(1);
        Assert.True(TakesMoves());

        bool TakesMoves() =>
            machine == System_Name_All.game_2048
                ? Registry.NumberGameWindow!.canMove
                : Registry.JewelGameWindow!.canMove;
    }

    [Fact]
    public void A_player_who_was_first_yesterday_gets_the_title_once()
    {
        using var session = new Session(Account.Mid);
        var first = Reply("[]", ""","lastMyRankNo":1""");
        Assert.Equal("上次排名：1", LastPlace.Read(RankType.LimitChallenge, first));
        Assert.False(session.Player.Titles.Win(TitleKind.BestInLimitChallenge));
        Assert.Equal("", LastPlace.Read(RankType.Rescue, first));
        Assert.Equal(1, Registry.Account.LastRescueRankingPlace);
        LastPlace.Read(RankType.Rescue, Reply("[]"));
        Assert.Equal(0, Registry.Account.LastRescueRankingPlace);
    }

    [Fact]
    public void Yesterdays_place_in_the_ranking_of_the_world_boss_is_rewarded_at_home()
    {
        using var session = new Session(Account.Mid);
        Registry.Account.WorldBossDamageInTenThousands = 9_000;
        MyHttpUtil.updateWorldBossDamage();
        session.Run(1);
        session.Restart(away: TimeSpan.FromDays(1));

        session.Talk(System_Name_All.world_boss_rank);
        session.Run(1);
        Assert.True(Registry.Hud.rewardBtnForBossDamageNewIcon.ActiveInHierarchy);
        Assert.Equal("获得新称号[勇者]！", Registry.Hud.ToastText.Text);
        int coins = Purse.Held(Currency.Coins);
        session.Tap("rewardBtnForBossDamage");
        session.Tap("normalRewardClaimBtn");
        Assert.Equal(3 * RankMilestone.CoinsFor(rank: 1), Purse.Held(Currency.Coins) - coins); // the coins come in three piles
        Assert.False(Registry.Hud.rewardBtnForBossDamageNewIcon.Active);
    }

    [Theory]
    // Each of the first three places has a reward of its own
    [InlineData(2, 9, "第2名")]
    [InlineData(4, 10, "第4名 ~ 第10名")]
    public void The_text_of_a_ranking_reward_names_the_places_that_get_it(int first, int last, string text) =>
        Assert.Equal(text, UI_Day7_Rank_Reward_Item.Places(first, last));

    [Fact]
    public void The_list_of_ranking_rewards_shows_items_and_titles()
    {
        using var session = new Session(Account.Mid);
        session.World.Interface.Open("reward_bands");
        session.Run(1);
        var window = session.World.Interface.Layouts.Find("reward_bands")!;
        Assert.Empty(Inspection.Of(session, window));
        session.Tap("UI_Day7_Rank_Reward_Item[0]/item_rairty_arr[0]");
        Assert.Equal("绝版称号: 废土冠军", Registry.Hud.ToastText.Text);
    }

    private static JsonElement Reply(string rows, string more = "") =>
        JsonDocument.Parse($$"""{"myRankNo":false,"rank":{{rows}}{{more}}}""").RootElement;

    /// <param name="flag">A mark (2 for a glowing name), followed by the numbers of the worn titles.</param>
    private static string Row(
        string id,
        string name,
        string like = "3",
        string step = "2",
        string flag = "0"
    ) =>
        JsonSerializer.Serialize(
            new
            {
                userid = id,
                displayName = name,
                rankNum = 1,
                rankValue = 30,
                like,
                playerStep = step,
                nameFlag = flag,
            }
        );
}
