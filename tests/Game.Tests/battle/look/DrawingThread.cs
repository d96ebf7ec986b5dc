/*
 * Hands each test to one background thread through a queue, waits until it has run and throws its
 * exception again in the caller. Tests that come from several threads thus draw one after the
 * other.
 */
using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace EmberWilds.Tests;

/// <summary>The thread on which all tests with pictures draw.</summary>
internal static class DrawingThread
{
    private static readonly BlockingCollection<Action> Tests = [];

    static DrawingThread() =>
        new Thread(() =>
        {
            foreach (var test in Tests.GetConsumingEnumerable())
                test();
        })
        {
            // The loop over the queue has no end, and a foreground thread would keep the process
            // alive.
            IsBackground = true,
        }.Start();

    /// <summary>
    /// Must not be called from within a test that is running here: it would wait for a thread that
    /// is waiting for it.
    /// </summary>
    public static void Run(Action test)
    {
        ExceptionDispatchInfo? failure = null;
        using var done = new ManualResetEventSlim();
        Tests.Add(() =>
        {
            try
            {
                test();
            }
            catch (Exception error)
            {
                // An exception that left the loop would end the process. Capturing it keeps its
                // stack trace for the caller.
                failure = ExceptionDispatchInfo.Capture(error);
            }
            done.Set();
        });
        done.Wait();
        failure?.Throw();
    }
}
