namespace EmberWilds;

/// <summary>Registers its object for sorting by depth, and as a target while it is near the player.</summary>
public partial class SortLiveUtil : Component
{
    /// <summary>A building or a prop.</summary>
    public const int Thing = 0;

    public const int Monster = 1;

    public const int Breakable = 2;

    public const int Ship = 3;

    public const int Follower = 4,
        OtherPlayer = 5,
        Player = 11;

    /// <summary>The possible results of <see cref="isMinBack"/>.</summary>
    public const int BehindThis = 1,
        BehindAnother = 2,
        NotInZone = 3;

    private const float ReachInCar = 11;

    /// <summary>The kind of the object, one of the constants above.</summary>
    public int elem_type;

    /// <summary>
    /// Where the object touches the floor, measured upwards from its picture's position: 0 for standing objects, above 0 for
    /// toppled ones, below 0 for those in the air.
    /// </summary>
    public float m_floorHeight;

    public bool m_isBuild = true;

    public ref bool StandsStill => ref m_isBuild;

    /// <summary>True while the player is inside a house next to the object.</summary>
    public bool isInAroundHide;

    /// <summary>True while the player is inside this house, on any floor.</summary>
    public bool isInHideByRoomUpLevel;

    public bool isInSort;

    public bool isInit;

    /// <summary>How near a player on foot must be for the object to be sorted.</summary>
    public float sortCheckDistance = 7;

    /// <summary>
    /// Whether the object stays out of the sorted objects, unless it is added with <c>isEvenHidden</c>.
    /// </summary>
    public bool isDontSort;

    public float checkWaitTime = 1;

    public float SortY => Picture == null ? 0 : Picture.Position.Y + m_floorHeight;

    public bool SortsByItsFeet => !isInBackNow() && !isInAroundHide && !isInHideByRoomUpLevel;

    public void checkInit()
    {
        if (isInit)
            return;
        if (!StandsStill)
            addMyToAllList();
        Middle ??= Object.Child("blood") ?? Object;
        Feet ??= Object.Child("box") ?? Middle;
        Picture ??= Object.Find<Drawable>();
        if (elem_type == Thing)
        {
            vBuildBackSort ??= Object.Child("back")?.Find<V_BuildBackSort>();
            childSort ??= Object.Find<M_SortChild>();
            v_search ??= Object.Find<V_Search>();
        }
        isInit = true;
    }

    /// <summary>
    /// Adds the object to those that are sorted by depth. With <paramref name="isEvenHidden"/> it is added even while
    /// it is hidden or stands behind a building.
    /// </summary>
    public void addMyToAllList(bool isEvenHidden = false)
    {
        if (!isEvenHidden && (isDontSort || isInSort || !SortsByItsFeet))
            return;
        if (Registry.DepthSorted.Contains(this))
            return;
        Registry.DepthSorted.Add(this);
        isInSort = true;
    }

    public void removeMyFromAllList()
    {
        Registry.DepthSorted.Remove(this);
        isInSort = false;
    }

    public void StopBeingSorted() => removeMyFromAllList();

    protected override void OnEnable()
    {
        checkInit();
        if (!StandsStill)
        {
            addMyToAllList();
            return;
        }
        stopCheckSort();
        World.Routines.Run(this, startCheckSort());
    }

    protected override void Start()
    {
        checkWaitTime = Util.rndFloat(0.6f, 0.8f); // so that not all buildings check in the same frame
        if (StandsStill && SortsByItsFeet)
            Util.updateOrderBySort(this, GroundLine.OrderAt(SortY));
    }

    protected override void OnSpawned()
    {
        isInSort = false;
        inBuildBackArr.Clear();
        if (!StandsStill)
            addMyToAllList();
    }

    protected override void OnDestroy()
    {
        StopBeingSorted();
        StopBeingTarget();
    }
}
