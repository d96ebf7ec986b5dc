namespace EmberWilds;

/// <summary>Furniture and rubbish that fall over.</summary>
public partial class M_little_1 : Component
{
    public SceneObject blood;
}
