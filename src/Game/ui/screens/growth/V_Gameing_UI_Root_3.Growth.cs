namespace EmberWilds;

// Merging stones, and what a follower is
public partial class V_Gameing_UI_Root_3
{
    public SceneObject stoneListMain;

    public void openStoneLevelUp() => NotBuilt.Yet();

    public void openFollowerInfoClick(SceneObject? button) => NotBuilt.Yet();

    public void openFollowerInfoClick2(SceneObject? button) => NotBuilt.Yet();

    public void stoneListCloseClick(SceneObject? button) => NotBuilt.Yet();
}
