/*
 * Checks how keys and fingers reach buttons: which button answers, when it clicks, and how the
 * arrows and Enter move through a window. The constructor builds a small HUD whose buttons write
 * to a log, "+name" when pressed, "-name" when released and "name!" when clicked. Heard feeds keys
 * to the input, runs one frame, and returns and empties the log. Most tests put a window with a
 * veil in front of the HUD and write its clicks to the same log, often as the bare name. The test
 * runner makes a new instance for each test, so the log starts empty.
 */
namespace Engine.Tests;

public class KeyTests : InterfaceTest
{
    private readonly List<string> _log = [];
    private readonly SceneObject _hud;

    public KeyTests()
    {
        _hud = Build(
            """
            <Window fill="yes">
              <Button id="fire" at="-200 0" key="space mouseright"/><Button id="first" key="1"/>
              <Button id="search" key="e"/><Button id="talk" key="e"/>
            </Window>
            """
        );
        foreach (var button in _hud.Children)
        {
            button.OnPress((o, down) => _log.Add((down ? "+" : "-") + o.Name));
            button.OnClick(o => _log.Add(o!.Name + "!"));
        }
    }

    /// <summary>
    /// Presses go in before releases and share one frame, so a key named in both is a tap shorter
    /// than a frame, which must still count. The answer also contains what was logged since the
    /// last call, for example during a Test.Run in between.
    /// </summary>
    private string Heard(Key[]? down = null, Key[]? up = null)
    {
        Array.ForEach(down ?? [], World.Input.Press);
        Array.ForEach(up ?? [], World.Input.Release);
        Test.Frame();
        string heard = string.Join(' ', _log);
        _log.Clear();
        return heard;
    }

    [Fact]
    public void Several_keys_pressed_together_each_click_as_they_go_down()
    {
        // The foremost button is the one that the layout names last
        Assert.Equal("+first first! +fire fire!", Heard(down: [Key.Space, Key.D1], up: [Key.D1]));
        // The 1 key went up in the same frame as it went down. Its button was pressed then, and
        // its release follows one frame later, together with that of Space.
        Assert.Equal("-fire -first", Heard(up: [Key.Space]));
    }

    [Fact]
    public void A_button_is_held_until_all_of_its_keys_are_released()
    {
        Assert.Equal("+fire fire!", Heard(down: [Key.MouseRight]));
        // A second key of a held button lets go of it and presses it anew, so it clicks again.
        // After that one of the two keys is enough to hold it.
        Assert.Equal("-fire +fire fire!", Heard(down: [Key.Space]));
        Assert.Equal("", Heard(up: [Key.MouseRight]));
        Assert.Equal("-fire", Heard(up: [Key.Space]));
    }

    [Fact]
    public void An_Enter_that_stays_down_after_opening_a_window_takes_its_gifts_and_nothing_else()
    {
        var window = Build(
            """
            <Window fill="yes" depth="300" veil=".5" hidden="yes">
              <Button id="gift" at="-200 0" calls="yes"/><Button id="hand_in" key="enter"/>
            </Window>
            """
        );
        var (gift, handIn) = (window.Child("gift")!.Get<Button>(), window.Child("hand_in")!.Get<Button>());
        gift.OnClick(_ =>
        {
            _log.Add("gift");
            gift.Usable = false;
        });
        handIn.OnClick(_ => _log.Add("hand in"));
        var opener = _hud.Child("talk")!.Get<Button>();
        opener.Keys = [Key.Enter];
        // A new handler takes the place of the old one. Without this empty one the constructor's
        // handler would still log "+talk", and the check below would find more than the gift.
        opener.OnPress((_, _) => { });
        opener.OnClick(_ => window.Active = true);
        Test.Frame();
        World.Input.Press(Key.Enter);
        // Enter stays down from the click that opened the window. It may take the gift, but
        // "hand_in" has to wait for a fresh press, which comes in the last line.
        Test.Run(3);
        Assert.Equal("gift", Heard(up: [Key.Enter]));
        Assert.Equal("hand in", Heard(down: [Key.Enter]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_held_Enter_or_finger_takes_the_gifts_further_down_a_list_before_it_turns_to_another_tab(
        bool isFinger
    )
    {
        var window = Build(
            """
            <Window size="300 200" depth="300" veil=".5"><Button id="tab" at="-100 0"/>
              <Scroll id="list" at="50 0" size="100 100"><Grid columns="1" cell="100 50">
                <Button/><Button/><Button/><Button/><Button/><Button/><Button/></Grid></Scroll>
            </Window>
            """
        );
        var tab = window.Child("tab")!.Get<Button>();
        tab.TurnsToNews = true;
        tab.OnClick(_ => _log.Add("tab"));
        // The list is 100 high and its rows 50, so at first only rows 0 and 1 are in view, and the
        // gifts in rows 4 and 6 are reached only if the list scrolls.
        foreach (int row in (int[])[0, 4, 6])
        {
            var gift = window.Child("list/Grid")!.Children[row].Get<Button>();
            gift.CallsForEnter = true;
            gift.OnClick(_ =>
            {
                _log.Add($"{row}");
                gift.Usable = false;
            });
        }
        Test.Run(1);
        if (isFinger)
            Touch(finger: 1, 50, 25);
        else
            World.Input.Press(Key.Enter);
        // One long press has to be enough for the three gifts and then the tab, which comes last
        // because it turns away from a page that still has gifts.
        Test.Run(4);
        if (isFinger)
            Lift(finger: 1);
        // Letting go of Enter does nothing in the run with the finger, so both runs can share this
        // check.
        Assert.Equal("0 4 6 tab", Heard(up: [Key.Enter]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_held_Enter_or_finger_takes_one_gift_after_the_other_and_presses_nothing_else(bool isFinger)
    {
        var window = Build(
            """
            <Window fill="yes" depth="300" veil=".5">
              <Button id="buy" key="enter"/><Button id="gift" at="-200 0" calls="yes"/><Button id="go" key="enter"/>
            </Window>
            """
        );
        // Keeps Enter away from "buy", although it has this key and stands before "go". The fresh
        // press at the end therefore goes to "go".
        World.Interface.MayAnswer = static key => key.Object.Name != "buy";
        int gifts = 3;
        window
            .Child("gift")!
            .OnClick(gift =>
            {
                _log.Add("gift");
                // Counts 3, 2, 1 down to 0, so the button can be used for exactly three clicks.
                gift!.Get<Button>().Usable = --gifts > 0;
            });
        window.Child("buy")!.OnClick(_ => _log.Add("buy"));
        window.Child("go")!.OnClick(_ => _log.Add("go"));
        Test.Run(1);
        if (isFinger)
            Touch(finger: 1, -200, 0);
        else
            World.Input.Press(Key.Enter);
        Test.Run(3);
        if (isFinger)
            Lift(finger: 1);
        Assert.Equal("gift gift gift", Heard(up: [Key.Enter]));
        Assert.Equal("go", Heard(down: [Key.Enter]));
    }

    [Fact]
    public void A_shared_key_goes_to_the_foremost_button_that_can_be_used()
    {
        Assert.Equal("+talk talk!", Heard(down: [Key.E]));
        Assert.Equal("", Heard());
        // Lets go of the key and drops the "-talk" from the log, so that the next press is a new
        // one and is heard alone.
        Heard(up: [Key.E]);
        _hud.Child("talk")!.Get<Button>().Usable = false;
        Assert.Equal("+search search!", Heard(down: [Key.E]));
    }

    /// <summary>In a window's first moments the arrows choose no other button.</summary>
    [Fact]
    public void The_arrow_keys_choose_the_button_that_Enter_taps()
    {
        var window = Build(
            """
            <Window size='400 200' depth='300' veil='.5'>
              <Button id='sell' size='80 40' left='0' top='0'/>
              <Button id='keep' size='80 40' right='0' top='0' key='enter'/>
              <Button id='use' size='80 40' left='0' bottom='0'/>
            </Window>
            """
        );
        foreach (var button in window.AllBelow<Button>())
            button.Object.OnClick(o => _log.Add(o!.Name + "!"));
        // Still within the window's first moments, so the two Left keys below are ignored and
        // Enter goes to "keep", which has it as its own key.
        Test.Run(seconds: 0.3f);
        // Taps the keys one after the other, two frames for each, and leaves out those that caused
        // no click, as the arrows do.
        string Taps(params Key[] keys) =>
            string.Join(
                ' ',
                keys.Select(key => Heard(down: [key]) + Heard(up: [key])).Where(heard => heard != "")
            );

        Assert.Equal("keep!", Taps(Key.Left, Key.Left, Key.Enter));
        Test.Run(seconds: 1);
        Assert.Equal("sell!", Taps(Key.Left, Key.Enter));
        // Nothing lies below "use", so the second Down stays on it.
        Assert.Equal("use! use!", Taps(Key.Down, Key.Enter, Key.Down, Key.Enter));
        World.Interface.MayAnswer = key => key.Object.Name != "use"; // from now on "use" costs gold, so Enter taps it only after an arrow key
        // The first Enter does nothing, since the last arrow key has already had its Enter. Down
        // allows one more tap, and the Enter after that is again ignored.
        Assert.Equal("use!", Taps(Key.Enter, Key.Down, Key.Enter, Key.Enter));
        // A tap on the empty middle of the window drops the choice, and Enter goes back to the
        // button that has it as its key.
        Tap(0, 0);
        Assert.Equal("keep!", Taps(Key.Enter));
        // Once a button of the window has an arrow as its own key, the other arrows stop choosing
        // as well, so "use" isn't reached.
        window.Child("sell")!.Get<Button>().Keys = [Key.Left];
        Assert.Equal("keep!", Taps(Key.Down, Key.Down, Key.Enter));
        window.Active = false;
        Assert.Equal("", Taps(Key.Up, Key.Enter));
    }

    [Theory]
    [InlineData(Key.Left, "old")]
    [InlineData(Key.Right, "new")]
    public void The_first_arrow_key_chooses_the_answer_on_its_side(Key arrow, string answer)
    {
        var question = Build(
            "<Window size='400 200' depth='300' veil='.5'><Button id='old' size='80 40' at='-100 0'/><Button id='new' size='80 40' at='100 0'/></Window>"
        );
        foreach (var button in question.AllBelow<Button>())
            button.Object.OnClick(o => _log.Add(o!.Name));
        // Gets past the first moments, in which the arrow would be ignored.
        Test.Run(seconds: 1);
        Heard(down: [arrow], up: [arrow]);
        Assert.Equal(answer, Heard(down: [Key.Enter], up: [Key.Enter]));
    }

    [Fact]
    public void After_a_question_the_arrow_keys_start_from_the_button_chosen_before_it()
    {
        var shop = Build(
            """
            <Window size='400 200' depth='300' veil='.5'>
              <Button id='bread' size='80 40' at='-100 0'/><Button id='water' size='80 40' at='0 0'/><Button id='rope' size='80 40' at='100 0'/>
            </Window>
            """
        );
        var question = Build(
            "<Window size='99 99' depth='400' veil='.5' hidden='yes'><Button id='yes' size='80 40'/></Window>"
        );
        foreach (var button in shop.AllBelow<Button>())
            button.Object.OnClick(o =>
            {
                _log.Add(o!.Name);
                question.Active = true;
            });
        question.Child("yes")!.OnClick(_ => question.Active = false);
        // Right and Left end on "bread", and Enter buys it and opens the question. The next Right
        // and Enter belong to the question, where "yes" closes it without a log entry. The last
        // Enter must find "bread" still chosen.
        foreach (var key in (Key[])[Key.Right, Key.Left, Key.Enter, Key.Right, Key.Enter, Key.Enter])
        {
            Test.Run(seconds: 1);
            World.Input.Press(key);
            Test.Frame();
            World.Input.Release(key);
        }
        Assert.Equal(["bread", "bread"], _log);
    }

    [Fact]
    public void After_a_tab_was_opened_the_arrows_lead_into_its_page_before_they_reach_the_close_button()
    {
        var window = Build(
            """
            <Window size='600 300' depth='300' veil='.5'>
              <Button id='pets' size='100 30' at='-200 100'/><Button id='houses' size='100 30' at='-200 50'/>
              <Button id='build' size='80 30' at='240 -20'/><Button id='close' size='30 30' at='280 60' last='yes'/>
            </Window>
            """
        );
        foreach (var button in window.AllBelow<Button>())
            button.Object.OnClick(o => _log.Add(o!.Name));
        // Takes the place of the logging handler. The tab that was opened vanishes, so the arrows
        // have to go on from a button that is no longer there.
        window.Child("houses")!.OnClick(tab => tab!.Active = false);
        string heard = "";
        // The keys up to the first Enter open "houses". Then Right has two buttons to choose from:
        // "close" is nearer to the tab's height, 60 against 50, while "build" is at -20. Because
        // "close" is marked as last, "build" must win.
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Up, Key.Down, Key.Enter, Key.Right, Key.Enter])
        {
            Test.Run(seconds: 1);
            // Overwritten in each round, so only the answer to the last Enter is compared.
            heard = Heard(down: [key]) + Heard(up: [key]);
        }
        Assert.Equal("build", heard);
    }

    [Fact]
    public void A_later_question_begins_anew_whatever_was_chosen_in_the_last_one()
    {
        var question = Build(
            """
            <Window size='400 200' depth='300' veil='.5'>
              <Button id='no' size='80 40' at='-100 0'/><Button id='yes' size='80 40' at='100 0' key='enter'/>
            </Window>
            """
        );
        foreach (var button in question.AllBelow<Button>())
            button.Object.OnClick(o =>
            {
                _log.Add(o!.Name);
                question.Active = false;
            });
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Enter, Key.Enter])
        {
            // Changes nothing while the question is still open. It matters in the last round,
            // after "no" has closed it: the question opens anew, and Enter goes to "yes" by its
            // key instead of to the "no" chosen before.
            question.Active = true;
            Test.Run(seconds: 1);
            World.Input.Press(key);
            Test.Frame();
            World.Input.Release(key);
            Test.Run(seconds: 1);
        }
        Assert.Equal(["no", "yes"], _log);
    }

    [Fact]
    public void Enter_presses_the_first_lit_answer_of_the_foremost_panel()
    {
        var window = Build(
            """
            <Window size='99 99' depth='300' veil='.5'>
              <Button id='buy' key='enter'><Panel name='keycap' hidden='yes'/></Button>
              <Button id='leave' key='enter'><Panel name='keycap' hidden='yes'/></Button>
              <Panel id='hint' depth='+4'><Button id='go' key='enter'><Panel name='keycap' hidden='yes'/></Button></Panel>
            </Window>
            """
        );
        // In the order of the layout, so keys[0] is "buy".
        var keys = window.Subtree().Where(o => o.Find<Button>() != null).ToList();
        keys.ForEach(key => key.OnClick(o => _log.Add(o!.Name)));

        string Answers()
        {
            Test.Run(0.5f);
            // Single fails if no sign or more than one is shown, so this also checks that just one
            // button claims Enter.
            string marked = keys.Single(key => key.Child("keycap")!.Active).Name;
            return $"{marked} {Heard(down: [Key.Enter], up: [Key.Enter])}";
        }

        Assert.Equal("go go", Answers());
        window.Child("hint")!.Active = false;
        Assert.Equal("buy buy", Answers());
        // A button that refuses is passed over, and Enter goes to the next one in the layout.
        keys[0].Get<Button>().Refuses = true;
        Assert.Equal("leave leave", Answers());
    }

    [Fact]
    public void A_button_that_needs_two_Enters_shows_the_sign_of_Enter_before_both()
    {
        var key = Build(
                """
                <Window size='99 99' depth='300' veil='.5'>
                  <Button id='buy' size='40 20' key='enter' twice='yes'><Panel name='keycap' hidden='yes'/></Button>
                </Window>
                """
            )
            .Child("buy")!;
        key.OnClick(_ => _log.Add("bought"));
        Test.Run(0.7f);
        // The first Enter only prepares the purchase and logs nothing, and the second one buys.
        // The sign has to be back within the 0.1 s between them.
        foreach (string heard in (string[])["", "bought"])
        {
            Assert.True(key.Child("keycap")!.Active);
            Assert.Equal(heard, Heard(down: [Key.Enter], up: [Key.Enter]));
            Test.Run(0.1f);
        }
    }

    [Fact]
    public void After_a_purchase_Enter_buys_the_same_again_and_then_rests_until_an_arrow_is_pressed()
    {
        var shop = Build(
            """
            <Window size='400 200' depth='300' veil='.5'><Grid size='400 100' columns='2' cell='200 100'>
              <Panel size='190 90'><Label text='bread, 2 left'/><Button id='first' size='80 40' key='enter'/></Panel>
              <Panel size='190 90'><Label text='water, 1 left'/><Button id='second' size='80 40' key='enter'/></Panel>
            </Grid></Window>
            """
        );
        foreach (var button in shop.AllBelow<Button>())
            button.Object.OnClick(o =>
            {
                var offer = o!.Parent!.FindBelow<Label>()!;
                // Logged before the text changes, so the log shows what was bought and not what
                // comes next.
                _log.Add(offer.Text);
                // Tells the interface that this click cost something, which is what makes Enter
                // careful afterwards.
                World.Interface.NoteCost();
                offer.Text = offer.Text.Contains('2') ? "bread, 1 left" : "rope, 1 left"; // the next offer takes over the row
            });
        Test.Run(1);
        // The first two buy bread. Then the row holds rope, and the other three must not buy it,
        // although the button is the same.
        Enter(times: 5);
        Assert.Equal(["bread, 2 left", "bread, 1 left"], _log);
        // Chooses the water, and Heard also empties the log for the next check. Of the three
        // Enters that follow only the first buys, because the row then offers something else.
        Heard(down: [Key.Right], up: [Key.Right]);
        Enter(times: 3);
        Assert.Equal(["water, 1 left"], _log);

        void Enter(int times)
        {
            for (int i = 0; i < times; i++)
            {
                World.Input.Press(Key.Enter);
                Test.Frame();
                World.Input.Release(Key.Enter);
                Test.Run(0.3f);
            }
        }
    }

    [Fact]
    public void A_disabled_button_hides_the_sign_of_its_key()
    {
        var key = Build(
                "<Window fill='yes'><Button id='tent' key='r'><Panel name='keycap'/></Button></Window>"
            )
            .Child("tent")!
            .Get<Button>();
        // Asked right after a property was set, without a frame in between, so the sign has to
        // change at once.
        bool HasSign() => key.Object.Child("keycap")!.Active;
        Assert.True(HasSign());
        key.Usable = false;
        Assert.False(HasSign());
        (key.Usable, key.Refuses) = (true, true);
        Assert.False(HasSign());
        key.Refuses = false;
        Assert.True(HasSign());
    }

    [Fact]
    public void A_held_key_presses_its_button_again_when_the_button_comes_back()
    {
        // Has no buttons. When it is shown, its veil alone takes the keys away from the HUD.
        var window = Build("<Window size='99 99' depth='300' veil='.5' hidden='yes'/>");
        Heard(down: [Key.Space]);
        _hud.Active = false;
        Assert.Equal("-fire", Heard());
        _hud.Active = true;
        // Space was down the whole time, so the button is held again, but it doesn't click: there
        // is no "fire!" here.
        Assert.Equal("+fire", Heard());
        window.Active = true;
        Assert.Equal("-fire", Heard());
        window.Active = false;
        Assert.Equal("+fire", Heard());
        _hud.Child("fire")!.Get<Button>().PressAgain();
        Assert.Equal("-fire +fire", Heard());
    }

    [Fact]
    public void A_finger_that_slides_off_a_gift_doesnt_take_it()
    {
        var window = Build(
            """<Window fill="yes" depth="300" veil=".5"><Button id="gift" calls="yes"/></Window>"""
        );
        window.Child("gift")!.OnClick(_ => _log.Add("gift"));
        Test.Run(1);
        Touch(finger: 1, 0, 0);
        Drag(finger: 1, 300, 0);
        // Long enough for a held finger to take a gift, as the tests above show. Off the button,
        // neither holding nor lifting may do so.
        Test.Run(2);
        Lift(finger: 1);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void A_finger_can_press_again_without_leaving_its_button()
    {
        Touch(finger: 1, -200, 0);
        _hud.Child("fire")!.Get<Button>().PressAgain();
        Assert.Equal("+fire -fire +fire", Heard());
        Lift(finger: 1);
        // A finger clicks when it is lifted, whereas a key clicks as it goes down.
        Assert.Equal("-fire fire!", Heard());
    }
}
