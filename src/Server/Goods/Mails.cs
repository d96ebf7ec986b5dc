/*
 * Serves the mails written in the settings, while the store holds only which of them each player
 * has claimed. List and Waiting read those claims to flag or count mails, and Claim adds one.
 * Waiting also lets friends, gifts, guild bosses, supplies and events add their notices to the
 * same reply.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Wire;

namespace EmberWilds.Server.Goods;

internal static class Mails
{
    public static Reply List(Call call)
    {
        var claimed = Claimed(call);
        return new()
        {
            ["news"] = call.Settings.Mails.Select(mail => new
            {
                id = mail.Id,
                title = mail.Title,
                content = mail.Content,
                claimed = claimed.Contains(mail.Id),
                reOrder = "",
                url = mail.Url,
                url_title = mail.UrlTitle,
                rank_type = 0,
                rank_sub_type = 0,
                rank_id = 0,
                rewards = GiftsOf(mail.Rewards),
            }),
        };
    }

    public static Reply Claim(Call call)
    {
        long id = call.Number("mailId", least: 0, long.MaxValue);
        // Checked before the insert, so an id that is missing in the settings leaves no row.
        if (call.Settings.Mails.All(mail => mail.Id != id))
            throw new Refusal(RefusalCode.NotAccepted);
        int claimed = call.Store.Run(
            $"INSERT INTO claimed_mails(player, mail) VALUES({call.Player}, {id}) ON CONFLICT(player, mail) DO NOTHING"
        );
        return claimed == 1 ? Reply.Ok() : throw new Refusal(RefusalCode.NotAccepted); // the game hands out the rewards of each claim that succeeds, so a second claim has to fail
    }

    public static Reply Waiting(Call call)
    {
        var claimed = Claimed(call);
        // With five mails in the settings and two of them claimed, "mail" is the string "3".
        var reply = new Reply
        {
            ["mail"] = $"{call.Settings.Mails.Count(mail => !claimed.Contains(mail.Id))}",
        };
        Social.Friends.Tell(call, reply);
        Gifts.Tell(call, reply);
        Guilds.Bosses.Tell(call, reply);
        Events.Supplies.Tell(call, reply);
        Events.EventRounds.Tell(call, reply);
        return reply;
    }

    /// <summary>
    /// Claims of mails that have left the settings may be among these; they change nothing, since
    /// callers only look up current mails.
    /// </summary>
    private static HashSet<long> Claimed(Call call) =>
        [
            .. call.Store.Rows(
                $"SELECT mail FROM claimed_mails WHERE player = {call.Player}",
                row => row.GetInt64(0)
            ),
        ];

    public static IEnumerable<object> GiftsOf(Reward[] rewards) =>
        rewards.Select(reward => new { name = reward.Name, count = reward.Count });
}
