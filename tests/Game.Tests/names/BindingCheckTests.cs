/*
 * Tests the checks that hold layouts and scenes against the fields of the components they fill.
 * CheckLayout wraps widgets in a window owned by Kiosk, while the scene test passes an object with
 * Beacon components; both go through Written, which makes the ContentFile. Named then flattens the
 * findings into one string, so the expected texts fix their order as well. The last test hands a
 * ready-made finding to Report to try out the list of exceptions. xUnit makes a new instance for
 * each case, so each case has its own temporary file until Dispose deletes it.
 */
using System.Xml.Linq;
using Engine;
using NameCheck;
using NameCheck.Content;

namespace EmberWilds.Tests;

public sealed class BindingCheckTests : IDisposable
{
    private sealed class Kiosk : Component
    {
        public Button buy_btn = null!;
        /// <summary>
        /// Being nullable, this field may go without a widget: the first case has no "grid" and
        /// expects no fault.
        /// </summary>
        public SceneObject? grid = null;

        /// <summary>
        /// Two widgets must carry this id. The case with a single Sprite is reported as "field
        /// Kiosk.stars".
        /// </summary>
        [Count(2)]
        public Image[] stars = null!;
    }

    private sealed class Beacon : Component
    {
        public SceneObject bulb = null!;

        /// <summary>
        /// A component that leaves hum out is not faulted for it, but a value that is no sound,
        /// such as "ui_clik", is.
        /// </summary>
        [SoundName]
        public string hum = "";
    }

    /// <summary>
    /// Meets the count of two on Kiosk.stars, so that a case shows only the faults of its other
    /// widgets.
    /// </summary>
    private const string Stars = """<Sprite id="stars"/><Sprite id="stars"/>""";

    private readonly string _source = Path.GetTempFileName();

    public void Dispose() => File.Delete(_source);

    // csharpier-ignore
    [Theory]
    [InlineData($"""<Button id="buy_btn"/>{Stars}""", "")]
    [InlineData($"""<Button id="buy_btm"/>{Stars}""", "widget Kiosk.buy_btm, field Kiosk.buy_btn")]
    [InlineData(
        $"""<Button id="buy_btn twin" caption="buy_txt"/>{Stars}""",
        "widget Kiosk.twin, widget Kiosk.buy_txt"
    )]
    [InlineData("""<Button id="buy_btn"/><Sprite id="stars"/>""", "field Kiosk.stars")]
    [InlineData($"""<Button id="buy_btn"/><Label id="buy_btn"/>{Stars}""", "field Kiosk.buy_btn")]
    [InlineData(
        $"""<Button id="buy_btn"/>{Stars}<Panel component="Beacon"><Panel id="grid"/></Panel>""",
        "widget Beacon.grid, field Beacon.bulb"
    )]
    [InlineData($"""<Button id="buy_btn"/>{Stars}<Panel id="Kiosc:grid"/>""", "component Kiosc")]
    public void Each_widget_with_an_id_needs_a_field_and_each_field_a_widget(string widgets, string faults) =>
        Assert.Equal(faults, Named(CheckLayout(widgets)));

    [Fact]
    public void A_misspelt_id_is_reported_with_its_line_and_the_right_spelling()
    {
        // The markup is a single line, so the 7 in the message can come only from the line
        // attribute.
        string message = CheckLayout($"""<Button id="buy_btm" line="7"/>{Stars}""")[0].Message();
        Assert.StartsWith($"{_source}(7)", message);
        Assert.Contains("did you mean \"buy_btn\"?", message);
    }

    // An object may have a name like "@top". Elsewhere an @ stands before the name of a template
    // csharpier-ignore
    [Theory]
    [InlineData("""<obj name="@top"><com is="Beacon" bulb="#@top" hum="ui_click"/></obj>""", "")] // here "@top" is the object's name, not a template
    [InlineData("""<obj><com is="Beacon"/></obj>""", "field Beacon.bulb")]
    [InlineData("""<obj like="title/evening"><com is="Beacon" hum="ui_clik"/></obj>""", "sound ui_clik")]
    [InlineData(
        """<obj><com is="Beacon" bulb="@bulbs/red" watts="3"/><com is="Lantern"/></obj>""",
        "component Lantern, component Beacon.watts, template bulbs/red"
    )]
    public void The_values_in_a_scene_must_fit_the_fields_of_its_components(string scene, string faults)
    {
        using var world = new World(new WorldSetup(TestGame.Content));
        // Lantern is missing from this dictionary, which is why the last case reports it as a
        // component.
        var scenes = new SceneBindings(
            [Written(scene)],
            new Dictionary<string, Type> { ["Beacon"] = typeof(Beacon) }
        );
        Assert.Equal(
            faults,
            Named(
                scenes.Check(
                    new(world, requests: [], dropsOfModes: []),
                    new(layouts: []),
                    CodeNameTests.Index(text: "")
                )
            )
        );
    }

    // csharpier-ignore
    [Theory]
    [InlineData("field Kiosk.* not drawn yet", "")]
    [InlineData("# nothing", "Kiosk.cs(3)")]
    [InlineData("widget Kiosk.* another kind", "Kiosk.cs(3) list(1)")]
    [InlineData("field Kiosk.* not drawn yet\nfield Bank.* is drawn by now", "list(2)")]
    [InlineData("field Kiosk.* not drawn yet\nfield Kiosk.* came back in a merge", "list(2)")]
    [InlineData("field Kiosk.buy_btn", "list(1)")]
    public void An_exception_to_the_check_must_be_needed_and_explained(string list, string faults)
    {
        // An entry that matches this finding by kind and name takes Kiosk.cs(3) off the faults. An
        // entry that matches nothing is a fault at its own line: "widget Kiosk.* another kind" has
        // the wrong kind, so both places appear. An entry without a reason still covers the
        // finding, but is reported itself.
        Finding unfilled = new("field", "Kiosk.buy_btn", new("Kiosk.cs", Line: 3), "");
        var report = new Report(new("list", list.Split('\n')), [unfilled], unbuilt: []);
        Assert.Equal(faults, string.Join(' ', report.Faults.Select(fault => fault.Place)));
    }

    private List<Finding> CheckLayout(string widgets)
    {
        var layouts = new LayoutBindings([
            Written($"""<Window id="shopMain" owner="Kiosk">{widgets}</Window>"""),
        ]);
        // The keys are the bare type names, because the owner and component attributes name the
        // classes that way.
        var components = new[] { typeof(Kiosk), typeof(Beacon) }.ToDictionary(type => type.Name);
        // No field counts as set in a scene here, so only a widget can fill a required one.
        return [.. layouts.Check(components, isSetInScene: _ => false, CodeNameTests.Index(text: ""))];
    }

    /// <summary>
    /// Call it once per test: a second call would overwrite the first text, since both use _source.
    /// </summary>
    private ContentFile Written(string text)
    {
        File.WriteAllText(_source, text);
        return new(XElement.Parse(text), _source);
    }

    private static string Named(IEnumerable<Finding> findings) =>
        string.Join(", ", findings.Select(f => $"{f.Kind} {f.Name}"));
}
