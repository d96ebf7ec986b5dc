namespace EmberWilds;

/// <summary>A thing of a map that takes hits and breaks: a crate, a car, a jar.</summary>
public partial class V_Destroy : Component
{
    public Destroy_All_Pb prefab_Name;

    public ref Destroy_All_Pb Kind => ref prefab_Name;

    /// <summary>Its record in the tables; empty = the first of its kind.</summary>
    public string destroyKey = "";

    /// <summary>The drop key of what it holds besides the usual.</summary>
    public string specialDropKey = Noted.Null;

    /// <summary>A salvage pile: only a charge breaks it.</summary>
    public bool isBoomCar;

    /// <summary>Stands in the open, and feels nothing while the player is in a building.</summary>
    public bool isRoomOuter = true;

    /// <summary>It feels nothing while the player is in a building.</summary>
    public ref bool StandsOutside => ref isRoomOuter;

    /// <summary>Its wreck stops nobody.</summary>
    public bool isDeadCloseBox;

    /// <summary>Once broken, it lies flat under everybody's feet. The template sets it for all kinds.</summary>
    public bool isDeadToFloor;

    /// <summary>How many monsters come out of it.</summary>
    public int deadSpwanCount;

    /// <summary>The kind of these monsters.</summary>
    public Monster_All_Pb deadSpawnPb;

    public Figure sp;

    /// <summary>Its place in the drawing order, and as a target.</summary>
    public SortLiveUtil mySortLiveUtil;

    /// <summary>Where it is hit.</summary>
    public Collider box;

    /// <summary>Stops feet, and leads ways round it.</summary>
    public SceneObject? childBox;

    /// <summary>Where hits show; things fall from here when no other point is set.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>Its things fall from the start to the end, where these are set; else down from the one point.</summary>
    public SceneObject? dropPoint,
        dropPointStart,
        dropPointEnd;

    /// <summary>Where allies go to strike it.</summary>
    public SceneObject way_point;

    /// <inheritdoc cref="way_point"/>
    public ref SceneObject PlaceForAttackers => ref way_point;

    /// <summary>Where splinters burst out when it breaks.</summary>
    public SceneObject? boom_point_1;

    /// <summary>Where the blast after the splinters is seen.</summary>
    public SceneObject? boom_point_2;

    /// <summary>What shows its damage: fire2 is the smoke, fire3 the flames. No thing of today's maps has a smoke1.</summary>
    public SceneObject? smoke1,
        fire2,
        fire3;

    /// <summary>Its health, and what falls out of it.</summary>
    public DestroyObj destroyObj;

    /// <summary>Until its first frame it feels nothing.</summary>
    public bool isIniting = true;
    public bool isDead;

    /// <summary>It is mirrored.</summary>
    public bool isFlip;

    public void reset()
    {
        isDead = isIniting = false;
        sp.Play("idle");
        box.Enabled = true;
        childBox?.Active = true;
    }

    /// <summary>Shows how damaged it is: "smoke", "fire" or "dead".</summary>
    public void playAnim(string state)
    {
        switch (state)
        {
            case "smoke":
                fire2?.Active = true;
                break;
            case "fire":
                fire3?.Active = true;
                sp.Play("fire");
                break;
            case "dead":
                smoke1?.Active = false;
                fire2?.Active = false;
                fire3?.Active = false;
                break;
        }
    }

    /// <summary>Takes the thing out of the scene and of the order in which things are drawn.</summary>
    public void destroyMy()
    {
        Object.FindBelow<V_BuildBackSort>()?.clearMyChild();
        mySortLiveUtil.StopBeingSorted();
        Object.Destroy();
    }

    protected override void Start()
    {
        PlaceForAttackers ??= Object;
        if (destroyKey.Length == 0)
            destroyKey = $"{Kind}_a";
        FillWithAreasLoot();
        StandsOutside &= !GroupBuildReset.Holds(Object);
        isFlip = Object.LocalScale.X < 0;
        if (hpBarSp != null)
            SetUpBar(hpBarSp);
        reset();
        if (Kind.IsVehicle)
            Registry.CarsAndWrecks.Add(this);
        if (!ChapterTraces.Has(Object))
            return;
        isDead = true;
        LieBroken();
    }

    protected override void OnDestroy() => Registry.CarsAndWrecks.Remove(this);

    /// <summary>All things of a map are there from its start, but each holds what its own area gives: so again when it is first touched.</summary>
    private void FillWithAreasLoot()
    {
        string dropKey = Registry.AreaRecord is { } area ? Kind.DropKeyIn(area) : "";
        destroyObj = new DestroyObj(destroyKey, dropKey, specialDropKey);
    }
}
