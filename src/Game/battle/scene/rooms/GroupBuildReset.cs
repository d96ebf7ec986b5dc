namespace EmberWilds;

/// <summary>A building that can be entered: its outside, its rooms on one or more levels, and its door.</summary>
public partial class GroupBuildReset : Component
{
    /// <summary>
    /// Doors with this part in their name belong to a building that vanishes when the player enters, together with the tents
    /// beside it.
    /// </summary>
    private const string Skinned = "_skin_build";
    private const int Tents = 5,
        GroundFloor = 1;

    public SceneObject build;
    public SceneObject? buildEnterShine;
    public Collider enterBoxOb;
    public Collider leaveBoxOb;
    public Collider? enterBoxOb2;
    public SceneObject? enterRoomClose1;

    /// <summary>Whether the outside is hidden while the player is inside. If not, it fades to the opacity <see cref="outBuildOpcity"/>.</summary>
    public bool isHideBuild = true;
    public float outBuildOpcity = 0.6f;

    /// <summary>The strip behind the building: see <see cref="V_BuildBackSort"/>.</summary>
    private Collider? _stripBehind;
    private SceneObject? _outerWalls;

    private float AlphaFromInside => isHideBuild ? 0 : outBuildOpcity;

    public static bool Holds(SceneObject thing) => thing.FindInParents<GroupBuildReset>() != null;

    public void reset()
    {
        ArmDoor(true);
        leaveBoxOb.Enabled = false;
        ShowOutside(isSkinned: false);
        World.Tweens.KillBelow(build);
        foreach (var picture in _outsidePictures)
            picture.Tint = Colour.White;
        hideRoom();
        buildEnterShine?.Active = true;
    }

    protected override void Awake()
    {
        _outsidePictures = [.. build.AllBelow<Drawable>()];
        _orders = Array.ConvertAll(_outsidePictures, picture => picture.Order);
        _outsideSorting = build.Find<SortLiveUtil>();
        _outerWalls = build.Child("ob");
        _stripBehind = build.Child("back")?.Find<Collider>();
        reset();
        if (!Registry.IsVisiting)
            return;
        buildEnterShine?.Active = false;
        enterBoxOb.Object.Active = false;
    }

    private void ArmDoor(bool isArmed)
    {
        enterBoxOb.Enabled = isArmed;
        enterBoxOb2?.Enabled = isArmed;
    }
}
