namespace EmberWilds;

// What it is made of: its picture, the points and boxes of its body, its mind
public partial class V_Monster
{
    public Figure sp;
    public ref Figure Figure => ref sp;

    /// <summary>The middle of its body.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>Its feet.</summary>
    public SceneObject box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject Feet => ref box;

    /// <summary>What is hit.</summary>
    public Collider hurtBox;

    /// <summary>What the player aims at.</summary>
    public Collider aimBox;

    /// <summary>What stands in smoke or behind a building.</summary>
    public Collider footBox;

    /// <summary>Its mind; null for a kind that has none.</summary>
    public BehaviourTree? ai;
    public PathAgent pathAgent;

    /// <summary>Its place in the drawing order, and as a target.</summary>
    public SortLiveUtil mySortLiveUtil;

    /// <summary>Keeps it in the order in which things are drawn, and among the targets.</summary>
    public ref SortLiveUtil Sorting => ref mySortLiveUtil;

    /// <summary>Carries the points and boxes of a boss's skills.</summary>
    public SceneObject? skill_about;

    /// <inheritdoc cref="skill_about"/>
    public ref SceneObject? SkillParts => ref skill_about;

    /// <summary>As in the template; each new life begins with them.</summary>
    public Colour initColor;

    /// <summary>The size of its template; it is mirrored and resized from there.</summary>
    public float initScale;

    public float initAvoidRadius;

    /// <summary>The figure is both its picture and its animator.</summary>
    public Figure anim => Figure;

    public Vector2 getFootPos() => Feet.Position;
}
