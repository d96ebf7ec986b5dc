/*
 * Checks the window in which found diaries are read, and the server switch for its button. The
 * reading test saves two diaries before it opens the window, then turns pages and compares what
 * the window shows through Page. Saving a diary sets the mark for new ones, and opening the window
 * clears it.
 */
using EmberWilds.Rehearsal;
using EmberWilds.Server;

namespace EmberWilds.Tests;

public sealed class DiaryTests
{
    /// <summary>Diary 201 has four pages, and diary 109 seven.</summary>
    private const string Drawn = "201",
        Unsigned = "109";

    /// <summary>
    /// Gathers what the open page shows, so that one comparison covers the page number, the
    /// author's line and the drawing.
    /// </summary>
    private static (string Number, bool IsSigned, bool HasDrawing) Page =>
        (
            Registry.RewardWindows.diary_papes_txt.Text,
            Registry.RewardWindows.diary_txt.Text.Contains("作者: 玩家【Pelwin】"),
            Registry.RewardWindows.diaryDrawing.Object.Active
        );

    [Fact]
    public void The_player_reads_his_diaries_page_by_page_and_the_new_one_has_a_mark()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        SaveUtil.saveNewDiary(Drawn);
        SaveUtil.saveNewDiary(Unsigned);
        Assert.True(Registry.RewardWindows.diaryNewPoint.Active);
        session.Tap("btnBarOpen");
        session.Tap("btnDiary");
        session.Run(0.5f);
        // The saved numbers are parted by a bar and stand in the order of the rows, so an index in
        // this array is also the index of the row to tap.
        string[] found = SaveUtil.getUnlockDiary().Split('|');
        Assert.Equal(
            (found[0], 1, false),
            (
                Registry.RewardWindows.curReadDiaryId,
                Registry.RewardWindows.curReadDiaryPages,
                Registry.RewardWindows.diaryNewPoint.Active
            )
        );

        session.Tap($"UI_DiaryItem[{Array.IndexOf(found, Drawn)}]");
        Assert.Equal(("1-4", false, true), Page);
        Assert.Equal(
            (true, false),
            (Registry.RewardWindows.diaryBackBtn.Refuses, Registry.RewardWindows.diaryNextBtn.Refuses)
        );
        // Going back from page 1 must do nothing. Three steps lead to page 4, and the fourth shows
        // that the last page holds.
        session.Tap("diaryBackBtn");
        for (int i = 0; i < 4; i++)
            session.Tap("diaryNextBtn");
        Assert.Equal(("4-4", true, true), Page);
        Assert.Equal(
            (false, true),
            (Registry.RewardWindows.diaryBackBtn.Refuses, Registry.RewardWindows.diaryNextBtn.Refuses)
        );

        session.Tap($"UI_DiaryItem[{Array.IndexOf(found, Unsigned)}]");
        // Five steps from page 1 lead to page 6 of 7, so choosing another diary must have started
        // again at its first page.
        for (int i = 0; i < 5; i++)
            session.Tap("diaryNextBtn");
        Assert.Equal(("6-7", false, false), Page); // this page says only 爸爸：
        session.Back();
        Assert.False(Registry.RewardWindows.uiDiaryMain.Active);
    }

    [Theory]
    [InlineData("open", true)]
    [InlineData("", false)]
    public void The_button_of_the_diary_is_there_only_while_the_server_allows_it(
        string diarySwitch,
        bool isThere
    )
    {
        // The switch is handed over with the setup, so it holds from the start of the session. The
        // test looks at the parent of the key, which is shown or hidden as a whole.
        var settings = new ServerSettings { Switches = { ["open_diary"] = diarySwitch } };
        using var session = new Session(new SessionSetup { Account = Account.Mid, Settings = settings });
        Assert.Equal(isThere, Registry.RewardWindows.DiaryKey.Parent!.Active);
    }
}
