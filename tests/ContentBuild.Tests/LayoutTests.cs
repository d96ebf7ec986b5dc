/*
 * Tests how a window's XML is resolved into plain widgets: styles, ramps, parts, ids and key caps
 * are worked out, and faults are reported with their line. The constructor writes a small kit, a
 * theme and some parts. Resolve wraps a snippet into a window, runs InterfaceStep and returns the
 * built XML, and ResolveIndex returns the index that the same step writes. xUnit makes a new
 * instance of the class for each case, so a test may overwrite the shared files without harming
 * another.
 */
using System.Xml.Linq;
using ContentBuild.Interface;

namespace ContentBuild.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly TestContent _content = new();

    /// <summary>
    /// A part with a size, such as Slot, becomes a Panel around its content. A part without one,
    /// such as Key, is replaced by the widget in it.
    /// </summary>
    public LayoutTests()
    {
        _content.Write(
            "art/kit.svg",
            """
            <!DOCTYPE svg [<!ENTITY c1 "#ff0000">]>
            <svg xmlns="http://www.w3.org/2000/svg"><defs><g id="btn" data-slice="40 40 10"><path d="M0 0H40V40H0Z" fill="&c1;"/></g></defs></svg>
            """
        );
        _content.Write(
            "ui/theme.xml",
            """
            <Theme>
              <Colour name="accent" value="FFB35C"/><Ramp name="green" c1="00ff00"/>
              <Style name="Button" art="btn" font="Black 17" height="48"/><Style name="Claim" like="Button" ramp="green" height="60"/>
            </Theme>
            """
        );
        _content.Write(
            "ui/parts.xml",
            """
            <Parts>
              <Part name="Slot" size="60 60" text="-"><Sprite id="{}_icon_arr"/><Label id="{}_name_arr" text="{text}"/></Part>
              <Part name="Key" text="" note=""><Button style="Claim" text="{text}"/></Part>
              <Part name="Ask" size="9 9" prefix="ask"><Label id="{}Txt"/><Button id="{}_ok" caption="plain"/></Part>
              <Part name="Face" size="9 9" id=""><Sprite id="{id}"/></Part>
              <Part name="KeyCap" text=""><Label text="{text}"/></Part>
            </Parts>
            """
        );
    }

    public void Dispose() => _content.Dispose();

    /// <summary>
    /// Builds a window named test around the content and returns its root. The step is run directly
    /// and not through Build.Run, so it can't be skipped, and a test may call this several times
    /// with different content.
    /// </summary>
    private XElement Resolve(string content)
    {
        _content.Write(
            "ui/test/test.xml",
            $"<Window id='main' owner='Owner' prefix='core'>\n{content}\n</Window>"
        );
        new InterfaceStep().Run(_content.Build);
        return XElement.Load(_content.Build.BuiltPath("ui/test.xml"));
    }

    [Fact]
    public void A_widget_inherits_from_its_style_and_its_own_attributes_win()
    {
        var key = Resolve("<Button style='Claim' font='Bold 12' colour='accent' text='x'/>")
            .Element("Button")!;
        // Claim takes art from Button and replaces its height 48 by 60. The ramp green turns c1
        // into 00ff00 in the picture's name, the element's own font wins, and "accent" becomes its
        // value from the theme.
        Assert.Equivalent(
            new
            {
                art = "kit#btn|c1:00ff00",
                font = "Bold 12",
                height = "60",
                colour = "FFB35C",
            },
            new
            {
                art = key.Attribute("art")!.Value,
                font = key.Attribute("font")!.Value,
                height = key.Attribute("height")!.Value,
                colour = key.Attribute("colour")!.Value,
            }
        );
        // A size of its own keeps out the height of the style; otherwise the button would have two
        // heights, 20 and 60.
        Assert.Null(Resolve("<Button style='Claim' size='30 20'/>").Element("Button")!.Attribute("height"));
    }

    [Fact]
    public void Copies_of_a_part_have_their_own_values_and_fill_the_same_array()
    {
        // Two places separated by a comma make two copies, and the texts separated by a bar are
        // dealt out to them in order.
        var slots = Resolve("<Slot at='-10 0, 10 0' text='一|二'/>").Elements("Panel").ToList();
        Assert.Equal(["-10 0", "10 0"], slots.Select(s => s.Attribute("at")!.Value));
        // The empty braces stand for the window's prefix, core. Both copies keep the same id.
        Assert.Equal(
            ["core_name_arr 一", "core_name_arr 二"],
            slots
                .Select(s => s.Element("Label")!)
                .Select(l => $"{l.Attribute("id")!.Value} {l.Attribute("text")!.Value}")
        );
        Assert.Equal("60 60", slots[0].Attribute("size")!.Value);
        // Key has no Panel around it, so a common attribute like left goes to its Button.
        Assert.Equal("9", Resolve("<Key left='9'/>").Element("Button")!.Attribute("left")!.Value);
        // A line of the index names the window's file, its id, and the components that have fields for its widgets
        Assert.Equal(["test main Owner Other"], ResolveIndex("<Label id='Other:name'/>"));
    }

    /// <summary>
    /// In the second case, names finds an id with or without its prefix, gives two names where a
    /// comma stands, and removes the caption where nothing follows the equals sign. In the third,
    /// each use has its own prefix and names, so the first doesn't affect the second. In the last,
    /// the part declares id itself, so its Panel doesn't get the id as well.
    /// </summary>
    [Theory]
    [InlineData("<Ask id='rowPb'/>", "rowPb|askTxt|ask_ok|plain")]
    [InlineData("<Ask names='Txt=a ask_ok=b,c plain='/>", "a|b c")]
    [InlineData("<Ask prefix='p' names='plain=a'/>\n<Ask names='ok=b'/>", "pTxt|p_ok|a|askTxt|b|plain")]
    [InlineData("<Face id='face'/>", "face")]
    public void Ids_inside_a_part_can_be_renamed_where_the_part_is_used(string content, string ids)
    {
        // Descendants leaves out the window itself, so its id "main" isn't in the list. The words
        // come in document order.
        var words = Resolve(content)
            .Descendants()
            .Attributes()
            .Where(a => a.Name == "id" || a.Name == "caption");
        Assert.Equal(ids, string.Join('|', words.Select(a => a.Value)));
        Assert.Empty(_content.Build.Faults.Lines);
    }

    [Theory]
    [InlineData("<Part name='P' right=''><Label text='{right}'/></Part>", "declares \"right\"")]
    [InlineData("<Part name='P' id=''><Label id='{id}_name'/></Part>", "makes \"{id}_name\" of its id")]
    public void Parts_cannot_redefine_common_attributes(string part, string what)
    {
        _content.Write("ui/parts.xml", $"<Parts>{part}</Parts>");
        // The window is empty: the fault lies in the part's definition and must be found even if
        // no window uses the part.
        Resolve(content: "");
        Assert.Contains(what, Assert.Single(_content.Build.Faults.Lines));
    }

    [Theory]
    [InlineData("4 space", "4")] // the button has two keys: 4 and the space bar
    [InlineData("w", "[key=w]")] // the game replaces this by the letter that the key has on the player's keyboard
    public void A_button_shows_its_first_key_in_a_corner(string keys, string shown)
    {
        // The Label in the Button comes from the part KeyCap, and the value of showkey becomes its
        // corner.
        var cap = Resolve($"<Key key='{keys}' showkey='top-left'/>").Element("Button")!.Element("Label")!;
        Assert.Equal((shown, "top-left"), (cap.Attribute("text")!.Value, cap.Attribute("corner")!.Value));
    }

    [Fact]
    public void Elements_written_inside_a_used_part_are_put_into_its_widget()
    {
        // Key declares no place for inner elements, so the Tween must land in the Button that the
        // part turns into.
        var key = Resolve("<Key text='x'><Tween kind='scale' to='2'/></Key>").Element("Button")!;
        Assert.Equal("2", key.Element("Tween")?.Attribute("to")?.Value);
    }

    private string[] ResolveIndex(string content)
    {
        Resolve(content);
        return File.ReadAllLines(_content.Build.BuiltPath("ui/index.txt"));
    }

    [Theory]
    [InlineData("<Buton/>", "did you mean \"Button\"?")]
    [InlineData("<Button style='Clam'/>", "did you mean \"Claim\"?")]
    [InlineData("<Button art='btm'/>", "did you mean \"btn\"?")]
    [InlineData("<Button ramp='gren' art='btn'/>", "did you mean \"green\"?")]
    [InlineData("<Button heigth='4'/>", "did you mean \"height\"?")]
    [InlineData("<Button height='high'/>", "must be a number")]
    [InlineData("<Label align='centre'/>", "must be one of middle, left, right")]
    [InlineData("<Label font='Heavy 12'/>", "must be like Black 17")]
    [InlineData("<Label colour='acent'/>", "must be a colour")]
    [InlineData("<Key txt='x'/>", "did you mean \"text\"?")]
    [InlineData("<Label text='{titel}'/>", "nothing is given for {titel}")]
    [InlineData("<Label id='a'/>\n<Label id='a'/>", "id \"a\" is already used in line 2")]
    [InlineData("<Label id='a b'/>\n<Button caption='b'/>", "id \"b\" is already used in line 2")]
    [InlineData("<Ask names='plan=a'/>", "did you mean \"plain\"?")]
    [InlineData("<Button key='space mouse'/>", "must be some of")]
    [InlineData("<Panel veilid='a'/>", "needs a veil")]
    public void Faults_name_the_line_and_what_would_be_right(string content, string what)
    {
        Resolve(content);
        // One mistake must give one line, without further faults that follow from it.
        string line = Assert.Single(_content.Build.Faults.Lines);
        Assert.Contains($"test.xml({content.Count(c => c == '\n') + 2}): error", line);
        Assert.Contains(what, line);
    }
}
