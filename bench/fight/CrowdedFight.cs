/*
 * Keeps a session under a steady load by hooking Replenish to the start of each frame. There the
 * hero is healed, dead monsters and spent bullets are replaced, and surplus loot is destroyed. The
 * same pass counts hits and deaths by comparing each monster with what was noted a frame earlier,
 * so the counters move only while the session runs. Callers drive it through Session and check
 * IsIdle at the end.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

/// <summary>Runs the whole game, with a hero who fires into a crowd.</summary>
public sealed class CrowdedFight : IDisposable
{
    public const int DefaultMonsters = 300;
    private const int LivesAFrame = 100;

    private const int MostLoot = 300;

    /// <summary>The damage of stray bullets, as a share of the usual damage.</summary>
    private const float StrayDamage = 0.05f;

    private static readonly string[] Kinds = ["peopleA", "peopleB", "worker", "dog", "flyBat", "police"];

    private static readonly Vector2 Spread = new(8, 4.5f);

    private readonly Arena _arena;
    private readonly Random _random = new(5);
    private readonly V_Monster?[] _monsters;
    /// <summary>
    /// The health of the monster in the same slot of _monsters, as it was at the last Replenish.
    /// </summary>
    private readonly long[] _health;
    private readonly V_Bullet?[] _bullets;

    public Session Session { get; }
    public int Hits { get; private set; }
    public int Deaths { get; private set; }

    /// <summary>Whether no monster was hit, or none has died. The measurement is worthless then.</summary>
    public bool IsIdle => Hits == 0 || Deaths == 0;

    /// <param name="strayBullets">How many bullets are kept in flight around the hero, besides his own.</param>
    public CrowdedFight(SessionSetup setup, int monsters, int strayBullets)
    {
        Session = new Session(setup with { Account = Account.Mid });
        _arena = new Arena(Session);
        (_monsters, _health, _bullets) = (
            new V_Monster[monsters],
            new long[monsters],
            new V_Bullet[strayBullets]
        );
        Session.Press(Key.D3); // the hero's third weapon
        Session.Run(seconds: 1);
        Session.World.Input.Press(Key.Space);
        // Hooked up last, so the arrays stay empty during the second above and fill up before the
        // next frame.
        Session.BeforeFrame += Replenish;
    }

    /// <summary>
    /// Runs the fight and then clears the counters, so that they and IsIdle speak only of what
    /// comes after.
    /// </summary>
    public void WarmUp(float seconds)
    {
        Session.Run(seconds);
        Hits = Deaths = 0;
    }

    public override string ToString() => $"{Hits} hits, {Deaths} deaths";

    public void Dispose() => Session.Dispose();

    private void Replenish()
    {
        Session.Player.Health = Session.Player.maxHp * LivesAFrame;
        ReplaceMonsters();
        ReplaceBullets();
        ClearOldLoot();
    }

    private void ReplaceMonsters()
    {
        for (int i = 0; i < _monsters.Length; i++)
        {
            var monster = _monsters[i];
            // Several hits within one frame lower the health once and count as one. A killing blow
            // counts here and again as a death.
            if (monster != null && monster.Stats.curHp < _health[i])
                Hits++;
            if (monster is { isDead: true })
                Deaths++;
            // The pattern matches an empty slot as well as a dead monster. A slot gets the same
            // kind each time, since the kind depends only on i.
            if (monster is not { isDead: false })
                monster = _monsters[i] = _arena.Release(Kinds[i % Kinds.Length], AnyOffset());
            // Noted after the replacement, or a newcomer with less health than its predecessor
            // would count as hit.
            _health[i] = monster.Stats.curHp;
        }
    }

    private void ReplaceBullets()
    {
        // First forget all bullets that are gone
        for (int i = 0; i < _bullets.Length; i++)
            if (_bullets[i] is { IsSwitchedOn: false })
                _bullets[i] = null;
        // A second loop, because a spawn from the pool may reuse a bullet that a later slot still
        // holds; that slot would then take it for its own.
        for (int i = 0; i < _bullets.Length; i++)
            _bullets[i] ??= Shoot();
    }

    private static void ClearOldLoot()
    {
        var loot = Registry.ItemsToFetch!;
        // Spares the last 300 entries: of 305, those at 4 down to 0 go. Going backwards keeps the
        // remaining indices valid if Destroy shortens the list.
        for (int i = loot.Count - MostLoot - 1; i >= 0; i--)
            loot[i].Object.Destroy();
    }

    private V_Bullet Shoot()
    {
        var hero = Registry.Hero;
        var bullet = UltimatePool.spawn(hero.BulletTemplate)!.Get<V_Bullet>();
        bullet.Position = hero.Position + AnyOffset();
        bullet.shoot(Facing.WayAt(_random.NextSingle() * 360), StrayDamage);
        return bullet;
    }

    private Vector2 AnyOffset() =>
        Spread * new Vector2(_random.NextSingle() * 2 - 1, _random.NextSingle() * 2 - 1);
}
