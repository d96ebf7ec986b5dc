/*
 * Counts attacks by shape. Look compares each monster's last attack time with the one in _latest
 * to find new attacks, and takes a rise of the hurt frames for a hit, which WhatHits traces back
 * to a shape by the attack boxes around the player. _latest keeps its entries when a monster is no
 * longer among the living, so its blow can still be named.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Counts which attacks monsters begin, and which of them hit the player.</summary>
internal sealed class AttackTally(Session session)
{
    private readonly Dictionary<V_Monster, (float At, string Shape)> _latest = [];
    private readonly Dictionary<string, int> _begun = [],
        _hits = [];
    private int _framesHurt;

    /// <summary>To be called once in each frame.</summary>
    /// <param name="framesHurt">In how many frames the player has been hurt until now.</param>
    public void Look(int framesHurt)
    {
        foreach (var monster in TestPlayer.Living)
        {
            float at = monster.lastAttackAt;
            if (at == float.MinValue || _latest.GetValueOrDefault(monster).At == at)
                continue;
            _latest[monster] = (at, ShapeOf(monster));
            Count(_begun, ShapeOf(monster));
        }
        // Comes after the loop, so a blow that hits in the very frame it begins is already in
        // _latest.
        if (framesHurt > _framesHurt)
            Count(_hits, WhatHits());
        _framesHurt = framesHurt;
    }

    public override string ToString()
    {
        // With three blows and one shot begun and two blows that hit, the text is "blow 75 % (3, 2
        // hit), shot 25 % (1, 0 hit)".
        double all = _begun.Values.Sum();
        var shapes = _begun.Keys.Union(_hits.Keys).OrderByDescending(shape => _begun.GetValueOrDefault(shape));
        return string.Join(
            ", ",
            shapes.Select(shape =>
                $"{shape} {100 * _begun.GetValueOrDefault(shape) / all:0} % ({_begun.GetValueOrDefault(shape)}, {_hits.GetValueOrDefault(shape)} hit)"
            )
        );
    }

    private static void Count(Dictionary<string, int> shapes, string shape) =>
        shapes[shape] = shapes.GetValueOrDefault(shape) + 1;

    private static string ShapeOf(V_Monster monster) =>
        monster.ComesBy is { } way ? way.ToString().ToLowerInvariant()
        : monster.attackType == V_Monster.Ranged ? "shot"
        : monster.Charges ? "charge"
        : "blow";

    private string WhatHits()
    {
        const float margin = 0.4f;
        var middle = Registry.Hero.getFootPos() + new Vector2(0, Warnings.HitHeight);
        foreach (var (collider, low, high) in session.World.Contacts.CollidersOn("monster_attack"))
        {
            // The smallest of the four distances is negative outside the box. With a box from 0 to
            // 2 and the middle at 2.3 it is -0.3, which the margin still admits; at 2.5 the box is
            // skipped.
            var (toLow, toHigh) = (middle - low, high - middle);
            if (Math.Min(Math.Min(toLow.X, toLow.Y), Math.Min(toHigh.X, toHigh.Y)) < -margin)
                continue;
            if (collider.Object.Find<V_Monster_Bullet>() != null)
                return "shot";
            if (collider.Object.Parent?.Find<V_Monster>() is { } monster)
                return _latest.GetValueOrDefault(monster).Shape ?? "other";
        }
        return "other";
    }
}
