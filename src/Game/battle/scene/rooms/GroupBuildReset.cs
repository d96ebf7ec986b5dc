namespace EmberWilds;

/// <summary>A building that can be entered: its outside, its rooms on up to eight levels, and its door.</summary>
public class GroupBuildReset : Component
{
    /// <summary>In the name of a door whose building is hidden instead of faded, with the tents beside it.</summary>
    private const string Skinned = "_skin_build";
    private const int Tents = 5,
        GroundFloor = 1;

    /// <summary>Nobody is to see a wreck vanish beside him.</summary>
    private const float WrecksStayWithin = 5;

    /// <summary>The outside.</summary>
    public SceneObject build;

    /// <summary>The glow that marks its door.</summary>
    public SceneObject? buildEnterShine;
    public Collider enterBoxOb;

    /// <summary>The zone through which he goes out again.</summary>
    public Collider leaveBoxOb;
    public Collider? enterBoxOb2;

    /// <summary>The rooms from level 1 on, each with a child "go_to_pos".</summary>
    public SceneObject[] room_levels = [];

    /// <summary>An anchor for each of them, for scripts; the game itself has no use for it.</summary>
    public SceneObject[] room_level_obs = [];

    /// <summary>Pushed behind while the player is inside.</summary>
    public SceneObject[] aroundBuildArr = [];

    /// <summary>Hidden while the player is inside.</summary>
    public SceneObject? enterRoomClose1;

    /// <summary>From inside the outside isn't seen at all; else by <see cref="outBuildOpcity"/>.</summary>
    public bool isHideBuild = true;
    public float outBuildOpcity = 0.6f;

    private Drawable[] _outsidePictures = [];
    private int[] _orders = [];
    private SortLiveUtil? _outsideSorting;

    /// <summary>The strip behind it: see <see cref="V_BuildBackSort"/>.</summary>
    private Collider? _stripBehind;

    /// <summary>Its walls, which stop those outside.</summary>
    private SceneObject? _outerWalls;
    private readonly List<(SortLiveUtil Building, string Layer, int Order)> _pushedBehind = [];

    private float AlphaFromInside => isHideBuild ? 0 : outBuildOpcity;

    /// <summary>Whether a thing stands in a room of a building, and not in the open.</summary>
    public static bool Holds(SceneObject thing) => thing.FindInParents<GroupBuildReset>() != null;

    /// <summary>The room on this level, from 1; null when there is none.</summary>
    public SceneObject? getRoom(int roomLevel) => room_levels.ElementAtOrDefault(roomLevel - 1);

    public SceneObject? getRoomPoint(int roomLevel) => getRoom(roomLevel)?.Child("go_to_pos");

    public SceneObject? getRoomOb(int roomLevel) => room_level_obs.ElementAtOrDefault(roomLevel - 1);

    public void hideRoom() => Array.ForEach(room_levels, room => room.Active = false);

    /// <summary>Closed, with the player outside.</summary>
    public void reset()
    {
        ArmDoor(true);
        leaveBoxOb.Enabled = false;
        ShowOutside(isSkinned: false);
        World.Tweens.KillBelow(build);
        foreach (var picture in _outsidePictures)
            picture.Tint = Colour.White;
        hideRoom();
        buildEnterShine?.Active = true;
    }

    public void hideAroundBuild()
    {
        foreach (var building in aroundBuildArr.Select(o => o.Find<SortLiveUtil>()))
        {
            if (building?.Picture is not { } picture)
                continue;
            _pushedBehind.Add((building, picture.Layer, picture.Order));
            building.isInAroundHide = true;
            (picture.Layer, picture.Order) = (GameWorld.BehindFiguresLayer, -_pushedBehind.Count);
        }
    }

    public void showAroundBuild()
    {
        foreach (var (building, layer, order) in _pushedBehind)
        {
            (building.Picture!.Layer, building.Picture.Order) = (layer, order);
            building.isInAroundHide = false;
        }
        _pushedBehind.Clear();
    }

    /// <summary>He goes in by this door.</summary>
    public void Enter(SceneObject door)
    {
        (Registry.House, Registry.IsInHouse) = (this, true);
        ShowRoom(GroundFloor);
        Registry.Hero.GatherCompany();
        ArmDoor(false);
        enterRoomClose1?.Active = false;
        ChangeRoomLevel.PauseStairs(Clock);
        _outerWalls?.Active = false;
        _stripBehind?.Enabled = false;
        if (door.Name.Contains(Skinned))
            ShowWithTents(false);
        hideAroundBuild();
        FadeOutside(AlphaFromInside, seconds: 0.5f);
        After(seconds: 0.5f, PushOutsideBehind);
        leaveBoxOb.Enabled = true; // at once: who turns round in the door would pass it unseen
        RoomMonsters.ParkOuter();
        foreach (
            var wreck in Registry
                .CarsAndWrecks.Where(car =>
                    car.isDead && Util.DistanceToPlayer(car.Position) >= WrecksStayWithin
                )
                .ToList()
        )
            wreck.destroyMy();
    }

    /// <summary>He takes the stairs from one level to another.</summary>
    public void Climb(int from, int to)
    {
        if (from == GroundFloor)
        {
            build.Active = true;
            FadeOutside(outBuildOpcity, seconds: 0.3f);
        }
        if (to == GroundFloor)
            FadeOutside(AlphaFromInside, seconds: 0.3f);
        RoomMonsters.RemoveDeadAndCalmOthers();
        getRoom(from)!.Active = false;
        ShowRoom(to);
        CameraRig.JumpToPlayer(); // the rooms of a house lie far apart
        Registry.Hero.TravelCover.ClearFromBlack();
        Registry.Hero.setPlayerPos(getRoomPoint(to)!.Position, WhoComesAlong.All);
        buildEnterShine?.Active = to == GroundFloor;
    }

    /// <summary>He goes out by this door.</summary>
    public void Leave(SceneObject door)
    {
        leaveBoxOb.Enabled = false;
        ShowOutside(door.Name.Contains(Skinned));
        Registry.Hero.GatherCompany();
        FadeOutside(alpha: 1, seconds: 0.3f);
        RoomMonsters.RemoveDeadAndCalmOthers();
        RoomMonsters.ReleaseOuter();
        Registry.PlayersRoomLitter?.Destroy();
        Registry.PlayersRoom = Registry.PlayersRoomLitter = null;
        hideRoom();
        ArmDoor(true);
        (Registry.House, Registry.IsInHouse) = (null, false);
    }

    protected override void Awake()
    {
        _outsidePictures = [.. build.AllBelow<Drawable>()];
        _orders = Array.ConvertAll(_outsidePictures, picture => picture.Order);
        _outsideSorting = build.Find<SortLiveUtil>();
        _outerWalls = build.Child("ob");
        _stripBehind = build.Child("back")?.Find<Collider>();
        reset();
        if (!Registry.IsVisiting)
            return;
        buildEnterShine?.Active = false;
        enterBoxOb.Object.Active = false;
    }

    private void ArmDoor(bool isArmed)
    {
        enterBoxOb.Enabled = isArmed;
        enterBoxOb2?.Enabled = isArmed;
    }

    /// <summary>What was left on the floor of the last room goes.</summary>
    private void ShowRoom(int level)
    {
        Registry.PlayersRoomLitter?.Destroy();
        Registry.PlayersRoom = getRoom(level)!;
        Registry.PlayersRoomLitter = Util.getTmpChild(Registry.PlayersRoom);
        Registry.PlayersRoom.Active = true;
    }

    private void ShowOutside(bool isSkinned)
    {
        if (isSkinned)
            ShowWithTents(true);
        build.Active = true;
        _outerWalls?.Active = true;
        _stripBehind?.Enabled = true;
        enterRoomClose1?.Active = true;
        _outsideSorting?.isInHideByRoomUpLevel = false;
        showAroundBuild();
        foreach (
            var (i, picture) in _outsidePictures
                .Index()
                .Where(entry => entry.Item.Layer != GameWorld.OverheadLayer)
        )
        {
            picture.Order = _orders[i]; // or it would hide whoever stands before it
            string name = picture.Object.Name;
            picture.Layer =
                name.Contains("level_up_idx") ? GameWorld.OverheadLayer
                : name.Contains(GameWorld.BehindFiguresLayer) ? GameWorld.BehindFiguresLayer
                : GameWorld.StandingLayer;
        }
    }

    private void ShowWithTents(bool isShown)
    {
        build.Active = isShown;
        for (int i = 0; i < Tents; i++)
            build.Parent?.Child($"sleep_{i}/ob")?.Active = isShown;
    }

    private void FadeOutside(float alpha, float seconds)
    {
        foreach (var picture in _outsidePictures)
        {
            World.Tweens.Kill(picture);
            World.Tweens.Fade(picture, alpha, seconds);
        }
    }

    private void PushOutsideBehind()
    {
        if (Registry.PlayersRoom == null)
            return;
        _outsideSorting?.isInHideByRoomUpLevel = true;
        foreach (
            var (i, picture) in _outsidePictures
                .Index()
                .Where(entry => entry.Item.Layer != GameWorld.BehindFiguresLayer)
        )
            (picture.Layer, picture.Order) = (GameWorld.BehindFiguresLayer, -i);
    }
}
