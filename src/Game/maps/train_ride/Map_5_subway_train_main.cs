namespace EmberWilds;

/// <summary>A train in which the player fights from the last carriage to the first. Only his carriage is open and has monsters.</summary>
public partial class Map_5_subway_train_main : Component, IAreaEvent
{
    private const float RoofFadeSeconds = 0.5f;

    /// <summary>The layer for the roof of the carriage behind.</summary>
    private const string Behind = GameWorld.FloorLayer;

    /// <summary>The roofs of the carriages, from the front of the train to its end.</summary>
    public SceneObject[] trainBuildArr = [];

    /// <summary>The insides of the carriages, from the front of the train to its end.</summary>
    public SceneObject[] trainRoomArr = [];

    /// <summary>The parents of the monsters in each carriage; empty for a train without fights.</summary>
    public SceneObject[] trainSpawnParentArr = [];

    /// <summary>The player's carriage, counted from 1 at the front of the train; 0 before the ride.</summary>
    public int curNo;

    public bool isStart;

    private Sprite[] _roofs = [];
    private (int Index, ClosingRoom Room)? _closing;

    public bool HasPlayer => curNo > 0;

    public SceneObject getCurRoom() => trainRoomArr[curNo - 1];

    public void reset() => StartFrom(trainRoomArr.Length);

    /// <summary>Begins the ride in a carriage.</summary>
    public void StartFrom(int carriage)
    {
        FinishClosing();
        curNo = carriage;
        for (int i = 0; i < trainBuildArr.Length; i++)
        {
            bool isLive = i + 1 == curNo;
            ShowRoof(i, i == curNo ? Behind : GameWorld.OverheadLayer);
            SetLive(i, isLive);
            if (isLive)
            {
                _roofs[i].Tint = Colour.Clear;
                SweepWrecks(trainRoomArr[i]);
            }
            var door = trainRoomArr[i].Child("go_next_room")?.Get<Map_5_subway_train_go_next_room>();
            if (i < curNo)
                door?.reset();
            else
                door?.ShutBehindPlayer();
        }
        ClearTunnel();
        startMoveTarin();
    }

    public void goNextRoom()
    {
        int left = curNo - 1,
            entered = left - 1;
        curNo--;
        SetLive(entered, isLive: true);
        var roof = trainBuildArr[entered];
        World
            .Tweens.Fade(_roofs[entered], toAlpha: 0, RoofFadeSeconds)
            .Ease(Ease.OutCubic)
            .Then(() => roof.Active = false);
        Close(left);
        Registry.Hero.GatherCompany();
        Audio_Util.Play("subway_door");
    }

    protected override void Awake()
    {
        Registry.SubwayTrain = this;
        defaultHoleInitPos = defaultHole.LocalPosition;
        _roofs = Array.ConvertAll(trainBuildArr, roof => roof.Get<Sprite>());
    }

    protected override void OnDestroy()
    {
        if (Registry.SubwayTrain == this)
            Registry.SubwayTrain = null;
    }

    private void ShowRoof(int index, string layer)
    {
        var roof = _roofs[index];
        World.Tweens.Kill(roof);
        (roof.Tint, roof.Layer) = (Colour.White, layer);
        trainBuildArr[index].Active = true;
    }

    private void Close(int index)
    {
        FinishClosing();
        SetFighting(index, isFighting: false);
        ShowRoof(index, Behind);
        _roofs[index].Tint = Colour.White.Fade(0);
        World.Tweens.Fade(_roofs[index], toAlpha: 1, RoofFadeSeconds);
        var room = new ClosingRoom(trainRoomArr[index]);
        _closing = (index, room);
        World
            .Tweens.Value(trainRoomArr[index], from: 1, to: 0, RoofFadeSeconds, share => room.Show(share))
            .Then(FinishClosing);
    }

    private void FinishClosing()
    {
        if (_closing is not { } closing)
            return;
        _closing = null;
        World.Tweens.Kill(trainRoomArr[closing.Index]);
        closing.Room.Show(share: 1);
        SetLive(closing.Index, isLive: false);
    }

    private void SetLive(int index, bool isLive)
    {
        trainRoomArr[index].Active = isLive;
        SetFighting(index, isLive);
    }

    private void SetFighting(int index, bool isFighting)
    {
        if (trainSpawnParentArr.Length > 0)
            trainSpawnParentArr[index].Active = isFighting;
    }

    private static void SweepWrecks(SceneObject room)
    {
        foreach (
            var wreck in room.AllBelow<V_Destroy>()
                .Where(thing => thing is { isDead: true, IsSwitchedOn: true })
        )
            wreck.Object.Destroy();
    }
}
