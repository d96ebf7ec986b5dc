/*
 * Builds the ways to the rankings, the lists of visitors and invitations, and the rankings of
 * single modes. InRankings puts StandInRankings before the talk that opens the window, and the
 * taps on tabs come after it. The visitor pages write their lists in the preparation, before any
 * step is walked.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// In "unanswered" the answers to user.getRank begin to get lost after the window has opened
    /// and before the tab is tapped. An entry in the list of visitors is either a bare name or a
    /// name, the LikeSign and the title of a ranking.
    /// </summary>
    private static Way[] Rankings =>
        [
            InRankings("hall"),
            InRankings("shelters", "uiRankTabBtn1"),
            InRankings("season", "uiRankTabBtn2"),
            InRankings("nearby", "uiRankTabBtn4"),
            InRankings("strength", "uiRankTabBtn5", "propDefBtn"),
            // the ranking above is by defence, this one by health and over all zones
            InRankings("everywhere", "uiRankTabBtn6", "propHpBtn"),
            InRankings(
                "unanswered",
                new Step(session => session.Server.LoseAnswers("user.getRank")),
                "uiRankTabBtn1"
            ),
            new("visitors", Step.Talk(System_Name_All.rank), "rankVisitLitBtn")
            {
                Account = Account.Mid,
                Needs = Having(_ =>
                    SaveUtil.saveNewVisitList([
                        "Issac",
                        $"末班车开走以后才来的那一位旅客啊{V_Gameing_UI_Root.LikeSign}避难所等级榜",
                    ])
                ),
            },
            new("visitors", Step.Talk(System_Name_All.rank), "rankVisitLitBtn")
            {
                Page = "nobody",
                Account = Account.Mid,
                Needs = Having(_ => SaveUtil.clearNewVisitList()),
            },
            new("visitors", Step.Call(() => Registry.Hud.openInviteListClick()))
            {
                // Opened by a direct call, while the other two pages of this layout tap their way
                // through the ranking. The seven names differ much in width, from a row of W to
                // four characters.
                Page = "invitations",
                Account = Account.Mid,
                Needs = Having(_ =>
                    SaveUtil.saveNewInviteList([
                        "WWWWWWWWWWWWWWWW",
                        "三班老赵",
                        "检票员苏珊",
                        "掌勺的乔",
                        "末排靠窗",
                        "冲床阿梅",
                        "盐剩半罐",
                    ])
                ),
            },
            new("mode_ranks", ToGameRoom, Step.Talk(System_Name_All.game_2048), "rank_btn")
            {
                Page = "2048",
                Account = ArcadeVisitor,
            },
            new("mode_ranks", OpenChapterList, "uiChapterRankBtn", "uiNormalRankTab2")
            {
                Page = "chapters",
                Account = Account.Mid,
            },
            new("mode_ranks", new Step(_ => Registry.Hud.OpenRanking(ModeBoard.OfWorldBoss)))
            {
                // The board is passed straight to OpenRanking, so this route needs neither a talk
                // nor a tap.
                Page = "world_boss",
                Account = Account.Mid,
            },
        ];

    /// <summary>
    /// With no further steps, as for "hall", the route ends on the tab that the talk opens.
    /// </summary>
    private static Way InRankings(string page, params Step[] steps) =>
        new("rankings", [StandInRankings, Step.Talk(System_Name_All.rank), .. steps])
        {
            Page = page,
            Account = Account.Mid,
        };
}
