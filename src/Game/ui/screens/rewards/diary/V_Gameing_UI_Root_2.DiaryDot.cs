namespace EmberWilds;

// The red dot: a diary was found that he hasn't looked into
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The red dot: he found a diary and hasn't looked into it.</summary>
    public SceneObject diaryNewPoint;

    /// <summary>A diary was found that he hasn't looked into.</summary>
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
