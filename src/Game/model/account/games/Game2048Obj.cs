namespace EmberWilds;

/// <summary>The 2048 game's score, games left today and claimed rewards.</summary>
public partial class Game2048Obj(int score, int claimDigits, int gamesLeft, int highScore)
{
    public const int GamesADay = 2;

    /// <summary>Of the game that he is playing; 0 between two games.</summary>
    public int curScore = score;

    /// <summary>Claims of the day's rewards, one in each digit.</summary>
    public int curStatus = claimDigits;

    /// <summary>Games left today.</summary>
    public int curHavePlayTime = gamesLeft;

    /// <inheritdoc cref="curHavePlayTime"/>
    public ref int GamesLeft => ref curHavePlayTime;

    /// <summary>His best score ever.</summary>
    public int curHighestScore = highScore;

    public void setStatus(int reward) => curStatus = ClaimDigits.Set(curStatus, reward);

    public int getStatus(int reward) => ClaimDigits.Get(curStatus, reward);

    /// <summary>The best score stays.</summary>
    public void BeginDay()
    {
        curScore = curStatus = 0;
        GamesLeft = GamesADay;
        SaveUtil.saveGame2048Data();
        SaveUtil.clearGame2048MapData();
        Announce.To(() => Registry.NumberGameWindow?.BeginDay());
    }
}
