/*
 * Plays fingers, keys, typed characters and the mouse into a test world and checks what buttons,
 * sticks, lists, bars and text fields make of them. Build makes a window from XML, listeners count
 * or log what is reported, and the inherited Touch, Drag, Lift and Tap act at points in interface
 * units, measured from the middle of the screen. Input given straight to World.Input is handled
 * when a frame runs, and what is given before the same frame is handled together. A window with a
 * depth takes no click just after it comes up, which is why some tests wait 0.2 seconds first.
 */
namespace Engine.Tests;

public class TouchTests : InterfaceTest
{
    [Fact]
    public void A_click_must_end_over_its_button_and_a_second_listener_replaces_the_first()
    {
        var window = Build("<Window size='300 100'><Button id='ok' size='60 40'/></Window>");
        int first = 0;
        var clicked = new List<SceneObject?>();
        // This listener must stay at 0, since the next OnClick takes its place and isn't added to
        // it.
        window.Child("ok")!.OnClick(_ => first++);
        window.Child("ok")!.OnClick(clicked.Add);
        Touch(finger: 1, 5, 5);
        Assert.True(World.Interface.Touches.HasTaken(World.Input.Fingers[0]));
        Lift(finger: 1);
        Touch(finger: 1, 5, 5);
        // 100 is beyond the button's edge at 30, so the lift makes no click although the touch
        // began on the button.
        Drag(finger: 1, 100, 5);
        Lift(finger: 1);
        Assert.Equal((0, 1), (first, clicked.Count));
        Assert.Same(window.Child("ok"), clicked[0]);
    }

    [Fact]
    public void One_finger_steers_while_another_fires_even_in_a_paused_game()
    {
        var window = Build(
            """
            <Window fill="yes">
              <Joystick id="stick" size="200 200" left="0" bottom="0" reach="50"><Panel name="base"><Panel name="knob"/></Panel></Joystick>
              <Button id="fire" size="100 100" right="0" bottom="0" key="space"/>
            </Window>
            """
        );
        // With the clock stopped, stick and button must still report, so neither may depend on
        // game time.
        World.Clock.Scale = 0;
        var log = new List<string>();
        var stick = window.Child("stick")!.Get<Joystick>();
        stick.Moves = way => log.Add($"{way.X:0.0}");
        stick.Ends = () => log.Add("stop");
        window.Child("fire")!.OnPress((_, down) => log.Add(down ? "fire" : "cease"));
        Touch(finger: 1, -412, -200);
        // A way of 25 out of a reach of 50 makes 0.5.
        Drag(finger: 1, -387, -200);
        Touch(finger: 2, 470, -250);
        Lift(finger: 1);
        Test.Frame();
        Lift(finger: 2);
        // A held stick reports again without being moved, hence the second 0.5 in the frame in
        // which the other finger fires. Lifting the first finger stops the stick and leaves the
        // button pressed.
        Assert.Equal(["0.0", "0.5", "fire", "0.5", "stop", "cease"], log);
        log.Clear();
        World.Input.Press(Key.D);
        World.Input.Press(Key.Space);
        Test.Frame();
        World.Input.Release(Key.D);
        World.Input.Release(Key.Space);
        Test.Frame();
        // The key steers all the way, to 1.0. Within a frame the button reports before the stick,
        // so fire precedes 1.0 and cease precedes stop.
        Assert.Equal(["fire", "1.0", "cease", "stop"], log);
    }

    [Fact]
    public void A_steered_object_moves_in_the_same_frame()
    {
        var stick = Build("<Window fill='yes'><Joystick id='stick' size='200 200'/></Window>")
            .Child("stick")!
            .Get<Joystick>();
        var hero = Test.Make("hero").Add<Body>();
        stick.Moves = way => hero.Velocity = way * 50;
        World.Input.Press(Key.D);
        Test.Frame();
        // The stick has to report before bodies move, so that one frame already gives a full step
        // at 50 units a second. In the other order the hero would still be at 0.
        Assert.Equal(50 * Clock.StepSeconds, hero.Position.X, 4);
    }

    [Fact]
    public void Keys_dont_steer_the_hero_while_a_window_with_a_veil_is_open()
    {
        var window = Build("<Window fill='yes'><Joystick id='stick' size='200 200'/></Window>");
        var veil = Build("<Window fill='yes' depth='300' veil='0.5'/>");
        int moves = 0;
        window.Child("stick")!.Get<Joystick>().Moves = _ => moves++;
        World.Input.Press(Key.D);
        Test.Run(1);
        Assert.Equal(0, moves);
        // D is still held down, so the stick must take it up again without a new press.
        veil.Active = false;
        Test.Run(1);
        Assert.True(moves > 0);
    }

    [Fact]
    public void A_finger_that_drags_a_list_scrolls_it_and_presses_nothing()
    {
        var window = Build(
            """
            <Window size="100 100"><Scroll id="list" fill="yes"><Grid columns="1" cell="100 50">
              <Button/><Button/><Button/><Button/><Button/></Grid></Scroll></Window>
            """
        );
        var list = window.Child("list")!.Get<ScrollView>();
        int clicks = 0;
        foreach (var row in window.Child("list/Grid")!.Children)
            row.OnClick(_ => clicks++);
        Assert.Equal(5 * 50 - 100, list.MostOffset);
        Touch(finger: 1, 0, -40);
        Drag(finger: 1, 0, -20);
        Drag(finger: 1, 0, 10);
        // The finger went up from -40 to 10, and the list followed it one to one.
        Assert.Equal(50, list.Offset, 0.01f);
        Lift(finger: 1);
        // The list may glide on after the lift, but neither back below 50 nor past its end at 150.
        Test.Run(3);
        Assert.InRange(list.Offset, 50, 150);
        Assert.Equal(0, clicks);
        list.ScrollToStart();
        Touch(finger: 1, 0, -40);
        // The move goes straight to the input, so that it and the lift come together as in a quick
        // flick. It must still scroll the 20 units and not pass for a click.
        World.Input.Drag(id: 1, Pixel(0, -20));
        Lift(finger: 1);
        Assert.Equal((true, 0), (list.Offset >= 20, clicks));
        // A cell beyond the last one scrolls no further than the end of the list.
        list.ScrollToCell(index: 99, cellLength: 50);
        Assert.Equal(150, list.Offset);
        // Reveal moves the list no more than it must. At 150 the view shows 150 to 250, so the
        // last row is already in it. For 50 to 100 the view has to start at 50; for 150 to 200 it
        // has to end at 200, so it starts at 200 - 100 = 100.
        list.Reveal(from: 200, to: 250);
        Assert.Equal(150, list.Offset);
        list.Reveal(from: 50, to: 100);
        Assert.Equal(50, list.Offset);
        list.Reveal(from: 150, to: 200);
        Assert.Equal(100, list.Offset);
        list.ScrollToStart();
        // 70 is above the window's edge at 50, so the interface must leave this finger free.
        Touch(finger: 1, 0, 70);
        Assert.False(World.Interface.Touches.HasTaken(World.Input.Fingers[0]));
    }

    [Fact]
    public void The_knob_of_a_list_goes_with_the_finger_that_pulls_it()
    {
        var window = Build(
            """
            <Window size="100 100"><Scroll id="list" fill="yes" track="scroll_track" knob="scroll_knob"><Grid columns="1" cell="100 100">
              <Button/><Button/><Button/><Button/></Grid></Scroll></Window>
            """
        );
        var list = window.Child("list")!.Get<ScrollView>();
        Touch(finger: 1, 45, 40);
        // The numbers fit a knob that is to its track as the view is to the content, 100 / 400, so
        // 25 long with 75 to travel. A pull of 37.5 is half of that, and half of the most offset,
        // 300, is 150.
        Drag(finger: 1, 45, 2.5f);
        Assert.Equal(150, list.Offset, 0.1f);
        Drag(finger: 1, 45, -200);
        Assert.Equal(300, list.Offset);
    }

    [Fact]
    public void A_handle_is_dragged_and_reports_each_change()
    {
        var window = Build(
            "<Window size='300 100'><Panel size='200 20'><Bar id='amount' fill='yes' value='.5'/><Panel name='handle' size='20 20'/></Panel></Window>"
        );
        var bar = window.Child("Panel/amount")!.Get<Bar>();
        int changes = 0;
        bar.Changed = () => changes++;
        // The bar runs from -100 to 100, so -50 sets it to 0.25, the first change.
        Touch(finger: 1, -50, 0);
        // A move straight up leaves the value as it was and reports nothing. The bar also keeps
        // the finger, though 30 is outside its height.
        Drag(finger: 1, -50, 30);
        Drag(finger: 1, 500, 0);
        Assert.Equal((1, 2), (bar.Value, changes));
        Assert.Equal(100, window.Child("Panel/handle")!.LocalPosition.X);
        // A value set by code moves the handle, to 0.25 * 200 - 100 = -50, but doesn't call
        // Changed.
        bar.Value = 0.25f;
        Assert.Equal((2, -50), (changes, window.Child("Panel/handle")!.LocalPosition.X));
    }

    [Fact]
    public void A_field_takes_what_is_typed_until_enter_or_a_touch_elsewhere()
    {
        var window = Build(
            "<Window size='300 100'><Input id='name' size='200 40' hint='名字' most='4'/></Window>"
        );
        var field = window.Child("name")!.Get<InputField>();
        var left = new List<string>();
        field.WasLeft = () => left.Add(field.Value);
        // An empty field shows its hint in the label; the hint must not get into Value, as the
        // first report below confirms.
        Assert.Equal("名字", field.Label!.Text);
        Touch(finger: 1, 0, 0);
        Lift(finger: 1);
        // The backspace takes the x away and the return ends the typing, so the next word reaches
        // no field.
        Type("炉火x\b\r");
        Type("lost");
        Touch(finger: 1, 0, 0);
        Lift(finger: 1);
        // The second touch goes on with the old text. Two characters are there and most='4' leaves
        // room for two more, so the third is dropped.
        Type("很暖和");
        // 140 is beyond the field's edge at 100, and the touch ends the typing without waiting for
        // the lift.
        Touch(finger: 1, 140, 0);
        Assert.Equal(["炉火", "炉火很暖"], left);

        // Hands over the whole text before a single frame, so the field has to work through
        // several characters at once and in order.
        void Type(string text)
        {
            foreach (char letter in text)
                World.Input.Type(letter);
            Test.Frame();
        }
    }

    [Fact]
    public void A_window_with_a_veil_keeps_touches_from_what_lies_behind()
    {
        var below = Build("<Window size='400 400'><Button id='hud' size='400 400'/></Window>");
        int clicks = 0;
        below.Child("hud")!.OnClick(_ => clicks++);
        var window = Build("<Window size='100 100' depth='300' veil='.7'/>");
        // 150 is outside the window, which ends at 50, but over the button behind it, which ends
        // at 200. Just the veil can stop this touch; the one click counted comes after the window
        // is hidden.
        Touch(finger: 1, 150, 0);
        Lift(finger: 1);
        window.Active = false;
        Test.Frame();
        Touch(finger: 1, 150, 0);
        Lift(finger: 1);
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData("depth='300'", 1)]
    [InlineData("depth='300' manyfingers='yes'", 2)]
    [InlineData("", 2)] // the head-up display, which takes several fingers
    public void A_window_takes_one_finger_at_a_time(string words, int expected)
    {
        var window = Build($"<Window size='300 100' {words}><Button at='-50 0'/><Button at='50 0'/></Window>");
        int clicks = 0;
        foreach (var key in window.Children)
            key.OnClick(_ => clicks++);
        // Without this wait a window with a depth would refuse both fingers, and the count would
        // say nothing about how many it takes.
        Test.Run(0.2f);
        Touch(finger: 1, -50, 0);
        Touch(finger: 2, 50, 0);
        Lift(finger: 2);
        Lift(finger: 1);
        Assert.Equal(expected, clicks);
    }

    [Fact]
    public void A_window_that_has_just_come_up_takes_no_click()
    {
        var window = Build("<Window size='300 100' depth='300'><Button id='ok' key='enter'/></Window>");
        int clicks = 0;
        window.Child("ok")!.OnClick(_ => clicks++);
        // The key must not click in the new window either, so the count stays 0 for both the key
        // and the touch that follows.
        World.Input.Press(Key.Enter);
        World.Input.Release(Key.Enter);
        Test.Frame();
        Test.Frame();
        Touch(finger: 1, 0, 0);
        // The wait is over by the time the finger lifts, yet there is no click: what matters is
        // when the touch began.
        Test.Run(0.2f);
        Lift(finger: 1);
        Assert.Equal(0, clicks);
        Tap(0, 0);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void The_second_click_of_a_double_click_misses_what_the_first_has_opened_or_uncovered()
    {
        var display = Build("<Window fill='yes'><Button id='open'/></Window>");
        var window = Build(
            "<Window fill='yes' depth='300' veil='.7' hidden='yes'><Button id='close'/></Window>"
        );
        display.Child("open")!.OnClick(_ => window.Active = true);
        window.Child("close")!.OnClick(_ => window.Active = false);
        // In the first round the first tap opens the window and the second falls on its close
        // button; in the second round the first tap closes it and the second falls on the open
        // button. Either way the second must do nothing, so the window stays as the first has left
        // it.
        foreach (bool isOpen in new[] { true, false })
        {
            Tap(0, 0);
            Test.Run(0.18f);
            Tap(0, 0);
            Assert.Equal(isOpen, window.Active);
            // Lets the time in which clicks are dropped run out, or the next round's first tap
            // would be lost too.
            Test.Run(0.3f);
        }
    }

    [Theory]
    [InlineData(200, 0, "veil")]
    [InlineData(40, 40, "")]
    [InlineData(0, 0, "ok")]
    public void A_click_beside_a_window_reaches_its_veil_if_the_veil_has_an_id(
        float x,
        float y,
        string expected
    )
    {
        var window = Build(
            """
            <Window fill="yes"><Panel size="100 100" paint="000000" veil=".5" veilid="beside"><Button id="ok"/></Panel></Window>
            """
        );
        string clicked = "";
        foreach (var key in window.AllBelow<Button>())
            key.OnClick(o => clicked += o!.Name);
        Test.Run(0.2f);
        // The panel reaches to 50, so 200 0 falls on the veil and 40 40 on the panel itself, which
        // lets nothing through. The veil's button reports the name "veil", not its veilid.
        Tap(x, y);
        Assert.Equal(expected, clicked);
    }

    [Fact]
    public void A_button_keeps_the_colour_and_the_picture_that_code_has_set()
    {
        var key = Build("<Window><Button id='ok' size='60 40' down='down' off='off' text='领取'/></Window>")
            .Child("ok")!
            .Get<Button>();
        var (image, green) = (key.Object.Get<Image>(), Colour.Parse("00FF00"));
        // The button goes down and up once before code changes its looks. A picture or colour kept
        // from that round would come back later in place of the new one.
        Tap(0, 0);
        (key.Caption!.Tint, image.Art) = (green, "gold");
        key.Usable = false;
        Assert.Equal("off", image.Art);
        key.Usable = true;
        Assert.Equal("gold", image.Art);
        // Pressing swaps in the picture for down, so the lift must bring back gold.
        Tap(0, 0);
        Assert.Equal((green, "gold"), (key.Caption.Tint, image.Art));
    }

    [Fact]
    public void A_disabled_button_greys_its_new_caption_and_no_longer_the_old_one()
    {
        var key = Build("<Window><Button id='buy'><Label name='word'/><Label name='price'/></Button></Window>")
            .Child("buy")!
            .Get<Button>();
        Label word = key.Object.Child("word")!.Get<Label>(),
            price = key.Object.Child("price")!.Get<Label>();
        (key.Caption, key.Usable) = (price, false);
        Assert.True(price.Greyed);
        // The button stays disabled, so the grey has to pass on in this very step: the new caption
        // gets it and the old one loses it, without a frame.
        key.Caption = word;
        Assert.Equal((true, false), (word.Greyed, price.Greyed));
        key.Usable = true;
        Assert.False(word.Greyed);
    }

    [Theory]
    [InlineData("<Label text='go'/><Panel/>", true)]
    [InlineData("<Label text='go'/><Label text='680'/>", false)]
    public void A_disabled_button_greys_its_label_if_it_has_only_one(string content, bool pales)
    {
        var key = Build($"<Window><Button id='go'>{content}</Button></Window>").Child("go")!.Get<Button>();
        // Refuses greys a lone label just as Usable = false greys a caption. With two labels and
        // no caption chosen, the first keeps its colour.
        key.Refuses = true;
        Assert.Equal(pales, key.Object.AllBelow<Label>().First().Greyed);
    }

    [Fact]
    public void A_field_takes_what_is_pasted_and_a_held_key_goes_on_deleting()
    {
        var field = Build("<Window><Input id='code' size='200 40' most='8'/></Window>")
            .Child("code")!
            .Get<InputField>();
        Tap(0, 0);
        // The blank and the line break around the word must go. HasFocus shows that the pasted
        // line break doesn't end the typing as a typed one does.
        World.Input.Clipboard = () => " EMBER\r\n";
        World.Input.Press(Key.Control);
        // The second paste is added to the first and cut at most='8', so three of its five letters
        // fit.
        foreach (string expected in (string[])["EMBER", "EMBEREMB"])
        {
            World.Input.Press(Key.V);
            World.Input.Release(Key.V);
            Test.Frame();
            Assert.Equal((expected, true), (field.Value, field.HasFocus));
        }
        // Backspace arrives both as a key and as a character, and the two together must delete one
        // letter, not two.
        World.Input.Press(Key.Backspace);
        World.Input.Type('\b');
        Test.Run(0.3f);
        Assert.Equal("EMBEREM", field.Value);
        // After 0.3 seconds one letter is gone; the held key then starts to repeat and clears the
        // other seven before a full second is over.
        Test.Run(0.7f);
        Assert.Equal("", field.Value);
    }

    [Fact]
    public void Keys_move_the_cursor_in_a_text_field()
    {
        var field = Build("<Window><Input id='name' size='200 40' most='4'/></Window>")
            .Child("name")!
            .Get<InputField>();
        Tap(0, 0);
        foreach (
            var (key, typed, expected) in new[]
            {
                (Key.End, "ab炉", "ab炉"),
                (Key.Left, "\b", "a炉"),
                (Key.Home, "x", "xa炉"),
                (Key.Right, "火!", "xa火炉"),
                (Key.Delete, "", "xa火"),
                (Key.Right, "y", "xa火y"),
            }
        )
        {
            // Each step goes on from the text and cursor of the one before. After Left the cursor
            // is between b and 炉, so the backspace takes b. After Home and x, Right passes a; 火
            // goes in there and makes four characters, so the exclamation mark is dropped. Delete
            // then takes 炉, which follows the cursor.
            Strike(key);
            Type(typed);
            Assert.Equal(expected, field.Value);
        }
        // Control with A selects the whole text, so the next character replaces it. Control is let
        // go first, so that 新 counts as plain typing.
        World.Input.Press(Key.Control);
        Strike(Key.A);
        World.Input.Release(Key.Control);
        Type("新");
        Assert.Equal("新", field.Value);

        // Gives the key one frame down and one frame up, so that it is seen as a single stroke and
        // can be struck again.
        void Strike(Key key)
        {
            World.Input.Press(key);
            Test.Frame();
            World.Input.Release(key);
            Test.Frame();
        }

        void Type(string text)
        {
            foreach (char letter in text)
                World.Input.Type(letter);
            Test.Frame();
        }
    }

    [Fact]
    public void Characters_that_no_font_has_are_left_out_and_the_player_is_told()
    {
        var field = Build("<Window><Input id='name' size='200 40'/></Window>")
            .Child("name")!
            .Get<InputField>();
        int told = 0;
        World.Interface.TypedUndrawable = () => told++;
        Tap(0, 0);
        // The emoji, two chars in UTF-16, and the zero-width space at the end are left out, while
        // the rare characters between them stay.
        World.Input.Clipboard = () => "珺😀玥\u200b";
        World.Input.Press(Key.Control);
        World.Input.Press(Key.V);
        Test.Frame();
        World.Input.Release(Key.V);
        World.Input.Type('喆');
        Test.Frame();
        // One paste tells the player once, though two characters were dropped, and 喆 adds nothing
        // to the count.
        Assert.Equal(("珺玥喆", 1), (field.Value, told));
    }

    [Theory]
    [InlineData("key='enter'", 1)]
    [InlineData("", 0)]
    public void An_Enter_that_ends_the_typing_also_taps_the_button_for_Enter_once(string key, int expected)
    {
        var window = Build(
            $"<Window><Input id='name' size='200 40'/><Button id='ok' at='0 -100' {key}/></Window>"
        );
        int answers = 0;
        window.Child("ok")!.OnClick(_ => answers++);
        Tap(0, 0);
        // Enter comes as a key and as a character in the same frame: the character ends the
        // typing, the key taps the button. Holding it for half a second must not tap again.
        World.Input.Press(Key.Enter);
        World.Input.Type('\r');
        Test.Run(0.5f);
        Assert.Equal((expected, false), (answers, window.Child("name")!.Get<InputField>().HasFocus));
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("7", 0)]
    public void A_text_field_ignores_the_key_that_opened_it_and_lets_Escape_pass_only_when_empty(
        string text,
        int expected
    )
    {
        var window = Build(
            "<Window><Input id='code' size='200 40'/><Button id='open' at='0 -100' key='e'/></Window>"
        );
        var field = window.Child("code")!.Get<InputField>();
        window.Child("open")!.OnClick(_ => World.Interface.Focus = field);
        int backs = 0;
        World.Interface.BackPressed = () => backs++;
        World.Input.Press(Key.E);
        // The press of E gives the field the focus in the same frame in which its letter arrives,
        // and that letter must not turn up in the text.
        World.Input.Type('e');
        Test.Frame();
        World.Input.Release(Key.E);
        foreach (char letter in text)
            World.Input.Type(letter);
        Test.Frame();
        // Escape takes the focus away in both cases and leaves the text alone, but it goes on to
        // BackPressed just when the field is empty.
        World.Input.Press(Key.Escape);
        Test.Frame();
        Assert.Equal((text, false, expected), (field.Value, field.HasFocus, backs));
    }

    [Theory]
    [InlineData(-100, true)]
    [InlineData(0, false)]
    [InlineData(100, false)]
    [InlineData(200, false)]
    public void The_mouse_knows_when_it_points_at_something_usable(float x, bool expected)
    {
        var window = Build("<Window><Button at='-100 0'/><Button usable='no'/><Button at='100 0'/></Window>");
        // The third button gets no listener, so pointing at it counts as little as pointing at the
        // disabled one in the middle or at the bare window at 200.
        window.Children[0].OnClick(_ => { });
        window.Children[1].OnClick(_ => { });
        World.Input.Point(Pixel(x, 0));
        Test.Frame();
        Assert.Equal(expected, World.Interface.Touches.PointsAtUsable);
    }
}
