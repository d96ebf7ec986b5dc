/*
 * Fills a level of the adventure with enemies that stay active off camera, and times single frames
 * of it. Run enters the level, makes the player invincible, lets the Crowd settle for five seconds
 * and takes the median of 1000 frames. DrawnFrames then measures garbage and draw calls on the
 * same session. Too much of either, or a lost enemy, fails the run, whatever the time.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

/// <summary>Measures the adventure's longest level with a hundred enemies awake.</summary>
public static class PlatformerBench
{
    private const double MostMilliseconds = 1;
    private const int LastLevel = 45,
        Rounds = 1000,
        MostBytes = 1024,
        MostDrawCalls = 30;

    private static readonly string[] Kinds = ["duzu/crab", "duzu/hog", "duzu/frog", "duzu/moth"];

    public static Result Run(BenchOptions options)
    {
        // The default is worked out even if a level is given, so the run book must hold at least
        // one run.
        int enemies = options.Get("enemies", otherwise: 100),
            level = options.Get("level", RunBook.Read().MaxBy(static run => run.Steps)!.Level);
        using var studio = new Studio();
        using var session = new Session(
            new SessionSetup
            {
                Account = Ways.ArcadeVisitor,
                Day = LastLevel,
                Studio = studio,
            }
        );
        var visitor = new AdventurePlayer(session);
        visitor.GoHome();
        visitor.Enter(level, Game_Adventure_Type.simple);
        GameManager.Instance.player!.invincibility.isAlwaysInvincible = true;
        var crowd = new Crowd(session, enemies);
        session.Run(seconds: 5);

        double[] frames = [.. Enumerable.Range(0, Rounds).Select(_ => Measure.Time(session.Frame))];
        var (bytes, draws) = DrawnFrames.CostOf(session, studio);
        Console.WriteLine(
            $"level {level}, {crowd.Awake} enemies; {bytes} bytes a frame (limit {MostBytes}), {draws} draw calls (limit {MostDrawCalls})"
        );
        // Checked after all frames have run: an enemy that died on the way would have made the
        // measured load lighter.
        bool isFaulty = bytes > MostBytes || draws > MostDrawCalls || crowd.Awake < enemies;
        return new Result(
            "platformer",
            Measure.Median(frames),
            Result.NoReference,
            MostMilliseconds,
            HasFailed: isFaulty
        );
    }

    private sealed class Crowd
    {
        private readonly List<Enemy> _enemies = [];

        /// <summary>
        /// Counted afresh at each read, so it falls when an enemy dies or is removed.
        /// </summary>
        public int Awake => _enemies.Count(static enemy => enemy is { Exists: true, isDead: false });

        public Crowd(Session session, int count)
        {
            var places = KorruSceneManager
                .Instance.InLevel<ScorePowerup>()
                .Select(static bolt => bolt.Position)
                .ToArray();
            // Enemies are dealt out over the level's bolts, of which there must be at least one.
            // Each further round stands 0.7 to the side: with 40 bolts, number 85 goes to bolt 5,
            // shifted by 2 * 0.7 = 1.4.
            for (int i = 0; i < count; i++)
            {
                var place = places[i % places.Length] + new Vector2(i / places.Length * 0.7f, 1);
                var made = session.World.Templates.Make(Kinds[i % Kinds.Length])!;
                made.Get<Enemy>().SetPosition(place);
                // Otherwise enemies far from the player would stop their physics, and the frame
                // would cost less than a full crowd does.
                made.Get<KorruPhysics>().advanced.raycastAmounts.disablePhysicsWhenOffCamera = false;
                _enemies.Add(made.Get<Enemy>());
            }
        }
    }
}
