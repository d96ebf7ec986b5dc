using EmberWilds;

namespace Play;

/// <summary>Something that a sensible player does at home.</summary>
internal abstract class Habit(Hands hands)
{
    protected const string MechKey = "player_ji_jia_btn";

    protected Hands Hands => hands;
    protected static V_Gameing_UI_Root Hud => Registry.Hud;
    protected PlayerObj Player => hands.Player;
    protected PlayerItemListObj Bag => hands.Player.Bag;

    /// <summary>There may be nothing to do now.</summary>
    public abstract void SeeToIt();
}
