/*
 * Keeps two players in step through one script that both sides run with opposite isGuest values.
 * Each call of Host or Guest takes the next number; the player whose turn it is acts and reports
 * that number to the meeting, while the other waits for it. The numbers agree only if both sides
 * make the same calls in the same order.
 */
using System.Diagnostics;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Lets one player act while the other one waits.</summary>
internal sealed class Turns(Meeting meeting, Trial trial, bool isGuest)
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(5),
        Nap = TimeSpan.FromMilliseconds(50);

    private int _deed;

    public Meeting Meeting => meeting;

    /// <summary>The host is the player who has opened the meeting.</summary>
    public void Host(string deed, Action<Trial> play) => Let(!isGuest, deed, play);

    public void Guest(string deed, Action<Trial> play) => Let(isGuest, deed, play);

    private void Let(bool isMine, string deed, Action<Trial> play)
    {
        int number = ++_deed;
        if (!isMine)
        {
            Await(number, deed);
            return;
        }
        play(trial);
        trial.TakePicture($"{number:00}");
        trial.Remarks.Add($"{number, 2} {deed}");
        // Comes last, so a deed that throws is never reported as done.
        meeting.Done(number);
    }

    private void Await(int number, string deed)
    {
        var waited = Stopwatch.StartNew();
        while (!meeting.IsDone(number))
        {
            if (meeting.Failure is { } failure)
                throw new RehearsalException($"the other player has failed: {failure}");
            if (waited.Elapsed > Patience)
                throw new RehearsalException($"the other player never comes to this: {deed}");
            // The waiting game keeps running in short steps meanwhile.
            trial.Session.Run(seconds: 0.2f);
            Thread.Sleep(Nap);
        }
    }
}
