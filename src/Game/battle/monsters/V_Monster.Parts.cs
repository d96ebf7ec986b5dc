namespace EmberWilds;

// The parts of a monster: its picture, the points and boxes of its body, and its behaviour tree
public partial class V_Monster
{
    public Figure sp;
    public ref Figure Figure => ref sp;

    /// <summary>The middle of the monster's body.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>The monster's feet.</summary>
    public SceneObject box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject Feet => ref box;

    /// <summary>The collider that attacks hit.</summary>
    public Collider hurtBox;

    /// <summary>The collider at which the player aims.</summary>
    public Collider aimBox;

    /// <summary>The collider of the feet, which tells whether the monster stands in smoke or behind a building.</summary>
    public Collider footBox;

    /// <summary>The behaviour tree that decides what the monster does; null for a kind that has none.</summary>
    public BehaviourTree? ai;
    public PathAgent pathAgent;

    /// <summary>Sorts the monster's picture by depth, and registers the monster as a target while the player is near.</summary>
    public SortLiveUtil mySortLiveUtil;

    /// <summary>Sorts the monster's picture by depth, and registers the monster as a target while the player is near.</summary>
    public ref SortLiveUtil Sorting => ref mySortLiveUtil;

    /// <summary>Carries the points and boxes of a boss's skills.</summary>
    public SceneObject? skill_about;

    /// <inheritdoc cref="skill_about"/>
    public ref SceneObject? SkillParts => ref skill_about;

    /// <summary>The template's tint, with which each new life begins.</summary>
    public Colour initColor;

    /// <summary>The template's size, from which the monster's size is worked out when it is mirrored or resized.</summary>
    public float initScale;

    public float initAvoidRadius;

    /// <summary>The monster's figure, which is both its picture and its animator.</summary>
    public Figure anim => Figure;

    public Vector2 getFootPos() => Feet.Position;
}
