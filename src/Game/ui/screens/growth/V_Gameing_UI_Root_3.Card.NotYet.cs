/*
 * updateFollowerInfo only calls NotBuilt.Yet; uiFollowerTalentGrid may be null.
 */
namespace EmberWilds;

// The follower's sheet
public partial class V_Gameing_UI_Root_3
{
    public void updateFollowerInfo() => NotBuilt.Yet();

    public SceneObject? uiFollowerTalentGrid;
}
