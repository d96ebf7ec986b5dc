using System.Text.Json;

namespace EmberWilds;

/// <summary>The cabinet with 2048: score, games left today, and what a game pays.</summary>
/// <remarks>Score and games stand in the account alone, so that a new day can begin while the window is open.</remarks>
public partial class V_Game_2048_UI : CabinetWindow
{
    private const int MostCoins = 2048,
        HighestUnrankedScore = 5000,
        PointsBetweenReports = 500;

    /// <summary>Time to see the full board before a question covers it.</summary>
    private const float LookSeconds = 0.7f;

    public Label score_txt,
        gain_txt,
        play_count_txt,
        game_2_rank_txt,
        highest_score_txt;
    public Game2048Manager game2048Manager;

    /// <summary>The numbers in order, and two of them that become a third.</summary>
    [Count(12)]
    public Tile[] legend;

    [Count(3)]
    public Tile[] lesson;

    /// <summary>The score that the ranking heard last.</summary>
    private int _reportedScore;

    /// <summary>What the last move has brought, and when.</summary>
    private (int Points, float At) _gain;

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
        if (Registry.NumberGameWindow == this)
            Registry.NumberGameWindow = null;
    }

    public void OpenGame()
    {
        if (!SwitchOn(showFirstThree: getGame2RankSucc))
            return;
        ShowLegend();
        _reportedScore = Record.curScore;
        updateScore();
        startGame();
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
        game2048Manager.state = Record.GamesLeft < 1 ? GameState.GameOver : GameState.Playing;
        game2048Manager.StartGame();
    }

    public void resetGame()
    {
        if (Record.GamesLeft > 0)
            startGame();
    }

    /// <summary>A new day has taken the score and given new games, perhaps in the middle of one.</summary>
    public void BeginDay()
    {
        if (!ForgetYesterday())
            return;
        _reportedScore = 0;
        updateScore();
        startGame();
    }

    /// <summary>The move that earned it saves it.</summary>
    public void AddScore(int score)
    {
        int curScore = Record.curScore += score;
        if (curScore > HighestUnrankedScore && curScore >= _reportedScore + PointsBetweenReports)
        {
            _reportedScore = curScore;
            MyHttpUtil.updateGame2048ScoreForRank(curScore);
        }
        Record.curHighestScore = Math.Max(Record.curHighestScore, curScore);
        updateScore();
        ShowGain(score);
    }

    /// <summary>The points of a move rise beside the score; all its merges count together.</summary>
    private void ShowGain(int points)
    {
        const float Seconds = 0.8f;
        Vector2 from = new(70, 12),
            to = new(70, 25);
        _gain = (_gain.At == Clock.Now ? _gain.Points + points : points, Clock.Now);
        gain_txt.Text = $"+{_gain.Points}";
        World.Tweens.KillBelow(gain_txt.Object);
        (gain_txt.Alpha, gain_txt.Object.LocalPosition) = (1, from);
        World.Tweens.MoveLocal(gain_txt.Object, to, Seconds).Ease(Ease.OutCubic);
        World.Tweens.Fade(gain_txt, toAlpha: 0, Seconds).Ease(Ease.InCubic);
    }

    /// <summary>Saves the score and the board.</summary>
    public void SaveMapData()
    {
        SaveUtil.saveGame2048Data();
        SaveUtil.saveGame2048MapData(game2048Manager.GetMapData());
    }

    /// <summary>The board is full. All that follows is saved at once, so that no game pays twice, whenever the player leaves.</summary>
    public void GameOver()
    {
        int score = Record.curScore,
            coins = Math.Min(score, MostCoins);
        ReportScore();
        Record.GamesLeft--;
        Record.curScore = 0;
        SaveUtil.saveGame2048Data();
        SaveUtil.clearGame2048MapData();
        if (coins > 0)
            Pay(coins);
        updateScore();
        After(LookSeconds, () => TellEnd(score, coins));
    }

    private static void Pay(int coins) =>
        Registry.Player.Bag.Gain(new CollectObj(ItemKey.Coins, coins), sourceInServerLog: "2048");

    private void TellEnd(int score, int coins)
    {
        if (!game_main.Active || game2048Manager.state != GameState.GameOver)
            return;
        bool hasMore = Record.GamesLeft > 0;
        string text =
            LangUtil.getStr("没有可移动的棋子了，游戏结束！\n")
            + Util.getColorByRarity(Rarity.Gold)
            + LangUtil.getStr(
                "本次得分:{0}[-]，获得奖励[72EEFF]硬币x{1}[-]\n\n[72EEFF]今日剩余次数: {2}[-]",
                $"{score}",
                $"{coins}",
                $"{Record.GamesLeft}"
            )
            + LangUtil.getStr(hasMore ? "\n[72EEFF]请重新开始游戏[-]" : "\n[72EEFF]请等待明日恢复次数[-]");
        V_Gameing_Message.Show(
            text,
            hasMore ? resetGame : Close,
            Close,
            hasMore ? "确定" : "离开",
            cancelCaption: "取消",
            QuestionSubject.Savings,
            coins > 0 ? new CollectObj(ItemKey.Coins, coins) : null
        );
        waitsForAnswer = hasMore;
    }

    /// <summary>On the old board nothing moves any more.</summary>
    protected override void QuestionHasGone() => startGame();

    public void getGame2RankSucc(JsonElement reply) => game_2_rank_txt.Text = Podium.WinnersText(reply);

    public void game2048CloseBtnClick(SceneObject? btn = null)
    {
        if (SwitchOff())
            ReportScore();
    }

    private void Close() => game2048CloseBtnClick();

    private static void ReportScore()
    {
        if (Record.curScore > HighestUnrankedScore)
            MyHttpUtil.updateGame2048ScoreForRank(Record.curScore);
    }
}
