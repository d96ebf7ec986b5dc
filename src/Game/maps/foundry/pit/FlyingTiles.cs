namespace EmberWilds;

/// <summary>A floor of tiles that fly into a pit one after the other, and out again.</summary>
public abstract class FlyingTiles : FoundryEvent
{
    /// <summary>How far from its place a tile is when it is away.</summary>
    protected const float Distance = 10;

    protected const float FlightSeconds = 2,
        SecondsBeforeFirstTile = 0.01f;

    /// <summary>The tiles, in the order of their landing.</summary>
    public SceneObject[] floorArr = [];

    /// <summary>Where each tile rests.</summary>
    public Vector2[] startPosArr = [];

    /// <summary>Its safe zones, shown while it stands.</summary>
    public SceneObject[] dropBoxArr = [];

    /// <summary>Keeps everybody out of its place until it has landed. An open floor has none: it bears him once its tiles have set out, and before that he falls.</summary>
    protected SceneObject? Barrier => Object.Child("gap");

    /// <summary>From a tile's rest to where it waits.</summary>
    protected virtual Vector2 Away => new(0, -Distance);

    /// <summary>The tiles come, and bear the player.</summary>
    public abstract void startFly();

    /// <summary>The tiles leave.</summary>
    public abstract void startFlyBack();

    /// <summary>All tiles are away, and wait to be called.</summary>
    public virtual void reset()
    {
        CallOffSteps();
        for (int i = 0; i < startPosArr.Length; i++)
            Park(i).Active = false;
        SwitchZone(isOn: true); // whoever steps into the zone calls the tiles
        Show(dropBoxArr, areShown: false);
        Barrier?.Active = true;
    }

    protected override void Awake()
    {
        startPosArr = Array.ConvertAll(floorArr, tile => tile.Position);
        reset();
    }

    /// <param name="setsOut">Told of each tile as it begins to move.</param>
    protected void FlyIn(float secondsApart, Action<SceneObject>? setsOut = null)
    {
        CallOffSteps();
        SwitchZone(isOn: false);
        Show(dropBoxArr, areShown: true);
        foreach (var (i, rest) in startPosArr.Index())
        {
            var tile = Park(i);
            tile.Active = true;
            Later(
                i * secondsApart + SecondsBeforeFirstTile,
                () =>
                {
                    World.Tweens.Move(tile, rest, FlightSeconds).Ease(Ease.OutQuint);
                    setsOut?.Invoke(tile);
                }
            );
        }
    }

    /// <summary>One tile leaves in so many seconds, and is hidden later still.</summary>
    protected void FlyOut(int tile, float after, float hiddenAfter)
    {
        var away = startPosArr[tile] + Away;
        Later(after, () => World.Tweens.Move(floorArr[tile], away, FlightSeconds).Ease(Ease.InQuint));
        Later(after + hiddenAfter, () => floorArr[tile].Active = false);
    }

    /// <summary>In so many seconds the tiles bear nobody any more.</summary>
    protected void HideSafeZones(float after) => Later(after, () => Show(dropBoxArr, areShown: false));

    private SceneObject Park(int i)
    {
        World.Tweens.Kill(floorArr[i]);
        floorArr[i].Position = startPosArr[i] + Away;
        return floorArr[i];
    }
}
