namespace EmberWilds;

/// <summary>How many games of the space shooter the player has left today, and his best score.</summary>
public partial class GameSpaceObj
{
    public const int GamesADay = 2;

    public int curHavePlayTime,
        curHighestScore;

    public ref int GamesLeft => ref curHavePlayTime;

    /// <summary>The month in which the player last played a game, not counting sweeps; 0 before the first game.</summary>
    public int curHasFightMonth;

    /// <summary>Whether the player has played a game himself this month.</summary>
    public bool curMonthHasFight => curHasFightMonth == Registry.LastServerTime.Month;

    /// <summary>A copy of the best score.</summary>
    public int lastUpdateScore;

    public GameSpaceObj()
    {
        var saved = new SavedRecord("space shooter", SaveUtil.loadGameSpaceData(), separator: '_');
        GamesLeft = saved.Amount(0);
        curHighestScore = lastUpdateScore = saved.Amount(1);
        curHasFightMonth = saved.Amount(2);
    }

    public void ResetObj()
    {
        GamesLeft = GamesADay;
        SaveUtil.saveGameSpaceData();
        Announce.To(() => Registry.Hud?.SpaceGameEntry.BeginDay());
    }

    public void UpdateScore(int score, bool isFinal = true)
    {
        const int worthMarking = 20;
        if (score <= curHighestScore)
            return;
        curHighestScore = score;
        if (isFinal || score > lastUpdateScore + worthMarking)
            lastUpdateScore = score;
        MyHttpUtil.updateGameSpaceScoreForRank(score);
        SaveUtil.saveGameSpaceData();
    }
}
