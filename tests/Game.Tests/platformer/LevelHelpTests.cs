/*
 * Builds a small StoryLevel from a text map in each test, plays it with simulated keys while the
 * level's clock runs on, and then checks the state of the engine's objects. A sign takes one cell
 * and the lowest row begins at height 0, so the distances in a map and the seconds of a Hold
 * belong together: change one and the other may no longer fit. A Hold without seconds keeps its
 * key down until LetGo. Scenes and deaths are read from static instances, while the figure in
 * play, the clock and the display are reached through the level.
 */
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests the things that help duzu: where they come from, what they do, and when their effect ends. duzu has three hearts.</summary>
/// <remarks>
/// In a level, c is a crab, ? a parcel, * a shield, ! oil, w a watch and x a whistle; r and y are wrenches. docs/adventure.md explains how
/// levels are written.
/// </remarks>
public sealed class LevelHelpTests
{
    /// <summary>
    /// Goes through Damage instead of lowering hp directly, so that a shield, oil or a level change
    /// can stop the blow. Without knockback duzu stays where the test has put him.
    /// </summary>
    private static void Hurt(StoryLevel level) =>
        level.Duzu.Damage(1, willCauseKnockback: false, BattleEnums.DamageType.Regular);

    [Fact]
    public void Each_heart_that_duzu_loses_is_red_for_a_moment()
    {
        using var level = new StoryLevel("@\n#");
        var (hp, bar) = (level.Duzu.hp!, level.Duzu.hp!.bar!);
        // The second round proves that Restore fills the red part as well, because red must stand
        // at 1 again after the next loss.
        for (int time = 0; time < 2; time++)
        {
            // One of three hearts gone leaves 2/3. After a second main shows this while red is
            // still at 1; after another second red has come down to 2/3 too.
            hp.Decrement(1);
            level.Run(1);
            Assert.Equal((2 / 3f, 1), (bar.main.Value, bar.red.Value));
            level.Run(1);
            Assert.Equal(2 / 3f, bar.red.Value);
            hp.Restore(1);
            level.Run(1);
        }
    }

    [Fact]
    public void Hitting_a_parcel_from_below_gives_a_heart_and_kills_an_enemy_on_top_of_it()
    {
        // The parcel fills x 5 to 6 and y 5 to 6, so the crab walks over it at height 6, and the
        // heart must appear there at x 5.5.
        using var level = new StoryLevel(
            """
            ....c...
            ...##?##
            ........
            ........
            ........
            .@......
            ########
            """
        );
        // With one heart missing, the return to 3 at the end shows that the new heart was really
        // taken.
        Hurt(level);
        var crab = level.The<Enemy>();
        // Waits until the crab is well inside the parcel's column; StopTime then holds it there,
        // so that it cannot walk off before the jump strikes.
        level.RunUntil(() => crab.Position.X is > 5.1f and < 5.9f);
        // Position lies 1 above the feet, so a height of 2 stands him on the floor at 1.
        level.Duzu.SetPosition(new(5.5f, 2));
        crab.StopTime();
        level.Hold(Key.Space);
        level.RunUntil(() => crab.isDead, mostSeconds: 2);
        level.LetGo(Key.Space);
        level.Run(1);
        var heart = level.The<HPPowerup>();
        Assert.Equal((5.5f, 6f), (heart.Position.X, MathF.Floor(heart.Position.Y)));
        level.Duzu.SetPosition(heart.Position);
        level.RunUntil(() => level.Duzu.hp!.current == 3);
    }

    [Fact]
    public void A_shield_protects_from_one_blow_and_oil_from_all_blows_for_six_seconds()
    {
        using var level = new StoryLevel(
            """
            .@.*..!...
            ##########
            """
        );
        level.Hold(Key.D, seconds: 0.4f);
        Assert.Single(level.Duzu.Object.AllBelow<Shield>());
        Hurt(level);
        // The shield's protection has to be over by now, or it could be mistaken for that of the
        // oil below.
        level.Run(0.02f);
        Assert.Equal(
            (3, false),
            (level.Duzu.hp!.current, level.Duzu.invincibility.isShieldInvincibilityActive)
        );
        level.Hold(Key.D, seconds: 0.4f);
        // The oil is picked up during the Hold, so the next 5.5 seconds still lie within its six,
        // and about 55 blows must cost nothing. One second more makes 6.5, and the next blow
        // counts again.
        float until = level.World.Clock.Now + 5.5f;
        while (level.World.Clock.Now < until)
        {
            Hurt(level);
            level.Run(0.1f);
        }
        Assert.Equal(3, level.Duzu.hp.current);
        level.Run(1);
        Hurt(level);
        Assert.Equal(2, level.Duzu.hp.current);
        Assert.Empty(KorruSceneManager.Instance.InLevel<InvincibilityPowerup>());
    }

    [Fact]
    public void A_watch_stops_enemies_for_a_while_and_a_whistle_kills_them()
    {
        // Walls keep each crab in a pen of three cells, away from duzu, so that only the watch and
        // the whistle can affect it.
        using var level = new StoryLevel(
            """
            .@.w.......x..#.c.#.c.#.c.#
            ###########################
            """
        );
        var crabs = KorruSceneManager.Instance.InLevel<Enemy>().ToArray();
        crabs[0].KillImmediately(); // the watch must also work when one of the crabs is dead
        var others = crabs[1..];
        level.Hold(Key.D, seconds: 0.4f);
        // ToArray reads the positions now. A lazy Select would read them again at the comparison
        // and find them equal even if the crabs had moved.
        var stopped = others.Select(crab => crab.Position).ToArray();
        level.Run(4);
        Assert.Equal(stopped, others.Select(crab => crab.Position));
        level.RunUntil(
            () => others.Zip(stopped).All(pair => pair.First.Position != pair.Second),
            mostSeconds: 2
        );
        level.Hold(Key.D);
        level.RunUntil(() => others.All(crab => crab.isDead));
    }

    [Fact]
    public void A_swap_replaces_duzu_with_a_smaller_actor_who_fits_through_a_pipe()
    {
        // The roof from x 6 onwards leaves a gap one cell high, too low for the first figure, so
        // passing x 9 proves that the new one is smaller.
        using var level = new StoryLevel(
            """
            ..........
            ......####
            .@..1.....
            ##########
            """,
            lines: "<swap sign=\"1\"/>"
        );
        // level.Duzu gives the figure in play and changes with the swap, so the first one is kept
        // here for comparison.
        var first = level.Duzu;
        level.Hold(Key.D);
        level.RunUntil(() => level.Duzu != first);
        Assert.False(first.Object.Active);
        Assert.Equal(first.slots.anim!.Layer, level.Duzu.slots.anim!.Layer);
        level.RunUntil(() => level.Duzu.Position.X > 9);
    }

    [Theory]
    [InlineData('r', 1)]
    [InlineData('y', 3)]
    public void Duzu_can_strike_with_a_wrench_that_he_has_found(char found, int damage)
    {
        using var level = new StoryLevel(
            $"""
            .@.{found}.....#
            ###########
            """,
            can: found == 'y' ? "wrench" : ""
        );
        level.Hold(Key.D, seconds: 0.4f);
        level.Run(1.2f);
        // The press is short so that the blow is still under way when currentAttack is read.
        level.Hold(Key.J, seconds: 0.04f);
        var blow = level.Duzu.currentAttack!;
        Assert.Equal((true, damage), (blow.isAttackActive, blow.Object.Get<ContactDamage>().amount));
    }

    [Fact]
    public void The_display_counts_the_peas_in_the_gun()
    {
        using var level = new StoryLevel(".@......\n########", can: "gun");
        var hud = level.World.Interface.Root.FindBelow<AdventureHud>()!;
        hud.Object.Active = true;
        level.Hold(Key.L, seconds: 0.1f);
        level.Run(0.2f);
        Assert.Equal((true, "4"), (hud.pea_count.Active, hud.peas.Text));
    }

    [Fact]
    public void The_display_shows_the_health_of_the_figure_in_play()
    {
        using var level = new StoryLevel(
            """
            .@..1......
            ###########
            """,
            lines: "<swap sign=\"1\"/>",
            keepsDuzuForNextLevel: true
        );
        var hud = level.World.Interface.Root.FindBelow<AdventureHud>()!;
        hud.Object.Active = true;
        (bool, int) Shown() => (hud.health.Object.Active, hud.health.currentValue);
        // The damaged figure shows 2 and the one swapped in shows 3, so the display must follow
        // the new figure's own health.
        Hurt(level);
        level.Run(0.1f);
        Assert.Equal((true, 2), Shown());
        var first = level.Duzu;
        level.Hold(Key.D);
        level.RunUntil(() => level.Duzu != first);
        level.LetGo(Key.D);
        level.Run(0.1f);
        Assert.Equal((true, 3), Shown());
        // No Run follows this blow: the display has to change at once, not with the next frame.
        Hurt(level);
        Assert.Equal((true, 2), Shown());
        level.BeginAgain();
        level.Run(0.1f);
        Assert.Equal((first, (true, 3)), (level.Duzu, Shown()));
    }

    [Fact]
    public void Duzu_cannot_die_while_the_level_begins_again()
    {
        using var level = new StoryLevel(
            """
            .@........
            ##########
            """,
            keepsDuzuForNextLevel: true
        );
        // With a single heart left, the blow below would kill him if it counted. It must come
        // after the load has begun and before it ends.
        level.Duzu.hp!.SetValue(1);
        KorruSceneManager.Instance.LoadSceneWithFadeOut(
            KorruSceneManager.Instance.GetCurrentLevel(),
            fadeColor: default,
            willStartFreshFade: true,
            willNextSceneFadeIn: true,
            ScreenFade.FadeDuration.Medium
        );
        Hurt(level);
        level.RunUntil(() => !KorruSceneManager.Instance.isLoadingNewScene);
        Assert.Equal(0, LivesManager.Instance.deaths);
    }
}
