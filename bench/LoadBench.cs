/*
 * Times the loading of the master data in turn with a plain read of the same CSV files, and also
 * checks how much memory is allocated. The times give the ratio of the Result, while too much
 * memory during loading, or any at all during lookups, fails it regardless of speed.
 */
using EmberWilds;
using nietras.SeparatedValues;

namespace Bench;

/// <summary>
/// Compares the loading of all master data with a bare pass over the same files, which keeps nothing.
/// </summary>
public static class LoadBench
{
    private const double MostRatio = 2;

    private const double MostMegabytes = 12;

    public static Result Run(BenchOptions options)
    {
        // Must be set before the first init, which loads from here.
        MasterData.Files = new(Folders.Content);
        string[] files = Directory.GetFiles(Path.Combine(Folders.Content, MasterData.FolderName), "*.csv");
        var (load, pass) = Measure.InTurn(
            GdeRootUtil.init,
            () => ReadCells(files),
            rounds: options.Get("rounds", otherwise: 60),
            warmUp: 90
        );

        double megabytes = Allocated(GdeRootUtil.init) / (1024.0 * 1024);
        long lookup = Allocated(LookUp);
        Console.WriteLine(
            $"loading allocates {megabytes:0.0} MiB of {MostMegabytes}, 3000 lookups {lookup} bytes"
        );
        return new Result("load", load, pass, MostRatio, HasFailed: megabytes > MostMegabytes || lookup > 0);
    }

    private static int ReadCells(string[] files)
    {
        // The sum gives the pass a result that depends on each cell.
        int length = 0;
        foreach (string file in files)
        {
            using var reader = Sep.New(',').Reader(o => o with { Unescape = true }).FromFile(file);
            foreach (var row in reader)
                for (int i = 0; i < row.ColCount; i++)
                    length += row[i].ToString().Length;
        }
        return length;
    }

    private static void LookUp()
    {
        for (int i = 0; i < 1000; i++)
        {
            // Two keys meant to be found and one that is missing, 1000 times over, make the 3000
            // lookups of the report. Misses must not allocate either.
            GdeRootUtil.getRootData<GDEItemRootData>(ItemKey.Biscuit);
            GdeRootUtil.getRootData<GDEMonsterRootData>("lv_240");
            GdeRootUtil.getRootData<GDEBuffRootData>("no such key");
        }
    }

    private static long Allocated(Action work)
    {
        // The first call is not counted, so that one-time costs such as filled caches stay out.
        // Only allocations of the current thread are seen.
        work();
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
