/*
 * Closes a finished game of 2048: GameOver takes a game off the day's count, pays the coins and,
 * 0.7 seconds later, lets TellEnd ask what comes next. The answer leads to resetGame or Close.
 * Score and coins travel as arguments, because the record's score is already back at 0 when the
 * message appears.
 */
namespace EmberWilds;

public partial class V_Game_2048_UI
{
    private const float LookSeconds = 0.7f;

    /// <summary>
    /// Ends the game, and pays its coins. Both are saved at once: a player who quits now would otherwise be paid for
    /// this board again.
    /// </summary>
    public void GameOver()
    {
        // The coins are capped: 3000 points pay 2048 coins.
        int score = Record.curScore,
            coins = Math.Min(score, MostCoins);
        // Must come before curScore is cleared, as ReportScore reads it from the record.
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
        // The player may have closed the window or begun a new game during the delay.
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
        // Set only when a new game can follow; startGame clears it again.
        waitsForAnswer = hasMore;
    }

    protected override void QuestionHasGone() => startGame();
}
