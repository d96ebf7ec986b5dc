using Engine;

namespace EmberWilds;

/// <summary>What others see of a player beside his name: a red name, for some skins, and the titles that he has chosen.</summary>
/// <param name="Text">"0" plain, "1" red, "2" red and glowing; then the numbers of the titles, with commas.</param>
public readonly record struct NameFlag(string Text)
{
    private const string Red = "1",
        Glowing = "2";
    private static readonly Colour RedName = Colour.FromBytes(255, 55, 55);

    private string[] Parts => Text.Split(',');

    public bool IsRed => Parts[0] is Red or Glowing;

    public string Titles =>
        Parts.Length < 2 ? "" : "[i]" + string.Concat(Parts[1..].Select(number => TitleOf("title_" + number))) + "[i]";

    /// <param name="glow">Changes the name's colour to and fro.</param>
    public void Show(Label name, AttachedTween glow, Label titles)
    {
        glow.Restart();
        name.Tint = IsRed ? RedName : Colour.White;
        if (Parts[0] == Glowing)
            glow.PlayForward();
        titles.Text = Titles;
    }

    private static string TitleOf(string key) =>
        GdeRootUtil.getRootData<GDETitleRootData>(key) is { } title
            ? $"{Util.getColorByRarity(title.rariry)}{LangUtil.getStr(title.name)}[-]  "
            : "";
}
