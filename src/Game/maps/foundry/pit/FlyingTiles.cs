namespace EmberWilds;

/// <summary>
/// A floor over the pit. Its tiles fly to their places one after the other, and later fly away again.
/// </summary>
public abstract class FlyingTiles : FoundryEvent
{
    /// <summary>The distance between a tile's place in the floor and the place where the tile waits.</summary>
    protected const float Distance = 10;

    protected const float FlightSeconds = 2,
        SecondsBeforeFirstTile = 0.01f;

    /// <summary>The tiles, in the order of their landing.</summary>
    public SceneObject[] floorArr = [];

    public Vector2[] startPosArr = [];

    /// <summary>The zones in which the player doesn't fall.</summary>
    public SceneObject[] dropBoxArr = [];

    /// <summary>The barrier that keeps everybody out of the gap until the floor has landed.</summary>
    protected SceneObject? Barrier => Object.Child("gap");

    protected virtual Vector2 Away => new(0, -Distance);

    public abstract void startFly();

    public abstract void startFlyBack();

    public virtual void reset()
    {
        CallOffSteps();
        for (int i = 0; i < startPosArr.Length; i++)
            Park(i).Active = false;
        SwitchZone(isOn: true);
        Show(dropBoxArr, areShown: false);
        Barrier?.Active = true;
    }

    protected override void Awake()
    {
        startPosArr = Array.ConvertAll(floorArr, tile => tile.Position);
        reset();
    }

    /// <param name="setsOut">Called for each tile when it begins to move.</param>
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

    protected void FlyOut(int tile, float after, float hiddenAfter)
    {
        var away = startPosArr[tile] + Away;
        Later(after, () => World.Tweens.Move(floorArr[tile], away, FlightSeconds).Ease(Ease.InQuint));
        Later(after + hiddenAfter, () => floorArr[tile].Active = false);
    }

    protected void HideSafeZones(float after) => Later(after, () => Show(dropBoxArr, areShown: false));

    private SceneObject Park(int i)
    {
        World.Tweens.Kill(floorArr[i]);
        floorArr[i].Position = startPosArr[i] + Away;
        return floorArr[i];
    }
}
