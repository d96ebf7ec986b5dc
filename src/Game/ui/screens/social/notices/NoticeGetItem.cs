using System.Globalization;

namespace EmberWilds;

/// <summary>A notice about something that a player got or did.</summary>
public sealed class NoticeGetItem
{
    public const string PlayerLink = "playerId";
    public const string ItemLink = "itemId";

    private const string Nothing = Noted.None;
    private const int LongestName = 64,
        LongestText = 200;

    /// <summary>The kind of the notice, a <see cref="NoticeKind"/>; 0 when it can't be read.</summary>
    public readonly int type;

    public readonly string player_id,
        player_name;
    public readonly string ps_str;

    /// <summary>The item that the player has got; null when the notice is about a deed.</summary>
    public readonly CollectObj? item;

    /// <exception cref="FormatException">The notice is damaged, or names something that this version of the game doesn't know.</exception>
    public NoticeGetItem(string notice)
    {
        if (
            notice.Split('|') is not [var kind, var id, var name, var key, var record, var text, ..]
            || name.Length > LongestName
            || text.Length > LongestText
        )
            throw new FormatException("a notice is damaged");
        int.TryParse(kind, CultureInfo.InvariantCulture, out type);
        (player_id, player_name, ps_str) = (id, name, text);
        if (key != Nothing)
            item =
                OtherPlayersItem.Rebuild(key, [record])
                ?? throw new FormatException("a notice tells of an unknown item");
        if (type == NoticeKind.ItemGained && item == null)
            throw new FormatException("a notice of an item names none");
    }

    /// <summary>
    /// Returns the text of the notice. The name and the words come from the other player's game, so markup in them is
    /// shown as plain text, except colours in the words.
    /// </summary>
    public string GetDesc()
    {
        string player =
            $"[FFE936]恭喜玩家[-][url={PlayerLink}][2CFF04][u]{Markup.Quoted(player_name)}[/u][-][/url]";
        return type switch
        {
            NoticeKind.ItemGained => $"{player}[FFE936]{Words}[-][url={ItemLink}]{NameOf(item!)}[/url]",
            NoticeKind.DifficultyCleared => player + Cleared(),
            NoticeKind.Feat => $"{player}[FFE936]{Words}[-]",
            _ => "",
        };
    }

    private string Words => MailText.ColoursOnly(ps_str);

    private static string NameOf(CollectObj item)
    {
        int rarity = item.Record.rarity;
        string super = item.Record.type == ItemKind.Pet && rarity == Rarity.Pink ? "超级" : "";
        return $"{Util.getColorByRarity(rarity)}【[u]{super}{item.Record.name}[/u]】[-]";
    }

    private string Cleared()
    {
        const int Last = Consts.LastDifficulty;
        if (!int.TryParse(ps_str, CultureInfo.InvariantCulture, out int cleared) || cleared is < 1 or > Last)
            return "";
        string next = cleared < Last ? "[FFE936]，解锁[-]" + Named(cleared + 1) : "";
        return "[FFE936]通关[-]" + Named(cleared) + next;
    }

    private static string Named(int difficulty) =>
        $"{Util.getColorStrByDifficult(difficulty)}{Consts.DifficultyNames[difficulty - 1]}难度[-]";
}
