using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;

namespace EmberWilds.Server.Social;

/// <summary>Notes who has visited a player, and who has taken a copy of his hero along to a fight.</summary>
internal static class Visits
{
    public const string Visit = "visit",
        Invitation = "invitation";

    /// <summary>
    /// Stands after the name of a visitor who has liked the player in a ranking; the ranking's title follows.
    /// </summary>
    public const string LikedInRanking = "@@like";
    private const string ShelterLiked = "###like";
    private const int MostWaiting = 50,
        MostOfOnePlayer = 3,
        LongestTitle = 32;

    public static Reply Note(Call call, string kind)
    {
        string like = kind == Visit ? LikeIn(call["displayName"]) : "";
        Note(call, call.Id("userid"), kind, like);
        return Reply.Ok();
    }

    public static void Note(Actor actor, long target, string kind, string like = "")
    {
        if (!actor.Store.Any($"SELECT 1 FROM players WHERE id = {target}"))
            return;
        actor.Store.Lock($"visits to {target}");
        var waiting = actor.Store.Rows(
            $"SELECT player FROM visits WHERE target = {target}",
            row => row.GetInt64(0)
        );
        if (waiting.Count >= MostWaiting || waiting.Count(sender => sender == actor.Player) >= MostOfOnePlayer)
            return;
        long id = actor.Store.NextNumber("visit");
        string name = actor.PlayerName + like;
        actor.Store.Run(
            $"INSERT INTO visits(id, target, kind, player, name) VALUES({id}, {target}, {kind}, {actor.Player}, {name})"
        );
    }

    private static string LikeIn(string signature)
    {
        if (signature.Split(LikedInRanking, 2) is not [_, var shownTitle])
            return signature.EndsWith(ShelterLiked, StringComparison.Ordinal) ? ShelterLiked : "";
        string title = Markup.WithoutColours(shownTitle);
        // The game keeps a player's visitors in one text, with these signs between them.
        bool isTitle = title.Length <= LongestTitle && Markup.IsFreeOf(title) && !title.Any(",|#@".Contains);
        return isTitle ? LikedInRanking + title : throw Refusal.OutOfRange("displayName");
    }

    public static void AddNewVisitors(Call call, Reply reply)
    {
        var all = call.Store.Rows(
            $"DELETE FROM visits WHERE target = {call.Player} RETURNING id, kind, player, name",
            row =>
                (
                    Id: row.GetInt64(0),
                    Kind: row.GetString(1),
                    Row: new { userid = $"{row.GetInt64(2)}", displayName = row.GetString(3) }
                )
        );
        if (all.Count == 0)
            return;
        all.Sort((one, other) => one.Id.CompareTo(other.Id));
        reply["visitors"] = all.Where(v => v.Kind == Visit).Select(v => v.Row);
        reply["invitees"] = all.Where(v => v.Kind == Invitation).Select(v => v.Row);
    }
}
