/*
 * Shows and hides the dot for unread diaries; hiding it also clears the saved note.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject diaryNewPoint;

    public void openNewDiaryPoint() => Registry.Hud.ShowNews(diaryNewPoint);

    public void closeNewDiaryPoint()
    {
        diaryNewPoint.Active = false;
        SaveUtil.NoteUnseen(Unseen.Diary, isThere: false);
    }
}
