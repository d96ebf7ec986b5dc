namespace EmberWilds;

/// <summary>The 2048 game's score, games left today and claimed rewards.</summary>
public partial class Game2048Obj(int score, int claimDigits, int gamesLeft, int highScore)
{
    public const int GamesADay = 2;

    /// <summary>The score of the game that is being played; 0 between two games.</summary>
    public int curScore = score;

    /// <summary>Which of the day's rewards were claimed, stored as <see cref="ClaimDigits"/>.</summary>
    public int curStatus = claimDigits;

    /// <summary>Games left today.</summary>
    public int curHavePlayTime = gamesLeft;

    /// <inheritdoc cref="curHavePlayTime"/>
    public ref int GamesLeft => ref curHavePlayTime;

    /// <summary>The player's best score ever.</summary>
    public int curHighestScore = highScore;

    public void setStatus(int reward) => curStatus = ClaimDigits.Set(curStatus, reward);

    public int getStatus(int reward) => ClaimDigits.Get(curStatus, reward);

    /// <summary>Begins a day: clears the score, its rewards and the board, and renews the games. The best score stays.</summary>
    public void BeginDay()
    {
        curScore = curStatus = 0;
        GamesLeft = GamesADay;
        SaveUtil.saveGame2048Data();
        SaveUtil.clearGame2048MapData();
        Announce.To(() => Registry.NumberGameWindow?.BeginDay());
    }
}
