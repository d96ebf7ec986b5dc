/*
 * Runs effects in a test world and checks what they do to the things around them: drawing order,
 * hits, method calls, lights and impacts. A test describes its effect kinds with Layer, and Make
 * puts them into the world's effect pack. It then starts one by name, either as an Effect
 * component on an object or through World.Effects.Play, and moves time on with Run or Frame before
 * it looks at the result. Bomb and Victim are components that record what reaches them, so that a
 * test can compare the record with what it expects.
 */
namespace Engine.Tests;

public class EffectTests
{
    /// <summary>
    /// The effect finds these methods by the names in EffectKind.Calls, so a method renamed here
    /// must be renamed in those strings too.
    /// </summary>
    public sealed class Bomb : Component
    {
        public List<string> calls = [];

        public void openHitBox() => calls.Add("open");

        public void closeHitBox() => calls.Add("close");

        public void playAnimEnd() => calls.Add("end");
    }

    private sealed class Victim : Component
    {
        /// <summary>
        /// Counts entries and not the time spent inside, so a collider that closes and opens again
        /// over the same victim adds another hit.
        /// </summary>
        public int hits;

        protected override void OnTriggerEnter(Collider mine, Collider other) => hits++;
    }

    /// <summary>
    /// Makes a layer whose area is a circle of one world unit, flattened to 0.6 of its width, which
    /// lives from start to start + life seconds.
    /// </summary>
    private static EffectLayer Layer(
        EffectShape shape,
        float start,
        float life,
        EffectWord word = 0,
        float value = 0
    )
    {
        var layer = new EffectLayer(shape)
        {
            StartSeconds = start,
            LifeSeconds = life,
            Area = AreaShape.Circle,
            AreaSize = new(Units.PixelsPerWorldUnit, 0),
            CircleHeight = 0.6f,
        };
        // A value of 0 means that the layer gets no curve at all, and then the word is ignored. So
        // the rows below with again = 0 test a layer without an Again curve. Any other value
        // becomes a curve with a single key at 0.
        if (value != 0)
            layer.Curves[(int)word] = new Curve(new CurveKey(At: 0, value));
        return layer;
    }

    /// <summary>
    /// The caller must dispose the world. The ramp "fire" is white throughout, and kinds that name
    /// it in Ramp find it here.
    /// </summary>
    private static TestWorld Make(params EffectKind[] kinds)
    {
        var test = new TestWorld();
        test.World.Effects.UsePack(
            EffectPack.Empty with
            {
                Kinds = kinds,
                Ramps = new() { ["fire"] = [Colour.White, Colour.White, Colour.White, Colour.White] },
            }
        );
        return test;
    }

    [Fact]
    public void A_shield_stays_in_front_of_its_bearer_while_he_runs()
    {
        using var test = Make(
            new EffectKind("shield", [Layer(EffectShape.Hurt, start: 0, life: 1)]) { Seconds = 1 }
        );
        var hero = test.Make("hero");
        var body = hero.Add<Sprite>();
        hero.Add<GroundLine>();
        var shield = test.Make("shield", 0, 0, hero).Add(new Effect { Name = "shield" });
        // The order is compared after every frame and not just at the end, because a shield that
        // drops behind him for a single frame already shows as a flicker.
        for (int i = 0; i < 8; i++)
        {
            hero.Position -= new Vector2(0, 0.08f);
            test.Frame();
            Assert.True(shield.Order > body.Order, $"it is behind him in frame {i}");
        }
    }

    [Theory]
    [InlineData(0.5f, 0, 0.9f, 1)]
    [InlineData(0.5f, 0, 0.4f, 0)]
    [InlineData(0.1f, 0.3f, 0.95f, 3)] // the collider opens at 0.1 s, and is closed and opened again at 0.4 and 0.7 s
    public void A_collider_hurts_while_it_is_open(float from, float again, float seconds, int hits)
    {
        // The layer always ends at 0.9 s, whatever its start. With from = 0.1 and again = 0.3 it
        // opens at 0.1, 0.4 and 0.7 s, which makes three hits by 0.95 s. With from = 0.5 a run of
        // 0.4 s ends before it opens.
        using var test = Make(
            new EffectKind("fire", [Layer(EffectShape.Hurt, from, 0.9f - from, EffectWord.Again, again)])
            {
                Seconds = 1,
            }
        );
        // The victim's near edge is at 0.8 - 0.1 = 0.7, inside the circle's reach of 1 to the
        // side. The one above is just as far away, but upwards the circle reaches only 0.6. If the
        // carrier's scale of 2 counted, it would reach 1.2 and hit both.
        var victim = test.Make("victim", 0.8f).Add<Victim>();
        victim.Object.Add(new Collider { Shape = ColliderShape.Circle, Radius = 0.1f });
        var above = test.Make("above", 0, 0.8f).Add<Victim>(); // a circle on the ground is wider than it is high
        above.Object.Add(new Collider { Shape = ColliderShape.Circle, Radius = 0.1f });
        var fire = test.Make("fire");
        fire.LocalScale = new(-2, 2); // the size of an effect doesn't depend on the scale of the object that carries it
        fire.Add(new Effect { Name = "fire" });
        test.Run(seconds);
        Assert.Equal((hits, 0), (victim.hits, above.hits));
    }

    [Fact]
    public void An_effect_started_by_a_figures_state_calls_methods_of_the_figures_object()
    {
        using var test = Make(
            new EffectKind("boom", [Layer(EffectShape.Hurt, start: 0.1f, life: 0.2f)])
            {
                Seconds = 0.5f,
                Clips = ["boom"],
                Calls =
                [
                    new(At: 0.1f, "openHitBox"),
                    new(At: 0.3f, "closeHitBox"),
                    new(At: 0.5f, "playAnimEnd"),
                ],
            }
        );
        var bomb = test.Make("bomb").Add<Bomb>();
        // The state's name has to be listed in the kind's Clips. The run of 1 s goes past the last
        // call at 0.5 s, so the list also shows that no call comes twice.
        bomb.Object.Add(new Effect { Name = "boom" }).Play("boom", from: 0);
        test.Run(1);
        Assert.Equal(["open", "close", "end"], bomb.calls);
    }

    [Fact]
    public void An_effect_inside_another_starts_at_its_own_time_and_place()
    {
        var inner = new EffectKind(
            "blast",
            [
                Layer(
                    EffectShape.Light,
                    start: 0,
                    life: 0.2f,
                    EffectWord.Radius,
                    value: Units.PixelsPerWorldUnit
                ),
            ]
        )
        {
            Seconds = 0.2f,
            Ramp = "fire",
            ShakeKind = 7,
        };
        using var test = Make(
            inner,
            new EffectKind(
                "salvo",
                [
                    Layer(EffectShape.Play, start: 0.5f, life: 1) with
                    {
                        Name = "blast",
                        At = new(2 * Units.PixelsPerWorldUnit, 0),
                    },
                ]
            )
            {
                Seconds = 0.6f,
            }
        );
        var impacts = new List<Impact>();
        test.World.Effects.ImpactHappened += impacts.Add;
        // The blast lies 2 world units along the salvo's x axis. Turned by 90 degrees this points
        // upwards, so from (1, 0) it lands at (1, 2).
        test.World.Effects.Play("salvo", new(1, 0), angle: 90);
        test.Run(0.4f);
        Assert.Empty(test.World.Lights.Pulses);
        // Now at 0.6 s: the blast started at 0.5 s and lives for 0.2 s, so its light must be
        // there.
        test.Run(0.2f);
        var pulse = Assert.Single(test.World.Lights.Pulses);
        Assert.True(Vector2.Distance(new(1, 2), pulse.At) < 0.001f && MathF.Abs(1 - pulse.Radius) < 0.001f);
        test.Run(0.5f);
        Assert.Equal(7, Assert.Single(impacts).ShakeKind);
        // An ended effect is used again for the next one. The changed tint must not show up in its
        // second use, and the handle from the first use must become empty, or its holder would
        // steer an effect that is no longer his.
        var first = test.World.Effects.Play("blast");
        var used = first.Effect!;
        used.Tint = used.Tint with { A = 0.5f };
        test.Run(1);
        var second = test.World.Effects.Play("blast");
        Assert.Same(used, second.Effect);
        Assert.Equal(Colour.White, used.Tint);
        Assert.Null(first.Effect);
    }

    [Fact]
    public void A_looping_effect_follows_its_actor_and_ends_with_him()
    {
        using var test = Make(
            new EffectKind(
                "burning",
                [Layer(EffectShape.Light, start: 0, life: 1, EffectWord.Radius, value: 90)]
            )
            {
                Loops = true,
                Ramp = "fire",
            }
        );
        var actor = test.Make("actor");
        // Keeps the effect itself and not the handle, so that it can still be asked after it has
        // ended.
        var effect = test.World.Effects.Play("burning", on: actor).Effect!;
        test.Run(5);
        actor.Position = new(3, 4);
        test.Frame();
        Assert.Equal(new Vector2(3, 4), effect.Position);
        // The layer lives for 1 s, so 1.1 s is enough for what has begun to run out once the actor
        // is gone.
        actor.Active = false;
        test.Run(1.1f);
        Assert.False(effect.IsSwitchedOn);
    }

    [Theory]
    [InlineData(EffectShape.Pic, 0.15f, 0.3f)]
    [InlineData(EffectShape.Bits, 0.5f, 0.7f)]
    public void A_stopped_looping_effect_lasts_only_as_long_as_some_of_it_is_visible(
        EffectShape shape,
        float seen,
        float gone
    )
    {
        // Bits live for 0.6 s, so the last of them vanish between the two moments checked, 0.5 and
        // 0.7 s after the stop. A picture has to be gone sooner, well before the loop of 1 s is
        // over.
        using var test = Make(
            new EffectKind("shot", [Layer(shape, start: 0, life: 1, EffectWord.Live, value: 0.6f)])
            {
                Loops = true,
                Seconds = 1,
            }
        );
        var shot = test.World.Effects.Play("shot");
        test.Run(2);
        shot.Effect!.Stop();
        test.Run(seen);
        Assert.NotNull(shot.Effect);
        test.Run(gone - seen);
        Assert.Null(shot.Effect);
    }
}
