/*
 * Times ten frames of the game and ten steps of the bare grid in turn, both with the same numbers
 * of monsters and bullets, and reports each as the time of one frame. The fight refills itself
 * before each frame, so the load stays level over the rounds.
 */
using EmberWilds.Rehearsal;

namespace Bench;

/// <summary>
/// Measures a whole time step (0.02 s) of a crowded fight without the drawing, against <see cref="BareGrid"/>.
/// </summary>
public static class BattleBench
{
    private const double MostRatio = 20;

    private const int FramesOfRound = 10;

    public static Result Run(BenchOptions options)
    {
        int monsters = options.Get("monsters", otherwise: CrowdedFight.DefaultMonsters),
            bullets = options.Get("bullets", otherwise: 500),
            rounds = options.Get("rounds", otherwise: 200);
        using var fight = new CrowdedFight(new SessionSetup(), monsters, strayBullets: bullets);
        var bare = new BareGrid(monsters, bullets);
        Measure.WarmUp(() => Repeat(fight.Session.Frame));
        var (own, reference) = Measure.InTurn(
            () => Repeat(fight.Session.Frame),
            () => Repeat(bare.Step),
            rounds,
            warmUp: rounds
        );
        Console.WriteLine($"{fight}; the bare grid: {bare.Enters} enters, {bare.Exits} exits");
        // The times are for ten frames, hence the divisions. A fight without hits or deaths fails
        // the run, however fast it was.
        return new Result(
            "battle",
            own / FramesOfRound,
            reference / FramesOfRound,
            MostRatio,
            HasFailed: fight.IsIdle
        );
    }

    private static void Repeat(Action step)
    {
        for (int i = 0; i < FramesOfRound; i++)
            step();
    }
}
