/*
 * These entry points pass straight to NotBuilt.Yet, and the button and isWatched arguments go
 * unread.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void rushNow() => NotBuilt.Yet();

    public void EnterChosenChapterAnew() => NotBuilt.Yet();

    public void chapterCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void AdViewOver(bool isWatched) => NotBuilt.Yet();

    public void BaseCityAdViewOver(bool isWatched) => NotBuilt.Yet();
}
