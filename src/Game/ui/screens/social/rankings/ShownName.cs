using System.Globalization;

namespace EmberWilds;

/// <summary>
/// What a ranking adds to a player's name: a red colour, which may glow, and the titles that the player shows.
/// </summary>
/// <param name="Titles">The player's titles, with markup; "" without any.</param>
public readonly record struct ShownName(bool IsRed, bool Glows, string Titles)
{
    /// <summary>The marks that tell the server, and other players' games, how a name looks.</summary>
    public const string NoMark = "0",
        RedMark = "1",
        GlowingMark = "2";
    private static readonly Colour Red = Colour.FromBytes(255, 55, 55);

    /// <summary>
    /// Reads how a name looks. Unknown marks and numbers are left out, since other players may have sent anything.
    /// </summary>
    public static ShownName Read(string? flag)
    {
        string[] parts = (flag ?? "").Split(',');
        string titles = string.Concat(parts.Skip(1).Select(Title));
        return new(
            IsRed: parts[0] is RedMark or GlowingMark,
            Glows: parts[0] == GlowingMark,
            titles.Length == 0 ? "" : $"[i]{titles}[i]"
        );
    }

    public void Show(Label name, AttachedTween glow, Colour usual)
    {
        glow.Rewind();
        name.Tint = IsRed ? Red : usual;
        if (Glows)
            glow.PlayForward();
    }

    public void Show(Label name, AttachedTween glow, Label titles)
    {
        Show(name, glow, Colour.White);
        titles.Text = Titles;
    }

    public void Explain()
    {
        if (IsRed)
            Announce.Toast("该玩家已激活排行榜橙色外观，名称显示为红色");
    }

    /// <summary>
    /// Returns a player's name as a label shows it, with any markup in it as plain text. A player without a name gets
    /// <paramref name="otherwise"/>.
    /// </summary>
    public static string Of(string? name, string otherwise) =>
        PlayerName.IsMissing(name) ? LangUtil.getStr(otherwise) : Markup.Quoted(name);

    private static string Title(string number) =>
        int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int n)
        && Registry.Player.Titles.allTitleList.ElementAtOrDefault(n - 1)?.Record is { } title
            ? $"{Util.getColorByRarity(title.rariry)}{LangUtil.getStr(title.name)}[-]  "
            : "";
}
