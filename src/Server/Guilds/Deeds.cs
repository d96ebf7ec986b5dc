/*
 * Handles signing in, giving goods and fighting chapters, and shows a log of each. Each deed has a
 * method for the game's request, which limits the reported gain, and one for any Actor, which does
 * the work. The latter locks the guild, takes from the player's allowance for the day and ends in
 * Credit. Credit saves the guild, raises the member's contribution and writes the log line, and so
 * needs the lock to be held already.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Wire;

namespace EmberWilds.Server.Guilds;

/// <summary>What members do for their guild each day: they sign in, give goods, and fight in its chapters.</summary>
internal static class Deeds
{
    /// <summary>
    /// These words are stored as the kind of each log line. If one changed, the lines stored under
    /// the old word would no longer be shown or deleted.
    /// </summary>
    private const string Signing = "signing",
        Gift = "gift",
        ChapterFight = "chapter fight";
    /// <summary>
    /// WithCoins and WithGold are the numbers that the game sends, and they are also stored as the
    /// detail of a signing. LinesKept counts for each guild and kind of deed.
    /// </summary>
    private const int WithCoins = 1,
        WithGold = 2,
        LevelOfChapters = 2,
        LinesKept = 50;

    /// <summary>
    /// Coins and gold have separate allowances, so a member may sign in once with each on the same
    /// day.
    /// </summary>
    private static readonly Allowance CoinSignings = new("signing with coins", MostADay: 1),
        GoldSignings = new("signing with gold", MostADay: 1),
        Gifts = new(Gift, MostADay: 6),
        ChapterFights = new(ChapterFight, MostADay: 2);

    /// <summary>Every member's game must know these goods, since it shows them in the log.</summary>
    public static readonly string[] Goods =
    [
        "water1",
        "material2",
        "material15",
        "material17",
        "material7",
        "material11",
        "material1",
        "bullet3",
        "bullet4",
        "material3",
    ];

    public static Reply Sign(Call call)
    {
        bool withGold = call.Number("type", WithCoins, WithGold) == WithGold;
        var most = withGold ? Gain.OfGoldSigning : Gain.OfCoinSigning;
        // The game reports the gain itself; the kind of signing only sets the most it may report,
        // which is 300 experience and 150 contribution for gold.
        Sign(call, withGold, most.AsToldBy(call));
        return Reply.Ok();
    }

    public static void Sign(Actor member, bool withGold, Gain gain)
    {
        var guild = Guild.LockOwn(member);
        if (withGold)
            Refusal.Unless(GoldSignings.Take(member), GuildRefusal.SignedWithGold);
        else
            Refusal.Unless(CoinSignings.Take(member), GuildRefusal.SignedWithCoins);
        Credit(member, guild, Signing, $"{(withGold ? WithGold : WithCoins)}", gain);
    }

    public static Reply Give(Call call)
    {
        Give(call, call["goodkey"], Gain.OfGift.AsToldBy(call));
        return Reply.Ok();
    }

    public static void Give(Actor member, string goods, Gain gain)
    {
        // This check has to come first, because the text becomes part of an allowance's name and
        // of the log.
        if (!Goods.Contains(goods))
            throw Refusal.OutOfRange("goodkey");
        var guild = Guild.LockOwn(member);
        // Two limits apply: each of the goods once a day, and six gifts a day in all. A member can
        // therefore give six different goods, but not one of them twice.
        Refusal.Unless(new Allowance($"gift of {goods}", MostADay: 1).Take(member), GuildRefusal.GivenAlready);
        Refusal.Unless(Gifts.Take(member), GuildRefusal.UsedUp);
        Credit(member, guild, Gift, goods, gain);
    }

    public static Reply FightChapter(Call call)
    {
        FightChapter(call, Gain.OfChapterFight.AsToldBy(call));
        return Reply.Ok();
    }

    public static void FightChapter(Actor member, Gain gain)
    {
        var guild = Guild.LockOwn(member);
        // A guild reaches level 2 with 1000 experience.
        Refusal.Unless(guild.Level >= LevelOfChapters, GuildRefusal.NoRight);
        Refusal.Unless(ChapterFights.Take(member), GuildRefusal.UsedUp);
        // The higher count of fights is only in this copy until Credit saves it together with the
        // experience. The fourth fight of a guild completes its first chapter.
        Credit(member, guild with { ChapterFights = guild.ChapterFights + 1 }, ChapterFight, detail: "", gain);
    }

    /// <summary>
    /// Saves the whole record it is given, so a caller can pass on other changes with it, as
    /// FightChapter does.
    /// </summary>
    private static void Credit(Actor member, Guild guild, string kind, string detail, Gain gain)
    {
        var store = member.Store;
        (guild with { Exp = guild.Exp + gain.Exp }).Save(member);
        store.Run(
            $"UPDATE guild_members SET contribution = contribution + {gain.Contribution} WHERE player = {member.Player}"
        );

        FormattableString log = $"guild_deeds WHERE guild = {guild.Id} AND kind = {kind}";
        // The lock on the guild keeps two members from getting the same line number.
        long line = store.Number($"SELECT max(line) FROM {log}") + 1;
        store.Run(
            $"""
            INSERT INTO guild_deeds(guild, kind, line, player, detail, exp, contribution)
            VALUES({guild.Id}, {kind}, {line}, {member.Player}, {detail}, {gain.Exp}, {gain.Contribution})
            """
        );
        store.Run($"DELETE FROM {log} AND line <= {line - LinesKept}");
    }

    public static Reply SignLog(Call call) => Log(call, Signing, "type");

    public static Reply GiftLog(Call call) => Log(call, Gift, "goodkey");

    public static Reply ChapterLog(Call call) => Log(call, ChapterFight, nameOfDetail: null);

    /// <summary>
    /// Shows the newest line first, and refuses a player without a guild through Guild.Own. A null
    /// name leaves the detail out, as for chapter fights, whose detail is empty.
    /// </summary>
    private static Reply Log(Call call, string kind, string? nameOfDetail) =>
        new()
        {
            ["logs"] = call.Store.Rows(
                $"""
                SELECT p.id, p.name, d.exp, d.contribution, d.detail FROM guild_deeds d JOIN players p ON p.id = d.player
                WHERE d.guild = {Guild.Own(call).Id} AND d.kind = {kind} ORDER BY d.line DESC
                """,
                row =>
                {
                    var line = new Reply
                    {
                        ["userid"] = $"{row.GetInt64(0)}",
                        ["name"] = row.GetString(1),
                        ["exp"] = $"{row.GetInt64(2)}",
                        ["contribution"] = $"{row.GetInt64(3)}",
                    };
                    if (nameOfDetail != null)
                        line[nameOfDetail] = row.GetString(4);
                    return line;
                }
            ),
        };
}
