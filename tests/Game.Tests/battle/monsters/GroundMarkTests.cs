/*
 * Checks that a blow's collider, shaped as a fan by Sweep.Swing.Shape or as a flattened circle by
 * Warnings.Cover, hits the hero by where his feet are. Each test shapes the one shared collider
 * round Feet, then puts the hero at many points and asks Hits about each. The points lie on both
 * sides of the border, so a shape that is too large fails as well as one that is too small.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class GroundMarkTests : MonsterYard
{
    private static readonly Vector2 Feet = new(1, 1);

    private readonly Collider _blow;

    public GroundMarkTests()
    {
        var body = Target.Object.Get<Collider>();
        (body.Offset, body.Size) = (new(0, 0.28f), new(0.32f, 0.56f));
        _blow = World.Scenes.Make("blow").Add(new Collider { Layer = "monster_attack", Enabled = false });
    }

    [Theory]
    [InlineData(0.9f)]
    [InlineData(1.5f)]
    public void A_monsters_swing_hits_only_a_hero_whose_feet_are_in_the_marked_fan(float reach)
    {
        const float halfAngle = 55,
            beside = 0.2f;
        for (int degrees = 0; degrees < 360; degrees += 45)
        {
            Sweep.Swing.Shape(_blow, Feet, degrees, reach);
            var ahead = SkillPlaces.Way(degrees);
            Assert.True(Hits(ahead * 0.05f), $"{degrees}: in the attacker itself");
            Assert.True(Hits(ahead * reach * 0.6f), $"{degrees}: in the middle");
            Assert.True(Hits(ahead * reach * 0.95f), $"{degrees}: at the rim");
            Assert.False(Hits(ahead * (reach + 0.1f)), $"{degrees}: beyond the rim");
            Assert.False(Hits(ahead * -beside), $"{degrees}: behind it");
            foreach (int side in new[] { -1, 1 })
            {
                // Each edge lies 55 degrees from the middle, and 90 degrees more point straight
                // away from it. At 0 degrees and side 1, the hero stands part of the way along 55
                // and 0.2 off it towards 145.
                var edge = SkillPlaces.Way(degrees + side * halfAngle);
                var outwards = SkillPlaces.Way(degrees + side * (halfAngle + 90));
                for (float share = 0.2f; share < 1; share += 0.2f)
                    Assert.False(
                        Hits(edge * reach * share + outwards * beside),
                        $"{degrees}: beside it at {share}"
                    );
            }
        }
    }

    [Theory]
    [InlineData(0.55f)]
    [InlineData(0.8f)]
    [InlineData(1.1f)]
    public void A_monsters_landing_hits_only_a_hero_whose_feet_are_on_its_mark(float radius)
    {
        const float flatness = 0.6f;
        Warnings.Cover(_blow, Feet, radius);
        Assert.True(Hits(fromFeet: default));
        // The mark is a circle squashed to 0.6 of its height: with a radius of 0.55 its rim is
        // 0.55 away sideways but only 0.33 upwards.
        foreach (var way in SkillPlaces.Ring(count: 12, radius))
        {
            var rim = way * new Vector2(1, flatness);
            Assert.True(Hits(rim * 0.7f), $"on the mark at {way}");
            Assert.False(Hits(rim + Vector2.Normalize(rim) * 0.12f), $"beside the mark at {way}");
        }
    }

    /// <summary>
    /// Target.Hits adds up over all calls, so only its growth counts. The blow is off while the
    /// hero is moved, and the last two steps let the contact end before the next call.
    /// </summary>
    private bool Hits(Vector2 fromFeet)
    {
        int before = Target.Hits;
        Target.Object.Position = Feet + fromFeet;
        _blow.Enabled = true;
        Run(2 * Clock.StepSeconds);
        _blow.Enabled = false;
        Run(2 * Clock.StepSeconds);
        return Target.Hits > before;
    }
}
