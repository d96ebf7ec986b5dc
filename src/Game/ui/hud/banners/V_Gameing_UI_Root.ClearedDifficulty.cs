namespace EmberWilds;

// What is shown when the last chapter of a difficulty is won
public partial class V_Gameing_UI_Root
{
    private const float ClearedSeconds = 10.5f,
        SecondsAtHome = 1;

    /// <summary>
    /// Seconds until the player is told that he has cleared a difficulty; 0 = there is nothing to tell. They
    /// don't run while he is in a chapter.
    /// </summary>
    private float _clearedWaits;

    /// <summary>Celebrates a new difficulty.</summary>
    public void clearDifficult() =>
        ShowCleared("解锁新难度", Consts.DifficultyNames[Registry.Player.Reached.Difficulty - 1]);

    /// <inheritdoc cref="clearDifficult"/>
    public void TellOfNewDifficulty() => clearDifficult();

    /// <summary>Says that the last difficulty is cleared, and that there is no further one.</summary>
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

    /// <summary>
    /// Whether the player has cleared a difficulty, and hasn't been told so because he isn't at home yet.
    /// </summary>
    public bool HasClearedDifficultyToTell => _clearedWaits > 0;

    /// <summary>
    /// Tells the player at home that a difficulty is cleared. The banner comes after he has been there for a second.
    /// That second doesn't pass while a scene of the story plays.
    /// </summary>
    private void TellAtHomeOfClearedDifficulty()
    {
        if (_clearedWaits > 0 && !Registry.IsInChapter && (_clearedWaits -= Clock.RealDelta) <= 0)
            difficultClearBg.Show(ClearedSeconds);
    }
}
