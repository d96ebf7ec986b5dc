/*
 * Tests the checks that read C# source for names of sounds, items, scenes and other content. A
 * test writes a few class members as text, Check wraps them in a class and Index compiles them,
 * and CodeNames compares the names it finds with the Catalogue. GameNames builds that catalogue
 * from the game's real content, and xUnit shares it among the tests of the class. The later tests
 * try other rules on small sources: names built from numbers, constants for keys, second names for
 * members, and lists of modes.
 */
using Engine;
using NameCheck;
using NameCheck.Code;

namespace EmberWilds.Tests;

/// <summary>
/// As a class fixture it is made once, before the first test of CodeNameTests, and disposed after
/// the last, so the content is loaded a single time. Tests should only read from it.
/// </summary>
public sealed class GameNames : IDisposable
{
    private readonly World _world = new(new WorldSetup(TestGame.Content));

    public Catalogue Catalogue { get; }

    /// <summary>
    /// The field initialiser has already made _world when this body runs. The two names passed in
    /// are the request and the drop that the tests below rely on: "user.lik" must lead to
    /// "user.like", and "drop_of_a_mode" must pass as a known record.
    /// </summary>
    public GameNames() => Catalogue = new(_world, requests: ["user.like"], dropsOfModes: ["drop_of_a_mode"]);

    public void Dispose() => _world.Dispose();
}

public sealed class CodeNameTests(GameNames names) : IClassFixture<GameNames>
{
    // csharpier-ignore
    [Theory]
    [InlineData(
        """void A() => World.Sounds.Play("ui_clik");""",
        "no sound \"ui_clik\"; did you mean \"ui_click\"?"
    )]
    [InlineData(
        """void A() => World.Effects.Play("pick_upp");""",
        "no effect \"pick_upp\"; did you mean \"pick_up\"?"
    )]
    [InlineData("""void A() => new CollectObj("materal1", 1);""", "did you mean \"material1\"?")]
    [InlineData("""void A() => ServerService.request("user.lik");""", "did you mean \"user.like\"?")]
    [InlineData("""void A() => World.Scenes.Load("chaptr_1");""", "did you mean \"chapter_1\"?")]
    [InlineData("""void A() => World.Interface.Open("galery");""", "did you mean \"gallery\"?")]
    [InlineData("""void A() => World.Templates.Make("title/evning");""", "did you mean \"title/evening\"?")]
    [InlineData(
        """Image A() => new() { Art = "Res_Texture/item/itm_1001" };""",
        "did you mean \"Res_Texture/item/item_1001\"?"
    )]
    [InlineData(
        """object A() => GdeRootUtil.getRootData<GDEBossRootData>("food1");""",
        "no record \"food1\" in the table Boss"
    )]
    [InlineData("""object A() => GdeRootUtil.ItemRoot["fod1"];""", "no record \"fod1\"")]
    [InlineData(
        """object A(int n) => GdeRootUtil.getRootData<GDEQuestRootData>($"qest_{n}");""",
        "no record \"qest_?\""
    )]
    [InlineData(
        """T Row<T>(string stem) where T : IGDEData => GdeRootUtil.getRootData<T>(stem + 1); void A() { Row<GDEQuestRootData>("quest_"); Row<GDETitleRootData>("titel_"); }""",
        "no record \"titel_1\""
    )]
    [InlineData("""bool A(CollectObj item) => item.Key is "food1" or "fod2";""", "no item \"fod2\"")]
    [InlineData("""void A(int n) => World.Sounds.Play("music_" + n);""", "is put together here")]
    public void A_wrong_name_is_reported_with_the_nearest_right_one(string members, string message) =>
        Assert.Contains(message, Assert.Single(Check(members)).Message());

    // csharpier-ignore
    [Theory]
    [InlineData("""void A(bool b) => Play(b ? "ui_click" : "wrong");""")]
    [InlineData("""void A(int n) => Play(n switch { 1 => "ui_click", 2 => "wrong", _ => "" });""")]
    [InlineData("""const string Name = "wrong"; void A() { var name = Name; Play(name); }""")]
    [InlineData("""string Name => "wr" + End(); string End() => "ong"; void A() => Play(Name);""")]
    [InlineData("""string[] _all = ["ui_click", "wrong"]; void A() => Play(World.Chance.Pick(_all));""")]
    [InlineData(
        """Dictionary<string, string> _all = new() { ["key"] = "wrong" }; void A() { if (_all.TryGetValue("key", out var s)) Play(s); }"""
    )]
    [InlineData(
        """(string Title, string Sound)[] _all = [("title text", "wrong")]; void A() { foreach (var (_, sound) in _all) Play(sound); }"""
    )]
    [InlineData(
        """record Voice(string Title, string Sound); Voice _voice = new("title text", "wrong"); void A() => Play(_voice.Sound);"""
    )]
    [InlineData(
        """class Base { public virtual string Sound => ""; } class Dog : Base { public override string Sound => "wrong"; } void A(Base b) => Play(b.Sound);"""
    )]
    [InlineData(
        """string Same(string s) => s; void A() { Log.Note(Same("no name")); Play(Same("wrong")); }"""
    )]
    public void A_wrong_name_is_reported_where_it_is_written_and_not_where_it_is_used(string members)
    {
        var found = Assert.Single(Check(members + "\nvoid Play(string sound) => World.Sounds.Play(sound);"));
        Assert.Equal(("wrong", new Place("Sample.cs", Line: 2)), (found.Name, found.Place));
    }

    /// <summary>
    /// The last call passes a text that names no scene, yet must raise no fault, because Exists
    /// only asks. The drop record passes since GameNames lists it among the drops of modes.
    /// </summary>
    [Fact]
    public void Keys_that_the_game_derives_or_whose_existence_it_checks_are_no_faults() =>
        Assert.Empty(
            Check(
                """
                void A(int rarity)
                {
                    new CollectObj("ak1_40_5", 1);
                    new CollectObj($"hat_x_{rarity}", 1);
                    GdeRootUtil.getRootData<GDEDropRootData>("drop_of_a_mode");
                    World.Scenes.Exists("only asked for");
                }
                """
            )
        );

    /// <summary>
    /// The test needs this class twice: compiled here, and as source text in the test below.
    /// Namespace, nesting and signatures must agree in both, so change them together.
    /// </summary>
    private static class Family
    {
        /// <summary>
        /// An overload without SoundName, which the check has to tell apart from the one that takes
        /// an int.
        /// </summary>
        public static string Music(string number) => Music(int.Parse(number));

        /// <summary>
        /// Both ends of the range count: the one finding is for music_8, so 8 is tried, while 6 and
        /// 7 give sounds that exist.
        /// </summary>
        [SoundName]
        public static string Music([CheckedWith("6..8")] int number) => $"music_{number}";
    }

    [Fact]
    public void A_name_with_a_number_is_checked_with_each_of_its_numbers()
    {
        // The bodies in this text return "", so the "music_8" in the finding must come from the
        // compiled method and not from the source.
        var code = Index(
            """
            namespace EmberWilds.Tests;
            class CodeNameTests
            {
                class Family
                {
                    static string Music(string number) => "";
                    [SoundName] static string Music([CheckedWith("6..8")] int number) => "";
                }
            }
            """
        );
        Assert.Equal(
            "music_8",
            Assert.Single(new Families(code, names.Catalogue).Check([typeof(Family)])).Name
        );
    }

    private List<Finding> Check(string members)
    {
        var code = Index($"class Sample : Component {{\n{members}\n}}");
        // The scenes supply no values here, so a name can come only from the source text.
        return [.. new CodeNames(code, names.Catalogue, valuesInScenes: _ => []).Check()];
    }

    /// <summary>
    /// Compiles the text as the single file Sample.cs. The using directives stand on the same line
    /// as the text, so its line numbers are not shifted. BindingCheckTests passes an empty text
    /// when a check needs an index but no code.
    /// </summary>
    internal static CodeIndex Index(string text) =>
        new(
            SourceFiles.Compile(
                "Sample",
                [SourceFiles.Parse("Sample.cs", "using Engine; using EmberWilds; " + text)]
            )
        );

    [Fact]
    public void Code_must_use_the_constant_for_a_key_instead_of_its_text()
    {
        const string names = """class FruitKey { public const string Apple = "food7", Any = "food"; }""";
        // Of the three texts only "food7" may be reported. "food8" has no constant, and "food" is
        // let through although FruitKey.Any holds it.
        var code = SourceFiles.Parse(
            "a.cs",
            names + """class A { string[] _all = ["food7", "food", "food8"]; }"""
        );
        var finding = Assert.Single(NamedKeys.Check([code]));
        Assert.Contains("\"food7\" has a name: FruitKey.Apple", finding.Message());
    }

    [Fact]
    public void A_member_with_a_plain_name_must_be_called_by_that_name()
    {
        // GetHit only calls hurtNow, and Health only returns a reference to curHp, so each is the
        // plain name of the other member. Uses inside Hero, such as the nameof, are no faults. In
        // Foe, hero.hurtNow() and hero.curHp each give one finding, and the calls by the plain
        // names give none.
        var code = Index(
            """
            class Hero
            {
                public int curHp;
                public ref int Health => ref curHp;
                public void GetHit() => hurtNow();
                public void hurtNow() => Health--;
                string Saved => nameof(curHp);
            }
            class Foe { void Bite(Hero hero) { hero.GetHit(); hero.hurtNow(); hero.curHp = 0; hero.Health = 0; } }
            """
        );
        Assert.Equal(
            ["code says GetHit for hurtNow", "code says Health for curHp"],
            new SecondNames(code).Check().Select(finding => finding.What)
        );
    }

    [Fact]
    public void Only_one_class_may_hold_lists_of_modes()
    {
        // Three modes in one expression are still allowed, as class A shows. B and ModeTraits add
        // a fourth, and only B is reported, because ModeTraits is the class that may hold such
        // lists.
        const string list = "bool A => x || Registry.IsInMine || Registry.IsInForest || Registry.IsInAbyss";
        var code = SourceFiles.Parse(
            "a.cs",
            $"class A {{ {list}; }} class B {{ {list} || Registry.IsInArchery; }} class ModeTraits {{ {list} || Registry.IsInArchery; }}"
        );
        Assert.Equal("B", Assert.Single(ModeLists.Check([code])).Name);
    }
}
