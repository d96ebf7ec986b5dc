namespace EmberWilds;

// The character's body, hands and mech form
public partial class V_Player
{
    /// <summary>The feet.</summary>
    public SceneObject box;

    /// <summary>The middle of the body, where attacks aim and effects appear.</summary>
    public SceneObject blood;

    /// <summary>The darkness round the character; the camera follows it.</summary>
    public SceneObject game_shadow;

    public Figure sp;

    /// <summary>The hand of blades, and the two of guns: with A there is always B.</summary>
    public Figure? playerHandSp,
        playerHand_A_Sp,
        playerHand_B_Sp;

    public bool isInJiJiaIng;

    /// <summary>Step of the mech's attack: 1 shoots, 2 and 3 strike.</summary>
    public int isFirstAttack = 1;
    public SceneObject? wing;

    public Vector2 getFootPos() => box.Position;
}
