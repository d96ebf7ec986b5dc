/*
 * Sends the graveyard's button and both ad methods to NotBuilt.Yet.
 */
namespace EmberWilds;

// The graveyard
public partial class V_Gameing_UI_MAP
{
    public void mapMuDiBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void getAdReward() => NotBuilt.Yet();

    public void TvAdViewOver(bool isWatched) => NotBuilt.Yet();
}
