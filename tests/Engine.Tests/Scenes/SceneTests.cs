/*
 * Checks how scene and template files in XML become objects with filled components. Write puts
 * files into a temporary folder, and Load wraps its text in a scene, saves it there and loads it
 * into a new TestWorld, which the caller disposes. Template files must be written before Load,
 * since the scene refers to them. Probe takes the values: each attribute or child element fills
 * the field of its name, and atAwake records what was already there when Awake ran.
 */
namespace Engine.Tests;

public sealed class SceneTests : IDisposable
{
    public enum Mood
    {
        calm,
        angry,
    }

    public sealed record Exit
    {
        public int code;
        public SceneObject to;
    }

    /// <summary>
    /// Has fields of many types, so that each kind of conversion has a target.
    /// </summary>
    public sealed class Probe : Component
    {
        public int count;
        public float speed = 2;
        public bool open;
        public string text = "";
        public Vector2 place;
        public Colour tint;
        public Mood mood;
        public int? limit;
        public int[] waves;
        public List<string> names;
        public Vector2[] way;
        public SceneObject friend;
        public Probe buddy;
        public SceneObject[] tiles;
        public Exit[] exits;
        /// <summary>
        /// Stays null until Awake has run, so it also tells whether an object was woken. Without a
        /// buddy it ends in a space, as in "new ".
        /// </summary>
        public string atAwake;

        protected override void Awake() => atAwake = $"{text} {buddy?.Object.Name}";
    }

    /// <summary>
    /// The test framework makes a new instance for each case, so no case sees the files of another.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("scenes").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private void Write(string path, string text)
    {
        path = Path.Combine(_folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private TestWorld Load(string scene)
    {
        Write("scenes/test.xml", $"<scene>{scene}</scene>");
        var test = new TestWorld(content: _folder);
        test.World.Scenes.Load("test");
        return test;
    }

    /// <summary>
    /// The field's type decides how text is read: blanks split numbers, while commas split strings
    /// and vectors. "#" refers to an object just where the field holds objects or components, and
    /// is plain text in a string. A pattern with no match gives an empty array.
    /// </summary>
    [Theory]
    [InlineData("count", "-7", "-7")]
    [InlineData("speed", ".25", "0.25")]
    [InlineData("open", "yes", "True")]
    [InlineData("text", "两个 words, #no reference", "两个 words, #no reference")]
    [InlineData("place", "3 -.5", "<3, -0.5>")]
    [InlineData("tint", "FF0000", "Colour { R = 1, G = 0, B = 0, A = 1 }")]
    [InlineData("mood", "angry", "angry")]
    [InlineData("limit", "4", "4")]
    [InlineData("waves", "4 5 6", "4|5|6")]
    [InlineData("names", "one thing, another", "one thing|another")]
    [InlineData("way", "1 2, 3 4", "<1, 2>|<3, 4>")]
    [InlineData("friend", "#tile_2", "tile_2")]
    [InlineData("buddy", "#other", "other")]
    [InlineData("tiles", "#tile_* #other", "tile_1|tile_2|other")]
    [InlineData("tiles", "#none_*", "")]
    public void Text_becomes_a_value_of_the_fields_type(string field, string text, string expected)
    {
        // The extra objects are targets for the references; "other" needs a Probe because buddy
        // asks for the component and not for the object.
        using var test = Load(
            $"""<obj name="me"><com is="Probe" {field}="{text}"/></obj><obj name="tile_1"/><obj name="tile_2"/><obj name="other"><com is="Probe"/></obj>"""
        );
        object? value = typeof(Probe).GetField(field)!.GetValue(test.World.Scenes.Find("me")!.Get<Probe>());
        // A string is a sequence of characters too and must not be joined like a list.
        Assert.Equal(
            expected,
            value is System.Collections.IEnumerable list and not string
                ? string.Join('|', list.Cast<object>().Select(Show))
                : Show(value)
        );

        static string Show(object? v) =>
            v switch
            {
                SceneObject o => o.Name,
                Component c => c.Object.Name,
                _ => FormattableString.Invariant($"{v}"),
            };
    }

    [Theory]
    [InlineData("count=\"many\"", "Probe.count: \"many\" is no Int32")]
    [InlineData("open=\"true\"", "Probe.open: \"true\" must be yes or no")]
    [InlineData("mood=\"sad\"", "Probe.mood: \"sad\" is no Mood; valid: calm angry")]
    [InlineData("friend=\"#nobody\"", "Probe.friend: no object \"nobody\"")]
    public void A_wrong_value_is_reported_with_its_place_and_the_other_fields_are_filled(
        string wrong,
        string message
    )
    {
        // speed stands after the wrong attribute, so a 9 shows that filling went on past the
        // fault.
        using var test = Load($"""<obj name="me"><com is="Probe" {wrong} speed="9"/></obj>""");
        test.ExpectError($"test: \"me\": {message}");
        Assert.Equal(9, test.World.Scenes.Find("me")!.Get<Probe>().speed);
    }

    [Fact]
    public void A_name_in_a_scene_means_the_objects_own_child_before_others_of_that_name()
    {
        // Both objects have a child "glint". If the first match in the whole scene were taken,
        // "right" would get the child of "left".
        using var test = Load(
            """
            <obj name="left"><com is="Probe" friend="#glint"/><obj name="glint"/></obj>
            <obj name="right"><com is="Probe" friend="#glint"/><obj name="glint"/></obj>
            """
        );
        foreach (var locker in new[] { "left", "right" }.Select(test.World.Scenes.Find))
            Assert.Same(locker!.Child("glint"), locker.Get<Probe>().friend);
    }

    [Fact]
    public void All_fields_are_filled_before_any_component_wakes()
    {
        // "first" refers to "last", which comes later in the text. Its Awake can name that buddy
        // only if the objects exist and the references are set before anything wakes.
        using var test = Load(
            """
            <obj name="first" at="2 3" tag="player_tag"><com is="Probe" text="ready" buddy="#last"><exits><exit code="3" to="#last"/><exit code="4"/></exits></com><obj name="child" at="1 0"/></obj>
            <obj name="last" active="no"><com is="Probe"/><com is="StillToCome" x="1"/></obj>
            """
        );
        // No class StillToCome exists, so the scene leaves that component out and logs no error
        var first = test.World.Scenes.Find("first")!;
        Assert.Equal("ready last", first.Get<Probe>().atAwake);
        Assert.Equal([3, 4], first.Get<Probe>().exits.Select(e => e.code));
        Assert.Equal("last", first.Get<Probe>().exits[0].to.Name);
        // The child's place is relative to its parent: (2, 3) and (1, 0) make (3, 3).
        Assert.Equal(("player_tag", new Vector2(3, 3)), (first.Tag, first.Child("child")!.Position));
        // The object is inactive, so its Probe is filled but never woken.
        Assert.Null(test.World.Scenes.Find("last")!.Get<Probe>().atAwake);
    }

    [Fact]
    public void Templates_stay_inactive_and_their_copies_become_active()
    {
        Write(
            "prefabs/Pet/fox.xml",
            """<obj name="fox"><com is="Probe" text="fox" buddy="#tail"/><obj name="tail"><com is="Probe"/></obj></obj>"""
        );
        // "@" refers to the template itself, while "like" makes a copy of it in the scene. The
        // Probe given inside "old fox" changes the copied one: count becomes 9 and text stays
        // "fox".
        using var test = Load(
            """<obj name="cage"><com is="Probe" friend="@Pet/fox" buddy="@Pet/fox"/></obj><obj name="old fox" like="Pet/fox" at="3 4"><com is="Probe" count="9"/></obj>"""
        );
        var cage = test.World.Scenes.Find("cage")!;
        var template = cage.Get<Probe>().friend;
        Assert.Null(template.Get<Probe>().atAwake);

        var fox = template.Clone(cage);
        Assert.Equal(("fox(Clone)", "fox tail"), (fox.Name, fox.Get<Probe>().atAwake));
        // The template's buddy is its own tail, so the copy has to point at the copied tail.
        Assert.Same(fox.Child("tail"), fox.Get<Probe>().buddy.Object);

        var old = test.World.Scenes.Find("old fox")!;
        Assert.Equal(
            (new Vector2(3, 4), "fox tail", 9),
            (old.Position, old.Get<Probe>().atAwake, old.Get<Probe>().count)
        );

        var free = template.Clone();
        Assert.True(free.ActiveInHierarchy);
        // The fox in the cage has the same name, but the one without a parent is found.
        Assert.Same(free, test.World.Scenes.Find("fox(Clone)"));
        // A missing template gives false or null and doesn't throw; the error expected below names
        // the wolf that was asked for.
        Assert.False(test.World.Templates.Exists("Pet/bear"));
        Assert.Null(test.World.Templates.Find("Pet/wolf"));
        Assert.Null(test.World.Templates.Make("Pet/wolf"));
        test.ExpectError("no template \"Pet/wolf\"");
    }

    [Fact]
    public void Unloading_a_scene_destroys_everything_that_came_with_it()
    {
        using var test = Load("""<obj name="here"><com is="Probe"/></obj>""");
        var scenes = test.World.Scenes;
        var (here, kept) = (scenes.Find("here")!, scenes.Make("kept"));
        // The copy goes below an object that isn't part of the scene "test", and so outlives the
        // object it was copied from.
        var moved = here.Clone(kept);
        scenes.Unload(scenes.Loaded.Single(s => s.Name == "test"));
        Assert.Equal((false, true, true), (here.Exists, kept.Exists, moved.Exists));
    }

    [Fact]
    public void A_copy_can_change_children_of_its_template_and_refer_to_them()
    {
        Write(
            "prefabs/rat.xml",
            """
            <obj><obj name="tail" at="1 0" active="no"><com is="Probe" count="3" text="old"/><obj name="tip"/></obj></obj>
            """
        );
        // A child with the name of one in the template changes that one, and a new name adds a
        // child. So "tail" becomes active and gets a new text but keeps its count and place, and
        // "crown" comes after it.
        using var test = Load(
            """
            <obj name="king" like="rat">
              <com is="Probe" friend="#tip"/>
              <obj name="tail" active="yes"><com is="Probe" text="new"/></obj>
              <obj name="crown"/>
            </obj>
            """
        );
        var king = test.World.Scenes.Find("king")!;
        var tail = king.Child("tail")!.Get<Probe>();

        Assert.Equal(["tail", "crown"], king.Children.Select(c => c.Name));
        Assert.Equal((3, "new ", 1f), (tail.count, tail.atAwake, tail.Position.X));
        // "#tip" finds an object two levels down that came from the template and isn't in the
        // scene's own text.
        Assert.Same(king.Child("tail/tip"), king.Get<Probe>().friend);
    }
}
