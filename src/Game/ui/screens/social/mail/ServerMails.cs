/*
 * Turns the server's JSON into mails, each checked by itself. Read passes every row to ReadOne,
 * which converts it, checks its bounds and adds the rewards from RewardsOf. A failed check or a
 * conversion error gives null with a warning in the log, and Read skips that row.
 */
using System.Text.Json;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>Reads the mails that the server sends. A mail that is damaged, or that brings goods of a newer version of the game, is left out, and the others are still shown.</summary>
public static class ServerMails
{
    public static List<MailInfoData> Read(JsonElement news)
    {
        var mails = new List<MailInfoData>();
        // A reply that isn't an array gives an empty list, not an error.
        if (news.ValueKind != JsonValueKind.Array)
            return mails;
        foreach (var row in news.EnumerateArray())
            if (ReadOne(row) is { } mail)
                mails.Add(mail);
        return mails;
    }

    private static MailInfoData? ReadOne(JsonElement row)
    {
        try
        {
            var mail = row.As<MailInfoData>();
            // The pattern also fails for a null mail, title or content. Negative ids are refused
            // because Mailbox takes them for the game's own mails, which it pays without asking
            // the server.
            if (
                mail is
                {
                    id: >= 0,
                    title.Length: <= MailBounds.LongestTitle,
                    content.Length: <= MailBounds.LongestText
                }
            )
            {
                mail.rewardList.AddRange(RewardsOf(row));
                // Other code compares with the empty string; a null would pass for a redelivered
                // purchase, and its rewards wouldn't be paid.
                mail.RedeliveredPurchase ??= "";
                return mail;
            }
        }
        catch (Exception damage) when (damage is JsonException or FormatException or OverflowException) { }
        Log.Warn("a mail of the server is damaged");
        return null;
    }

    private static IEnumerable<CollectObj> RewardsOf(JsonElement row)
    {
        // A mail without this property is valid and simply brings nothing.
        if (!row.Has("rewards"))
            return [];
        var rewards = row.GetProperty("rewards").As<RewardOfMail[]>();
        // One bad reward rejects the whole mail: with two good ones and a third whose count is 0
        // or whose name is unknown, the exception reaches ReadOne and no part is kept.
        return
            rewards.Length <= MailBounds.MostRewards
            && rewards.All(reward =>
                reward is { count: > 0 } && ClacUtil.FindItemBaseData(reward.name ?? "") != null
            )
            ? rewards.Select(reward => new CollectObj(reward.name, reward.count))
            : throw new FormatException("unknown rewards");
    }

    private sealed record RewardOfMail(string name, int count);
}
