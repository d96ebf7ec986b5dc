/*
 * Takes a floor through arrival, landing and departure with the timed steps of FlyingTiles.
 * Entering the zone runs startFly, which sends the tiles in and schedules Land to open the
 * barrier. The floor then stays until startFlyBack, after a grace time, or startFlyDistroy,
 * without one, sends it away; reset parks the tiles for another arrival.
 */
namespace EmberWilds;

/// <summary>A floor that flies to the player, and stays until it is sent away.</summary>
public class M_bigPit_floor_fly_1 : FlyingTiles, IAreaEvent
{
    private const float LandedSeconds = 1.11f,
        LeavingSecondsApart = 0.2f,
        LooksFirmSeconds = 1,
        HiddenAfterSeconds = 3;

    /// <summary>Whether all objects below this one in the scene's tree are the floor's tiles.</summary>
    public bool isUseSub;

    /// <summary>Whether only about one tile in eleven is heard.</summary>
    public bool isRandomPlaySound;

    public bool isFlyDown;
    public SceneObject? over_open;

    protected override Vector2 Away => new(0, isFlyDown ? Distance : -Distance);

    public override void startFly()
    {
        float secondsApart = Registry.Player.getCurMapId() is MapId.BreadFactory or MapId.FireworksStore
            ? 0.05f
            : 0.08f;
        FlyIn(secondsApart, Clank);
        // Scheduled after FlyIn, because FlyIn begins by calling off steps. With 10 tiles at 0.08
        // s, the last sets out at 0.73 s and Land comes at 1.83 s.
        Later((floorArr.Length - 1) * secondsApart + LandedSeconds, Land);
    }

    /// <summary>Sends the floor away.</summary>
    public override void startFlyBack()
    {
        const float GraceSeconds = 2,
            SafeSecondsATile = 0.34f;
        for (int i = 0; i < floorArr.Length; i++)
            FlyOut(i, GraceSeconds + LeavingSecondsApart * i, HiddenAfterSeconds);
        float lastLeaves = GraceSeconds + LeavingSecondsApart * (floorArr.Length - 1);
        // The later time wins, so the zones outlast the last tile's departure by at least a
        // second: 10 tiles give max(4.4, 4.8) = 4.8 s, 20 give max(7.8, 6.8) = 7.8 s.
        HideSafeZones(Math.Max(SafeSecondsATile * floorArr.Length + 1, lastLeaves + LooksFirmSeconds));
    }

    public void startFlyDistroy()
    {
        for (int i = 0; i < floorArr.Length; i++)
            FlyOut(
                i,
                LeavingSecondsApart * (floorArr.Length - i) + SecondsBeforeFirstTile,
                HiddenAfterSeconds
            );
        HideSafeZones(after: 1);
    }

    public void FlyAwayAtOnce() => startFlyDistroy();

    public override void reset()
    {
        base.reset();
        over_open?.Active = false;
    }

    protected override void Awake()
    {
        // Has to precede base.Awake, which records the resting places from floorArr.
        if (isUseSub)
            floorArr = AllParts();
        base.Awake();
    }

    protected override void PlayerEnters() => startFly();

    private void Clank(SceneObject tile)
    {
        if (!isRandomPlaySound || Util.rndInt(0, 100) > 90)
            Audio_Util.Play("fly_stone_stop", tile, Volume);
    }

    private void Land()
    {
        Barrier?.Active = false;
        over_open?.Active = true;
    }
}
