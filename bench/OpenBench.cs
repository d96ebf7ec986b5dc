/*
 * Runs a session with a renderer, opens the bag twice, and compares the slowest frame after each
 * opening. Both openings go through the same steps, so the second serves as the reference for what
 * the first pays extra. A first peak of 30 ms against 12 ms gives 2.5, which is within the limit
 * of 3.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

/// <summary>The longest frame when a window opens for the first time over a fight, against opening it once more.</summary>
public static class OpenBench
{
    public static Result Run(BenchOptions options)
    {
        double first = 0,
            again = 0;
        Stage.Run(device =>
        {
            using var session = new Session(Account.Late);
            var world = session.World;
            using var renderer = new Renderer(world, device);
            // These 100 frames run before the window is opened, so that the costs of starting up
            // do not count as costs of opening.
            Show("begin", Frames(100));
            for (int i = 0; i < 2; i++)
            {
                world.Interface.Open("bag").Active = true;
                double[] times = Frames(20);
                Show("open", times);
                if (i == 0)
                    first = times.Max();
                else
                    again = times.Max();
                world.Interface.Open("bag").Active = false;
                Frames(20);
            }

            // The array is filled at once, so the frames have really run when this returns. Each
            // time covers update, drawing and presenting.
            double[] Frames(int count) =>
                [
                    .. Enumerable
                        .Range(0, count)
                        .Select(_ =>
                            Measure.Time(() =>
                            {
                                session.Frame();
                                renderer.Draw(1280, 720);
                                renderer.Show();
                                device.Present();
                            })
                        ),
                ];
        });
        return new Result("open", first, again, 3);

        static void Show(string what, double[] times) =>
            Console.WriteLine($"{what}: {string.Join(' ', times.Select(t => t.ToString("0")))}");
    }
}
