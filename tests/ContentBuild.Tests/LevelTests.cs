/*
 * Tests how levels drawn as a grid of signs are built into scenes. Content writes the settings, a
 * drawing for each picture that the ground may need, and the level itself, then runs SceneStep.
 * The tests read the built XML or the reported faults. In the results x grows to the right and y
 * grows upwards from the lowest row, so the last line of a grid lies between y 0 and 1.
 */
using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Tests;

public sealed class LevelTests
{
    /// <summary>
    /// Builds one level, always as adventure_01. Faults are left for the caller, because some
    /// levels are meant to be refused, and the caller must dispose the result.
    /// </summary>
    private static TestContent Content(string level)
    {
        var content = new TestContent();
        content.Write("maps/themes.xml", "<themes><kits common=\"things\"/></themes>");
        content.Write(
            "maps/words.xml",
            "<words><map standing=\"\" lying=\"\" wall=\"\" zone=\"\" shot_stop=\"\" shot_stop_tag=\"\" scenery=\"a\" solid=\"a/b\"/></words>"
        );
        // The signs map characters of the grid to objects. The world works has only turf_l of its
        // own, so its other pictures are the common ones. The object edge writes down the width
        // and height that the builder worked out.
        content.Write(
            "maps/adventure.xml",
            """
            <adventure>
              <world name="yard"/><world name="works" own="turf_l"/><layers ground="earth" plank="board"/><dress plants="cap" walls="cap" ceilings="cap" waters="cap" buried="cap"/>
              <level><obj name="edge" at="{width} {height}"/><obj name="Scenery"><obj name="far"/></obj></level>
              <scenery><obj name="far"><com needs="changes" is="Vista" from="{from}" to="{to}"/></obj></scenery>
              <sign is="@"><obj name="start" at=".5 1"/></sign><sign is="E"><obj name="exit"/></sign><sign is="o"><obj name="bolt"/></sign><sign is="~"><obj name="water"/></sign>
            </adventure>
            """
        );
        // The number open holds one bit for each side, with the top as the lowest. For example, 5
        // is top and left and gives "ground_tl", while 0 gives plain "ground".
        string[] drawings =
        [
            "cap",
            "cave",
            "turf",
            "turf_l",
            "works_turf_l",
            "turf_r",
            "turf_lr",
            "slope_up",
            "slope_up_2",
            "slope_down",
            "slope_down_2",
            "plank",
            "plank_l",
            "plank_r",
            "ground_2",
            "ground_3",
            "ground_4",
            // One picture of the ground for each combination of open sides: top, bottom, left and right
            .. Enumerable
                .Range(0, 16)
                .Select(open =>
                    "ground"
                    + (open > 0 ? "_" : "")
                    + string.Concat("tblr".Where((_, i) => (open >> i & 1) == 1))
                ),
        ];
        content.Write(
            "art/adventure.svg",
            $"<svg xmlns=\"http://www.w3.org/2000/svg\"><defs>{string.Concat(drawings.Select(id => $"<g id=\"{id}\"><circle r=\"9\"/></g>"))}</defs></svg>"
        );
        content.Write("scenes/adventure_01.xml", level);
        content.Build.Run(new SceneStep(), again: true);
        return content;
    }

    [Fact]
    public void Ground_that_the_simple_and_the_difficult_track_share_is_built_only_once()
    {
        // / is a slope that fills one cell, and \\ a gentle slope that fills two
        using var content = Content(
            """
            <level name="adventure_01" world="yard">
            <grid>
            ....---
            .@./#\\.oE
            ##########
            ##########
            </grid>
            <difficult at="1 0">..
            ..</difficult>
            <difficult at="9 4">o</difficult>
            </level>
            """
        );
        Assert.Empty(content.Build.Faults.Lines);
        var level = XElement.Load(Path.Combine(content.Output, "scenes/adventure_01.xml")).Element("obj")!;
        // Describes a slope by its corners, and any other collider by its middle and size
        string Boxes(string? group) =>
            string.Join(
                " | ",
                (
                    group == null
                        ? level
                        : level.Elements("obj").Single(o => (string?)o.Attribute("name") == group)
                )
                    .Elements("obj")
                    .Where(o => (string?)o.Attribute("name") is "ground" or "bolt")
                    .Select(o =>
                        o.Element("com") is { } box
                            ? (string?)box.Attribute("Points")
                                ?? $"{box.Attribute("Offset")!.Value}: {box.Attribute("Size")!.Value}"
                            : $"bolt {o.Attribute("at")!.Value}"
                    )
            );
        // These stand outside both groups, as the tracks share them: the block, a slope over one
        // cell, a slope over two, the ledge and a bolt. The ledge is 0.3 thick with its middle at
        // 3.85, so its top is level with the top of its cells at 4.
        Assert.Equal(
            "4.5 2.5: 1 1 | 3 2, 4 2, 4 3 | 5 2, 7 2, 5 3 | 5.5 3.85: 3 0.3 | bolt 8 2",
            Boxes(group: null)
        );
        // The two full rows below are merged into one box, 10 wide and 2 high.
        Assert.Equal("5 1: 10 2", Boxes("AdventureSimple"));
        // The difficult track clears two columns from x 1 on, in both rows, which splits the box
        // into a part from 0 to 1 and a part from 3 to 10. Its additional bolt lies at y 4, one
        // row above the grid's four, and is accepted.
        Assert.Equal("0.5 1: 1 2 | 6.5 1: 7 2 | bolt 9 4", Boxes("AdventureDifficult"));
        // The first object is the edge. Its height is 15 although the grid has only four rows.
        Assert.Equal("10 15", (string?)level.Element("obj")!.Attribute("at"));
    }

    /// <summary>
    /// A row without a fault must pass without any message. Water is accepted in single cells but
    /// refused where two lie side by side. With two bolts, clearing one on the difficult track is
    /// refused although the other is still there.
    /// </summary>
    [Theory]
    [InlineData("@oE", "", null)]
    [InlineData("@oE$", "", "no sign '$'")]
    [InlineData("@o", "", "needs one exit")]
    [InlineData("@@oE", "", "needs one start")]
    [InlineData("@E", "", "needs a bolt")]
    [InlineData("@oE~~", "", "is 2 wide")]
    [InlineData("@E~o~", "", null)]
    [InlineData("@oE///", "", "two are the most")]
    [InlineData("@ooE", "<difficult at=\"1 0\">.</difficult>", "missing on the difficult track")]
    [InlineData("@oE", "<difficult at=\"9 0\">o</difficult>", "leaves the grid")]
    public void A_level_that_can_t_be_played_is_refused(string row, string changes, string? fault)
    {
        using var content = Content(
            $"<level name=\"adventure_01\" world=\"yard\"><grid>{row}</grid>{changes}</level>"
        );
        // A refused level may bring further faults, so only the expected one is looked for.
        if (fault == null)
            Assert.Empty(content.Build.Faults.Lines);
        else
            Assert.Contains(content.Build.Faults.Lines, line => line.Contains(fault));
    }

    [Fact]
    public void A_level_can_change_to_the_ground_and_the_view_of_another_world()
    {
        using var content = Content(
            """
            <level name="adventure_01" world="yard">
            <grid>
            .@..oE
            ######
            </grid>
            <stretch from="3" world="works"/>
            </level>
            """
        );
        Assert.Empty(content.Build.Faults.Lines);
        var level = XElement.Load(Path.Combine(content.Output, "scenes/adventure_01.xml"));
        string[] All(string name) =>
            [.. level.Descendants("com").Attributes(name).Select(static said => said.Value)];
        // There is one view for each stretch. The first goes from 0 to 3, and the second, which is
        // the last, has no end and so no attribute "to".
        Assert.Equal(["0", "3"], All("from"));
        Assert.Equal(["3"], All("to"));
        // The turf ends at the border of the worlds as if the ground ended there: turf_r closes
        // the first stretch and works_turf_l opens the second. Further on, works has no turf of
        // its own and uses the common one. At the edges of the grid the turf stays plain.
        Assert.Equal(
            ["adventure#turf; adventure#turf_r", "adventure#works_turf_l; adventure#turf"],
            All("Art").Where(static art => art.Contains("turf"))
        );
    }
}
