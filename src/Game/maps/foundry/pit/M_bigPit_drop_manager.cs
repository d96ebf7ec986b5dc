namespace EmberWilds;

/// <summary>Watches the safe zones over the pit, which lie below it. Who leaves the last one falls.</summary>
public class M_bigPit_drop_manager : FoundryEvent
{
    private const int NoOrder = -9998;
    private const float Depth = 23,
        FallSeconds = 3;

    /// <summary>The names of the safe zones in which the player stands.</summary>
    public List<string> areaList = [];

    /// <inheritdoc cref="areaList"/>
    public ref List<string> ZonesUnderHim => ref areaList;

    /// <summary>The safe zones of the ground that stays. Floors that fly show their own.</summary>
    public SceneObject[] boxArr = [];

    /// <summary>He can fall.</summary>
    public bool isStart;

    /// <summary>Keeps him from the pit while he can't.</summary>
    public SceneObject dropBlock;

    /// <summary>The order in which he is drawn as he falls.</summary>
    public int overOrder = NoOrder;

    /// <summary>He is dead, with no floor under him to be revived on.</summary>
    private bool _isLost;

    /// <summary>He is in the manager's own zone; elsewhere all ground bears him.</summary>
    private bool _isAtThePit;

    /// <summary>That of the safe zone which he has left last.</summary>
    private int _lastOrder;

    /// <summary>All that can bear him here, also what has yet to come.</summary>
    private M_bigPit_drop_box[] _grounds = [];

    public void enableDrop()
    {
        overOrder = NoOrder;
        Show(boxArr, areShown: true);
        dropBlock.Active = false;
    }

    /// <summary>He can't fall any more.</summary>
    public void disableDrop()
    {
        isStart = false;
        dropBlock.Active = true;
        Show(boxArr, areShown: false);
    }

    /// <param name="box">From 1.</param>
    public void cancelBox(int box) => boxArr[box - 1].Active = false;

    /// <summary>He stands on the ground of this name.</summary>
    public void InAreaNow(string name)
    {
        if (ZonesUnderHim.Count == 0 && !isStart)
        {
            enableDrop();
            isStart = true;
        }
        if (!ZonesUnderHim.Contains(name))
            ZonesUnderHim.Add(name);
    }

    /// <summary>He has left the ground of this name.</summary>
    public void leaveAreaNow(string name, int order)
    {
        ZonesUnderHim.Remove(name);
        _lastOrder = order;
    }

    public void dropNow(int order)
    {
        disableDrop();
        _isLost = true;
        if (!Registry.IsPlayerDead)
            Fall(order);
        Registry.Hero.Feet.Active = false;
    }

    protected override void Awake() => _grounds = [.. Object.AllBelow<M_bigPit_drop_box>()];

    protected override void PlayerEnters()
    {
        _isAtThePit = true;
        enableDrop();
    }

    protected override void PlayerLeaves()
    {
        _isAtThePit = false;
        Registry.Hud.ConcealWayArrow(isConcealed: false);
    }

    /// <summary>Only after the step's contacts: who is put down anew leaves his zone and enters it again.</summary>
    protected override void Update()
    {
        if (isStart && _isAtThePit && ZonesUnderHim.Count == 0 && !Registry.IsMapChanging)
            dropNow(_lastOrder);
        if (_isAtThePit)
            Registry.Hud.ConcealWayArrow(
                isStart && Registry.WayArrowPointsAt is { } place && IsGapOnTheWayTo(place.Position)
            );
    }

    protected override void LateUpdate()
    {
        if (Registry.IsPlayerDead && overOrder != NoOrder)
            (Registry.Hero.Figure.Layer, Registry.Hero.Figure.Order) = (GameWorld.BuildingLayer, overOrder); // the body draws the hands too
        if (_isLost && !Registry.IsPlayerDead)
            BringBack();
    }

    /// <summary>Whoever followed the arrow over it would fall: it waits with him until a floor has come.</summary>
    private bool IsGapOnTheWayTo(Vector2 place)
    {
        const float Ahead = 0.9f;
        var feet = Registry.Hero.getFootPos();
        var next = feet + Vector2.Normalize(place - feet) * Math.Min(Ahead, Vector2.Distance(place, feet));
        return !Array.Exists(_grounds, ground => ground.Bears(next));
    }

    private void Fall(int order)
    {
        overOrder = order;
        Registry.mainCamera!.Follows = false;
        Registry.Hero.playDead(hasGroundUnderHim: false);
        Registry.Hero.Darkness.SetParent(Registry.HeroParent);
        World
            .Tweens.MoveY(Registry.Hero.Object, Registry.Hero.Position.Y - Depth, FallSeconds)
            .Ease(Ease.Linear);
    }

    /// <summary>Who was struck down on a floor that has left since, and is revived on the spot, has none: he goes on from his save point, as if he had woken up there.</summary>
    private void BringBack()
    {
        _isLost = false;
        bool hasWokenUp = Registry.Hero.Feet.Active;
        if (hasWokenUp)
            return;
        Registry.Hero.SendMonstersAwayAndResetHero(); // sends the monsters away
        Registry.CurrentMap.BeginAtSavePoint(isEntering: false);
    }
}
