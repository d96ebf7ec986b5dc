/*
 * Holds the arrow that StickPointer hands out by reference; may be null.
 */
using Engine;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject? guide_for_ten_bg;
}
