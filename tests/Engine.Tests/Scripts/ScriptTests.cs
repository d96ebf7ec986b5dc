/*
 * Checks that Lua scripts can use the game's classes, replace their methods and fail without harm
 * to the host. Kettle and its subclasses are the classes that scripts work on, and ScriptHost runs
 * the text and hands back what it returns. After replace, a plain C# call goes to the script's
 * function until nil is given for the same name. Tests therefore run a script first and then call
 * Kettle from C#. Faults come out as ScriptException or leave the game's own method in charge.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests;

public class Kettle
{
    /// <summary>
    /// Scripts reach the object through this field. It is shared between tests, so the constructor
    /// of ScriptTests puts a fresh one here.
    /// </summary>
    public static Kettle Only = new();
    public int Water = 3;
    public Action<float, float>? Whistle;

    /// <summary>
    /// An inlined copy of the body in a caller would bypass a replacement, so the methods to be
    /// replaced must stay real calls.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public int Cups(int people) => Water * people;

    [MethodImpl(MethodImplOptions.NoInlining)]
    public virtual string Name() => "kettle";

    [MethodImpl(MethodImplOptions.NoInlining)]
    public static float Heat(float from, float to) => to - from;

    [MethodImpl(MethodImplOptions.NoInlining)]
    public static bool Pour(int cups, out int left)
    {
        left = 10 - cups;
        return true;
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Fill(int water) => Water = water;

    /// <summary>
    /// Gives scripts a way to the private overloads, which they replace together under the one name
    /// Sips.
    /// </summary>
    public int Drunk(int people) => Sips(people) + Sips(people, 1);

    [MethodImpl(MethodImplOptions.NoInlining)]
    private int Sips(int people) => people * 10;

    [MethodImpl(MethodImplOptions.NoInlining)]
    private int Sips(int people, int more) => people + more;
}

public class Samovar : Kettle
{
    [MethodImpl(MethodImplOptions.NoInlining)]
    public override string Name() => "samovar";
}

public sealed class SmallSamovar : Samovar;

public class ScriptTests : IDisposable
{
    /// <summary>
    /// Looks up a module by name and gives its text and the name for its messages, or null if there
    /// is none.
    /// </summary>
    private readonly ScriptHost _host = new(
        name => name == "tea.green" ? ("return { name = '绿茶', cups = 2 }", "tea/green") : null,
        typeof(Kettle).Assembly
    );

    public ScriptTests() => Kettle.Only = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Scripts_see_classes_modules_and_callbacks()
    {
        Assert.Equal(["绿茶"], _host.Run("return require('tea.green').name"));
        // 3 water for 2 people makes 6; whole numbers come back from Lua as long.
        Assert.Equal([6L], _host.Run("return Kettle.Only:Cups(require('tea.green').cups)"));
        _host.Run("Kettle.Only.Whistle = function(a, b) Kettle.Only.Water = a + b end");
        Kettle.Only.Whistle!(3, 4);
        Assert.Equal(7, Kettle.Only.Water);
    }

    [Fact]
    public void A_script_replaces_methods_and_gives_them_back()
    {
        // Inside a replacement, self:Cups calls the game's own method; calling the replacement
        // again would never end. For Pour, the second value returned fills the out parameter.
        _host.Run(
            """
            replace('Kettle.Cups', function(self, people) return self:Cups(people) * 10 end)
            replace('Kettle.Name', function() return 'samovar' end)
            replace('Kettle.Heat', function(from, to) return 1 end)
            replace('Kettle.Pour', function(cups) return false, 42 end)
            replace('Kettle.Fill', function(self, water) self.Water = water * 2 end)
            """
        );
        Assert.Equal(60, Kettle.Only.Cups(people: 2));
        Assert.Equal("samovar", Kettle.Only.Name());
        Assert.Equal(1f, Kettle.Heat(from: 20, to: 100));
        Assert.False(Kettle.Pour(1, out int left));
        Assert.Equal(42, left);
        Kettle.Only.Fill(4);
        Assert.Equal(8, Kettle.Only.Water);

        _host.Run("replace('Kettle.Cups', nil)");
        // Fill has left 8 water, so the game's own method gives 8 * 2 = 16. The other replacements
        // stay in force.
        Assert.Equal(16, Kettle.Only.Cups(people: 2));
        Assert.Equal("samovar", Kettle.Only.Name());
    }

    [Fact]
    public void A_script_can_replace_an_inherited_method_for_one_class_and_its_subclasses()
    {
        // Cups isn't overridden in Samovar, so this must act on Samovar and SmallSamovar objects
        // while a plain Kettle still gives 6.
        _host.Run(
            """
            replace('Samovar.Cups', function(self, people) return self:Cups(people) * 10 end)
            replace('Samovar.Name', function(self) return 'big ' .. self:Name() end)
            """
        );
        Kettle[] kettles = [new(), new Samovar(), new SmallSamovar()];
        Assert.Equal([6, 60, 60], kettles.Select(k => k.Cups(people: 2)));
        Assert.Equal(["kettle", "big samovar", "big samovar"], kettles.Select(k => k.Name()));

        // The replacement nearest to the object's class wins: Samovar keeps its own 60 and
        // SmallSamovar gets 2.
        _host.Run(
            "replace('Kettle.Cups', function() return 1 end) replace('SmallSamovar.Cups', function() return 2 end)"
        );
        Assert.Equal([1, 60, 2], kettles.Select(k => k.Cups(people: 2)));
        // With its own replacement gone, Samovar falls back to the one of Kettle and not to the
        // game's method.
        _host.Run("replace('Samovar.Cups', nil)");
        Assert.Equal([1, 1, 2], kettles.Select(k => k.Cups(people: 2)));
    }

    [Fact]
    public void A_replacement_of_a_private_method_can_call_the_games_own_version()
    {
        // One function serves both overloads, and "..." passes on the second argument if there is
        // one. With 3 people doubled to 6, they give 6 * 10 and 6 + 1, so 67 in all.
        _host.Run(
            "replace('Kettle.Sips', function(self, people, ...) return original(self, people * 2, ...) end)"
        );
        Assert.Equal(2 * 3 * 10 + 2 * 3 + 1, Kettle.Only.Drunk(people: 3));
        // original has a meaning only while a replacement runs.
        Assert.Throws<ScriptException>(() => _host.Run("original(Kettle.Only, 1)"));
    }

    [Fact]
    public void A_script_cannot_load_a_file_beside_the_game_as_a_module()
    {
        // Lua's usual search for modules includes the current folder, so this file would be found
        // if that search were still in use.
        File.WriteAllText("stranger.lua", "return 1");
        Assert.Throws<ScriptException>(() => _host.Run("require('stranger')"));
        File.Delete("stranger.lua");
    }

    [Fact]
    public void A_replacement_that_fails_or_gives_nonsense_leaves_the_games_own_method()
    {
        // One gives text where an int is needed and the other raises an error. In both cases the
        // caller gets the game's own result, 3 * 2 = 6 and 100 - 20 = 80.
        _host.Run(
            "replace('Kettle.Cups', function() return 'many' end) replace('Kettle.Heat', function() error('cold') end)"
        );
        Assert.Equal(6, Kettle.Only.Cups(people: 2));
        Assert.Equal(80f, Kettle.Heat(from: 20, to: 100));
    }

    [Theory]
    [InlineData("replace('Kettle.Boil', function() end)", "no method \"Kettle.Boil\"")]
    [InlineData("replace('Samovar.Heat', function() end)", "replace it in Kettle")]
    [InlineData("\n error('tea is out')", "shop:2: tea is out")]
    [InlineData("require('tea.black')", "no script 'tea.black'")]
    public void Faults_name_script_and_line(string script, string expected) =>
        Assert.Contains(
            expected,
            Assert.Throws<ScriptException>(() => _host.Run(script, chunk: "shop")).Message
        );

    [Fact]
    public void A_script_can_catch_errors_of_compiled_code_again_and_again()
    {
        // Three errors in each of 50 rounds make 150, caught by pcall, xpcall and a coroutine. The
        // last call shows that values from a yield come through with a nil in the middle keeping
        // its place.
        object[] caught = _host.Run(
            """
            local errors = 0
            for i = 1, 50 do
                if not pcall(replace, 'Kettle.Boil', nil) then errors = errors + 1 end
                if not xpcall(function() replace('Kettle', nil) end, tostring) then errors = errors + 1 end
                if not coroutine.resume(coroutine.create(function() Kettle.Boil() end)) then errors = errors + 1 end
            end
            return errors, coroutine.resume(coroutine.create(function(a) coroutine.yield(a, nil, 2) end), 1)
            """
        );
        Assert.Equal(new object?[] { 150L, true, 1L, null, 2L }, caught);
    }

    /// <summary>
    /// The last three try to swallow the error or hide the loop in a coroutine; the limit has to
    /// get through to the host even so.
    /// </summary>
    [Theory]
    [InlineData("while true do end")]
    [InlineData("while true do pcall(function() while true do end end) end")]
    [InlineData("coroutine.wrap(function() while true do end end)()")]
    [InlineData("while true do coroutine.resume(coroutine.create(function() while true do end end)) end")]
    public void A_limit_on_instructions_ends_an_endless_loop(string loop)
    {
        _host.Limit(100_000);
        // Many short coroutines must pass under the limit before the endless loop is tried.
        _host.Run("for i = 1, 1000 do coroutine.wrap(function() sum = (sum or 0) + i end)() end");
        Assert.Contains("it never ends", Assert.Throws<ScriptException>(() => _host.Run(loop)).Message);
        _host.Limit(null);
        // 200000 rounds exceed the old limit, so they finish only if null has lifted it; 200000 //
        // 400 is 500.
        Assert.Equal([500L], _host.Run("for i = 1, 200000 do sum = i end return sum // 400"));
    }

    [Fact]
    public void The_grammar_of_a_script_is_checked_without_running_it()
    {
        // No such function exists, so running the script would fail; null means that the grammar
        // has no fault.
        Assert.Null(ScriptHost.GrammarFault("never_called()", chunk: "a"));
        Assert.Contains(":2:", ScriptHost.GrammarFault("x = 1\n y = = 2", chunk: "a"));
    }
}
