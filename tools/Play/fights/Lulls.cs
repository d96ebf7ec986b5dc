using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>How long bosses and elites go without an attack while the player is near them, and free to fight.</summary>
internal sealed class Lulls
{
    private const float Near = 4,
        Long = 5,
        JustNow = 0.1f;

    private readonly Trial _trial;
    private readonly Dictionary<V_Monster, (float AttackedAt, float Seconds)> _rests = [];
    private readonly Dictionary<string, float> _longest = [];

    public Lulls(Trial trial)
    {
        _trial = trial;
        trial.Session.BeforeFrame += Watch;
    }

    /// <summary>Who let him be for too long, and for how many seconds.</summary>
    public void Stop()
    {
        _trial.Session.BeforeFrame -= Watch;
        var tooLong = _longest.Where(lull => lull.Value > Long).OrderByDescending(lull => lull.Value).ToList();
        if (tooLong.Count > 0)
            _trial.Remarks.Add(
                $"near him, and no attack for long: {string.Join(", ", tooLong.Select(lull => $"{lull.Key} {lull.Value:0.0} s"))}"
            );
    }

    private void Watch()
    {
        foreach (var monster in TestPlayer.Living.Where(monster => monster.IsBossOrElite()))
        {
            var (attackedAt, seconds) = _rests.GetValueOrDefault(monster);
            bool mayAttack =
                monster is { IsFrozenOrDizzy: false, IsAwake: true }
                && (!monster.IsBusy || IsEliteBehindItsGuard(monster))
                && monster.waitedForTurnAt < _trial.Session.World.Clock.Now - JustNow // else other elites strike meanwhile
                && Registry.InControl != Guide.Scene
                && !Registry.IsPlayerDead
                && Vector2.Distance(monster.Position, Registry.Hero.Position) < Near;
            if (monster.lastAttackAt != attackedAt)
                seconds = 0;
            else if (mayAttack)
                seconds += _trial.Session.World.Clock.Delta;
            _rests[monster] = (monster.lastAttackAt, seconds);
            if (seconds > _longest.GetValueOrDefault(monster.BossKey))
                _longest[monster.BossKey] = seconds;
        }
    }

    /// <summary>That is no attack; a boss summons meanwhile.</summary>
    private static bool IsEliteBehindItsGuard(V_Monster monster) =>
        monster is { IsElite: true, Figure.State: MonsterState.Guard or MonsterState.GuardEnd };
}
