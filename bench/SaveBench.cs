using EmberWilds;
using EmberWilds.Desktop;
using Engine;

namespace Bench;

/// <summary>Packing the whole save of a late account for the server, and putting it back in its place.</summary>
public static class SaveBench
{
    private const double MostMilliseconds = 50;

    /// <summary>What the account has used over the months, each with a record like a list of quests.</summary>
    private const int Features = 300,
        LengthOfRecord = 1500;

    public static Result Run(BenchOptions options)
    {
        string folder = Directory.CreateTempSubdirectory("save-").FullName;
        try
        {
            using var world = GameWorld.Make(new WorldSetup(Folders.Content) { SaveFolder = folder });
            GdeRootUtil.init();
            MyGameGolbal.save_local_key = Consts.const_localstorge_key + "7@";
            LoginBench.SaveLateAccount();
            for (int i = 0; i < Features; i++)
                SaveUtil.saveLocalNow("feature_" + i, new string('7', LengthOfRecord), false);
            string pack = CloudSave.Pack();
            double[] times = new double[options.Get("rounds", 50)];
            for (int i = 0; i < times.Length; i++)
                times[i] = Measure.Time(() => CloudSave.Restore(CloudSave.Pack()));
            Console.WriteLine($"{SaveUtil.localDataKeyList.Count} records, {pack.Length / 1000} thousand characters");
            return new Result("save", Measure.Median(times), 0, MostMilliseconds, Faulty: CloudSave.Pack() != pack);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
