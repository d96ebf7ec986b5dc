/*
 * Sends opening and both draws to NotBuilt.Yet, and keeps no state.
 */
namespace EmberWilds;

/// <summary>Draw of accessory stones.</summary>
public partial class V_STONE_SYS_UI : Component
{
    public void readyOpenStoneGacha() => NotBuilt.Yet();

    public void gacha_one_now() => NotBuilt.Yet();

    public void gacha_ten_now() => NotBuilt.Yet();
}
