/*
 * Counts the points of the running game, sends the score to the ranking and shows each gain as a
 * rising, fading text. AddScore reports in steps while the game runs; ReportScore sends the score
 * when the game ends or the window closes.
 */
namespace EmberWilds;

public partial class V_Game_2048_UI
{
    private int _reportedScore;

    private (int Points, float At) _gain;

    /// <summary>Adds points.</summary>
    public void AddScore(int score)
    {
        int curScore = Record.curScore += score;
        // After a report at 5200 the next one goes out at 5700 or more, which limits the requests.
        if (curScore > HighestUnrankedScore && curScore >= _reportedScore + PointsBetweenReports)
        {
            _reportedScore = curScore;
            MyHttpUtil.updateGame2048ScoreForRank(curScore);
        }
        Record.curHighestScore = Math.Max(Record.curHighestScore, curScore);
        updateScore();
        ShowGain(score);
    }

    /// <summary>Shows the points that a move has earned.</summary>
    private void ShowGain(int points)
    {
        const float Seconds = 0.8f;
        Vector2 from = new(70, 12),
            to = new(70, 25);
        // Gains at the same clock time add up: two calls with 4 and 8 show +12.
        _gain = (_gain.At == Clock.Now ? _gain.Points + points : points, Clock.Now);
        gain_txt.Text = $"+{_gain.Points}";
        // Without this, an older fade would go on hiding the new text.
        World.Tweens.KillBelow(gain_txt.Object);
        (gain_txt.Alpha, gain_txt.Object.LocalPosition) = (1, from);
        World.Tweens.MoveLocal(gain_txt.Object, to, Seconds).Ease(Ease.OutCubic);
        World.Tweens.Fade(gain_txt, toAlpha: 0, Seconds).Ease(Ease.InCubic);
    }

    private static void ReportScore()
    {
        if (Record.curScore > HighestUnrankedScore)
            MyHttpUtil.updateGame2048ScoreForRank(Record.curScore);
    }
}
