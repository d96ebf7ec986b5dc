namespace EmberWilds;

/// <summary>The 2048 game's score, games left today and claimed rewards.</summary>
public partial class Game2048Obj(int score, int claimDigits, int gamesLeft, int highScore)
{
    public const int GamesADay = 2;

    /// <summary>The score of the game that is being played; 0 between two games.</summary>
    public int curScore = score;

    /// <summary>Which of the day's rewards were claimed, stored as <see cref="ClaimDigits"/>.</summary>
    public int curStatus = claimDigits;

    public int curHavePlayTime = gamesLeft;

    public ref int GamesLeft => ref curHavePlayTime;

    public int curHighestScore = highScore;

    public void setStatus(int reward) => curStatus = ClaimDigits.Set(curStatus, reward);

    public int getStatus(int reward) => ClaimDigits.Get(curStatus, reward);

    public void BeginDay()
    {
        curScore = curStatus = 0;
        GamesLeft = GamesADay;
        SaveUtil.saveGame2048Data();
        SaveUtil.clearGame2048MapData();
        Announce.To(() => Registry.NumberGameWindow?.BeginDay());
    }
}
