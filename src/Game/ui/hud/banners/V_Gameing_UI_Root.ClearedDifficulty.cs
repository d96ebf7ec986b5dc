namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float ClearedSeconds = 10.5f,
        SecondsAtHome = 1;

    /// <summary>The seconds until the player is told that he has cleared a difficulty; 0 = there is nothing to tell.</summary>
    private float _clearedWaits;

    public void clearDifficult() =>
        ShowCleared("解锁新难度", Consts.DifficultyNames[Registry.Player.Reached.Difficulty - 1]);

    public void TellOfNewDifficulty() => clearDifficult();

    public void ShowEndReached() => ShowCleared("全部难度通关", "最后一章也走完了");

    private void ShowCleared(string title, string line)
    {
        difficultClearTitle.Text = LangUtil.getStr(title);
        difficultClearTxt.Text = LangUtil.getStr(line);
        if (Registry.IsInChapter)
            _clearedWaits = SecondsAtHome;
        else
            difficultClearBg.Show(ClearedSeconds);
    }

    public bool HasClearedDifficultyToTell => _clearedWaits > 0;

    /// <summary>The banner comes after the player has been at home for a second.</summary>
    private void TellAtHomeOfClearedDifficulty()
    {
        if (_clearedWaits > 0 && !Registry.IsInChapter && (_clearedWaits -= Clock.RealDelta) <= 0)
            difficultClearBg.Show(ClearedSeconds);
    }
}
