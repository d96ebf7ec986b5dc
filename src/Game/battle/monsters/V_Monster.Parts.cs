namespace EmberWilds;

public partial class V_Monster
{
    public Figure sp;
    public ref Figure Figure => ref sp;

    public SceneObject blood;
    public ref SceneObject Middle => ref blood;

    public SceneObject box;
    public ref SceneObject Feet => ref box;

    public Collider hurtBox;
    public Collider aimBox;

    /// <summary>The collider of the feet.</summary>
    public Collider footBox;
    public BehaviourTree? ai;
    public PathAgent pathAgent;

    /// <summary>Sorts the monster's picture by depth, and registers the monster as a target while the player is near.</summary>
    public SortLiveUtil mySortLiveUtil;
    public ref SortLiveUtil Sorting => ref mySortLiveUtil;

    /// <summary>Carries the points and boxes of a boss's skills.</summary>
    public SceneObject? skill_about;
    public ref SceneObject? SkillParts => ref skill_about;

    public Colour initColor;
    public float initScale;

    public float initAvoidRadius;

    public Figure anim => Figure;

    public Vector2 getFootPos() => Feet.Position;
}
