using EmberWilds;

namespace Play;

/// <summary>One thing that a sensible player sees to at home.</summary>
internal abstract class Habit(Hands hands)
{
    /// <summary>The button in the bag's window that leads to the mech.</summary>
    protected const string MechKey = "player_ji_jia_btn";

    protected Hands Hands => hands;
    protected static V_Gameing_UI_Root Hud => Registry.Hud;
    protected PlayerObj Player => hands.Player;
    protected PlayerItemListObj Bag => hands.Player.Bag;

    public abstract void SeeToIt();
}
