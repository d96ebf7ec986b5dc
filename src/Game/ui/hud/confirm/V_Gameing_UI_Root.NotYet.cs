/*
 * Gives the HUD root a public reference to its week bonus window.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public V_Week_Bonus_UI v_Week_Bonus_UI;
}
