/*
 * Holds what belongs to the other player being looked at. Break list and weapon may be null, while
 * the equipment list starts out empty.
 */
using System.Text.Json;

namespace EmberWilds;

// The other player who is looked at
public partial class V_Gameing_UI_Root_3
{
    public SceneObject? other_player_main;

    public EqBreakListObj? curOhterPlayerBreakListObj;

    public List<CollectObj> curOhterPlayerEqList = [];

    public WeaponObj? curOhterPlayerWeapon;

    public void showOtherPlayerInfo(JsonElement? data, string playerName, bool isTop) => NotBuilt.Yet();
}
