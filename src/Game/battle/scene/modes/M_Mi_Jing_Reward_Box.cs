namespace EmberWilds;

/// <summary>Reward box of a secret realm.</summary>
public partial class M_Mi_Jing_Reward_Box : Component
{
    public SceneObject dropPointStart,
        dropPointEnd;

    public bool isOpen;
}
