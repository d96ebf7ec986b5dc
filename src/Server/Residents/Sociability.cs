using EmberWilds.Server.Accounts;
using EmberWilds.Server.Events;
using EmberWilds.Server.Guilds;
using EmberWilds.Server.Social;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>What residents (survivors whom the server plays) do that players notice.</summary>
internal static class Sociability
{
    private const long PresenceSeconds = 60 * 60;
    private const string ShelterBoard = "base_city_level",
        ShelterBoardTitle = "避难所等级榜";

    private static readonly string[] Feats =
    [
        "修好了避难所的热水管",
        "从矿洞里背回十一筐矿石",
        "一晚上关掉了三十七盏长明灯",
        "找到一罐没过期的黄桃",
        "守住了西墙，少了六块板",
        "把借来的扳手还了",
        "在停车场种活了第五棵豆子",
    ];

    public static void BeginDay(ResidentInZone one)
    {
        ShowUp(one);
        Friends.GiveToAll(one);
        Supplies.SignUp(one);
    }

    /// <summary>
    /// Notes that the resident was here, unless he leads a guild of players: the members can replace only a leader who
    /// has been away for days.
    /// </summary>
    private static void ShowUp(ResidentInZone one)
    {
        bool mindsPlayersGuild =
            Roster.GuildOf(one.Resident) == null
            && Guild.FindOwn(one) is { } guild
            && guild.Leader == one.Player;
        if (!mindsPlayersGuild)
            // NoteSeen writes only when the last time is ten minutes ago. With 0 it always writes
            Logins.NoteSeen(one, lastSeen: 0);
    }

    public static void AcceptFriends(Session store, List<ResidentInZone> all)
    {
        var byId = all.ToDictionary(one => one.Player);
        var requests = store.Rows(
            $"SELECT player, asked_by FROM friend_requests WHERE player IN ({byId.Keys})",
            row => (Asked: byId[row.GetInt64(0)], By: row.GetInt64(1))
        );
        foreach (var (asked, by) in requests)
            if (Friends.Accept(asked, by))
                Friends.GiveToAll(asked);
    }

    public static void GoOut(ResidentInZone one)
    {
        ShowUp(one);
        long player = one.Store.Number(
            $"""
            SELECT id FROM players WHERE zone = {one.Zone} AND {ResidentInZone.IsPerson} AND name <> ''
                AND seen BETWEEN {one.Now - PresenceSeconds} AND {one.Now}
            ORDER BY abs(level - {one.Level}), id LIMIT 1
            """
        );
        Action[] deeds =
        [
            () => Notices.Say(one, Notices.Feat, Notices.NoItem, record: Notices.NoItem, one.OneOf(Feats)),
            () => Friends.Ask(one, player),
            () => Visits.Note(one, player, Visits.Visit),
            () => LikeShelter(one, player),
            () => Visits.Note(one, player, Visits.Invitation),
        ];
        if (player != 0 && one.OneIn(2))
            one.OneOf(deeds)();
    }

    private static void LikeShelter(ResidentInZone one, long player)
    {
        Boards.Like(one, player, ShelterBoard);
        Visits.Note(one, player, Visits.Visit, Visits.LikedInRanking + ShelterBoardTitle);
    }
}
