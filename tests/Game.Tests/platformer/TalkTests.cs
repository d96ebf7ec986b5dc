/*
 * Checks the text box that a sign opens and the touch keys drawn on the screen. W next to a sign
 * opens the box, which holds duzu still and hides the touch keys until the talk ends or the level
 * begins again. Fingers are set down, dragged and lifted by id at pixel positions, and the game
 * reacts to them only in the frames that Run steps afterwards. Box and Keys go through the
 * managers' instances, so they need a StoryLevel first.
 */
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

/// <summary>In the levels, @ is duzu, the adventure's hero, and 1 is a sign.</summary>
public sealed class TalkTests
{
    private static TextBox Box => DialogueManager.Instance.textBox!;
    private static TouchKeys Keys =>
        ((KorruTouchInputManager)InputManager.Instance!.TouchInputManager!).touchInterfaceObject!;

    [Fact]
    public void Duzu_stands_still_while_the_player_reads_a_sign()
    {
        using var level = new StoryLevel(
            """
            .@1.......
            ##########
            """,
            lines: "<talk sign=\"1\" text=\"adventure_02\"/>"
        );
        level.Hold(Key.W, seconds: 0.1f);
        Assert.Equal((true, true), (Box.holder.Active, Box.portraitFrame.Active));
        float at = level.Duzu.Position.X;
        // D stays down to the end of the test: it must not move him during the talk, and must move
        // him without a new press afterwards.
        level.Hold(Key.D);
        level.RunUntil(() => Box.isCloseEnabled);
        Assert.Equal("再蹬一脚", Box.text.Text);
        level.Hold(Key.Space, seconds: 0.1f);
        // The second page has 16 characters, so 1 to 10 of them means that it is still being
        // written.
        Assert.InRange(Box.text.Text.Length, 1, 10);
        level.Hold(Key.Space, seconds: 0.1f); // a press while the text is being written shows all of it at once
        level.RunUntil(() => Box.isCloseEnabled, mostSeconds: 0.6f);
        Assert.Equal("空中可以再跳一次。别问踩的什么。", Box.text.Text);
        Assert.Equal(at, level.Duzu.Position.X);
        level.Hold(Key.W);
        level.RunUntil(() => level.The<NPC>().hint!.Active, mostSeconds: 0.2f);
        // W is still held from closing the talk, next to the same sign; only a new press may open
        // it again.
        level.Run(0.3f);
        level.LetGo(Key.W);
        Assert.False(Box.holder.Active);
        level.RunUntil(() => level.Duzu.Position.X > at + 1, mostSeconds: 1);
    }

    [Fact]
    public void The_keys_on_the_screen_come_back_when_the_level_begins_again_during_a_talk()
    {
        using var level = new StoryLevel(
            """
            .@1.......
            ##########
            """,
            lines: "<talk sign=\"1\" text=\"adventure_02\"/>",
            keepsDuzuForNextLevel: true
        );
        level.Hold(Key.W, seconds: 0.1f);
        Assert.Equal((true, false), (Box.holder.Active, Keys.Object.Active));
        level.BeginAgain();
        Assert.Equal((false, true), (Box.holder.Active, Keys.Object.Active));
    }

    [Fact]
    public void Duzu_can_be_steered_with_two_fingers()
    {
        using var level = new StoryLevel(
            """
            ....@......
            ###########
            """
        );
        var keys = Keys;
        System.Numerics.Vector2 On(Image key) => level.World.Interface.PixelsOf(key).Middle;
        float at = level.Duzu.Position.X;
        level.World.Input.Touch(id: 1, On(keys.left));
        level.Run(0.2f);
        Assert.True(level.Duzu.Position.X < at - 0.5f);
        // The finger is not lifted in between, so the left key has to let go and the right one
        // take over in the course of one touch.
        level.World.Input.Drag(id: 1, On(keys.right));
        level.World.Input.Touch(id: 2, On(keys.jump));
        level.Run(0.4f);
        // He had gone more than half a cell to the left, so this shows that he turned back, and
        // feet above 2 are over a cell off the floor.
        Assert.True(level.Duzu.Position.X > at - 0.5f && level.Feet.Y > 2, $"he is at {level.Feet}");
        level.World.Input.Lift(id: 1);
        level.World.Input.Lift(id: 2);
        level.Run(1);
        Assert.Equal("Default", level.State);
        // The level is made without any abilities, so there is no attack to show a key for.
        Assert.False(keys.attack.Object.Active);
    }

    [Fact]
    public void The_keys_on_the_screen_fade_while_the_player_uses_a_keyboard()
    {
        using var level = new StoryLevel(
            """
            ....@......
            ###########
            """
        );
        float Alpha() => Keys.Object.Get<Widget>().Alpha;
        level.Hold(Key.D, seconds: 0.1f);
        level.Run(1);
        Assert.InRange(Alpha(), 0, 0.5f);
        level.World.Input.Touch(id: 1, level.World.Interface.PixelsOf(Keys.left).Middle);
        // The finger stays on the key while the keys get a second to fade back in.
        level.Run(1);
        Assert.InRange(Alpha(), 0.9f, 1);
    }

    [Fact]
    public void A_tap_while_the_game_is_paused_does_not_turn_the_page()
    {
        using var level = new StoryLevel(
            """
            .@1.......
            ##########
            """,
            lines: "<talk sign=\"1\" text=\"adventure_02\"/>",
            keepsDuzuForNextLevel: true
        );
        var keys = ((KorruTouchInputManager)InputManager.Instance!.TouchInputManager!).touchInterfaceObject!;
        level.Hold(Key.W, seconds: 0.1f);
        level.RunUntil(() => Box.isCloseEnabled);
        // Run counts frames and not clock time, so it still ends while the clock stands still.
        level.World.Clock.Scale = 0;
        level.Run(0.1f);
        level.World.Input.Touch(id: 1, at: default);
        level.Run(0.1f);
        level.World.Input.Lift(id: 1);
        // The finger is down and up again before the clock goes on, so a page that turns in the
        // next frames could only come from a tap kept from the pause.
        level.World.Clock.Scale = 1;
        level.Run(0.1f);
        Assert.Equal((0, false), (Box.currentPage, keys.Object.Active));
        level.BeginAgain();
        Assert.Equal((false, true), (Box.holder.Active, keys.Object.Active));
    }
}
