/*
 * Runs Lua chunks in a TestGame and checks what they return or what they change in the game. xUnit
 * makes a new instance for each test, so the constructor starts a fresh Lua environment and
 * Dispose ends the game with it. A test passes code to luaEnv.Run and compares the object array
 * that comes back. Globals set by one chunk stay there for the next, and tests of hooks, timers
 * and requests run the game for some seconds in between. Script errors that a test provokes are
 * claimed through ExpectError.
 */
using System.Xml.Linq;
using Engine;

namespace EmberWilds.Tests;

public sealed class ScriptTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly XLuaManager _scripts;

    public ScriptTests()
    {
        _scripts = _game.World.Scenes.Make("scripts").Add<XLuaManager>();
        // The tests take luaEnv as not null, so the environment has to exist before the first of
        // them runs a chunk.
        _scripts.InitLuaEnv();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_examples_of_the_guide_run()
    {
        string guide = File.ReadAllText(Path.Combine(TestGame.Content, "..", "..", "docs", "scripts.md"));
        // The text before the first fence lands at index 0 and is skipped; the second Split cuts
        // each piece at its closing fence. "a```lua x``` b" gives " x".
        string[] examples = [.. guide.Split("```lua").Skip(1).Select(text => text.Split("```")[0])];
        // The first example merely defines Main, so the call is appended to its text.
        _scripts.luaEnv!.Run(examples[0] + "Main()", chunk: "main.lua");
        object[] results = _scripts.luaEnv.Run(
            examples[1] + "return food.Key, things.Count",
            chunk: "scripts.md"
        );
        Assert.Equal([ItemKey.Biscuit, 0L], results);
        // Starting from 1 shows that the food rose to its maximum during the three seconds, after
        // Main had run.
        Registry.Player.curFood = 1;
        _game.Run(3);
        Assert.Equal(Registry.Player.maxFood, Registry.Player.curFood);
    }

    /// <summary>
    /// Without "JitNoInline" the compiler could put a short method's machine code into its callers, where no
    /// script can replace it.
    /// </summary>
    [Fact]
    public void The_compiler_leaves_short_methods_of_the_published_game_replaceable_by_scripts()
    {
        // The build file is read as plain XML and nothing is compiled. Descendants matches the
        // name without a namespace, and Single also fails if the task occurs twice.
        var targets = XDocument.Load(
            Path.Combine(TestGame.Content, "..", "..", "src", "Desktop", "publish.targets")
        );
        var compile = Assert.Single(targets.Descendants("RunReadyToRunCompiler"));
        Assert.Contains("JitNoInline=1", compile.Attribute("Crossgen2ExtraCommandLineArgs")!.Value);
        // The flag has an effect only if the target around the task runs ahead of this step of the
        // SDK. The comparison is exact, so a list of several targets would fail.
        Assert.Equal("_CreateR2RImages", compile.Parent!.Attribute("BeforeTargets")!.Value);
    }

    [Fact]
    public void The_examples_in_the_first_script_run()
    {
        string script = File.ReadAllText(
            Path.Combine(TestGame.Content, "..", "..", "content", "scripts", "main.lua")
        );
        // An example is what follows two dashes and three spaces: "--   foo()" gives "foo()".
        // Comments with another indentation are passed over.
        string[] examples =
        [
            .. script.Split('\n').Where(l => l.Contains("--   ")).Select(l => l.Split("--   ")[1]),
        ];
        // Assert.All passes on an empty array, so a changed indentation in the script would
        // otherwise go unnoticed.
        Assert.NotEmpty(examples);
        Assert.All(examples, example => _scripts.luaEnv!.Run(example, chunk: "main.lua"));
    }

    [Fact]
    public void The_hooks_of_scripts_run_in_each_frame_and_an_error_in_one_stops_no_other()
    {
        // frames and steps are globals, so the later chunk can read them. The late hook fails in
        // each frame while the other two have to go on counting.
        _scripts.SafeDoString(
            """
            frames, steps = 0, 0
            XLuaManager.Instance.luaUpdate = function(seconds, real) frames = frames + 1 end
            XLuaManager.Instance.luaFixedUpdate = function(seconds) steps = steps + seconds end
            XLuaManager.Instance.luaLateUpdate = function() error('late') end
            """,
            chunkName: "test"
        );
        _game.Run(0.1f);
        Assert.Equal([true, true], _scripts.luaEnv!.Run("return frames >= 4, steps > 0.07"));
        // At least three frames must have reported the error. How many more did depends on the
        // frame count, so the rest is dropped.
        for (int i = 0; i < 3; i++)
            _game.ExpectError("luaLateUpdate err : ");
        _game.Errors.Clear();
    }

    [Fact]
    public void A_replaced_method_is_reached_by_its_plain_name_too()
    {
        // A replacement for an instance method gets the object as its first argument, self, while
        // one for a static method gets the plain arguments. The script uses other names than the
        // C# calls below, so the test passes only if both names lead to the same replacement.
        _scripts.luaEnv!.Run(
            """
            said = {}
            replace('MyHttpUtil.submitVornNotice', function(thing, kind, text) table.insert(said, text) end)
            replace('SysObj.isGenNewEqGroupSell', function(self) table.insert(said, 'set') return true end)
            """
        );
        MyHttpUtil.TellEveryone(thing: null, NoticeKind.Feat, "feat");
        Assert.True(new SysObj().OfferSet());
        Assert.Equal(["feat", "set"], _scripts.luaEnv.Run("return said[1], said[2]"));
    }

    [Theory]
    [InlineData("GdeRootUtil.init")]
    [InlineData("GDEItemRootData.LoadFromDict")]
    [InlineData("AssetsHotFixManager.Wipe")]
    [InlineData("FileUtils.ReadAllText")]
    public void Scripts_cannot_replace_methods_for_data_or_for_the_start_of_the_game(string method) =>
        Assert.Contains(
            "can't be replaced",
            Assert
                .Throws<ScriptException>(() => _scripts.luaEnv!.Run($"replace('{method}', function() end)"))
                .Message
        );

    [Fact]
    public void A_comparison_of_a_value_with_a_text_turns_only_the_text_into_lower_case()
    {
        Assert.True(XLuaHelper.CompareTypedValue(value: true, "True"));
        Assert.True(XLuaHelper.CompareTypedValue(2.5f, " 2.5 "));
        // The text becomes "fox" while the value stays "Fox", so even equal words with a capital
        // differ.
        Assert.False(XLuaHelper.CompareTypedValue("Fox", "Fox"));
        // A char doesn't equal a text of the same letter, although lower case changes nothing
        // here.
        Assert.False(XLuaHelper.CompareTypedValue('x', "x"));
        Assert.Equal(7L, XLuaHelper.CreateTypedValue(typeof(long), "7"));
    }

    [Fact]
    public void A_callback_can_be_made_from_the_name_of_a_method()
    {
        var heard = new List<string>();
        // The method is found by its name and parameter type and bound to the list, so both
        // delegates write into heard in the order of their calls.
        var add = (Action<string>)XLuaHelper.CreateActionDelegate(heard, "Add", typeof(string));
        add("a");
        Assert.IsType<Callback<string>>(XLuaHelper.CreateCallbackDelegate(heard, "Add", typeof(string)))("b");
        Assert.Equal(["a", "b"], heard);
        Assert.Throws<ArgumentException>(() =>
            XLuaHelper.MakeGenericActionType(typeof(int), typeof(int), typeof(int), typeof(int))
        );
        // The key comes from SellRoot itself, so the null isn't due to an unknown key.
        Assert.Null(XLuaHelper.GetGDEData(typeof(GDESellRootData), GdeRootUtil.SellRoot.Keys.First()));
    }

    [Theory]
    [InlineData("EventDispatcher.Register", "EventDispatcher.UnRegister", "EventDispatcher.Dispatch")]
    [InlineData("XLuaMessenger.AddListener", "XLuaMessenger.RemoveListener", "XLuaMessenger.Broadcast")]
    public void Functions_of_scripts_hear_events_until_they_unregister(string join, string leave, string send)
    {
        // The failing listener joins first, so its error mustn't keep listen from hearing 'rain',
        // 2, which makes heard "rain2". After leaving, listen misses 'snow', 3.
        object[] results = _scripts.luaEnv!.Run(
            $"""
            local heard = ''
            local function listen(word, number) heard = heard .. ('%s%d'):format(word, number) end
            {join}('news', function() error('deaf') end)
            {join}('news', listen)
            {send}('news', 'rain', 2)
            {leave}('news', listen)
            {send}('news', 'snow', 3)
            return heard
            """
        );
        Assert.Equal(["rain2"], results);
        // The failing listener stays registered and is hit by both events, hence two errors.
        _game.ExpectError("deaf");
        _game.ExpectError("deaf");
    }

    [Fact]
    public void A_callback_may_be_nil_in_one_call_and_a_function_in_the_next()
    {
        // With nobody at this address the requests fail, which is what calls the function that
        // sets failed.
        Build_Set.ServerInPlay = TestGame.NobodyListens;
        _scripts.luaEnv!.Run(
            """
            XLuaHelper.CreateRequest('game.getTip', {}, nil, nil)
            XLuaHelper.CreateRequest('game.getTip', {}, function() end, function() failed = true end)
            XLuaHelper.TryCatch(function() error('unheard') end, nil)
            XLuaHelper.TryCatch(function() error('heard') end, function(why) caught = why end)
            """
        );
        _game.Run(30);
        // The message carries the chunk's name and the line within it: the call with 'heard' is
        // the fourth line of the chunk.
        Assert.Equal([true, "test:4: heard"], _scripts.luaEnv.Run("return failed, caught"));
    }

    [Theory]
    [InlineData("os.exit(1)")]
    [InlineData("MyGameGolbal.nothing = 1")]
    [InlineData("error({})")]
    [InlineData("local function down() down() down() end down()")]
    [InlineData("local function down() XLuaHelper.TryCatch(down, error) end down()")]
    [InlineData("EventDispatcher.MainEventManager:AddEventListener(1, 2, function() end)")]
    [InlineData("GdeRootUtil.getRootData('food1')")]
    [InlineData("XLuaHelper.CreateListInstance(nil)")]
    [InlineData("MyGameGolbal.Player.nothing = 1")]
    [InlineData("return XLuaHelper.CreateListInstance(typeof(CollectObj))[5].nothing")]
    [InlineData("CollectObj(function() end, {})")]
    [InlineData("coroutine.wrap(function() GdeRootUtil.getRootData('food1') end)()")]
    [InlineData("XLuaManager.Instance:InitLuaEnv() error('after the end')")]
    public void An_error_in_a_script_ends_only_its_own_chunk(string script)
    {
        // Even os.exit and endless recursion have to surface as a ScriptException, for otherwise
        // the whole test process would end. The collection then clears up after the ended chunk,
        // and a new chunk must still work. luaEnv is read again for it, which matters in the case
        // that calls InitLuaEnv from inside its chunk.
        Assert.Throws<ScriptException>(() => _scripts.luaEnv!.Run(script));
        GC.Collect();
        Assert.Equal(
            [3],
            _scripts
                .luaEnv!.Run("return Array.CreateInstance(typeof(CollectObj), 3).Length")
                .Select(Convert.ToInt32)
        );
    }

    [Fact]
    public void Callbacks_of_scripts_that_have_ended_do_nothing()
    {
        _scripts.luaEnv!.Run(
            "Timeline.Plan(1, function() error('late') end) EventDispatcher.Register('news', function() error('late') end)"
        );
        // The scripts end before the timer is due and before the event is sent. The two seconds
        // run past the timer's first second, so both callbacks would have had their chance to
        // fail.
        _scripts.End();
        EventDispatcher.Dispatch("news");
        _game.Run(2);
    }
}
