namespace EmberWilds.KorruEngine;

/// <summary>Counts the bolts of the running level.</summary>
public sealed class ScoreManager : Component
{
    private const string Some = "FFFFFF",
        All = "68FF00";

    private static ScoreManager? instance;

    public int score;
    public int scoreAtLastCheckpoint;

    /// <summary>The colour of the display, which changes once the player has taken all bolts of the level.</summary>
    public string showScore = All;

    public Label? text;

    public static ScoreManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public void IncrementScore(int points) => SetScore(score + points);

    public void DecrementScore(int points) => SetScore(Math.Max(score - points, 0));

    public void SetScore(int points)
    {
        score = points;
        UpdateDisplay();
    }

    public void SetScoreAtCheckpoint(int points) => scoreAtLastCheckpoint = points;

    /// <summary>Takes all bolts away, since a replay always begins without them, even at a checkpoint.</summary>
    public void RevertToLastCheckpointScore()
    {
        scoreAtLastCheckpoint = 0;
        SetScore(0);
    }

    public void ForgetBolts() => RevertToLastCheckpointScore();

    public void UpdateDisplay()
    {
        Registry.BoltsTaken = score;
        showScore = score < Registry.BoltsInLevel ? Some : All;
        if (text != null)
            text.Text = $"[{showScore}]{score}/{Registry.BoltsInLevel}[-]";
    }
}
