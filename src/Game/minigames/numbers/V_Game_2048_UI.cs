/*
 * Runs the window of the 2048 machine from opening to closing. OpenGame switches it on, fills the
 * legend and hands over to startGame, which sets the manager's state before the manager starts the
 * board. Score and games left live in the account's record, so a change to them shows only after
 * updateScore. The input code finds the window through Registry.NumberGameWindow, which Awake sets
 * and OnDestroy clears.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The window of the game 2048, a machine in the arcade.</summary>
/// <remarks>The window keeps no copy of the account's score and games, so a new day can begin while it is open.</remarks>
public partial class V_Game_2048_UI : CabinetWindow
{
    private const int MostCoins = 2048,
        HighestUnrankedScore = 5000,
        PointsBetweenReports = 500;

    public Label score_txt,
        gain_txt,
        play_count_txt,
        game_2_rank_txt,
        highest_score_txt;
    public Game2048Manager game2048Manager;

    [Count(12)]
    public Tile[] legend;

    [Count(3)]
    public Tile[] lesson;

    private static Game2048Obj Record => Registry.Account.NumberGame;

    protected override OpenWindows.ActionFuncDele Closer => game2048CloseBtnClick;
    protected override (string Board, int Kind) Ranking => ("game_2048", ModeBoard.OfNumbers);

    protected override void Awake()
    {
        Registry.NumberGameWindow = this;
        base.Awake();
    }

    protected override void OnDestroy()
    {
        // Another window may have registered itself in the meantime, and its entry must stay.
        if (Registry.NumberGameWindow == this)
            Registry.NumberGameWindow = null;
    }

    public void OpenGame()
    {
        if (!SwitchOn(showFirstThree: getGame2RankSucc))
            return;
        ShowLegend();
        // Treats the points of a resumed game as already reported, so the next report needs 500
        // more.
        _reportedScore = Record.curScore;
        updateScore();
        startGame();
        // Stays empty until the ranking's reply reaches getGame2RankSucc.
        game_2_rank_txt.Text = "";
        var opened = Registry.Account.FeatureTasks;
        opened.MarkOpenedToday(ref opened.NumbersOpenedToday);
        if (Record.GamesLeft <= 0)
            SayThatNoGamesAreLeft();
    }

    private void SayThatNoGamesAreLeft() =>
        V_Gameing_Message.Show(
            LangUtil.getStr("[72EEFF]今日剩余次数: {0}\n请等待明日恢复次数！[-]", $"{Record.GamesLeft}"),
            Close,
            Close,
            okCaption: "离开",
            cancelCaption: "取消",
            QuestionSubject.Time
        );

    private void ShowLegend()
    {
        // Twelve tiles run from 2 to 4096, as 2 << 11 is 4096; the lesson below reads 2 + 2 = 4.
        for (int i = 0; i < legend.Length; i++)
            legend[i].Number = 2 << i;
        (lesson[0].Number, lesson[1].Number, lesson[2].Number) = (2, 2, 4);
    }

    public void updateScore()
    {
        score_txt.Text = LangUtil.getStr("本次得分: {0}", $"{Record.curScore}");
        play_count_txt.Text = LangUtil.getStr("今日剩余次数: {0}", $"{Record.GamesLeft}");
        highest_score_txt.Text = LangUtil.getStr("历史最高得分: {0}", $"{Record.curHighestScore}");
    }

    public void startGame()
    {
        waitsForAnswer = false;
        // With no games left the manager is still started, but the GameOver state makes
        // TouchInputManager refuse moves.
        game2048Manager.state = Record.GamesLeft < 1 ? GameState.GameOver : GameState.Playing;
        game2048Manager.StartGame();
    }

    public void resetGame()
    {
        if (Record.GamesLeft > 0)
            startGame();
    }

    /// <summary>Begins a new game for the new day.</summary>
    public void BeginDay()
    {
        // When ForgetYesterday returns false, the running game stays as it is.
        if (!ForgetYesterday())
            return;
        _reportedScore = 0;
        updateScore();
        startGame();
    }

    public void SaveMapData()
    {
        // Score and board are saved together, so that a resumed board doesn't meet an older score.
        SaveUtil.saveGame2048Data();
        SaveUtil.saveGame2048MapData(game2048Manager.GetMapData());
    }

    public void getGame2RankSucc(JsonElement reply) => game_2_rank_txt.Text = Podium.WinnersText(reply);

    public void game2048CloseBtnClick(SceneObject? btn = null)
    {
        // A close that SwitchOff doesn't confirm sends no score.
        if (SwitchOff())
            ReportScore();
    }

    private void Close() => game2048CloseBtnClick();
}
