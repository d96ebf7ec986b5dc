namespace EmberWilds;

/// <summary>A thing on the floor that the player takes by walking into it: a drop, or something that a map has placed.</summary>
public partial class V_Collect : Component
{
    /// <summary>In the name of a placed thing that stays where it is: no pet fetches it, and its reach never grows.</summary>
    public const string StaysPutMark = "yuzhi";

    private const float FlightSeconds = 0.98f,
        LandedSeconds = 1,
        RefreshSeconds = 2;

    /// <summary>What a map has placed; a drop has no count.</summary>
    public string itemKey = "";

    /// <summary>How many lie there, if a map placed them; 0 for a drop.</summary>
    public int itemCount;

    /// <summary>Names a thing that exists once for each save.</summary>
    public string lifeCanPickOnceKey = Noted.Null;
    public Sprite sp;
    public Collider box;

    public CollectObj? collectObj;

    public ref CollectObj? Item => ref collectObj;

    /// <summary>Who or what has left it.</summary>
    public SceneObject? droper;

    /// <summary>Where it lies, and whether a boss has dropped it.</summary>
    public bool isInRoom,
        isBossDrop;

    /// <summary>Counts it until it is picked up.</summary>
    public LootList? ListedIn;

    /// <summary>For whoever has laid it there.</summary>
    public Action? WhenTaken;

    /// <summary>It has been taken, and is on its way out.</summary>
    public bool isPicking;

    private bool IsPlaced => itemCount > 0;

    /// <summary>No pet fetches it, and its reach never grows.</summary>
    private bool StaysPut => Object.Name.Contains(StaysPutMark);

    /// <summary>Whoever has taken it never finds it again.</summary>
    private bool ExistsOnce => lifeCanPickOnceKey is not (Noted.Null or "");

    /// <summary>It falls as a drop; the second is what it falls from.</summary>
    public void init(CollectObj item, SceneObject? dropper)
    {
        Item = item;
        this.droper = dropper;
        isInRoom = false;
        sp.Art = ItemPictures.OnFloor(item);
        Glow(item.Record);
    }

    protected override void Awake()
    {
        initBoxSize = box.Size;
        if (ExistsOnce && !Util.HasNeverHappened(lifeCanPickOnceKey))
            Object.Destroy();
    }

    protected override void Start()
    {
        reset();
        if (!IsPlaced)
            return;
        init(new CollectObj(itemKey, itemCount), dropper: null);
        // Without a charge nobody gets past a road block
        if (ChapterTraces.Has(Object) && !V_Gameing_UI_Root.IsMissingForBomb(itemKey))
            Object.Destroy();
    }

    protected override void OnSpawned() => reset();

    protected override void OnDestroy() => Registry.ItemsToFetch?.Remove(this);

    protected override void Update()
    {
        if (isPicking)
            return;
        sp.Order = GroundLine.OrderAt(Position.Y);
        if (!_hasLanded && Clock.Now >= _appearedAt + LandedSeconds)
            Land();
        SecondsToNextTouch -= Clock.RealDelta;
        if (SecondsToNextTouch > 0)
            return;
        SecondsToNextTouch = RefreshSeconds;
        if (IsBagFull)
            return; // the player heard so when he came, and would again and again, over the bag in which he makes room
        enableBox();
        // In a survival run things come to him by themselves
        if (SurvivalSwitch.IsOnIsland)
            PickUpThis();
    }

    /// <summary>A dead player takes nothing, though he may fall past much.</summary>
    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == "player_tag" && !Registry.IsPlayerDead)
            PickUpThis();
    }
}
