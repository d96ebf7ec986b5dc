namespace EmberWilds;

/// <summary>A thing on the floor that the player takes by walking into it: a drop, or something that a map has placed.</summary>
public partial class V_Collect : Component
{
    /// <summary>Placed things with this in their name stay where they are.</summary>
    public const string StaysPutMark = "yuzhi";

    private const float FlightSeconds = 0.98f,
        LandedSeconds = 1,
        RefreshSeconds = 2;

    public string itemKey = "";

    /// <summary>How many pieces lie here, if a map has placed them; 0 for a drop.</summary>
    public int itemCount;

    /// <summary>The name of a thing that exists only once for each save.</summary>
    public string lifeCanPickOnceKey = Noted.Null;
    public Sprite sp;
    public Collider box;

    public CollectObj? collectObj;

    public ref CollectObj? Item => ref collectObj;

    public SceneObject? droper;

    public bool isInRoom,
        isBossDrop;

    /// <summary>The saved list on which the thing stands until it is picked up.</summary>
    public LootList? ListedIn;
    public Action? WhenTaken;
    public bool isPicking;

    private bool IsPlaced => itemCount > 0;

    private bool StaysPut => Object.Name.Contains(StaysPutMark);

    private bool ExistsOnce => lifeCanPickOnceKey is not (Noted.Null or "");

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
        // The parts of an explosive charge lie there again while the player lacks them, since he can't pass the road
        // block without a charge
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
            return;
        enableBox();
        if (SurvivalSwitch.IsOnIsland)
            PickUpThis();
    }

    /// <summary>A dead player takes nothing, though he may touch things as he falls.</summary>
    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == "player_tag" && !Registry.IsPlayerDead)
            PickUpThis();
    }
}
