namespace EmberWilds;

// The machine's clock was far ahead for a while, and is right again
public partial class MainGame_1
{
    /// <summary>
    /// What ended by the wrong date is over for good, unless he goes back to the save of before. Who has come further since is advised
    /// to stay. At the top level nobody can tell how much he has played since, and he gets no advice.
    /// </summary>
    private void AskAboutLeap(Action goOn)
    {
        if (SaveBeforeLeap.Offered is not { } before)
        {
            goOn();
            return;
        }
        PlayedSave playedBefore = before.PlayedIn(Registry.SavePrefix),
            played = SaveUtil.PlayedIn(Registry.SavePrefix);
        var goBack = new SaveAnswer(
            "恢复并退出",
            () =>
            {
                before.TakeBack();
                World.IsOver = true;
            },
            new("日期出错之前", $"{playedBefore.Level}", $"{before.From.AddHours(8):yyyy-MM-dd HH:mm}")
        );
        var stay = new SaveAnswer(
            "继续现在的进度",
            () =>
            {
                before.StopAsking();
                SaveBeforeLeap.Offered = null;
                goOn();
            },
            new("现在的进度", $"{played.Level}", "日期出错以后")
        );
        string text =
            $"电脑的日期曾经跳到{before.To:yyyy年M月d日}，现在又回来了。\n两份进度都会保留。恢复之前的进度后，请重新打开游戏。";
        Ask(
            new(text, goBack, stay)
            {
                Recommended =
                    played.RankBeside(playedBefore) > 0 ? stay
                    : played.Level < Consts.TopLevel ? goBack
                    : null,
            }
        );
    }
}
