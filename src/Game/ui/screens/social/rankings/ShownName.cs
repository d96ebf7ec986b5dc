using System.Globalization;

namespace EmberWilds;

/// <summary>What a ranking adds to a player's name: the red of a look, which may glow, and the titles that he shows.</summary>
/// <param name="Titles">With markup; "" without any.</param>
public readonly record struct ShownName(bool IsRed, bool Glows, string Titles)
{
    /// <summary>How the server keeps the look of a name.</summary>
    public const string NoMark = "0",
        RedMark = "1",
        GlowingMark = "2";
    private static readonly Colour Red = Colour.FromBytes(255, 55, 55);

    /// <summary>A mark and the numbers of titles, with commas; others may have sent anything.</summary>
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

    /// <summary>Colours the name, and lets it glow. The usual colour is for one that isn't red.</summary>
    public void Show(Label name, AttachedTween glow, Colour usual)
    {
        glow.Rewind();
        name.Tint = IsRed ? Red : usual;
        if (Glows)
            glow.PlayForward();
    }

    /// <summary>Colours the name, white if it isn't red, and writes his titles beside it.</summary>
    public void Show(Label name, AttachedTween glow, Label titles)
    {
        Show(name, glow, Colour.White);
        titles.Text = Titles;
    }

    /// <summary>A tap on a red name tells where its colour comes from.</summary>
    public void Explain()
    {
        if (IsRed)
            Announce.Toast("该玩家已激活排行榜橙色外观，名称显示为红色");
    }

    /// <summary>Texts of players are shown as they stand; who has no name gets <paramref name="otherwise"/>.</summary>
    public static string Of(string? name, string otherwise) =>
        PlayerName.IsMissing(name) ? LangUtil.getStr(otherwise) : Markup.Quoted(name);

    private static string Title(string number) =>
        int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int n)
        && Registry.Player.Titles.allTitleList.ElementAtOrDefault(n - 1)?.Record is { } title
            ? $"{Util.getColorByRarity(title.rariry)}{LangUtil.getStr(title.name)}[-]  "
            : "";
}
