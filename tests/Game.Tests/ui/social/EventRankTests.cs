/*
 * Checks the rows of the event rankings, both as the server fills them and as a test fills them.
 * The constructor opens the "event_ranks" layout and waits for the first answer. After that a test
 * calls init on a row with a record from Ranked and reads the row's texts and buttons, or clicks
 * its like button and compares the purse. Likes left are counted separately for the power ranking
 * and the newcomers' event, in the global Registry.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class EventRankTests : IDisposable
{
    private readonly Session _session = new(Account.Late);
    private readonly EventRankGallery _rows;

    public EventRankTests()
    {
        _session.World.Interface.Open("event_ranks");
        _rows = _session.World.Interface.Root.AllBelow<EventRankGallery>().Single();
        // A player_id in the first row shows that the server's answer has arrived. Without this
        // wait it could overwrite the row that a test has just filled.
        _session.RunUntil(() => _rows.players[0].player_id != "");
        _session.Run(1);
    }

    public void Dispose() => _session.Dispose();

    [Fact]
    public void The_rows_of_all_event_rankings_have_no_flaws() =>
        Assert.Empty(Inspection.Of(_session, _session.World.Interface.Layouts.Find("event_ranks")!));

    [Theory]
    [InlineData(EventRankType.Power, 0, "战力: 12.3万", "旅人")]
    [InlineData(EventRankType.Holiday, 0, "糖果: 123456", "旅人（12区）")]
    [InlineData(EventRankType.Fun, FunContestKind.Searching, "搜索数:123456+", "旅人")]
    public void The_text_of_a_row_depends_on_its_ranking(int type, int subType, string value, string name)
    {
        var row = _rows.players[0];
        // The same value of 123456 is shortened to 12.3万 for power but written out for the other
        // two rankings, and only the holiday ranking adds the zone, which it takes from the like
        // field "12".
        row.init(placeFromZero: 0, Ranked(id: "7", "旅人"), type, subType);
        Assert.Equal((value, name), (row.lv_txt.Text, row.name_txt.Text));
        // Filling the same row again for another ranking must leave no zone behind in the name.
        row.init(placeFromZero: 0, Ranked(id: "7", "旅人"), EventRankType.VendingMachine);
        Assert.Equal("旅人", row.name_txt.Text);
    }

    [Fact]
    public void Another_player_without_a_name_cannot_be_viewed()
    {
        var row = _rows.players[0];
        // The row carries the player's own id, so it reads "me" even without a name and can still
        // be viewed; the stranger below, also nameless, cannot.
        row.init(placeFromZero: 10, Ranked(Registry.UserId, PlayerName.None), EventRankType.Power);
        Assert.Equal(("我", true), (row.name_txt.Text, row.viewBtn.Object.Active));
        Assert.False(row.likeBtn.Object.Active || row.like_num_txt.Object.Active);
        row.init(placeFromZero: 0, Ranked(id: "7", name: ""), EventRankType.Power);
        Assert.Equal(("神秘组织", false), (row.name_txt.Text, row.viewBtn.Object.Active));
    }

    [Fact]
    public void Three_likes_a_day_are_paid_and_then_no_player_can_be_liked()
    {
        int coins = Purse.Held(Currency.Coins);
        const int thanks = 100;
        Registry.Account.PowerLikesLeft = 3;
        for (int liked = 0; liked < 3; liked++)
        {
            _rows.players[0].init(placeFromZero: 0, Ranked(id: "7", "旅人"), EventRankType.Power);
            _rows.players[0].clickLikeBtn();
            // The second click comes before the answer to the first and must not pay again: three
            // rounds bring 3 * 100 coins, not 600, and use up three likes.
            _rows.players[0].clickLikeBtn();
            _session.Run(1);
        }
        Assert.Equal((coins + 3 * thanks, 0), (Purse.Held(Currency.Coins), Registry.Account.PowerLikesLeft));
        _rows.players[0].init(placeFromZero: 0, Ranked(id: "7", "旅人"), EventRankType.Power);
        Assert.False(_rows.players[0].likeBtn.Object.Active);

        var newcomers = Registry.Player.NewServerEvent!;
        newcomers.LikesLeft = 1;
        _rows.newcomers[0].init(placeFromZero: 0, Ranked(id: "7", "旅人"));
        _rows.newcomers[0].clickLikeBtn();
        _session.Run(1);
        // Reading the event's state again must not give the spent like back; the total is now 4 *
        // 100 coins.
        newcomers.initDay7StatusInfo();
        Assert.Equal((coins + 4 * thanks, 0), (Purse.Held(Currency.Coins), newcomers.LikesLeft));
    }

    [Fact]
    public void The_server_is_asked_only_once_for_a_guild_members_profile()
    {
        const string Key = "UI_HuntingGuildMemberItem[0]/viewBtn";
        _session.ScrollTo(Key);
        _session.Tap(Key);
        _session.RunUntil(() => Registry.ShelterWindows.ShelterCard.Active);
        _session.Back();
        // From here on the server refuses the profile, so the card can open only from the answer
        // kept after the first tap. It must also be open at once, as the session does not run in
        // between.
        _session.Server.Refuse("game.getOtherPlayerData");
        _session.Tap(Key);
        Assert.True(Registry.ShelterWindows.ShelterCard.Active);
    }

    private static RankDataForOnePlayer Ranked(string id, string name) =>
        new()
        {
            userid = id,
            displayName = name,
            rankValue = 123456,
            rankNum = 1,
            // The number of likes; in a ranking of several zones, the player's zone
            like = "12",
            playerStep = "2",
        };
}
