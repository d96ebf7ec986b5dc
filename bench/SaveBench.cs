/*
 * Builds a large save in a temporary folder and judges two things about it. MeasureCopy packs and
 * restores the whole save and checks that it comes back unchanged. MeasureFrames times a frame
 * that picks up many things against a frame that picks up one, and checks that either way the
 * preferences are committed just once. Both work on the shared state that Run sets up in Registry
 * and SaveUtil, and a failed copy also fails the final Result.
 */
using EmberWilds;
using Engine;

namespace Bench;

/// <summary>Measures the save of an account that is far in the game.</summary>
public static class SaveBench
{
    private const double MostCopyMilliseconds = 50,
        MostRatio = 2.0;
    private const int ManyThings = 30;

    private static readonly string[] Loot =
    [
        ItemKey.Coins,
        GradedKey.OfPlayersLevel("clothes", Rarity.Orange),
        ItemKey.Biscuit,
        GradedKey.OfPlayersLevel("ak1", Rarity.Orange),
        ItemKey.Wood,
        "stone12_0_7",
    ];

    private const int Features = 300,
        LengthOfRecord = 1500;

    public static Result Run(BenchOptions options)
    {
        string folder = Directory.CreateTempSubdirectory("save-").FullName;
        try
        {
            using var world = GameWorld.Make(new WorldSetup(Folders.Content) { SaveFolder = folder });
            GdeRootUtil.init();
            Registry.SavePrefix = SaveSlots.Of(player: "7");
            LoginBench.SaveLateAccount();
            // Adds 300 records of 1500 characters, 450,000 in all, so that the save is large
            // beyond the account itself.
            for (int i = 0; i < Features; i++)
                SaveUtil.WriteRecord("feature_" + i, new string('7', LengthOfRecord));
            int rounds = options.Get("rounds", otherwise: 150);
            bool isCopyGood = MeasureCopy(rounds);
            var frames = MeasureFrames(world, rounds);
            // The copy has a Result of its own, which is printed but not returned, so its refusal
            // has to be carried over here.
            return frames with { HasFailed = frames.HasFailed || !isCopyGood };
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static bool MeasureCopy(int rounds)
    {
        // Taken before the rounds and compared with a fresh pack after them: a restore that lost
        // or altered something would show as a difference.
        string pack = CloudSave.Pack();
        double[] times = new double[rounds];
        for (int i = 0; i < rounds; i++)
            times[i] = Measure.Time(() => CloudSave.Restore(CloudSave.Pack()));
        var copy = new Result(
            "copy",
            Measure.Median(times),
            Result.NoReference,
            MostCopyMilliseconds,
            HasFailed: CloudSave.Pack() != pack
        );
        Console.WriteLine(
            $"{SaveUtil.localDataKeyList.Count} records, {pack.Length / 1000} thousand characters"
        );
        Console.WriteLine(copy);
        return !copy.IsRefused;
    }

    private static Result MeasureFrames(World world, int rounds)
    {
        const int WarmUp = 200;
        double[] many = new double[rounds],
            one = new double[rounds];
        int mostCommits = 0;
        // The times of the warm-up are dropped, but its commits still count towards the highest
        // number.
        for (int i = -WarmUp; i < rounds; i++)
        {
            var (ofMany, commits) = PickUp(world, ManyThings);
            var (ofOne, _) = PickUp(world, things: 1);
            mostCommits = Math.Max(mostCommits, commits);
            if (i >= 0)
                (many[i], one[i]) = (ofMany, ofOne);
        }
        int things = Registry.Player.Bag.Items.Count;
        Console.WriteLine($"{ManyThings} things into a bag of {things}: {mostCommits} commit");
        // More than one commit in a frame would mean that things are saved one by one, and none
        // that nothing was saved, so both fail.
        return new Result(
            "save",
            Measure.Median(many),
            Measure.Median(one),
            MostRatio,
            HasFailed: mostCommits != 1
        );
    }

    /// <summary>Lets the player pick up things in one frame.</summary>
    private static (double Milliseconds, int Commits) PickUp(World world, int things)
    {
        var bag = Registry.Player.Bag;
        // Made before the clock starts, so that creating the things is not measured. The loot
        // repeats after six: 30 things are five of each kind, and a single thing is the first
        // kind, coins.
        var floor = Enumerable
            .Range(0, things)
            .Select(i => new CollectObj(Loot[i % Loot.Length], count: 1))
            .ToList();
        // Planned with no delay, so that the pick-up happens within the timed frame and its saving
        // is part of the measurement.
        world.Delays.Plan(
            seconds: 0,
            () => floor.ForEach(thing => bag.Gain(thing, sourceInServerLog: "拾取", goesToFrontOfBag: true))
        );
        int before = world.Preferences.CommitCount;
        double milliseconds = Measure.Time(() => world.Frame(Clock.StepSeconds));
        // Takes the unstackable things out again, since the bag would otherwise grow with the
        // rounds and later frames would cost more than earlier ones.
        bag.Items.RemoveAll(thing => !thing.IsStackable && floor.Contains(thing));
        return (milliseconds, world.Preferences.CommitCount - before);
    }
}
