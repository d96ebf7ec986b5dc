/*
 * Tests families of templates: one XML pattern that makes a template for each row of some tables,
 * corrected by a list of exceptions. Content writes the pattern, the list, the tables and two
 * rigs, then runs RigStep and SceneStep. The tests compare the files that come out, make templates
 * in a World to see their values, or look at the reported faults. Most of them share the texts
 * Beasts and Exceptions, and the line numbers in the expected faults count lines of these texts.
 */
using System.Numerics;
using ContentBuild.Maps;
using ContentBuild.Rigs;
using Engine;

namespace ContentBuild.Tests;

public class FamilyTests
{
    /// <summary>Makes templates from rows of the tables Kinds and Chiefs.</summary>
    private const string Beasts = """
        <obj for="beasts.csv" path="beasts/{folder?}{name}" scale="{scale?2}">
          <rows from="Kinds" kind="{key}" needs="speed"/>
          <rows from="Chiefs" match="chief_(.+)_\d+" name="{1}_chief" like="{1}" folder="chiefs/" scale="2.3"/>
          <let figure="{kind}"/>
          <let needs="calls:Fire muzzle" attack="shoots"/>
          <let attack="bites"/>
          <com is="Figure" Kind="{figure}" FlipX="yes" UnitsInOne="100"/>
          <com is="Lamp" Radius="{=speed/.5}"/>
          <obj name="bar" at="0 {top}" tag="{attack}"/>
          <obj needs="attack=shoot*" name="shootPoint" at="{muzzle}"/>
          <obj needs="state:guard !timid speed>1" name="shield"/>
        </obj>
        """;

    /// <summary>
    /// A plain row changes a template that the tables make, a minus removes one and a plus adds
    /// one. Here the toad gets the figure of the rat, and rat_king takes what it doesn't say itself
    /// from archer.
    /// </summary>
    private const string Exceptions = """
        name,figure,attack,timid,speed,like
        toad,rat,,,
        -ghost
        +rat_king,,spits,yes,3,archer
        """;

    private const string Rigs = """
        <rig name="rat" file="things">
          <part name="body" at="0 -39" art="box"/>
          <clip name="idle" time="1" loop="yes"/>
        </rig>
        """;

    /// <summary>
    /// Unlike the rat, the archer has a part "muzzle", a clip "guard" and an event that calls Fire.
    /// The pattern asks for these with needs, so they decide on the attack, shootPoint and shield.
    /// </summary>
    private const string Archer = """
        <rig name="archer" file="things">
          <part name="body" at="0 -89" art="box"><part name="muzzle" at="-20 9"/></part>
          <clip name="idle" time="1" loop="yes"/>
          <clip name="guard" time="1"/>
          <clip name="attack" time="1"><key part="body" x="0:0 50:-10 100:0"/><event at="50" call="Fire"/><event at="100" call="AttackEnd"/></clip>
        </rig>
        """;

    /// <summary>
    /// Builds a family from its pattern and its list. Faults are left for the caller to check,
    /// because some tests expect them. The caller must dispose the result.
    /// </summary>
    private static TestContent Content(string family, string list)
    {
        var content = new TestContent();
        content.Write("art/rigs/rat.xml", Rigs);
        content.Write("art/rigs/archer.xml", Archer);
        content.Write("maps/themes.xml", """<themes><lights colours="fire:FFA040"/></themes>""");
        content.Write(
            "maps/words.xml",
            """<words><map standing="Default" lying="Default" scenery="things"/></words>"""
        );
        content.Write("prefabs/beasts.xml", family);
        content.Write("prefabs/beasts.csv", list);
        // The tables are written among the build's results, not its sources, and must be there
        // before SceneStep runs. The stone has speed 0 and so fails needs="speed".
        File.WriteAllText(
            content.Build.BuiltPath("data/Kinds.csv"),
            "key,speed\nrat,1\ntoad,.5\narcher,2\nghost,1\nstone,0\n"
        );
        // Both toad rows match the pattern and give the same name, toad_chief, so they make one
        // template. king_1 doesn't match and makes none.
        File.WriteAllText(
            content.Build.BuiltPath("data/Chiefs.csv"),
            "key\nchief_toad_1\nchief_toad_2\nking_1\n"
        );
        // The rigs come first, because the family asks the figures for their states, calls, muzzle
        // and top.
        content.Build.Run(new RigStep(), again: true);
        content.Build.Run(new SceneStep(), again: true);
        return content;
    }

    /// <summary>
    /// Lists the templates in the output as paths with forward slashes and without ".xml", so that
    /// the result is the same on each system. The ordinal order puts "beasts/chiefs/" before
    /// "beasts/rat".
    /// </summary>
    private static IEnumerable<string> Made(TestContent content)
    {
        string folder = Path.Combine(content.Output, "prefabs");
        return Directory
            .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')[..^".xml".Length])
            .Order(StringComparer.Ordinal);
    }

    [Fact]
    public void Each_table_row_makes_a_template_unless_the_exceptions_say_otherwise()
    {
        using var content = Content(Beasts, Exceptions);
        Assert.Empty(content.Build.Faults.Lines);
        // Of the five kinds, stone is dropped for its speed and ghost by the list; toad_chief and
        // rat_king are added.
        Assert.Equal(
            ["beasts/archer", "beasts/chiefs/toad_chief", "beasts/rat", "beasts/rat_king", "beasts/toad"],
            Made(content)
        );
    }

    /// <summary>
    /// The radius is speed/.5, so the archer's 2 gives 4 and rat_king's 3 gives 6. The chief of the
    /// toads gets its speed .5 and the figure rat from the toad. rat_king has the archer's figure,
    /// but its own "spits" beats the let with "shoots", so it has no shootPoint; being timid, it
    /// has no shield.
    /// </summary>
    [Theory]
    [InlineData("rat", "rat", 2, 2, 0.5f, "bites", "bar")]
    [InlineData("archer", "archer", 2, 4, 1, "shoots", "bar shootPoint shield")]
    [InlineData("chiefs/toad_chief", "rat", 2.3f, 1, 0.5f, "bites", "bar")]
    [InlineData("rat_king", "archer", 2, 6, 1, "spits", "bar")]
    public void A_template_gets_values_from_its_row_its_model_the_defaults_and_its_figure(
        string path,
        string figure,
        float scale,
        float radius,
        float top,
        string attack,
        string children
    )
    {
        using var content = Content(Beasts, Exceptions);
        using var world = new World(new WorldSetup(content.Output));
        var beast = world.Templates.Make($"beasts/{path}")!;

        Assert.Equal((Path.GetFileName(path), figure), (beast.Name, beast.Get<Figure>().Kind));
        Assert.Equal(
            (scale, radius, attack),
            (beast.LocalScale.X, beast.Get<Lamp>().Radius, beast.Child("bar")!.Tag)
        );
        // The archer's body sits 50 rig units higher than the rat's, which is 0.5 at 100 units in
        // one. The tolerance covers small differences in the measured top.
        Assert.Equal(top, beast.Child("bar")!.LocalPosition.Y, 0.015f);
        Assert.Equal(children, string.Join(' ', beast.Children.Select(c => c.Name)));
    }

    [Fact]
    public void Shots_start_at_the_muzzle_of_the_firing_figure()
    {
        using var content = Content(Beasts, Exceptions);
        using var world = new World(new WorldSetup(content.Output));
        var archer = world.Templates.Make("beasts/archer")!;
        // At half of the clip the event calls Fire, and the body is shifted by 10 rig units. A
        // shootPoint taken from the pose at rest would miss the muzzle by far more than the 0.002
        // allowed below.
        archer.Get<Figure>().Play("attack", from: 0.5f);
        var muzzle = archer.Get<Figure>().PlaceOf("muzzle").Translation;
        Assert.InRange(Vector2.Distance(muzzle, archer.Child("shootPoint")!.Position), 0, 0.002f);
    }

    [Fact]
    public void Each_row_makes_a_template_and_removing_the_row_removes_the_template()
    {
        // This pattern has no rows element, so the list itself supplies the rows, and they need no
        // plus.
        const string Lamps = """<obj for="beasts.csv" path="{name}"><com is="Lamp" Radius="{r}"/></obj>""";
        using var content = Content(Lamps, "name,r\nsmall,1\nlarge,5");
        Assert.Equal(["large", "small"], Made(content));

        content.Write("prefabs/beasts.csv", "name,r\nsmall,1");
        var later = new Build(content.Build.Source, content.Output, gameAssembly: null);
        // The step isn't forced, so the changed list alone must make it run again, and it must
        // also delete the file of the row that is gone.
        later.Run(new SceneStep(), again: false);
        Assert.Equal(["small"], Made(content));
    }

    [Theory]
    [InlineData(
        "toad,rat",
        "tod,rat",
        "beasts.csv(2): error : no row \"tod\" (a + adds one); did you mean \"toad\"?"
    )]
    [InlineData(
        "toad,rat",
        "toad,rot",
        "row \"toad\" of beasts.csv(2): no figure \"rot\"; did you mean \"rat\"?"
    )]
    [InlineData(
        "name,figure",
        "name,figur",
        "beasts.csv(1): error : no column \"figur\" here; did you mean \"figure\"?"
    )]
    [InlineData(
        "3,archer",
        "3,arche",
        "beasts.csv(4): error : \"rat_king\" is like \"arche\", which doesn't exist; did you mean \"archer\"?"
    )]
    [InlineData(
        "3,archer",
        "3,rat_king",
        "beasts.csv(4): error : \"rat_king\" is like itself, by way of \"rat_king\""
    )]
    [InlineData("-ghost", "toad", "beasts.csv(3): error : \"toad\" is in the list twice")]
    [InlineData("{top}", "{tip}", "beasts.xml(9): error : no row has \"tip\"; did you mean \"top\"?")]
    [InlineData(
        "state:guard",
        "state:gard",
        "beasts.xml(11): error : no figure has \"state:gard\"; did you mean \"state:guard\"?"
    )]
    [InlineData("\"Kinds\"", "\"Kind\"", "beasts.xml(2): error : no table \"Kind\"; did you mean \"Kinds\"?")]
    [InlineData(
        "needs=\"speed\"",
        "needs=\"sped\"",
        "beasts.xml(2): error : Kinds has no \"sped\"; did you mean \"speed\"?"
    )]
    [InlineData(
        "{=speed/.5}",
        "{attack}",
        "beasts.xml(8): error : row \"rat_king\" of beasts.csv(4): Lamp.Radius: \"spits\" is no Single"
    )]
    [InlineData(
        "{folder?}{name}",
        "{figure}",
        "row \"toad\" of beasts.csv(2): there is a template \"beasts/rat\" already"
    )]
    public void A_fault_names_its_place_and_its_cause(string right, string wrong, string fault)
    {
        // The text to replace may stand in the pattern or in the list, so both are searched. If it
        // stands in both, both change.
        using var content = Content(Beasts.Replace(right, wrong), Exceptions.Replace(right, wrong));
        // The line starts with a folder that depends on the test, so only its end is compared.
        // Further faults may follow from the same mistake and are allowed.
        Assert.Contains(content.Build.Faults.Lines, line => line.EndsWith(fault));
    }

    /// <summary>
    /// The pattern is used for five templates, but a mistake in the pattern itself must give one
    /// line and not five.
    /// </summary>
    [Theory]
    [InlineData("Radius=", "Radus=", "did you mean \"Radius\"?")]
    [InlineData("/.5", "/", "something is missing at the end")]
    public void A_fault_in_a_pattern_is_reported_only_once(string right, string wrong, string fault)
    {
        using var content = Content(Beasts.Replace(right, wrong), Exceptions);
        string told = Assert.Single(content.Build.Faults.Lines);
        Assert.Contains("beasts.xml(8)", told);
        Assert.EndsWith(fault, told);
    }
}
