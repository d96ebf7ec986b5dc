/*
 * Lets the player choose between the save from before the clock's leap and the present one.
 * AskAboutLeap calls goOn at once when SaveBeforeLeap.Offered is null; otherwise only the answer
 * to stay calls it, and the answer to go back ends the game instead. Each answer first hands over
 * the records of the save that isn't chosen.
 */
namespace EmberWilds;

// What the player is asked after the machine's clock was far ahead for a while
public partial class MainGame_1
{
    /// <summary>Asks whether the player goes back to the save from before the clock's leap.</summary>
    private void AskAboutLeap(Action goOn)
    {
        if (SaveBeforeLeap.Offered is not { } before)
        {
            goOn();
            return;
        }
        var records = before.RecordsOf(Registry.SavePrefix);
        PlayedSave playedBefore = SaveUtil.Played(key => records.GetValueOrDefault(key, "")),
            played = SaveUtil.PlayedIn(Registry.SavePrefix);
        // From is taken as UTC here, but shown eight hours later: 20:00 appears as 04:00 of the
        // next day.
        long lastPlayed = (long)(before.From - DateTime.UnixEpoch).TotalSeconds;
        var goBack = new SaveAnswer(
            "恢复并退出",
            () =>
            {
                before.TakeAlong(
                    SaveUtil.RecordsOf(Registry.SavePrefix),
                    SaveSlots.KnownCopyOf(Registry.SavePrefix)
                );
                before.TakeBack();
                World.IsOver = true;
            },
            new("日期出错之前", $"{playedBefore.Level}", $"{before.From.AddHours(8):yyyy-MM-dd HH:mm}")
            {
                Hero = SavedGame.HeroOf(playedBefore),
            }
        );
        var stay = new SaveAnswer(
            "继续现在的进度",
            () =>
            {
                StoredSaves.Keep(records, SlotHome.Now, lastPlayed);
                before.StopAsking();
                // With Offered cleared, a later call goes straight to goOn.
                SaveBeforeLeap.Offered = null;
                goOn();
            },
            new("现在的进度", $"{played.Level}", "日期出错以后") { Hero = SavedGame.HeroOf(played) }
        );
        string text =
            $"电脑的日期曾经跳到{before.To:yyyy年M月d日}，现在又回来了。\n两份进度都会保留。恢复之前的进度后，请重新打开游戏。";
        // Staying is recommended only if the present save ranks higher; otherwise neither answer
        // is.
        Ask(new(text, goBack, stay) { Recommended = played.RankBeside(playedBefore) > 0 ? stay : null });
    }
}
