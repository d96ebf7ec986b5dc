namespace EmberWilds;

/// <summary>Watches the zones over the pit that keep the player from falling.</summary>
public class M_bigPit_drop_manager : FoundryEvent
{
    private const int NoOrder = -9998;
    private const float Depth = 23,
        FallSeconds = 3;

    public List<string> areaList = [];

    public ref List<string> ZonesUnderHim => ref areaList;

    /// <summary>The zones of the ground that stays.</summary>
    public SceneObject[] boxArr = [];

    public bool isStart;

    /// <summary>The barrier that keeps the player out of the pit while he can't fall.</summary>
    public SceneObject dropBlock;

    public int overOrder = NoOrder;

    /// <summary>True when a dead player has no floor under him on which he could be revived.</summary>
    private bool _isLost;

    /// <summary>Whether the player is in the manager's own zone. Outside it he can't fall.</summary>
    private bool _isAtThePit;
    private int _lastOrder;

    /// <summary>All ground that can carry the player here, also floors that have yet to come.</summary>
    private M_bigPit_drop_box[] _grounds = [];

    public void enableDrop()
    {
        overOrder = NoOrder;
        Show(boxArr, areShown: true);
        dropBlock.Active = false;
    }

    public void disableDrop()
    {
        isStart = false;
        dropBlock.Active = true;
        Show(boxArr, areShown: false);
    }

    /// <param name="box">Counted from 1.</param>
    public void cancelBox(int box) => boxArr[box - 1].Active = false;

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

    /// <summary>
    /// Lets the player fall once nothing carries him. This waits until all contacts of the time step are known: a
    /// player who is moved leaves and enters zones in the same step.
    /// </summary>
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
            (Registry.Hero.Figure.Layer, Registry.Hero.Figure.Order) = (GameWorld.BuildingLayer, overOrder);
        if (_isLost && !Registry.IsPlayerDead)
            BringBack();
    }

    /// <summary>Whether the next steps towards a place lead into a gap.</summary>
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

    /// <summary>Puts the player back at his save point, unless a revival has already moved him.</summary>
    private void BringBack()
    {
        _isLost = false;
        bool hasWokenUp = Registry.Hero.Feet.Active;
        if (hasWokenUp)
            return;
        Registry.Hero.SendMonstersAwayAndResetHero();
        Registry.CurrentMap.BeginAtSavePoint(isEntering: false);
    }
}
