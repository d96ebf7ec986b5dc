/*
 * Checks how UI_KEY trims the experience note off a kit's text and when it shows a talent's
 * bubble. The second test drives OnPress and the game's frames by hand, because the bubble depends
 * on how long the button is held.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class KeyTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("撞开一条路（20经验）", "撞开一条路")]
    [InlineData("撞开一条路（300经验）", "撞开一条路")]
    [InlineData("撞开一条路（600经验）", "撞开一条路")]
    [InlineData("撞开一条路", "撞开一条路")]
    public void The_text_about_a_kit_leaves_out_the_experience(string text, string shown) =>
        Assert.Equal(shown, UI_KEY.WithoutExperience(text));

    [Fact]
    public void Holding_a_skills_button_shows_what_its_talent_does()
    {
        var o = _game.World.Scenes.Make("key");
        var bubble = new SceneObject(_game.World, "info", o) { Active = false };
        var label = new SceneObject(_game.World, "txt", bubble).Add(new Label());
        var key = o.Add(
            new UI_KEY
            {
                CUR_KEY = GdeRootUtil.TalentRoot.Keys.First(),
                isShowSkillInfo = true,
                infoTxt = bubble,
            }
        );
        // The bubble is still hidden after 0.2 seconds and open after 0.4, so the needed hold lies
        // between the two.
        Press(seconds: 0.2f);
        Assert.False(bubble.Active);
        Press(seconds: 0.4f);
        Assert.True(bubble.Active);
        Assert.NotEmpty(label.Text);
        key.OnPress(isPressed: false);
        Assert.False(bubble.Active);

        // Lets go for a frame first, so that each call is a new hold and does not add to the one
        // before. The button stays down afterwards.
        void Press(float seconds)
        {
            key.OnPress(isPressed: false);
            _game.World.Frame(Clock.StepSeconds);
            key.OnPress(isPressed: true);
            for (float t = 0; t < seconds; t += Clock.StepSeconds)
                _game.World.Frame(Clock.StepSeconds);
        }
    }
}
