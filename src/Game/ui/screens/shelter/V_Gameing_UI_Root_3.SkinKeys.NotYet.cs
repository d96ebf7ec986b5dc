using Engine;

namespace EmberWilds;

// The keys by which other windows lead to their facility's skins
public partial class V_Gameing_UI_Root_3
{
    public SceneObject skinBtn_npc_maker;

    public void openNpcMakerSkin(SceneObject? btn) => NotBuilt.Yet();
}
