/*
 * Plays the rescue as a loop: pick the survivor nearest to the tent, open the gate beside him if
 * one is shut, walk to him, talk, and lead him back. The loop runs until the game leaves the
 * rescue or the test player dies. Either can happen in the middle of a walk or a fight, so the
 * helpers return quietly once IsOver is true, and Play checks it again before the steps that need
 * a living player. Go does the long walks and the fights on the way, and OpenGate builds on it.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Plays the rescue: the player finds people in the fog and leads them back to the tent, one at a time.</summary>
internal sealed class Rescue(Session session, TestPlayer player)
{
    private const float Beside = 0.5f,
        Arrived = 0.8f;

    /// <summary>
    /// Earlier deaths of the same test player don't count, so this object has to be made when the
    /// rescue begins.
    /// </summary>
    private readonly int _deathsBefore = player.Deaths;

    private bool HasDied => player.Deaths > _deathsBefore;
    private bool IsOver => HasDied || !Registry.IsInRescue;

    public bool Play()
    {
        var map = Registry.CurrentMap.Object.Get<Map_1300_Event>();
        var tent = map.Object.Get<Collider>().Middle;
        while (!IsOver)
        {
            var survivor = map
                .npcList.Where(waiting => waiting.Exists)
                .MinBy(one => Vector2.Distance(one.Position, tent))!;
            OpenGate(map, survivor.Position);
            // Go is content within 0.8 of this point, so the feet end at most 0.5 + 0.8 = 1.3 from
            // the survivor.
            Go(survivor.Position - new Vector2(0, Beside));
            if (IsOver)
                break;
            player.Meet(survivor.Get<M_Can_Talk>());
            // Without IsOver this would wait for an escort that can't come after a death.
            player.PlayUntil(() => IsOver || Registry.EscortedSurvivor != null);
            Go(tent);
            if (!IsOver)
                session.RunUntil(
                    () => Registry.EscortedSurvivor == null,
                    mostSeconds: 2,
                    "the tent takes him in"
                );
        }
        return !HasDied;
    }

    /// <summary>The gate opens when the player steps up to it and hardly any monsters are left.</summary>
    private void OpenGate(Map_1300_Event map, Vector2 survivor)
    {
        const float behindIt = 1.8f,
            aStepBack = 1.6f,
            touchesIt = 0.4f;
        var gates = map.Object.AllBelow<M_1300_go_next>();
        if (gates.FirstOrDefault(gate => gate.IsSwitchedOn && IsNear(gate)) is not { } shut)
            return;
        // Points from the survivor to the gate. With the gate at x = 5 and the survivor at x = 4
        // it is +1, so the player goes to about 6.6 first and then walks in to 5.4.
        var outwards = new Vector2(Math.Sign(shut.Position.X - survivor.X), 0);
        // One approach may not be enough: stepping back through Go also beats the monsters that
        // are still about, and then the player tries again.
        while (shut.IsSwitchedOn && !IsOver)
        {
            Go(shut.Position + outwards * aStepBack);
            if (!IsOver)
                player.WalkTo(shut.Position + outwards * touchesIt, until: () => !shut.IsSwitchedOn);
        }

        bool IsNear(M_1300_go_next gate) => Vector2.Distance(gate.Position, survivor) < behindIt;
    }

    /// <summary>Walks to the place, beats monsters that attack on the way, and chooses offered buffs.</summary>
    private void Go(Vector2 place)
    {
        var hero = Registry.Hero;
        while (!IsOver && !IsThere())
        {
            float begun = hero.Clock.Now;
            player.WalkTo(place, until: IsHeldUp);
            // A walk that stops within a second, neither there nor held up, has found no path. A
            // longer one has made some headway and is tried again.
            if (!IsThere() && !IsHeldUp() && hero.Clock.Now < begun + 1)
                throw player.Failure($"no way leads to {place}");
            if (IsHeldUp())
                player.PlayUntil(() => IsOver || !IsHeldUp());
        }

        bool IsThere() => Vector2.Distance(hero.getFootPos(), place) <= Arrived;
    }

    private static bool IsHeldUp() => TestPlayer.Living.Any() || Registry.Hud.IsAsideForWindow;
}
