/*
 * Plays the showcase through the same input a player uses, and checks the fight's books and the
 * hero's path. Each test loads a scene, begins the showcase and runs a moment before it looks up
 * the hero, then holds keys while game time passes.
 */
using System.Numerics;
using EmberWilds.Showcase;
using Engine;

namespace EmberWilds.Tests;

public class ShowcaseTests
{
    [Fact]
    public void Holding_fire_empties_clips_kills_and_counts()
    {
        using var game = new TestGame();
        game.World.Scenes.Load("showcase");
        ShowcaseStart.Begin(game.World);
        game.Run(0.1f);
        var (fight, hero) = (ShowcaseFight.Of(game.World), ShowcaseFight.Of(game.World).Hero);
        game.World.Input.Press(Key.Space);
        game.Run(12);
        Assert.True(fight.Kills > 3, $"{fight.Kills} kills");
        Assert.True(hero.spareRounds < 180);
        // Reloading only moves rounds from the spare ones into the clip, so the 208 at the start
        // shrink by the shots alone.
        Assert.Equal(hero.clip + hero.spareRounds, 28 + 180 - hero.shots);
        Assert.Equal(
            $"{hero.clip}/{hero.spareRounds}",
            game.World.Interface.Root.FindBelow<V_Gameing_UI_Root>()!.weapon_2_num.Text
        );
    }

    [Theory]
    [InlineData("showcase")]
    [InlineData("chapter_1")]
    [InlineData("chapter_999")]
    public void The_hero_walks_every_map_without_leaving_its_floor(string scene)
    {
        using var game = new TestGame();
        game.World.Scenes.Load(scene);
        ShowcaseStart.Begin(game.World);
        game.Run(0.1f);
        var hero = ShowcaseFight.Of(game.World).Hero;
        // The hero must outlive the whole walk, whoever attacks him.
        hero.health = hero.maxHealth = int.MaxValue;
        var start = hero.Position;
        float farthest = 0;
        foreach (var key in new[] { Key.D, Key.W, Key.A, Key.S, Key.D, Key.S })
        {
            game.World.Input.Press(key);
            game.Run(1.5f);
            game.World.Input.Release(key);
            // Opposite keys lead back towards the start, so the greatest distance counts and not
            // the last.
            farthest = Math.Max(farthest, Vector2.Distance(start, hero.Position));
            Assert.True(
                Vector2.Distance(game.World.Paths.Nearest(hero.Position), hero.Position) < 0.4f,
                $"off the floor at {hero.Position}"
            );
        }
        Assert.True(farthest > 1);
    }
}
