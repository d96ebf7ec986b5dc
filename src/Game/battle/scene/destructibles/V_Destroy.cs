namespace EmberWilds;

/// <summary>A thing of a map that takes hits and breaks: a crate, a car, a jar.</summary>
public partial class V_Destroy : Component
{
    public Destroy_All_Pb prefab_Name;

    public ref Destroy_All_Pb Kind => ref prefab_Name;

    /// <summary>The key of the thing's record in the tables; empty = the first of its kind.</summary>
    public string destroyKey = "";

    /// <summary>The drop key of what the thing holds besides its usual loot.</summary>
    public string specialDropKey = Noted.Null;
    public bool isBoomCar;

    /// <summary>Whether the thing stands outside, so that a player inside a building can't hit it.</summary>
    public bool isRoomOuter = true;
    public ref bool StandsOutside => ref isRoomOuter;

    /// <summary>Whether people can walk through the thing once it is broken.</summary>
    public bool isDeadCloseBox;

    /// <summary>Whether the thing lies flat under everybody's feet once it is broken.</summary>
    public bool isDeadToFloor;
    public int deadSpwanCount;
    public Monster_All_Pb deadSpawnPb;

    public Figure sp;
    public SortLiveUtil mySortLiveUtil;
    public Collider box;

    /// <summary>The object that stops walkers.</summary>
    public SceneObject? childBox;
    public SceneObject blood;
    public ref SceneObject Middle => ref blood;

    /// <summary>The points between which loot falls. Where only <see cref="dropPoint"/> is set, loot falls straight down from it.</summary>
    public SceneObject? dropPoint,
        dropPointStart,
        dropPointEnd;

    public SceneObject way_point;
    public ref SceneObject PlaceForAttackers => ref way_point;

    /// <summary>Where splinters burst out when the thing breaks.</summary>
    public SceneObject? boom_point_1;

    /// <summary>Where the blast after the splinters is shown.</summary>
    public SceneObject? boom_point_2;

    /// <summary>The smoke (fire2) and the flames (fire3) of a damaged thing. No map sets smoke1.</summary>
    public SceneObject? smoke1,
        fire2,
        fire3;

    public DestroyObj destroyObj;

    /// <summary>True until the thing's first frame.</summary>
    public bool isIniting = true;
    public bool isDead;
    public bool isFlip;

    public void reset()
    {
        isDead = isIniting = false;
        sp.Play("idle");
        box.Enabled = true;
        childBox?.Active = true;
    }

    /// <summary>Shows how damaged the thing is: "smoke", "fire" or "dead".</summary>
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

    /// <summary>Fills the thing with the loot of the present area.</summary>
    private void FillWithAreasLoot()
    {
        string dropKey = Registry.AreaRecord is { } area ? Kind.DropKeyIn(area) : "";
        destroyObj = new DestroyObj(destroyKey, dropKey, specialDropKey);
    }
}
