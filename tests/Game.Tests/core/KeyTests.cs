using Engine;

namespace EmberWilds.Tests;

public sealed class KeyTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("撞开一条路 (20EXP)", "撞开一条路")]
    [InlineData("撞开一条路 (300EXP)", "撞开一条路")]
    [InlineData("撞开一条路", "撞开一条路")]
    public void In_a_fight_nobody_asks_what_a_kit_is_worth(string text, string shown) => Assert.Equal(shown, UI_KEY.WithoutExperience(text));

    [Fact]
    public void A_held_key_says_what_its_talent_does()
    {
        var o = _game.World.Scenes.Make("key");
        var bubble = new SceneObject(_game.World, "info", o) { Active = false };
        var label = new SceneObject(_game.World, "txt", bubble).Add(new Label());
        var key = o.Add(new UI_KEY { CUR_KEY = GdeRootUtil.TalentRoot.Keys.First(), isShowSkillInfo = true, infoTxt = bubble });
        Press(0.2f);
        Assert.False(bubble.Active);
        Press(0.4f);
        Assert.True(bubble.Active);
        Assert.NotEmpty(label.Text);
        key.OnPress(false);
        Assert.False(bubble.Active);

        void Press(float seconds)
        {
            key.OnPress(false);
            _game.World.Frame(Clock.Step);
            key.OnPress(true);
            for (float t = 0; t < seconds; t += Clock.Step) _game.World.Frame(Clock.Step);
        }
    }

    [Fact]
    public void Decorations_swing_on_while_the_game_is_paused()
    {
        _game.World.Clock.Scale = 0;
        var o = _game.World.Scenes.Make("lamp");
        o.Position = new(2, 3);
        o.Add(new TweenMoveLoop { skipTime = 1, moveTime = 1, moveTipY = 5, initYOuter = 1 });
        float low = 3, high = 3;
        for (int i = 0; i < 200; i++)
        {
            _game.World.Frame(Clock.Step);
            (low, high) = (Math.Min(low, o.Position.Y), Math.Max(high, o.Position.Y));
        }
        Assert.Equal((-2, 8, 2), (MathF.Round(low), MathF.Round(high), o.Position.X));
    }
}
