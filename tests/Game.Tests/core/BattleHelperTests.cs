/*
 * Checks the static battle helpers for damage numbers, health bars, shaking and shooting, and the
 * PlayDelayDespawn component, against a small test world. xUnit creates the class anew for each
 * test case, so a case gets its own TestGame and Dispose ends it. Helpers that answer at once are
 * called directly and their results compared. Behaviour that takes time is tested by building an
 * object in World.Scenes, stepping the world with Frame or Run, and then reading the object's
 * state.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class BattleHelperTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(HitKind.Plain, 250, "250", "250")]
    [InlineData(HitKind.BlockedByPlayersSide, 250, "250", "格挡")]
    [InlineData(HitKind.BlockedByMonster, 250, "格挡", "250")]
    [InlineData(HitKind.Resisted, 0, "抵抗", "抵抗")]
    [InlineData(HitKind.Heal, 40, "回满", "+40")]
    [InlineData(HitKind.Experience, 25, "+25经验", "25")]
    [InlineData(HitKind.MonsterHeal, 0, "恢复", "0")]
    // The number over the player always has a plus for food, even for a loss
    [InlineData(HitKind.Food, -3, "-3", "+-3")]
    public void The_number_over_a_target_shows_the_kind_of_hit(
        int kind,
        long amount,
        string overMonster,
        string overPlayer
    )
    {
        // One DamageObj goes through both text methods, because the same hit reads differently on
        // the two sides: a hit blocked by the player's side shows 250 over the monster but the
        // word for a block over the player.
        var damage = new DamageObj(kind, amount);
        Assert.Equal(
            (overMonster, overPlayer),
            (NumberUtil.TextFor(damage), NumberUtil.TextForPlayer(damage))
        );
    }

    [Fact]
    public void A_monster_heals_by_about_two_billion_at_most()
    {
        // The amount is above the int maximum of 2,147,483,647, so it needs a long. showDamage
        // writes the capped value back into the object it is given, which is why the object is
        // read afterwards.
        var heal = new DamageObj(HitKind.MonsterHeal, damage: 3_000_000_000);
        NumberUtil.showDamage(origin: default, heal, middle: default);
        Assert.Equal(2_100_000_000, heal.damage);
    }

    [Fact]
    public void A_health_bar_is_shown_only_while_its_owner_is_hurt()
    {
        Sprite bar = Picture(),
            mirrored = Picture(),
            back = Picture();
        // The full width has to be saved first, because changeHpBar shortens bar.Width and the
        // second call needs the unshortened width again.
        float whole = bar.Width;
        NumberUtil.changeHpBar(rate: 0.25f, whole, bar, mirrored, isMirrored: true, back);
        // With isMirrored set, the mirrored bar replaces the plain one, yet both get the new
        // width: a quarter of the whole at rate 0.25.
        Assert.Equal((false, true, true), (bar.Object.Active, mirrored.Object.Active, back.Object.Active));
        Assert.Equal((whole / 4, whole / 4), (bar.Width, mirrored.Width));

        NumberUtil.changeHpBar(rate: 1, whole, bar, mirrored, isMirrored: true, back);
        Assert.Equal((false, false, false), (bar.Object.Active, mirrored.Object.Active, back.Object.Active));

        Sprite Picture() =>
            _game.World.Scenes.Make("bar").Add(new Sprite { Art = "hud#bar_frame", Layer = "live_idx" });
    }

    [Fact]
    public void A_shaken_object_comes_to_rest_where_it_was()
    {
        var box = _game.World.Scenes.Make("box");
        var places = new HashSet<Vector2>();
        ShakeUtil.Shake(box, seconds: 0.2f, strength: 10, initPos: new(3, 4));
        // The set merges equal places, so nine frames with five places mean that the box does not
        // jump in every frame. Skip(1) below leaves the first recorded place out of the distance
        // check.
        for (int i = 0; i < 9; i++)
        {
            _game.World.Frame(Clock.StepSeconds);
            places.Add(box.Position);
        }
        Assert.Equal(5, places.Count);
        Assert.All(places.Skip(1), place => Assert.InRange(Vector2.Distance(place, new(3, 4)), 0.001f, 2.2f));
        // This carries the world past the 0.2 seconds of the shake. From then on the box must
        // stand exactly at initPos, not merely near it.
        _game.Run(0.06f);
        Assert.Equal(new(3, 4), box.Position);
    }

    [Theory]
    [InlineData(1, new[] { 0f })]
    [InlineData(3, new[] { 1f, 0f, -1f })]
    [InlineData(4, new[] { 1.5f, 0.5f, -0.5f, -1.5f })]
    public void Shots_fly_side_by_side(int count, float[] heights)
    {
        List<Vector2> starts = [],
            ways = [];
        // The method fills both lists. The shots fly along X, so they are spread along Y, centred
        // on the start and listed from the top down: four shots with spacing 1 begin at (4 - 1) /
        // 2 = 1.5 and go down in steps of 1. An angle of 0 keeps them parallel.
        ShootUtil.SingleShootArrowPosAndDirection(
            start: default,
            new(5, 0),
            count,
            angle: 0,
            spacing: 1,
            starts,
            ways
        );
        Assert.Equal(heights, starts.Select(s => s.Y));
        Assert.All(ways, way => Assert.Equal(Vector2.UnitX, way));
    }

    [Theory]
    [InlineData("wall")]
    [InlineData("wall_hurt")]
    public void A_shot_bounces_off_the_given_wall_even_if_another_one_is_nearer(string layer)
    {
        // A wall is 2 wide and centred on x, so its near face lies at x - 1: at 4 for the first
        // wall and at 9 for the second.
        Collider Wall(float x)
        {
            var wall = _game.World.Scenes.Make("wall");
            wall.Position = new(x, 0);
            return wall.Add(new Collider { Size = new(2, 100), Layer = layer });
        }
        Collider first = Wall(x: 5),
            second = Wall(x: 10);
        _game.World.Frame(Clock.StepSeconds);
        // The diagonal shot crosses the first wall at (4, 4), but only the given collider counts,
        // so it hits at (9, 9). The bounce turns X round and keeps Y, giving about (-0.707,
        // 0.707), a direction of length 1.
        Assert.True(
            ShootUtil.TryGetCollisionDirection(origin: default, new(1, 1), second, out var at, out var way)
        );
        Assert.Equal((9f, 9f), (MathF.Round(at.X, 3), MathF.Round(at.Y, 3)));
        Assert.True(way is { X: < -0.7f, Y: > 0.7f });
        // Without a collider the nearest wall is taken, here the face at 4.
        Assert.True(
            ShootUtil.TryGetCollisionDirection(origin: default, new(1, 0), collider: null, out at, out _)
        );
        Assert.Equal(4, at.X, 3);
        // A shot that flies away from the given wall reports no hit and leaves the direction at
        // zero.
        Assert.False(ShootUtil.TryGetCollisionDirection(origin: default, new(-1, 0), first, out _, out way));
        Assert.Equal(default, way);
    }

    [Theory]
    [InlineData(-1, 20, true)] // -1: the object leaves when its animation ends, and here it has none
    [InlineData(2.5f, 2.4f, true)]
    [InlineData(2.5f, 2.6f, false)]
    [InlineData(0, 14.9f, true)] // 0 means the usual time
    // Any negative delay but -1 means the usual time
    [InlineData(-5, 15.1f, false)]
    public void A_temporary_object_disappears_when_its_time_is_up(float delay, float after, bool isThere)
    {
        var thing = _game
            .World.Scenes.Make("thing")
            .Add(new PlayDelayDespawn { delayTime = delay, despawn_Type = Normal_Despawn_Type.active_false });
        // The world's clock stands still, yet the objects must still leave on time, so the
        // lifetime does not depend on the clock's scale. The cases at 14.9 and 15.1 seconds put
        // the usual time at about 15.
        _game.World.Clock.Scale = 0;
        _game.Run(after);
        Assert.Equal(isThere, thing.Object.Active);
    }

    [Fact]
    public void The_lifetime_of_an_object_can_be_set_right_after_it_is_made()
    {
        var thing = _game
            .World.Scenes.Make("thing")
            .Add(new PlayDelayDespawn { despawn_Type = Normal_Despawn_Type.active_false });
        // The delay is set after Add but before the first frame, so the component must not settle
        // its lifetime while it is being added.
        thing.delayTime = 1;
        _game.Run(1.1f);
        Assert.False(thing.Object.Active);
    }

    [Fact]
    public void An_object_that_is_shown_again_while_it_fades_gets_its_whole_lifetime_again()
    {
        var o = _game.World.Scenes.Make("thing");
        var sprite = o.Add(new Sprite { Layer = "live_idx" });
        o.Add(
            new PlayDelayDespawn
            {
                delayTime = 0.5f,
                isFade = true,
                despawn_Type = Normal_Despawn_Type.active_false,
            }
        );
        // After 1.4 seconds the wait of 0.5 is over and the fade is nearly done. Switching the
        // object off and on must restart both: 0.3 seconds later it is opaque again, and 1.8
        // seconds after the restart it is gone.
        _game.Run(1.4f);
        Assert.InRange(sprite.Tint.A, 0, 0.2f);
        o.Active = false;
        o.Active = true;
        _game.Run(0.3f);
        Assert.Equal((true, 1f), (o.Active, sprite.Tint.A));
        _game.Run(1.5f);
        Assert.False(o.Active);
    }
}
