namespace EmberWilds;

/// <summary>A thing on the floor that the player takes by walking into it: a drop, or something that a map has placed.</summary>
public partial class V_Collect : Component
{
    /// <summary>In the name of a placed thing that stays where it is: no pet fetches it, and its reach never grows.</summary>
    public const string StaysPutMark = "yuzhi";

    /// <summary>The child that shines on things of high rarity.</summary>
    private const string EpicShine = "epic_item_shine";
    private const float FlightSeconds = 0.98f,
        LandedSeconds = 1,
        RefreshSeconds = 2;

    /// <summary>What a map has placed; a drop has no count.</summary>
    public string itemKey = "";

    /// <summary>How many lie there, if a map has placed them; 0 for a drop.</summary>
    public int itemCount;

    /// <summary>Names a thing that exists once for each save.</summary>
    public string lifeCanPickOnceKey = Noted.Null;
    public Sprite sp;
    public Collider box;

    /// <summary>A pillar of light in the colour of its rarity.</summary>
    public Effect glow;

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

    /// <summary>Game time before which it still flies.</summary>
    public float canPickTime;
    public Vector2 initBoxSize;

    /// <summary>Where its flight began; a pet goes there when it can't reach the thing itself.</summary>
    public Vector2 dropStartPos;

    /// <summary>Seconds until it is touched anew by whoever stands on it.</summary>
    public float checkCheckPickFix = RefreshSeconds;

    /// <inheritdoc cref="checkCheckPickFix"/>
    public ref float SecondsToNextTouch => ref checkCheckPickFix;

    private float _appearedAt;
    private bool _hasLanded;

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

    public void reset()
    {
        sp.Tint = Colour.White;
        sp.Layer = IsPlaced ? GameWorld.StandingLayer : GameWorld.FlyingLootLayer;
        isPicking = _hasLanded = false;
        _appearedAt = Clock.Now;
        canPickTime = Clock.Now + FlightSeconds;
        box.Size = initBoxSize;
        SecondsToNextTouch = RefreshSeconds;
    }

    public void setDelayChangeOrder() => sp.Layer = GameWorld.StandingLayer;

    /// <summary>Whoever stands on it touches it anew. The longer it lies, the further it reaches.</summary>
    public void enableBox()
    {
        if (StaysPut || isPicking)
            return;
        box.Size = initBoxSize * ReachAfter(Clock.Now - _appearedAt);
        box.Enabled = false;
        box.Enabled = true;
    }

    public static float ReachAfter(float seconds) =>
        seconds switch
        {
            < 3 => 1,
            < 7 => 2.5f,
            _ => 4,
        };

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

    private void Land()
    {
        _hasLanded = true;
        setDelayChangeOrder();
        enableBox();
        if (!StaysPut && !Registry.ItemsToFetch!.Contains(this))
            Registry.ItemsToFetch.Add(this);
    }

    private void Glow(GDEItemRootData item)
    {
        Object.Child(EpicShine)?.DestroyNow();
        glow.Enabled = false;
        if (EpicShineOf(item) is { } epicShine)
        {
            var shine = UltimatePool.spawn(epicShine, Object)!;
            shine.Name = EpicShine;
            shine.LocalPosition = default;
            return;
        }
        glow.Ramp = RarityLight.RampOf(item.rarity);
        glow.Name = RarityLight.GlowOf(item.rarity);
        glow.Enabled = true;
    }

    private static SceneObject? EpicShineOf(GDEItemRootData item) =>
        (item.type, item.rarity) switch
        {
            (ItemKind.Equipment, Rarity.Orange) => Registry.dropItemOragneShine,
            (ItemKind.Equipment, Rarity.Red) => Registry.dropItemRedShine,
            _ => null,
        };
}
