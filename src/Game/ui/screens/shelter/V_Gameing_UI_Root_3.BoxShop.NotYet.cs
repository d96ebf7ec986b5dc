using Engine;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>In the bag.</summary>
    public SceneObject box_shop_open_btn;
}
