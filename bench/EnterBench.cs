using System.Diagnostics;
using System.Globalization;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

/// <summary>From the title's entry to the first frame that can be played, against a bare window. Each round is a new process.</summary>
public static class EnterBench
{
    public const string OneRound = "enter-once";

    public static Result Run(BenchOptions options)
    {
        string self = typeof(EnterBench).Assembly.Location;
        int rounds = options.Get("rounds", otherwise: 3);
        double[] own = new double[rounds],
            bare = new double[rounds];
        for (int i = 0; i < rounds; i++)
        {
            using var process = Process.Start(
                new ProcessStartInfo("dotnet", [self, OneRound]) { RedirectStandardOutput = true }
            )!;
            string lastLine = process.StandardOutput.ReadToEnd().TrimEnd().Split('\n')[^1];
            process.WaitForExit();
            own[i] = double.Parse(lastLine, CultureInfo.InvariantCulture);
            bare[i] = Measure.Time(() => StartBench.Wait(self, "first frame", "bare-window"));
        }
        return new Result("enter", Measure.Median(own), Measure.Median(bare), Limit: 5);
    }

    /// <summary>Prints the milliseconds. Frames are drawn and follow the machine's clock, so what the game waits for counts too.</summary>
    public static void EnterOnce()
    {
        double milliseconds;
        using (var studio = new Studio())
        using (var session = new Session(new SessionSetup { Account = Account.Mid, StaysAtTitle = true }))
        {
            session.Run(Session.GlanceSeconds);
            studio.Draw(session.World);
            milliseconds = Measure.Time(() => Enter(session, studio));
        }
        Console.WriteLine(milliseconds.ToString(CultureInfo.InvariantCulture));
    }

    private static void Enter(Session session, Studio studio)
    {
        session.TapAtOnce(Registry.mainGame!.enter_btn.Object);
        var world = session.HandOver();
        double lastFrame = 0;
        while (!Entrance.HasArrived || Registry.isGuide == Guide.Scene)
        {
            if (session.Errors.Count > 0)
                throw session.Failure("the game can't be entered");
            float seconds = (float)TimeSpan.FromMilliseconds(lastFrame).TotalSeconds;
            lastFrame = Measure.Time(() =>
            {
                world.Frame(seconds);
                studio.Draw(world);
            });
        }
    }
}
