namespace EmberWilds;

// A difficulty whose last chapter is won
public partial class V_Gameing_UI_Root
{
    private const float ClearedSeconds = 10.5f,
        SecondsAtHome = 1;

    /// <summary>So long he has to be at home, and free, until he is told that a difficulty is cleared; 0 = there is no such news.</summary>
    private float _clearedWaits;

    /// <summary>Celebrates a new difficulty.</summary>
    public void clearDifficult() =>
        ShowCleared("解锁新难度", Consts.DifficultyNames[Registry.Player.Reached.Difficulty - 1]);

    /// <inheritdoc cref="clearDifficult"/>
    public void TellOfNewDifficulty() => clearDifficult();

    /// <summary>No difficulty follows the last one.</summary>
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

    /// <summary>He has cleared a difficulty, and isn't at home yet to be told.</summary>
    public bool HasClearedDifficultyToTell => _clearedWaits > 0;

    /// <summary>The last steps of a round belong to its story.</summary>
    private void TellAtHomeOfClearedDifficulty()
    {
        if (_clearedWaits > 0 && !Registry.IsInChapter && (_clearedWaits -= Clock.RealDelta) <= 0)
            difficultClearBg.Show(ClearedSeconds);
    }
}
