/*
 * Follows a text from its markup to its place on the screen. Markup strips the tags and tracks the
 * look, the fonts supply pictures and widths, TextBlock breaks the lines, and Legibility adapts
 * colours to a dark ground. Each test is a table of cases, most of which pin down one rule, so a
 * changed rule shows up as one failing row.
 */
namespace Engine.Tests;

public class TextTests : InterfaceTest
{
    // what the player reads, and the look of the last character: c = coloured, i = italic, u = underlined, l = link
    [Theory]
    [InlineData("[FF7308]火[-]炉", "火炉", "")]
    [InlineData("[FF7308][名]", "[名]", "c")]
    [InlineData("[FF7308]a[00FF0080]b[-]c", "abc", "c")]
    [InlineData("[i]a[i]b", "ab", "")]
    [InlineData("[i]ab", "ab", "i")]
    [InlineData("[u]a[/u][url=42]b", "ab", "l")]
    [InlineData("[u]x", "x", "u")]
    [InlineData("[12345] [", "[12345] [", "")]
    [InlineData("[-]a", "a", "")]
    [InlineData("[u][key=w][key=tab] [key=?]", "WTab [key=?]", "u")]
    [InlineData("[\u2060FF7308]a[\u2060-]", "[FF7308]a[-]", "")]
    public void Markup_changes_the_look_and_other_brackets_stay(string text, string read, string look)
    {
        // A colour needs six or eight digits, so [12345] stays as text. A word joiner after the
        // bracket keeps a tag from working, and is itself dropped from what is read.
        Assert.Equal(read, Markup.Plain(text));
        var markup = new Markup(text);
        // The look belongs to the position reached, so the text must be read to its end. Colours
        // nest: in the third case [-] ends only the green, and c has the orange of the first tag
        // again. A second [i] switches italics off.
        while (markup.Next(out _)) { }
        var last = markup.Look;
        Assert.Equal(
            look,
            (last.Colour != null ? "c" : "")
                + (last.Italic ? "i" : "")
                + (last.Underlined ? "u" : "")
                + (last.Link != null ? "l" : "")
        );
    }

    [Theory]
    [InlineData("珺玥喆堃昇祎旻璟龍", true)]
    [InlineData("김민준", true)]
    [InlineData("䶮𫖮ーơ", true)]
    [InlineData("😀ก", false)]
    public void Every_character_that_a_player_types_is_drawn(string text, bool isKnown)
    {
        // Goes by runes, because characters such as 😀 and 𫖮 take two chars each, and half of a
        // pair has no picture.
        foreach (var rune in text.EnumerateRunes())
        foreach (var face in Enum.GetValues<Face>())
        {
            var font = World.Fonts[face];
            var picture = font.Draw(rune.Value, size: 30, outlineWidth: 1);
            // The second value must be true in both kinds of case: a character that the font lacks
            // still has to leave visible ink. A picture without coverage gives null, which fails
            // as well.
            Assert.Equal((isKnown, true), (font.Has(rune.Value), picture.Coverage?.Any(c => c > 200)));
            Assert.InRange(font.Advance(rune.Value), 0.5f, 1.01f);
        }
    }

    // A Chinese character is 10 units wide, and a letter about 5.5. / marks the breaks
    [Theory]
    [InlineData("一二三四五六七", 40, "一二三四/五六七")]
    [InlineData("一二三四。五", 40, "一二三/四。五")]
    [InlineData("一二\n三", 40, "一二/三")]
    [InlineData("一\n、二", 40, "一、二")]
    [InlineData("一二三【四五】六七八", 40, "一二三/【四五】/六七八")]
    [InlineData("一二三[abc]四五", 40, "一二三/[abc]四/五")]
    [InlineData("一二三“【四五六", 50, "一二三/“【四五六")]
    [InlineData("一二三abcd", 45, "一二三/abcd")]
    [InlineData("一二+19.76%", 47, "一二/+19.76%")]
    [InlineData("一二三1/12", 47, "一二三/1/12")]
    [InlineData("abcdefghijklm", 40, "abcdefg/hijklm")]
    [InlineData("一二三四五六七", 60, "一二三四/五六七")]
    [InlineData("一二三四\n五", 40, "一二三四/五")]
    [InlineData("一二三", 10, "一/二/三")]
    [InlineData("一二三四五六七", 60, "一二三四/五六七", Align.Middle)]
    [InlineData("一\n二三四五六", 40, "一/二三四/五六", Align.Middle)]
    [InlineData("一二三四五六七，八九十一二", 120, "一二三四五六七，/八九十一二", Align.Middle)]
    public void Long_lines_break_between_characters_but_not_before_a_full_stop_or_inside_a_word(
        string text,
        float width,
        string lines,
        Align align = Align.Left
    )
    {
        var block = new TextBlock();
        // Seven characters at width 60 break as 4 and 3, not 6 and 1, because rows are evened out.
        // At width 40 the fourth character fits, but moves down when a full stop follows, as that
        // may not begin a row.
        block.Set(World.Fonts, text, new(Face.Bold, Size: 10), align, width);
        // GroupBy keeps the order in which the rows first appear, so joining them gives the
        // reading order. The cast to char suffices because each character in these cases fits into
        // one.
        var rows = block
            .Characters.GroupBy(c => c.Y)
            .Select(row => string.Concat(row.Select(c => (char)c.Character)));
        Assert.Equal(lines, string.Join('/', rows));
        Assert.True(block.Size.X < width + 0.1f);
    }

    [Theory]
    [InlineData("FF082B", true)]
    [InlineData("4767FF", true)]
    [InlineData("00FF0080", true)]
    [InlineData("FFB35C", false)]
    [InlineData("4A3245", false)]
    public void Pure_colours_are_lightened_for_a_dark_ground_but_soft_and_dark_ones_are_not(
        string text,
        bool lightened
    )
    {
        var colour = Colour.Parse(text);
        var drawn = Legibility.OnDark(colour);
        // Compares the sums of the channels. The margin of 0.01 keeps rounding from passing as
        // lightening.
        Assert.Equal(lightened, drawn.R + drawn.G + drawn.B > colour.R + colour.G + colour.B + 0.01f);
        Assert.Equal(colour.A, drawn.A, 0.001f);
    }
}
