namespace EmberWilds;

// The red dot for a diary that the player has found but not opened yet
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The red dot, shown when the player has found a diary and not opened it yet.</summary>
    public SceneObject diaryNewPoint;

    /// <summary>Marks the button that leads to the diaries, since the player has found a new one.</summary>
    public void openNewDiaryPoint()
    {
        diaryNewPoint.Active = true;
        Registry.Hud.MarkMenuBarWhileFolded();
    }

    public void closeNewDiaryPoint()
    {
        diaryNewPoint.Active = false;
        SaveUtil.NoteUnseen(Unseen.Diary, isThere: false);
    }
}
