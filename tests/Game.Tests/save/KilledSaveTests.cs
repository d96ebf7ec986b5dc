using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;

namespace EmberWilds.Tests;

public class KilledSaveTests
{
    private const int Kills = 100;

    /// <summary>A paused process leaves the same files as a killed one, so the test kills it only at the end.</summary>
    [Fact]
    public void A_process_that_is_killed_while_it_saves_leaves_an_undamaged_store()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string live = Directory.CreateTempSubdirectory("live-").FullName,
            dead = Directory.CreateTempSubdirectory("dead-").FullName;
        var start = new ProcessStartInfo("dotnet", [typeof(SavingProgram).Assembly.Location, "save", live])
        {
            RedirectStandardOutput = true,
        };
        using var saving = Process.Start(start)!;
        int saved = 0;
        saving.OutputDataReceived += (_, line) => saved = int.Parse(line.Data ?? $"{saved}");
        saving.BeginOutputReadLine();
        SpinWait.SpinUntil(() => saved > 0 || saving.HasExited);
        Assert.False(saving.HasExited, "the process doesn't save");

        var chance = new Random(1);
        for (int i = 0; i < Kills; i++)
        {
            Thread.Sleep(chance.Next(8));
            int before = saved;
            Signal(saving.Id, Stop);
            // T means that the process is stopped
            SpinWait.SpinUntil(() => File.ReadAllText($"/proc/{saving.Id}/stat").Contains(") T "));
            // The paused process may hold its turn to open the store, and then nobody can read that file
            foreach (string file in Directory.GetFiles(live).Where(file => !file.EndsWith(".opening")))
                File.Copy(file, Path.Combine(dead, Path.GetFileName(file)), overwrite: true);
            Signal(saving.Id, Continue);
            CheckStore(dead, before);
        }
        saving.Kill();
        saving.WaitForExit();
        CheckStore(live, saved);
        Directory.Delete(live, recursive: true);
        Directory.Delete(dead, recursive: true);
    }

    private const int Stop = 19,
        Continue = 18;

    [DllImport("libc", EntryPoint = "kill")]
    private static extern int Signal(int process, int signal);

    /// <summary>
    /// Checks that all records are whole, and that each frame and each cloud copy was written as a whole or not at all.
    /// </summary>
    private static void CheckStore(string folder, int saved)
    {
        using var store = new Preferences(SavingProgram.File(folder));
        int bag = SavingProgram.Number(store.Get(SavingProgram.BagKey));
        int copy = Assert.Single(
            Enumerable
                .Range(0, SavingProgram.RecordsOnlyInCopy)
                .Select(i => SavingProgram.Number(store.Get(SavingProgram.CopyKey + i)))
                .Distinct()
        );
        Assert.True(copy >= saved, $"round {saved} was saved, {copy} is there");
        Assert.InRange(bag, copy, copy + 1);
        Assert.Equal(bag, SavingProgram.Number(store.Get(SavingProgram.ExperienceKey)));
        const int bagAndExperience = 2;
        Assert.Equal(
            SavingProgram.RecordsOnlyInCopy + bagAndExperience,
            store.Get(SavingProgram.Prefix + "all_keys").Split('|').Length
        );
    }
}
