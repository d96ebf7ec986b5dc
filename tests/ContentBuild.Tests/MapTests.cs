/*
 * Compiles small XML maps with SceneStep and checks either the faults it reports, the files it
 * writes or the scene that the engine loads from them. Content supplies the drawings, the theme
 * and the words that a map refers to, runs the build once and hands the result to the test, which
 * must dispose of it. Map and Chapter are sound maps; many tests replace a piece of their text and
 * expect a different outcome. Fault texts quote line numbers of these maps, so adding or moving a
 * line in one of them changes the expected texts too.
 */
using System.Numerics;
using ContentBuild.Maps;
using Engine;

namespace ContentBuild.Tests;

public class MapTests
{
    /// <summary>Line 3 is the wall between the two rooms.</summary>
    private const string Map = """
        <map name="yard" theme="plain" size="6 4" base="floor">
          <put box="1 1"/>
          <wall brick="3 0, 3 4" door="2/1"/>
          <area id="0" box="0 0 6 4" land="1 2">
            <spawn name="rats" at="5 2, 4 3" kinds="rat big"/>
          </area>
          <mark post="2 3"/>
          <obj name="bell" at="4 1" zone="3 0 2 2"><com is="Lamp" Radius="3"/></obj>
        </map>
        """;

    /// <summary>
    /// A grey square of 512 by 512 drawing units. Its red of 0x80 = 128 lies between the limits of
    /// 40 and 200 by which the test of loose marks tells black and white apart from it.
    /// </summary>
    private const string PlainFloor = """<path d="M0 0h512v512h-512z" fill="#808080"/>""";

    /// <summary>
    /// Writes the whole source tree before it builds, because the map refers to the theme, the
    /// drawings and the words by name. It doesn't check for faults itself: tests that need a sound
    /// map must assert that Faults.Lines is empty. The caller owns the result and disposes of it.
    /// </summary>
    private static TestContent Content(string map, string name = "yard", string floor = PlainFloor)
    {
        var content = new TestContent();
        content.Write(
            "art/ground.svg",
            $"""<svg xmlns="http://www.w3.org/2000/svg"><defs><g id="tile">{floor}</g></defs></svg>"""
        );
        content.Write(
            "art/walls.svg",
            """<svg xmlns="http://www.w3.org/2000/svg"><defs><g id="brick"><path d="M0 -400h312v400h-312z" fill="#a06050"/></g></defs></svg>"""
        );
        // The attributes make the difference between these drawings: box shines because of
        // data-light, rock brings the drawing ring along as foam, and tower has neither, which
        // lets it serve as the thing that can't own a light.
        content.Write(
            "art/props.svg",
            """<svg xmlns="http://www.w3.org/2000/svg"><defs><g id="box" data-foot="100 60" data-light="fire 2 -10"><path d="M-50 -80h100v80h-100z" fill="#c09040"/></g><g id="rock" data-foot="60 30" data-foam="ring"><path d="M-30 -40h60v40h-60z" fill="#808080"/></g><g id="ring"><path d="M-40 0h80v10h-80z" fill="#ffffff"/></g><g id="tower" data-foot="200 30"><path d="M-100 -400h200v400h-200z" fill="#808080"/></g></defs></svg>"""
        );
        content.Write(
            "art/ink.svg",
            "<svg xmlns=\"http://www.w3.org/2000/svg\"><defs><filter id=\"big\"><feOffset/></filter></defs></svg>"
        );
        // "drifts" names a drawing, the distances between its copies (across and up), and their speed
        content.Write(
            "maps/themes.xml",
            """
            <themes><lights colours="fire:FFA040"/><kits common="props ground walls"/>
              <material name="floor" art="ground#tile" lip="404040"/><material name="void" art="ground#tile"/>
              <material name="brook" art="ground#tile" drifts="box 1.5 1 -.2 shines"/>
              <theme name="plain" air="ACA2CE DCD4EE FF9A4A 22" floors="" wall="brick 8D8496 4F7A7C"/>
            </themes>
            """
        );
        // Templates for the game objects that a word of a map turns into. In <spawn>, the places
        // are counted from 1 and the kinds are taken in step with them, so at="5 2, 4 3"
        // kinds="rat big" makes rat_1 at 5 2 and big_2 at 4 3.
        content.Write(
            "maps/words.xml",
            """
            <words>
              <map standing="Default" lying="Default" wall="Default" zone="Default" shot_stop="Default" shot_stop_tag="stops" scenery="things" solid="things/walls"/>
              <area><obj in="zones" name="area{id}" zone="{box}"><com is="EnterAreaSetNormal" music_key="{music}"/><obj name="relivePoint" at="{land}"/></obj></area>
              <exit reach=".25"><obj in="things" name="exit" at="{at}"><com is="V_Go_Next_Map" go_map_id="{to}"/></obj></exit>
              <boss><obj in="things" name="boss" zone="{box}"><com is="Map_Area_Boss_Service" boss_key="{record}"/></obj></boss>
              <spawn reach=".25"><obj in="zones/area{area}" name="{name}"><each place="at"><obj name="{kinds.i}_{i}" at="{place}"><com is="SpawnPoint"/></obj></each></obj></spawn>
              <gate options="skin"><obj in="things" name="gate" at="{at}" active="no"><door/></obj></gate>
              <mark><obj in="things" name="{what}" at="{at}"/></mark>
            </words>
            """
        );
        // The file gets the same name as the map inside it; a test that passes a map with another
        // name must pass that name too.
        content.Write($"scenes/{name}.xml", map);
        content.Build.Run(new SceneStep(), again: true);
        return content;
    }

    [Fact]
    public void Things_that_drift_in_a_pit_stay_on_its_visible_surface()
    {
        // The pit covers x from 1 to 4 and y from 1 to 3. What drifts in it comes from the
        // material brook, whose drifts value gives the box, the speed of -.2 and the shine.
        using var content = Content(
            """
            <map name="yard" theme="plain" size="6 4" base="floor">
              <pit brook="1 1 3 2" deep=".5"/>
              <area id="0" box="0 0 6 4" land="5 2"/>
            </map>
            """
        );
        Assert.Empty(content.Build.Faults.Lines);
        using var world = new World(new WorldSetup(content.Output));
        world.Scenes.Load("yard");
        var stream = world.Scenes.Find("yard")!.Child("things/box")!.Get<DriftingSheet>();

        // With y upwards, the visible surface reaches from y = 1 to 3 - 0.5 = 2.5. That makes its
        // height 1.5 and its middle 1.75, while x keeps the full width of 3 around 2.5.
        Assert.Equal((new Vector2(2.5f, 1.75f), new Vector2(3, 1.5f)), (stream.Position, stream.Size)); // the pit's back wall hides the uppermost 0.5
        Assert.Equal((-0.2f, true), (stream.Speed, stream.Shines));
    }

    [Fact]
    public void Each_copy_of_a_floor_tile_has_its_loose_marks_at_other_places()
    {
        // The floor gets two black marks in a group of class "loose", which may move from copy to
        // copy, and a white bar outside that group, which has to stay where it is.
        using var content = Content(
            Map,
            floor: PlainFloor
                + """<g class="loose"><path d="M100 90h80v80h-80zM300 290h80v80h-80z" fill="#000000"/></g>"""
                + """<path d="M0 0h8v512h-8z" fill="#ffffff"/>"""
        );
        using var pack = PicturePack.Open(Path.Combine(content.Output, "scenes", "yard.pack"));
        var ground = pack.Read(
            pack.Names.Single(name => name.EndsWith("ground 0 0", StringComparison.Ordinal))
        );

        // One copy of the tile takes 256 texels for its 512 drawing units. Copies 0 and 1 lie side
        // by side in the sheet, and both are compared over the height of two tiles.
        const int width = 256,
            height = 2 * 256;
        bool[] Dark(int copy) => [.. Rows(copy).SelectMany(row => row.Select(texel => Red(texel) < 40))];
        // Cuts one copy's columns out of the sheet: row y starts at y * ground.Width, and the copy
        // begins copy * 256 texels further right.
        IEnumerable<uint[]> Rows(int copy) =>
            Enumerable
                .Range(0, height)
                .Select(y => ground.Texels.AsSpan(y * ground.Width + copy * width, width).ToArray());
        // Red is the lowest byte of a texel.
        static uint Red(uint texel) => texel & 0xff;
        // Without this check, two copies that had both lost their marks would be equal for the
        // wrong reason, and the next failure would be hard to read.
        Assert.Contains(true, Dark(copy: 0));
        Assert.NotEqual(Dark(copy: 0), Dark(copy: 1));
        // The white bar is 8 drawing units wide and so covers texels 0 to 3 of a row. Texel 1 lies
        // inside it, clear of both edges, and must be bright in both copies.
        Assert.All(Rows(copy: 0).Concat(Rows(copy: 1)), row => Assert.True(Red(row[1]) > 200));
    }

    [Fact]
    public void A_rock_has_foam_round_it_only_where_it_stands_in_water()
    {
        // The water covers x from 3 to 6, so of the two rocks only the one at 4.5 1 stands in it;
        // the one at 1 1 stands on the base floor.
        using var content = Content(
            """
            <map name="yard" theme="plain" size="6 4" base="floor">
              <ground brook="3 0 3 4" hard="yes" walk="no"/>
              <put rock="1 1, 4.5 1"/>
              <area id="0" box="0 0 6 4" land="1 2"/>
            </map>
            """
        );
        Assert.Empty(content.Build.Faults.Lines);
        // Comparing the whole file proves both halves of the rule: a line for the dry rock would
        // make the lists differ.
        Assert.Equal(
            ["props#ring\t4.5 1"],
            File.ReadAllLines(content.Build.BuiltPath(".stamps/maps/yard.decals"))
        );
    }

    [Fact]
    public void A_map_becomes_a_scene_with_walls_ways_and_the_games_own_objects()
    {
        using var content = Content(Map);
        Assert.Empty(content.Build.Faults.Lines);
        using var world = new World(new WorldSetup(content.Output));
        var ground = world.Scenes.Load("yard").Ground!;
        var map = world.Scenes.Find("yard")!;

        // The second place goes with the second kind, and the number in the name is that of the
        // place.
        Assert.Equal(new Vector2(4, 3), map.Child("zones/area0/rats/big_2")!.Position);
        Assert.Equal(new Vector2(2, 3), map.Child("things/post")!.Position);
        // The object's own position may differ from the middle of its zone, so only position plus
        // offset is compared: the zone 3 0 2 2 has its middle at 4 1.
        Assert.Equal(
            new Vector2(4, 1),
            map.Child("things/bell")!.Position + map.Child("things/bell")!.Get<Collider>().Offset
        );
        // The map doesn't ask for this light; it comes from the data-light of the drawing box.
        Assert.NotNull(map.Child("things/box/light")!.Find<Lamp>());
        // The floor, the wall, the box, and the door in the wall
        foreach (var (x, y, isFree) in new[] { (1, 2, true), (3, 1, false), (1, 1.05f, false), (3, 2, true) })
            Assert.Equal((x, y, isFree), (x, y, ground.IsWalkable(new(x, y))));
    }

    /// <summary>
    /// The height is put in front of the wall's door attribute. The colliders are found by the tag
    /// "stops", which the words file sets as shot_stop_tag.
    /// </summary>
    [Theory]
    [InlineData("", 2)] // one collider on either side of the door
    [InlineData("h=\".3\"", 0)]
    public void Only_high_walls_stop_shots(string height, int stops)
    {
        using var content = Content(Map.Replace("door=", $"{height} door="));
        using var world = new World(new WorldSetup(content.Output));
        world.Scenes.Load("yard");
        var boxes = world
            .Scenes.Find("yard")!
            .AllBelow<Collider>()
            .Where(c => c.Object.Tag == "stops")
            .ToList();

        Assert.Equal(stops, boxes.Count);
        // What stops shots lies along the wall at x = 3 and isn't solid, so it is no obstacle to
        // bodies. For a low wall the list is empty and this check has nothing to look at, which is
        // why the count is checked first.
        Assert.All(
            boxes,
            box => Assert.Equal((3, false), (MathF.Round(box.Position.X + box.Offset.X, 2), box.Solid))
        );
    }

    /// <summary>The walls are 0.17 thick, and the hero's feet are 0.28 wide.</summary>
    [Theory]
    [InlineData(0.42f, false)]
    [InlineData(0.9f, true)]
    public void The_hero_passes_between_two_walls_only_where_monsters_can_follow(float apart, bool passes)
    {
        // The free gap is the distance of the walls less one thickness: 0.42 - 0.17 = 0.25 is too
        // narrow for feet of 0.28, whereas 0.9 - 0.17 = 0.73 leaves plenty of room.
        using var content = Content(
            $"""
            <map name="yard" theme="plain" size="6 4" base="floor">
              <wall brick="1.5 2, 4.5 2"/><wall brick="1.5 {2 + apart}, 4.5 {2 + apart}"/>
              <area id="0" box="0 0 6 4" land="1 2"/>
            </map>
            """
        );
        Assert.Empty(content.Build.Faults.Lines);
        using var world = new World(new WorldSetup(content.Output));
        world.Scenes.Load("yard");
        var hero = world.Scenes.Make("hero");
        // The hero starts left of the walls, on the middle line between them, so that he meets the
        // gap head on.
        hero.Position = new(1, 2 + apart / 2);
        hero.Add(new Body { Velocity = new(4, 0) });
        hero.Add(
            new Collider
            {
                Shape = ColliderShape.Circle,
                Radius = 0.14f,
                Solid = true,
            }
        );
        // From x = 1 to beyond 4.5 he needs 3.5 / 4 = 0.875 seconds at his speed. The steps
        // together must last longer than that, or the wide gap would seem blocked as well.
        for (int i = 0; i < 75; i++)
            world.Frame(Clock.StepSeconds);
        Assert.Equal(passes, hero.Position.X > 4.5f);
    }

    [Fact]
    public void No_way_leads_through_a_shut_gate()
    {
        // The gate stands in the doorway at 3 2, the only way through the wall. The build still
        // reports no fault, though the rats at 5 2 are behind it: a gate doesn't count as a
        // barrier when the build looks for ways.
        using var content = Content(Map.Replace("<mark", "<gate at=\"3 2\" skin=\"brick\"/><mark"));
        Assert.Empty(content.Build.Faults.Lines);
        using var world = new World(new WorldSetup(content.Output));
        world.Scenes.Load("yard");
        var gate = world.Scenes.Find("yard")!.Child("things/gate")!;
        var walker = world.Scenes.Make("walker").Add<PathAgent>();
        walker.Position = new(1, 2);

        // The words file makes the gate inactive, so it has to be shut here. The shut gate must be
        // tried first, because the same walker goes on from where it stopped; once in the east, it
        // would prove nothing.
        gate.Active = true;
        Assert.True(WalkEast() < 3);
        gate.Active = false;
        Assert.True(WalkEast() > 4);

        // Sets the goal anew on each call, so that the way is sought with the gate as it is now,
        // then lets the world run long enough to arrive and returns how far east the walker got.
        float WalkEast()
        {
            walker.SetDestination(new(5, 2));
            for (int i = 0; i < 400; i++)
                world.Frame(Clock.StepSeconds);
            return walker.Position.X;
        }
    }

    /// <summary>
    /// Each case replaces one piece of Map within its line, so the line numbers in the faults stay
    /// those of the sound map. In the first case the wall loses its door, which cuts the spawn at 5
    /// 2 off from the land at 1 2.
    /// </summary>
    [Theory]
    [InlineData("door=\"2/1\"", "", "yard.xml(5): error : nobody can walk to <spawn> \"rats\" at 5 2")]
    [InlineData(
        "box=\"1 1\"",
        "bux=\"1 1\"",
        "yard.xml(2): error : no drawing \"bux\"; did you mean \"box\"?"
    )]
    [InlineData(
        "box=\"1 1\"",
        "box=\"1 1\" colours=\"paint:5a6a7a\"",
        "yard.xml(2): error : nothing here has a colour \"paint\""
    )]
    [InlineData("<mark", "<mrk", "yard.xml(7): error : no word <mrk>; did you mean <mark>?")]
    [InlineData(
        "Radius=\"3\"",
        "Radus=\"3\"",
        "yard.xml(8): error : Lamp has no field \"Radus\"; did you mean \"Radius\"?"
    )]
    [InlineData("Radius=\"3\"", "Radius=\"wide\"", "yard.xml(8): error : Lamp.Radius: \"wide\" is no Single")]
    [InlineData(
        "brick=\"3 0, 3 4\"",
        "brick=\"3 0, 3 o\"",
        "yard.xml(3): error : \"3 0, 3 o\" must be places like \"3 4, 5 6.2\""
    )]
    [InlineData(
        "<spawn",
        "<obj/><spawn",
        "yard.xml(5): error : <obj> can only stand in the map itself, not in <area>"
    )]
    public void A_fault_names_file_line_and_what_would_be_right(string right, string wrong, string fault)
    {
        using var content = Content(Map.Replace(right, wrong));
        // Only the end is compared, so whatever stands in front of the file's name doesn't matter.
        Assert.Contains(content.Build.Faults.Lines, line => line.EndsWith(fault));
    }

    /// <summary>
    /// A sound chapter that runs from west to east: the gate closes the door in the wall at x = 6,
    /// area1 spans x from 8 to 12, the boss's box spans 11 to 12, and the exit lies beyond. Wall,
    /// area1 and box reach over the full height of 4, so nobody can get past them.
    /// </summary>
    private const string Chapter = """
        <map name="chapter_4" theme="plain" size="16 4" base="floor">
          <wall brick="6 0, 6 4" door="2/1"/>
          <gate at="6 2" skin="brick"/>
          <area id="0" box="0 0 8 4" land="1 2"><spawn name="rats" at="5 2" kinds="rat"/></area>
          <area id="1" box="8 0 4 4" land="9 2"/>
          <boss box="11 0 1 4"/>
          <exit at="15 2" to="5"/>
        </map>
        """;

    /// <summary>
    /// The first three cases shorten a barrier from 4 to 3, which leaves a strip at y from 3 to 4
    /// to slip through. Monsters at 3 2 are only 2 away from the land at 1 2, while those at 5 2
    /// are 4 away. Replacing "5 2" also turns the exit's "15 2" into "13 2", which is still behind
    /// the boss's box.
    /// </summary>
    [Theory]
    [InlineData("6 0, 6 4", "6 0, 6 3", "(3): error : a way leads round the gate")]
    [InlineData("8 0 4 4", "8 0 4 3", "(5): error : a way leads on without touching area1")]
    [InlineData(
        "11 0 1 4",
        "11 0 1 3",
        "(6): error : a way leads to the exit without touching the boss's box"
    )]
    [InlineData("5 2", "3 2", "(4): error : monsters at 3 2 are within 3 of land")]
    [InlineData("9 2", "7 2", "(5): error : area1 would never open: its land lies outside its box")]
    [InlineData("to=\"5\"", "to=\"55\"", "(7): error : no exit code \"55\"")]
    [InlineData("to=\"5\"", "to=\"9999\"", "error : no exit to 5")] // the exit code 9999 leads home, and not to chapter 5
    [InlineData("<boss", "<boss record=\"boss0\"", "(6): error : no boss record \"boss0\"")]
    [InlineData("id=\"1\"", "id=\"1\" music=\"polka\"", "(5): error : no music \"polka\"")]
    [InlineData("<exit", "<put box=\"61 2\"/><exit", "(7): error : \"box\" at 61 2 lies outside the map")]
    public void Shortcuts_and_unknown_names_in_a_chapter_are_faults(string right, string wrong, string fault)
    {
        // The unchanged chapter is built as well, to show that the fault comes from the replaced
        // text and not from the chapter or the test content.
        using var sound = Content(Chapter, "chapter_4");
        using var broken = Content(Chapter.Replace(right, wrong), "chapter_4");

        Assert.DoesNotContain(sound.Build.Faults.Lines, line => line.Contains(fault));
        Assert.Contains(broken.Build.Faults.Lines, line => line.Contains(fault));
    }

    /// <summary>
    /// A drawing file with a single drawing, whose id and foot width the caller picks. Changing
    /// just the foot gives a file that differs in nothing else.
    /// </summary>
    private static string Kit(string id, int foot) =>
        $"""<svg xmlns="http://www.w3.org/2000/svg"><defs><g id="{id}" data-foot="{foot} 60"><circle r="40"/></g></defs></svg>""";

    [Fact]
    public void A_map_is_built_again_only_when_something_that_it_uses_has_changed()
    {
        // The steps below build on each other: every call leaves its file in place for the next,
        // so their order matters.
        using var content = Content(Map);

        // The theme's own file appears, but the map uses no barrel.
        Assert.False(IsBuiltAfter("art/plain.svg", Kit("barrel", foot: 100)));
        Assert.False(IsBuiltAfter("maps/words/more.xml", "<words><ferry/></words>"));
        // The build notes which drawings a map used. So far that is the shared box, which explains
        // why a box in the theme's file must lead to a new build.
        Assert.Contains("props#box", File.ReadAllText(content.Build.BuiltPath(".needs/scenes")));
        Assert.True(IsBuiltAfter("art/plain.svg", Kit("box", foot: 100))); // the theme's own box now replaces the shared one
        Assert.Contains("plain#box", File.ReadAllText(content.Build.BuiltPath("scenes/yard.xml")));
        Assert.True(IsBuiltAfter("art/plain.svg", Kit("box", foot: 120)));
        Assert.True(IsBuiltAfter("scenes/yard.xml", Map.Replace("1 1", "2 1")));

        // Writes one file and runs a fresh Build over the same source and output, so that only
        // what is stored on disk can tell it what has changed. Any report of progress counts as
        // building; with again: false, a map that is up to date must cause none.
        bool IsBuiltAfter(string file, string text)
        {
            content.Write(file, text);
            bool isBuilt = false;
            var build = new Build(content.Build.Source, content.Output, gameAssembly: null)
            {
                Progress = _ => isBuilt = true,
            };
            build.Run(new SceneStep(), again: false);
            Assert.Empty(build.Faults.Lines);
            return isBuilt;
        }
    }

    [Theory]
    [InlineData("""<put tower="2.7 1, 3.34 1"/>""", "")] // where the two towers meet, each hides only half of the hero
    [InlineData(
        """<obj name="poster" at="3 1"><com is="Sprite" Art="props#tower" Layer="Default"/></obj>""",
        "yard.xml(2): error : the hero can't be seen at"
    )]
    public void The_hero_must_be_visible_behind_everything_that_stands(string things, string fault)
    {
        using var content = Content(
            $"""
            <map name="yard" theme="plain" size="6 4" base="floor">
              {things}
              <area id="0" box="0 0 6 4" land="1 3"/>
            </map>
            """
        );
        Assert.Contains(fault, string.Join('\n', content.Build.Faults.Lines));
        // Needed besides the check of the text: it fails when a fault turns up where none is
        // expected, whatever the fault says.
        Assert.Equal(fault.Length > 0, content.Build.Faults.Any);
    }

    /// <summary>
    /// The box has a light of its own and the tower has none. The light is 0.6 away from them in x
    /// and in y, and with the box a radius of 3 is accepted but 5 is not.
    /// </summary>
    [Theory]
    [InlineData("""<put box="3 2"/><light fire="3.6 1.4" r="3"/>""", "")]
    [InlineData("""<put tower="3 2"/><light fire="3.6 1.4" r="3"/>""", "the light at 3.6 1.4")]
    [InlineData("""<put box="3 2"/><light fire="3.6 1.4" r="5"/>""", "the light at 3.6 1.4")]
    public void A_light_belongs_to_something_that_shines(string things, string fault)
    {
        using var content = Content(
            $"""<map name="yard" theme="plain" size="6 4" base="floor">{things}</map>"""
        );
        Assert.Contains(fault, string.Join('\n', content.Build.Faults.Lines));
        Assert.Equal(fault.Length > 0, content.Build.Faults.Any);
    }

    [Fact]
    public void The_hero_can_walk_on_a_jetty_but_not_on_a_roof()
    {
        // There is no base, so the only ground is the road, which covers x from 1 to 5 and y from
        // 1 to 3. The roof begins at x = 4.
        using var content = Content(
            """
            <map name="yard" theme="plain" size="6 4">
              <road floor="1 2, 5 2" w="2" raised=".2" piles="yes"/>
              <roof over="4 0 2 4"/>
              <area id="0" box="0 0 6 4" land="1.5 2"/>
            </map>
            """
        );
        Assert.Empty(content.Build.Faults.Lines);
        var ground = WalkableGround.Load(content.Build.BuiltPath("scenes/yard.walk"));
        const float onTheJetty = 3,
            belowTheRoof = 4.5f;
        // Both points lie on the road. At 4.5 the roof is above it, and there the roof decides.
        Assert.Equal(
            [true, false],
            new[] { onTheJetty, belowTheRoof }.Select(x => ground.IsWalkable(new(x, 2)))
        );
    }

    [Fact]
    public void The_ground_along_a_road_is_painted_but_not_the_empty_land_far_from_it()
    {
        // The road runs from the upper left at 1 31 to the lower right at 57 1 and leaves the
        // upper right corner empty.
        using var content = Content(
            """
            <map name="yard" theme="plain" size="58 32">
              <road floor="1 31, 20 21, 40 12, 57 1" w="2"/>
              <area id="0" box="0 0 58 32" land="20 21"><spawn name="rats" at="40 12" kinds="rat"/></area>
            </map>
            """
        );
        Assert.Empty(content.Build.Faults.Lines);
        using var pack = PicturePack.Open(content.Build.BuiltPath("scenes/yard.pack"));

        // The ground is cut into sheets, which are named by column and row
        Assert.Superset(new HashSet<string> { "yard/ground 0 0", "yard/ground 8 4" }, pack.Names.ToHashSet());
        // Rows count from the top: sheet 0 0 holds the start of the road and 8 4 its end, while 8
        // 0 is the upper right corner, far from the road.
        Assert.DoesNotContain("yard/ground 8 0", pack.Names);
    }
}
