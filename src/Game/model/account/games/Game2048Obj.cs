namespace EmberWilds;

/// <summary>The 2048 game's score, games left today and claimed rewards.</summary>
public partial class Game2048Obj(int score, int claims, int gamesLeft, int highScore)
{
    public const int GamesADay = 2;

    public int curScore = score;

    /// <summary>Claims of the day's rewards, one in each digit.</summary>
    public int curStatus = claims;

    /// <summary>Games left today.</summary>
    public int curHavePlayTime = gamesLeft;
    public ref int GamesLeft => ref curHavePlayTime;
    public int curHighestScore = highScore;

    public void setStatus(int index) => curStatus = ClaimDigits.Set(curStatus, index);

    public int getStatus(int index) => ClaimDigits.Get(curStatus, index);

    /// <summary>The best score stays.</summary>
    public void BeginDay()
    {
        curScore = curStatus = 0;
        curHavePlayTime = GamesADay;
        SaveUtil.saveGame2048Data();
        SaveUtil.clearGame2048MapData();
        Announce.To(() => Registry.NumberGameWindow?.BeginDay());
    }
}
