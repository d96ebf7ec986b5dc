namespace EmberWilds;

/// <summary>An area of a map, which opens when the player enters it.</summary>
[Children("relivePoint")]
public partial class EnterAreaSetNormal : PlayerZone
{
    public Player_in_area_id myAreaId;

    /// <summary>The <see cref="Facing"/> with which the player arrives; 0 leaves him as he is.</summary>
    public int normal_dir = Facing.DownRight;
    public bool isShowPet = true;

    /// <summary>The objects whose components begin anew with the area.</summary>
    public SceneObject[] eventObjArr = [];

    /// <summary>The area's cars or bombers, one in each field.</summary>
    public SceneObject? specialObj1,
        specialObj2;
    public SceneObject? specialPos1,
        specialPos2;

    /// <summary>
    /// The player arrives at <c>relivePoint</c>. On his very first visit to camp or shelter, he arrives at
    /// <c>relivePointFirst</c> if the area has one.
    /// </summary>
    public SceneObject? relivePoint,
        relivePointFirst;

    /// <summary>The area's gates.</summary>
    public SceneObject? curAreaOb;

    /// <summary>The area's dust and sparks.</summary>
    public SceneObject? curAreaLizi;
    public SpawnArea[] monsterAreaArr = [];

    private EnterAreaSetNormal? _areaBefore;

    private int Number => NumberOf(myAreaId);

    private int PetPlacement => isShowPet ? WhoComesAlong.All : WhoComesAlong.Nobody;

    /// <summary>The number in an area's name, which isn't always the enum's value.</summary>
    public static int NumberOf(Player_in_area_id area) => int.Parse($"{area}"["area".Length..]);

    public void enableCurArea()
    {
        Registry.IsChapterWonOrBossEntering = Registry.IsPlayerDead = false;
        Registry.Hud.hideLoadingUi();
        Registry.Hud.hideBossHpBar();
        if (Registry.Player.getCurAreaId() != myAreaId)
            V_Collect.TakeAllDrops();
        Registry.ItemsToFetch!.Clear();
        bool comesOnFoot = _areaBefore is { Exists: true } && !Registry.ResumesWhereHeLeft;
        SaveArrival();
        LoadRecord();
        ShowScenery();
        BringCompany();
        Array.ForEach(monsterAreaArr, waves => waves.MakeReady());
        Registry.Player.setCurAreaType(Player_in_area_type.normal);
        SetMood();
        ReadyHero();
        RestoreSavePoint(comesOnFoot);
        resetCurEventArr();
        if (Registry.IsInChapter && Registry.ResumesWhereHeLeft)
            FloorLoot.LayOut(
                curAreaSavePointArr.ElementAtOrDefault(Registry.Player.getCurAreaSavePointId() - 1)
                    ?? relivePoint!
            ); // no loot may fall before this call, or LayOut lays it out a second time
        Registry.ResumesWhereHeLeft = false;
        Land();
        ShowWay();
    }

    public void resetCurEventArr()
    {
        foreach (
            var scripted in eventObjArr.Where(o => o.Exists).SelectMany(o => o.Components).OfType<IAreaEvent>()
        )
            scripted.reset();
    }

    public void resetSpecialPoint()
    {
        resetOther(specialObj1, specialPos1);
        resetOther(specialObj2, specialPos2);
    }

    public void resetOther(SceneObject? obj, SceneObject? pos)
    {
        if (pos != null && obj?.Find<playerDriveCar>() is { ReturnsToStart: true })
            obj.Position = pos.Position;
        obj?.Find<IAreaEvent>()?.reset();
    }

    protected override void Awake()
    {
        var map = Object.Parent!.Parent!;
        _areaBefore = Object.Parent.Child($"area{Number - 1}")?.Find<EnterAreaSetNormal>();
        curAreaOb = map.Child($"ob/ob_{Number}");
        curAreaLizi = map.Child($"lizi/lizi_{Number}");
        relivePoint = Object.Child("relivePoint");
        relivePointFirst = Object.Child("relivePointFirst");
        monsterAreaArr = [.. Object.Child("monster")?.AllBelow<SpawnArea>() ?? []];
        if (area_fog_idx == Rain)
            areaFog = Registry.Weather?.ElementAtOrDefault(Rain);
    }

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        SwitchZone(isOn: false);
        enableCurArea();
    }
}
