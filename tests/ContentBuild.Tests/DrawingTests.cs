/*
 * Tests the way from SVG drawings to packed pictures: how a request is turned into a picture's
 * name, how faults are reported, how a drawing becomes pixels, and how pictures and icons are
 * packed. Content makes a fresh folder for each test, which disposes it at the end. RequestPicture
 * returns a name, Bake takes such a name and returns pixels, and PictureStep writes the pack that
 * Pack opens. At reads a pixel relative to the pivot, so the tests can name places in the
 * coordinates of the SVG.
 */
using ContentBuild.Art;
using Engine;

namespace ContentBuild.Tests;

public class DrawingTests
{
    /// <summary>These filters replace &lt;!--INK--&gt; in each file.</summary>
    private const string Ink = """
        <svg xmlns="http://www.w3.org/2000/svg"><defs><filter id="bit" x="-25%" y="-25%" width="150%" height="150%"><feOffset dx="0" dy="0"/></filter></defs></svg>
        """;

    /// <summary>
    /// The entities skin and cloth are the colours that a request can replace. The panel has a
    /// plain colour value, so no request changes it. It also starts at -5 and is 90 wide, which is
    /// more than its data-slice box of 40 by 30, so that cutting has something to remove.
    /// </summary>
    private const string Toys = """
        <!DOCTYPE svg [<!ENTITY skin "#ff0000"><!ENTITY cloth "#00ff00">]>
        <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"><defs>
        <!--INK-->
        <g id="ball"><circle r="10" fill="&skin;"/></g>
        <g id="doll"><use xlink:href="#ball"/><rect width="20" height="30" fill="&cloth;"/></g>
        <g id="pair"><g filter="url(#bit)"><rect x="-20" y="-20" width="40" height="40" fill="#ff0000"/></g>
         <g transform="translate(100 0)"><g filter="url(#bit)"><rect x="-20" y="-20" width="40" height="40" fill="&cloth;"/></g></g></g>
        <g id="panel" data-slice="40 30 8 6"><rect x="-5" width="90" height="90" fill="#0000ff"/></g>
        <g id="wide"><rect x="-900" width="1000" height="10" fill="#0000ff"/></g>
        </defs></svg>
        """;

    /// <summary>
    /// The caller owns the result and must dispose it. The list of icons starts empty; a test that
    /// wants icons has to overwrite art/icons.xml before it runs a step.
    /// </summary>
    private static TestContent Content()
    {
        var content = new TestContent();
        content.Write("art/ink.svg", Ink);
        content.Write("art/toys.svg", Toys);
        content.Write("art/icons.xml", "<icons/>");
        return content;
    }

    [Theory]
    [InlineData("toys#ball", "toys#ball|skin:0000ff")] // the ball has no colour named cloth
    [InlineData("toys#doll", "toys#doll|cloth:112233,skin:0000ff")] // the doll contains the ball, whose colour is named skin
    [InlineData("toys#panel", "toys#panel")]
    public void A_picture_is_named_after_the_colours_that_it_shows(string art, string picture)
    {
        using var content = Content();
        // The value of skin is in capitals, and no drawing uses hat. The expected names are in
        // lower case, sorted by colour name, and leave out what the drawing doesn't show.
        var colours = new Dictionary<string, string>
        {
            ["skin"] = "0000FF",
            ["cloth"] = "112233",
            ["hat"] = "abcdef",
        };
        Assert.Equal(picture, content.Build.Drawings.RequestPicture(art, colours, file: "", line: 1));
        // Red is what skin is in the SVG anyway, so this request changes nothing and must get the
        // bare name. Otherwise the same picture would exist under two names.
        Assert.Equal(
            art,
            content.Build.Drawings.RequestPicture(
                art,
                new Dictionary<string, string> { ["skin"] = "ff0000" },
                file: "",
                line: 1
            )
        );
        Assert.Empty(content.Build.Faults.Lines);
    }

    [Theory]
    [InlineData("toys#bal", "toys.svg has no drawing \"bal\"; did you mean \"ball\"?")]
    [InlineData("toy#ball", "no drawings \"toy.svg\" in art; did you mean \"toys\"?")]
    [InlineData("ball", "\"ball\" must be file#drawing")]
    [InlineData("Res_Texture/item/x", "no icon \"Res_Texture/item/x\" in art/icons.xml")]
    public void A_missing_drawing_is_reported_where_it_is_asked_for(string art, string fault)
    {
        using var content = Content();
        // A missing drawing throws nothing. The file and line given here are those of the asking
        // place, and they must open the reported line.
        content.Build.Drawings.RequestPicture(art, colours: null, "some.xml", line: 12);
        Assert.Equal([$"some.xml(12): error : {fault}"], content.Build.Faults.Lines);
    }

    [Fact]
    public void A_fault_in_a_drawing_is_reported_with_its_line()
    {
        using var content = Content();
        content.Write(
            "art/bad.svg",
            """
            <svg xmlns="http://www.w3.org/2000/svg"><defs>
            <!--INK-->
            <g id="a" data-foot="12"><use href="#gone"/></g>
            <g id="a"/>
            </defs></svg>
            """
        );
        content.Write("art/worse.svg", "<svg>\n<g></svg>");
        content.Build.Drawings.RequestPicture("bad#a", colours: null, "some.xml", line: 1);
        content.Build.Drawings.RequestPicture("worse#a", colours: null, "some.xml", line: 2);
        Assert.Equal(
            [
                "bad.svg(3): error : data-foot=\"12\" must be 2 numbers",
                "bad.svg(4): error : two drawings are called \"a\"",
                "bad.svg(3): error : nothing in bad.svg is called \"gone\"",
            ],
            content.Build.Faults.Lines.Take(3).Select(l => l[(l.LastIndexOf('/') + 1)..])
        );
        // Only the place is checked, not the wording. Single also ensures that there are four
        // faults in all.
        Assert.Contains("worse.svg(2): error", Assert.Single(content.Build.Faults.Lines.Skip(3)));
    }

    [Fact]
    public void Drawings_are_trimmed_around_their_pivot_or_cut_to_their_box()
    {
        using var content = Content();
        // The circle has radius 10 and trimming leaves 2 pixels around it: its centre lies at 12,
        // and the picture is 24 wide and high.
        const int rim = 2,
            middle = 10 + rim;
        var ball = content.Build.Drawings.Bake("toys#ball|skin:0000ff");
        Assert.Equal((2 * middle, 2 * middle, new(middle, middle)), (ball.Width, ball.Height, ball.Pivot));
        // The requested 0000ff is pure blue, and blue is the second byte here, after the opacity.
        Assert.Equal(0xFFFF0000, At(ball, 0, 0));
        var panel = content.Build.Drawings.Bake("toys#panel");
        // The first two numbers of data-slice set the size, and the pivot is the box's corner at 0
        // 0.
        Assert.Equal((40, 30, default), (panel.Width, panel.Height, panel.Pivot));
        // Without data-slice nothing is cut off, even far from the pivot: the rect reaches from
        // -900 to 100, which gives 1004 with both rims.
        Assert.Equal(1000 + 2 * rim, content.Build.Drawings.Bake("toys#wide").Width);
    }

    /// <summary>Guards against a fault of the SVG library, which would draw the first group twice.</summary>
    [Fact]
    public void Two_filtered_groups_of_equal_size_stay_different()
    {
        using var content = Content();
        var pair = content.Build.Drawings.Bake("toys#pair");
        Assert.Equal((0xFF0000FF, 0xFF00FF00), (At(pair, 0, 0), At(pair, 100, 0)));
    }

    [Fact]
    public void An_icon_can_be_based_on_another_and_consist_of_several_drawings()
    {
        using var content = Content();
        // The range {08..10/2} counts in steps of 2 and keeps the leading zero. The colours in
        // braces are dealt out in the same order, so item/08 gets 112233 and item/10 gets 445566.
        content.Write(
            "art/icons.xml",
            """
            <icons>
              <ramp name="sea" skin="0000ff" cloth="00ffff"/>
              <icon name="item/{08..10/2}" art="toys#ball" colours="skin:{112233,445566}"/>
              <icon name="big" like="item/10" ramp="sea" colours="cloth:ffffff" size="60 40"><part art="doll" at="10 0" scale="-1 1"/></icon>
            </icons>
            """
        );
        Pack(content, out var pack);
        using (pack)
        {
            // The names come sorted, not in the order of the XML. Here big, which sets its own
            // size, has no half-sized copy.
            Assert.Equal(
                [
                    "Res_Texture/big",
                    "Res_Texture/item/08",
                    "Res_Texture/item/08_s",
                    "Res_Texture/item/10",
                    "Res_Texture/item/10_s",
                ],
                pack.Names
            );
            Assert.Equal(0xFF332211, At(pack.Read("Res_Texture/item/08"), 0, 0));
            const int icon = 144; // the copy "_s" is half as large
            Assert.Equal(icon / 2, pack.Find("Res_Texture/item/10_s")!.Width);
            var big = pack.Read("Res_Texture/big");
            Assert.Equal((60, 40), (big.Width, big.Height));
            // The doll's rect, 20 wide, is mirrored and moved by 10, so it covers -10 to 10 and
            // hides the ball at 5 5. There cloth is white, because colours beats the ramp. At 15
            // -5 only the ball shows, in the ramp's blue instead of the 445566 of item/10.
            Assert.Equal((0xFFFFFFFF, 0xFFFF0000), (At(big, 5, 5), At(big, 15, -5)));
        }
    }

    [Fact]
    public void A_build_step_that_is_skipped_still_gets_its_pictures_packed()
    {
        using var content = Content();
        // Run returns true if the step ran and false if it was skipped.
        Assert.True(content.Build.Run(new Asking(), again: false));
        // A new Build shares no memory with the first, so the picture can reach the pack only
        // through what the first run left in the output folder.
        var later = new Build(content.Build.Source, content.Output, gameAssembly: null);
        Assert.False(later.Run(new Asking(), again: false));
        later.Run(new PictureStep(), again: false);
        Assert.Empty(later.Faults.Lines);
        using var pack = PicturePack.Open(later.BuiltPath(PicturePack.FileName));
        Assert.Equal(["toys#ball"], pack.Names);
    }

    private sealed class Asking : IBuildStep
    {
        public string Name => "asking";

        /// <summary>
        /// The folder art doesn't change between the two runs, which is why the second can skip
        /// this step.
        /// </summary>
        public IEnumerable<string> Inputs(Build build) => ["art"];

        public void Run(Build build) =>
            build.Drawings.RequestPicture("toys#ball", colours: null, "some.xml", line: 1);
    }

    /// <summary>
    /// Runs the picture step even if it is up to date, and fails the test on any fault before
    /// opening the pack. The caller must dispose the pack, and does so before the content whose
    /// folder holds it.
    /// </summary>
    private static void Pack(TestContent content, out PicturePack pack)
    {
        content.Build.Run(new PictureStep(), again: true);
        Assert.Empty(content.Build.Faults.Lines);
        pack = PicturePack.Open(content.Build.BuiltPath(PicturePack.FileName));
    }

    /// <summary>The colour at this distance from the pivot: opacity, blue, green and red.</summary>
    private static uint At(Pixels pixels, int x, int y) =>
        pixels.Texels[((int)pixels.Pivot.Y + y) * pixels.Width + (int)pixels.Pivot.X + x];
}
