/*
 * Checks where layout attributes put widgets and how large they become. Windows are built from
 * XML, by the inherited Build or, for the picture test, in a world with a content folder of its
 * own; the child is then found by id, element name or type and measured. Positions count from the
 * middle of the parent, x to the right and y upwards, so a distance from an edge has to be
 * converted. Some changes need Test.Frame before the new layout is read, while others, such as the
 * width of a label's new text, must show at once.
 */
using System.Xml.Linq;

namespace Engine.Tests;

public class LayoutTests : InterfaceTest
{
    // a parent of 200 x 100 with its middle at 0 0; the child is 20 x 10 where its size isn't given by two edges
    [Theory]
    [InlineData("size='20 10'", 0, 0, 20, 10)]
    [InlineData("size='20 10' at='30 -5'", 30, -5, 20, 10)]
    [InlineData("size='20 10' left='4' top='6'", -86, 39, 20, 10)]
    [InlineData("size='20 10' right='4' bottom='6'", 86, -39, 20, 10)]
    [InlineData("height='10' left='20' right='40'", -10, 0, 140, 10)]
    [InlineData("fill='10 20 30 40'", -10, 10, 160, 40)] // left, top, right and bottom
    [InlineData("fill='yes'", 0, 0, 200, 100)]
    [InlineData("size='20 10' corner='top-right' shift='-3 2'", 97, 52, 20, 10)]
    [InlineData("size='20 10' scale='2' left='0'", -80, 0, 20, 10)]
    public void A_widget_stands_where_its_attributes_in_the_layout_put_it(
        string words,
        float x,
        float y,
        float width,
        float height
    )
    {
        // An edge distance is converted with half the sizes: left='4' gives -100 + 4 + 20 / 2 =
        // -86, and top='6' gives 50 - 6 - 10 / 2 = 39. With corner, the child's middle sits on the
        // corner itself, so just the shift is added: 100 - 3 and 50 + 2.
        var child = Build($"<Window size='200 100'><Panel id='child' {words}/></Window>").Child("child")!;
        Assert.Equal(new Vector2(x, y), child.LocalPosition);
        // Size leaves the scale out: with scale='2' the child still reports 20 x 10, though its
        // place is reckoned with the doubled width, -100 + 2 * 20 / 2 = -80.
        Assert.Equal(new Vector2(width, height), child.Get<Widget>().Size);
    }

    [Fact]
    public void A_row_closes_the_gap_of_a_hidden_child_and_the_child_that_fills_gets_the_rest()
    {
        var window = Build(
            """
            <Window size="300 60" pad="10">
              <Row gap="5"><Panel id="a" size="50 20"/><Panel id="b" size="30 20"/><Panel id="c" fill="yes"/></Row>
            </Window>
            """
        );
        // The pad leaves the row 280 x 40, from -140 to 140. The fixed children and two gaps take
        // 50 + 5 + 30 + 5 = 90, so c gets 190.
        var row = window.Child("Row")!;
        // The middles of the children, which are 50, 30 and 190 wide, with gaps of 5
        Assert.Equal([-115, -70, 45], row.Children.Select(c => c.LocalPosition.X));
        Assert.Equal(new Vector2(190, 40), row.Child("c")!.Get<Widget>().Size);
        row.Child("a")!.Active = false;
        Test.Frame();
        // The hidden child stays in Children, hence the Skip. Now b starts at -140, and c takes
        // 280 - 30 - 5 = 245 from -105 on, which puts its middle at 17.5.
        Assert.Equal([-125, 17.5f], row.Children.Skip(1).Select(c => c.LocalPosition.X));
    }

    [Fact]
    public void A_copy_of_a_template_is_as_large_as_its_layout_says()
    {
        var window = Build(
            "<Window size='300 200'><Panel id='room' size='90 80'/><Panel id='pattern' template='yes' size='40 30'><Panel size='20 10' left='0'/></Panel></Window>"
        );
        // The template is found under the window's child "templates", not where the layout wrote
        // it. The copy goes into a larger room to show that it doesn't take its size from the new
        // parent.
        var copy = window.Child("templates")!.Child("pattern")!.Clone(window.Child("room"));
        Assert.Equal(new Vector2(40, 30), copy.Get<Widget>().Size);
        Assert.Equal(new Vector2(-10, 0), copy.Children[0].LocalPosition);
    }

    [Theory]
    [InlineData("", 30, 30)]
    [InlineData("skip='no'", -30, 0)]
    public void A_grid_gives_hidden_children_no_cell_unless_it_is_told_to(string words, float x, float y)
    {
        var grid = Build(
                $"<Window size='90 90'><Grid columns='3' cell='30 30' fill='yes' {words}><Panel/><Panel/><Panel/><Panel/></Grid></Window>"
            )
            .Child("Grid")!;
        // Three cells fill a row, so the fourth child opens the second one: x = -45 + 15 and y =
        // 45 - 30 - 15.
        Assert.Equal(new Vector2(-30, 0), grid.Children[3].LocalPosition);
        grid.Children[0].Active = false;
        // Reposition deals out the cells without a frame. The fourth child moves up to the third
        // cell, at 30 30, unless skip='no' keeps the hidden child's cell.
        grid.Get<Grid>().Reposition();
        Assert.Equal(new Vector2(x, y), grid.Children[3].LocalPosition);
    }

    // in a parent of 200 x 200; the text is 200 long, and each line is 30 high
    [Theory]
    [InlineData("width='100' lines='0' top='10'", -50, 30, 50, 90)]
    [InlineData("width='100' lines='0' bottom='10'", -50, -90, 50, -30)]
    [InlineData("width='100' lines='0'", -50, -30, 50, 30)]
    [InlineData("left='10'", -90, -15, 110, 15)]
    [InlineData("right='10' align='left'", -110, -15, 90, 15)]
    public void A_label_keeps_its_edge_when_code_changes_its_text(
        string words,
        float left,
        float bottom,
        float right,
        float top
    )
    {
        var label = Build($"<Window size='200 200'><Label font='Bold 20' {words}/></Window>")
            .AllBelow<Label>()
            .Single();
        // Ten characters need 200 units, so a width of 100 breaks them into two lines, 60 high.
        // With top='10' the upper edge stays at 100 - 10 = 90 and the text reaches down to 30.
        label.Text = new('火', 10);
        var area = label.Area.Through(label.Object.ToWorld);
        Assert.Equal([new(left, bottom), new(right, top)], new[] { area.Low, area.High }, new Near(by: 0.1f));
    }

    [Theory]
    [InlineData("<Label font='Bold 20' lines='0' left='0' right='0' top='0'/>")]
    [InlineData("<Label font='Bold 20' lines='0' fill='yes'/>")]
    [InlineData("<Column><Label font='Bold 20' lines='0'/></Column>")]
    public void A_long_text_in_a_scroll_view_is_shown_from_its_start(string content)
    {
        var window = Build($"<Window size='100 100'><Scroll fill='yes'>{content}</Scroll></Window>");
        var label = window.AllBelow<Label>().Single();
        label.Text = new('火', 50);
        Test.Frame();
        // The upper edge of the text must meet that of the view, 100 / 2 = 50, or the first lines
        // would be out of sight.
        Assert.Equal(50, label.Object.Position.Y + label.TextSize.Y / 2, 0.1f);
        const float Lines = 10,
            LineHeight = 30,
            View = 100;
        Assert.Equal(Lines * LineHeight - View, window.Child("Scroll")!.Get<ScrollView>().MostOffset, 0.1f);
    }

    /// <summary>A line holds five characters and is 30 high.</summary>
    [Theory]
    [InlineData(5, 100, false)]
    [InlineData(15, 3 * 30 + 50, false)]
    [InlineData(16, 3 * 30 + 50, true)]
    public void A_question_grows_with_its_text_up_to_three_lines(int letters, float height, bool isCut)
    {
        var window = Build(
            """
            <Window size="120 100">
              <Label id="text" font="Bold 20" lines="3" fill="10 10 10 40" grows="yes"/><Panel id="ok" size="40 20" bottom="0"/>
            </Window>
            """
        );
        var label = window.Child("text")!.Get<Label>();
        // The longer text first stretches the window to 140, so the case with 5 letters also
        // proves that it shrinks again: back to the 100 of the layout, not to 30 + 50 = 80.
        label.Text = new('炉', 12);
        label.Text = new('火', letters);
        Assert.Equal((height, isCut), (window.Get<Widget>().Height, label.IsCutShort));
        Assert.Equal(10 - height / 2, window.Child("ok")!.Position.Y);
    }

    [Fact]
    public void A_label_knows_the_width_of_a_new_text_at_once_and_keeps_its_aligned_edge()
    {
        var label = Build(
                "<Window size='300 60'><Label id='name' font='Bold 20' align='left' left='10' text='炉火'/></Window>"
            )
            .Child("name")!
            .Get<Label>();
        Assert.Equal(2 * 20, label.Width, 0.1f);
        // The colour marks in brackets are not drawn and must not count, which leaves four
        // characters of 20.
        label.Text = "[FF7308]炉火[-]很暖";
        Assert.Equal(4 * 20, label.Width, 0.1f);
        Assert.Equal(-300 / 2 + 10, label.Object.LocalPosition.X + label.Area.Low.X, 0.1f);
    }

    /// <summary>The picture is 40 x 20 units of 2.4 texels, and its pivot lies 4 units beside its middle.</summary>
    [Theory]
    [InlineData("", -24, -10)]
    [InlineData("pivot='art'", -24, -10)]
    [InlineData("pivot='art' size='80 40'", -48, -20)]
    public void A_picture_has_its_pivot_where_the_layout_puts_it(string words, float left, float bottom)
    {
        string folder = Directory.CreateTempSubdirectory("pivot-").FullName;
        // At 2.4 texels a unit the pivot is 57.6 / 2.4 = 24 units from the left edge and 24 / 2.4
        // = 10 from the lower one. The box is measured from the pivot, so it starts at -24 -10,
        // and twice as far out at 80 x 40.
        PicturePack.Write(
            Path.Combine(folder, PicturePack.FileName),
            [
                (
                    new Picture("lamp", 96, 48, new(57.6f, 24)),
                    new Pixels(96, 48, Pivot: default, new uint[96 * 48]).Pack().Bytes
                ),
            ]
        );
        // The world is disposed before the folder is deleted, so the pack isn't removed while in
        // use.
        using (var test = new TestWorld(content: folder))
        {
            var layout = XElement.Parse($"<Window><Sprite art='lamp' at='0 0' {words}/></Window>");
            var image = test.World.Interface.Layouts.Build(layout, "test.xml").Children[0].Get<Image>();
            var box = image.BoxOf(image.Picture!);
            Assert.Equal((left, bottom), (MathF.Round(box.Low.X, 3), MathF.Round(box.Low.Y, 3)));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Windows_keep_their_size_in_the_middle_and_screen_edges_follow_the_screen()
    {
        var corner = Build("<Window fill='yes'><Panel id='key' size='40 40' right='20' top='10'/></Window>")
            .Child("key")!;
        World.Camera.Screen = new(2400, 1080); // 1.8 pixels a unit, 1333.3 units wide
        Test.Frame();
        Assert.Equal(1333.33f / 2 - 20 - 40 / 2, corner.Position.X, 0.1f);
        // These pixels count from the top left: the low corner is 60 units from the right edge,
        // 2400 - 108 = 2292, and 10 units from the top, 18.
        Assert.Equal(
            new Vector2(2400 - (20 + 40) * 1.8f, 10 * 1.8f),
            World.Interface.PixelsOf(corner.Get<Widget>()).Low,
            new Near(by: 0.1f)
        );
    }

    [Fact]
    public void A_width_that_code_has_set_stays_when_the_screen_changes()
    {
        var band = Build("<Window fill='yes'><Panel id='band' size='200 38'/></Window>")
            .Child("band")!
            .Get<Widget>();
        // Code sets just the width; the height must still be the layout's 38 afterwards.
        band.Width = 310;
        World.Camera.Screen = new(1280, 720);
        Test.Frame();
        Assert.Equal(new Vector2(310, 38), band.Size);
    }

    private sealed class Near(float by) : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < by;

        /// <summary>
        /// Vectors that count as equal must share a hash code, and a constant is the simple way to
        /// ensure that when near ones count as equal.
        /// </summary>
        public int GetHashCode(Vector2 v) => 0;
    }
}
