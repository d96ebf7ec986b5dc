/*
 * Times the space shooter under a constant hail of bullets against plain loops over arrays.
 * BulletStorm brings the session to the boss fight, and from then on tops up the bullets through a
 * hook before the frame. BareLoop is built afterwards, because it takes its number of targets from
 * the colliders then in the field. The two are timed in turn, and only then does DrawnFrames
 * measure garbage and draw calls, so that its drawing stays out of the times.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using EmberWilds.SpaceShooter;
using Engine;

namespace Bench;

/// <summary>Measures the space shooter's last boss with a thousand bullets in the air.</summary>
public static class ShooterBench
{
    private const double MostRatio = 5;

    private const int LastStage = 5,
        FramesOfRound = 10,
        MostBytes = 1024,
        MostDrawCalls = 30;

    public static Result Run(BenchOptions options)
    {
        int bullets = options.Get("bullets", otherwise: 1000),
            rounds = options.Get("rounds", otherwise: 100);
        using var studio = new Studio();
        using var session = new Session(new SessionSetup { Account = Account.Mid, Studio = studio });
        // Asks for a tenth more than is measured, 1100 for 1000, since bullets vanish between two
        // top-ups and the run fails if fewer than 1000 are left.
        var storm = new BulletStorm(session, bullets + bullets / 10);
        session.Run(seconds: 8);

        var bare = new BareLoop(bullets, storm.Targets);
        Measure.WarmUp(() => Repeat(session.Frame));
        var (own, reference) = Measure.InTurn(
            () => Repeat(session.Frame),
            () => Repeat(bare.Step),
            rounds,
            warmUp: rounds
        );
        var (bytes, draws) = DrawnFrames.CostOf(session, studio);
        Console.WriteLine(
            $"{storm.InTheAir} bullets and {storm.Targets} things that they can touch; "
                + $"{bytes} bytes a frame (limit {MostBytes}), {draws} draw calls (limit {MostDrawCalls}); {bare.Hits} hits"
        );
        // InTheAir is the number at the latest look, before the volleys of that look were fired,
        // so it shows what survived.
        bool isFaulty = bytes > MostBytes || draws > MostDrawCalls || storm.InTheAir < bullets;
        return new Result(
            "shooter",
            own / FramesOfRound,
            reference / FramesOfRound,
            MostRatio,
            HasFailed: isFaulty
        );
    }

    private static void Repeat(Action step)
    {
        for (int i = 0; i < FramesOfRound; i++)
            step();
    }

    private sealed class BulletStorm
    {
        private readonly Session _session;
        private readonly ShotController _gun;
        private readonly int _wanted;
        private int _volley;
        private const int FramesBetweenLooks = 5;

        /// <summary>
        /// The order counts: the game window must exist before the field is used, and _gun must be
        /// set before FireMore is hooked up. The player is made invincible anew before each frame,
        /// so the fight can't end by his death.
        /// </summary>
        public BulletStorm(Session session, int wanted)
        {
            (_session, _wanted) = (session, wanted);
            session.Run(seconds: 1);
            Registry.HasTestBuffsInSpace = true;
            Registry.Hud.goToGameMap("SpaceFighter", V_Gameing_UI_Root.SpaceShooter);
            session.RunUntil(() => Registry.SpaceGameWindow != null);
            var field = PlaneGameManager.Instance!;
            session.Run(seconds: 1);
            var boss = PlaneUtil.Make(
                EnemyTemplate.Boss(LastStage),
                field.FoesAndPickups,
                field.RightA.Position
            )!;
            field.mainController.AddBoss(boss);
            // The boss lives until all of its four parts are destroyed
            foreach (var drawer in boss.Get<AttackBoss_5>().enemyCarrierBase)
                drawer.life = float.MaxValue;
            _gun = boss.Get<ShotController>();
            session.BeforeFrame += FireMore;
            session.BeforeFrame += field.mPlayerController.OpenInvincible;
        }

        public int InTheAir { get; private set; }
        /// <summary>
        /// Counts the colliders at each read, so the number can change while the fight goes on.
        /// </summary>
        public int Targets => Count(FieldLayer.Ship) + Count(FieldLayer.Borders);

        private int Count(string layer) => _session.World.Contacts.CollidersOn(layer).Count();

        /// <summary>
        /// Looks at the bullets in every fifth frame and fires the boss's volleys in rotation until
        /// the wanted number is reached.
        /// </summary>
        private void FireMore()
        {
            if (_session.World.Clock.FrameNumber % FramesBetweenLooks != 0)
                return;
            InTheAir = 0;
            foreach (var pool in AdvancedObjectPooler.All)
                if (pool.template?.Find<Bullet_Enemy>() != null)
                    InTheAir += pool.InUse;
            var volleys = _gun.patterns[0].volleys;
            // The step adds the volley just fired, as the body has already moved _volley on. With
            // 1040 in the air, 1100 wanted and volleys of 36, two are fired. At least one volley
            // must have a count above 0, or the loop wouldn't end.
            for (int fired = InTheAir; fired < _wanted; fired += volleys[_volley].count)
                _gun.Fire(volleys[_volley = (_volley + 1) % volleys.Count]);
        }
    }

    /// <summary>Moves the same number of bullets in arrays, and compares each with everything that it could touch.</summary>
    private sealed class BareLoop
    {
        private const float Reach = 0.35f,
            Width = 18,
            Height = 10;
        private readonly Vector2[] _at,
            _velocity,
            _targets;

        public int Hits { get; private set; }

        public BareLoop(int bullets, int targets)
        {
            var random = new Random(5);
            Vector2 Place() => new(random.NextSingle() * Width, random.NextSingle() * Height);
            _at = [.. Enumerable.Range(0, bullets).Select(_ => Place())];
            // Place() / 4 - 1 gives speeds from -1 to 3.5 in X and from -1 to 1.5 in Y.
            _velocity = [.. _at.Select(_ => Place() / 4 - Vector2.One)];
            _targets = [.. Enumerable.Range(0, targets).Select(_ => Place())];
        }

        public void Step()
        {
            for (int i = 0; i < _at.Length; i++)
            {
                var at = _at[i] + _velocity[i] * Clock.StepSeconds;
                // Turns the bullet right round, in both directions at once. It is stored outside
                // the field and heads back in the next step.
                if (at.X is < 0 or > Width || at.Y is < 0 or > Height)
                    _velocity[i] = -_velocity[i];
                _at[i] = at;
                // No grid here: each bullet meets each target, and a pair counts again in every
                // step in which it is close.
                foreach (var target in _targets)
                    if (Vector2.DistanceSquared(at, target) < Reach * Reach)
                        Hits++;
            }
        }
    }
}
