/*
 * Checks that the hero can be made out when something covers him: a boss that lands on him has to
 * fade where he stands, and behind a lamp post his body has to get Pass.Standing once there is an
 * enemy. Both tests play a Session and then read the state of the figures.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class HiddenHeroTests
{
    [Theory]
    [InlineData("lin_di_boss_2")]
    [InlineData("lin_di_boss_5")]
    public void A_boss_that_lands_on_the_hero_becomes_transparent_where_the_hero_stands(string record)
    {
        const float firstBlowSeconds = 12,
            fadeSeconds = 0.2f;
        using var session = new Session(Account.Mid);
        var boss = new Arena(session).ReleaseBoss(record, new(2.2f, 0.3f));
        long health = session.Player.Health;
        // A loss of health during an attack marks the landing. The fade takes a moment more, hence
        // the short run before the check.
        session.RunUntil(() => boss.isAttacking && session.Player.Health < health, firstBlowSeconds);
        session.Run(fadeSeconds);
        Assert.NotNull(boss.Figure.FadesOnlyAt);
    }

    [Fact]
    public void In_a_fight_the_hero_is_seen_behind_a_lamp_post_that_covers_his_middle()
    {
        Vector2 behindLamp = new(64.42f, 30.15f);
        using var session = new Session(Account.Mid with { Map = MapId.FirstChapter });
        session.RunUntil(() => Registry.InControl != Guide.Scene);
        var hero = Registry.Hero;
        hero.setPlayerPos(behindLamp, WhoComesAlong.All);
        var body = hero.Object.AllBelow<SeenInCrowd>().Single();
        // The lamp post alone must not bring the pass, so this is checked before the enemy comes.
        session.Run(1);
        Assert.Equal(Pass.None, body.Passes);

        var enemy = UltimatePool.spawn(session.World.Templates.Find(Arena.MonsterFolder + "peopleA"))!;
        enemy.Get<V_Monster>().setMonsterObj(MonsterType.Ordinary, level: 1);
        enemy.Position = behindLamp - new Vector2(1, 1);
        session.Run(0.5f);
        Assert.Equal(Pass.Standing, body.Passes);
    }
}
