namespace EmberWilds;

/// <summary>Floor items.</summary>
public partial class V_Collect : Component
{
    public bool isInRoom,
        isBossDrop;
    public Vector2 dropStartPos;

    public void init(CollectObj item, SceneObject dropper) => NotBuilt.Yet();
}
