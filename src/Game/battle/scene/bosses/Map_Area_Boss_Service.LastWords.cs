/*
 * Paces the end of a boss fight by what PassingWords still has to say. SeeHallGoOut holds a
 * cutscene open while the hall goes dark before the last line; WaitForLastWords holds back a
 * notice and the pursuers until the talk is over. Both are routines that yield seconds or the next
 * frame.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    private const float SecondsToWake = 1.8f,
        SecondsARow = 0.25f;

    /// <summary>Shows how the hall goes dark before the boss's last line, which is about the dark.</summary>
    private IEnumerator<float> SeeHallGoOut()
    {
        // The cutscene and the film bars are undone only at the end, so a new way out of this
        // routine must undo both.
        Cutscene.Begin();
        Registry.Hud.filmBars.Active = true;
        Cinematics?.GoAhead();
        while (PassingWords.HoldUp() && !PassingWords.AreAtLastLine)
            yield return Routines.NextFrame;
        Show(over_close_arr, isShown: false);
        if (wokenRows.Length > 0)
        {
            Show(wokenRows, isShown: true);
            yield return SecondsToWake;
        }
        // The rows vanish one after another: with 4 rows this part takes 1.8 + 4 * 0.25 = 2.8
        // seconds.
        foreach (var row in wokenRows)
        {
            row.Active = false;
            yield return SecondsARow;
        }
        foreach (float wait in PassingWords.HearOut())
            yield return wait;
        Cinematics?.TurnBack();
        while (Cinematics is { IsPlaying: true })
            yield return Routines.NextFrame;
        Registry.Hud.filmBars.Active = false;
        Cutscene.End();
    }

    private IEnumerator<float> WaitForLastWords(string? notice)
    {
        // The wait has a limit, however long somebody talks
        const float MostSeconds = 12;
        float latest = Clock.Now + MostSeconds;
        while (!IsFightOn && Clock.Now < latest && !PassingWords.IsIdle)
            yield return Routines.NextFrame;
        // Reached however the wait ended, so the notice is shown even if a new fight cut it short;
        // only the pursuers depend on that.
        PassingWords.AreOfFallenBoss = false;
        if (notice != null)
            Announce.To(() => Registry.Hud.showErrTxt(notice, seconds: 6));
        if (!IsFightOn)
            _pursuers.LetIn();
    }
}
