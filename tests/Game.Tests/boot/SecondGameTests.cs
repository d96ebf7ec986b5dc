/*
 * Loads the scene that a second copy of the game shows, checks its message, and closes the game by
 * touching the middle of the OK button.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class SecondGameTests
{
    [Fact]
    public void A_second_copy_of_the_game_says_why_it_cannot_run_and_closes_when_its_button_is_pressed()
    {
        using var game = new TestGame();
        game.World.Scenes.Load(SecondGame.Scene);
        game.Run(seconds: 0.3f);
        var screen = V_CheckResourceUpdate.Instance!;
        Assert.Equal(
            (SecondGame.RunsAlready, true, false),
            (screen.lblErrorInfo.Text, screen.objErrorPanel.Active, game.World.IsOver)
        );
        var area = game.World.Interface.PixelsOf(screen.btnOK.Object.Find<Widget>()!);
        game.World.Input.Touch(id: 1, (area.Low + area.High) / 2);
        // The frame between touch and lift lets the game see the finger down.
        game.World.Frame(Clock.StepSeconds);
        game.World.Input.Lift(id: 1);
        game.Run(seconds: 0.5f);
        Assert.True(game.World.IsOver);
    }
}
