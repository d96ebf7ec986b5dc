namespace EmberWilds;

// What the player sees and hears when an area opens, and who comes with him
public partial class EnterAreaSetNormal
{
    /// <summary>The fog that falls on the whole map.</summary>
    private const int Rain = 2;
    private const float LightSeconds = 2,
        MusicFadeSeconds = 3;
    private static readonly Vector2 LightPlace = new(0, 0.2f);

    /// <summary>Alphas out of 255, for the levels from 1 on.</summary>
    private static readonly int[] LightAlphas = [30, 44, 58, 86, 112],
        ShadowAlphas = [100, 132, 165, 195, 225, 30];

    /// <summary>Buildings that are shown.</summary>
    public SceneObject[] curAreaSBuild = [];

    /// <summary>What is destroyed.</summary>
    public SceneObject[] delArr = [];

    /// <summary>What is shown.</summary>
    public SceneObject[] openArr = [];

    /// <summary>What is hidden.</summary>
    public SceneObject[] closeArr = [];

    /// <summary>Their pictures move to another sorting layer.</summary>
    public SceneObject[] changeToLiveUpIdxArr = [],
        changeToLiveIdxArr = [],
        changeToFrontBuildIdxArr = [],
        changeToCustomIdxArr = [];

    /// <summary>One of these doors is shown.</summary>
    public SceneObject[] rndExitDoor = [];

    /// <summary>All but one of these blocks are shown.</summary>
    public SceneObject[] rndRoadBlockArr1 = [],
        rndRoadBlockArr2 = [];

    /// <summary>The music of the area; empty when it has none of its own.</summary>
    [SoundName]
    public string music_key = "";

    /// <summary>Sounds that are loaded ahead.</summary>
    public string[] audio_key_arr = [];

    /// <summary>The player's light flickers.</summary>
    public bool isLightShine;

    /// <summary>His light, from 1 to 5; other values mean none.</summary>
    public int curLightLevel = 3;

    /// <summary>The darkness round him, from 1 to 6; other values mean none.</summary>
    public int curShadowLevel = 3;

    /// <summary><see cref="Rain"/>, or -1 for none.</summary>
    public int area_fog_idx = -1;

    /// <summary>Its rain; null where none falls.</summary>
    public SceneObject? areaFog;

    /// <summary>Doors and gaps are drawn once, and stay after a death.</summary>
    private bool _hasDrawnWays;

    private void ShowScenery()
    {
        curAreaOb?.Active = true; // its gates
        curAreaLizi?.Active = true; // its dust and sparks
        Array.ForEach(curAreaSBuild, building => building.Active = true);
        Array.ForEach(delArr, gone => gone.Destroy());
        Array.ForEach(closeArr, hidden => hidden.Active = false);
        Array.ForEach(openArr, shown => shown.Active = true);
        Registry.CarsAndWrecks.Clear();
        Relayer(changeToLiveUpIdxArr, GameWorld.OverheadLayer);
        Relayer(changeToLiveIdxArr, GameWorld.StandingLayer);
        Relayer(changeToFrontBuildIdxArr, GameWorld.BehindFiguresLayer);
        Relayer(changeToCustomIdxArr, GameWorld.BelowFlyingLootLayer);
        DrawWays();
    }

    private void DrawWays()
    {
        if (_hasDrawnWays)
            return;
        _hasDrawnWays = true;
        DrawOne(rndExitDoor, showsIt: true);
        DrawOne(rndRoadBlockArr1, showsIt: false);
        DrawOne(rndRoadBlockArr2, showsIt: false);
    }

    private static void Relayer(SceneObject[] things, string layer)
    {
        foreach (
            var picture in things.SelectMany(thing => thing.AllBelow<Drawable>()).Where(p => p.IsSwitchedOn)
        )
            picture.Layer = layer;
    }

    private static void DrawOne(SceneObject[] things, bool showsIt)
    {
        int drawn = things.Length == 0 ? 0 : Util.rndInt(0, things.Length);
        for (int i = 0; i < things.Length; i++)
            things[i].Active = i == drawn == showsIt;
    }

    /// <summary>His pets and followers come along, or go home where the area doesn't allow them.</summary>
    private void BringCompany()
    {
        Announce.To(() => Registry.ShelterWindows?.TintFollowerFaces(isHere: isShowPet));
        if (!isShowPet)
            SendCompanyHome();
        else if (!Registry.IsDriving)
            FetchCompany();
    }

    private void FetchCompany()
    {
        Registry.Hero.AllowsCompany = true;
        Registry.Hero.showPet();
        Registry.Hero.ShowFollowers();
        Registry.Hero.resetPetPos();
        Registry.Hero.PlaceFollower();
        Registry.Hero.PlaceSecondFollower();
        if (!Registry.IsInMine)
            Registry.Hero.FetchOtherPlayer();
        After(seconds: 2, Registry.Hero.RestartCompany);
    }

    private static void SendCompanyHome()
    {
        Registry.Hero.AllowsCompany = false;
        Registry.Hero.hidePet();
        if (Registry.Hero.FirstPetExists())
            Registry.Hud.showAlertTxt(LangUtil.getStr("宠物很疲惫，先跑回了避难所"), seconds: 4);
        Registry.Hero.HideFollowers();
        if (Registry.Hero.isHasFollowerFight())
            Registry.Hud.showAlertTxt(LangUtil.getStr("宠物和追随者很疲惫，先返回了避难所"), seconds: 4);
    }

    /// <summary>The light, the darkness round him and the weather of the area.</summary>
    private void SetMood()
    {
        if (isLightShine)
            Registry.Hero.lightShineNow();
        else
            Registry.Hero.lightShineStop();
        Fade(Registry.Hero.playerLightSp, LightAlphas, curLightLevel);
        Fade(Registry.Hero.DarknessPicture, ShadowAlphas, curShadowLevel);

        ChangeSounds();
        ChangeFog();
    }

    private void ChangeSounds()
    {
        Array.ForEach(audio_key_arr, EventSounds.loadSoundControl);
        Audio_Util.StopAmbienceSound(fadeSeconds: 1);
        World.Sounds.ExpectsFights = !MapScenes.IsAtHome;
        if (music_key.Length > 0)
            Audio_Util.PlayMusic(music_key, fadeSeconds: MusicFadeSeconds);
        else
            Audio_Util.StopMusic(MusicFadeSeconds);
    }

    private void Fade(Drawable picture, int[] alphas, int level)
    {
        World.Tweens.Kill(picture); // a boss's opening may still be fading it, on the map that he has left
        picture.Object.LocalPosition = LightPlace;
        picture.Enabled = level >= 1 && level <= alphas.Length;
        if (picture.Enabled)
            World.Tweens.Fade(picture, alphas[level - 1] / 255f, LightSeconds);
    }

    private void ChangeFog()
    {
        if (Registry.AreaFog is { Exists: true } old && old != areaFog)
            ClearUp(old);
        Registry.AreaFog = areaFog;
        if (areaFog == null)
            return;
        World.Tweens.Kill(areaFog); // it may just be clearing up
        areaFog.Get<Effect>().Tint = Colour.White;
        areaFog.Active = false;
        areaFog.Active = true;
        if (area_fog_idx == Rain)
            Audio_Util.PlayAmbienceSound("rain_loop", volume: 0.7f);
    }

    private void ClearUp(SceneObject fog)
    {
        foreach (var drift in fog.AllBelow<Effect>())
            drift.Stop();
        After(seconds: 2, () => fog.Active = fog == Registry.AreaFog);
    }

    /// <summary>What changes about the player himself when he comes into the area.</summary>
    private void ReadyHero()
    {
        Registry.Hero.SetPaceOfHunger();
        // so that it reports anew what can be aimed at
        Registry.Hero.check_near_target_box.Active = false;
        Timeline.Plan(seconds: 0.2f, () => Registry.Hero.check_near_target_box.Active = true);
        if (normal_dir == 0)
            return;
        Registry.Hero.Movement.playerDir = normal_dir;
        Registry.Hero.Movement.playIdleAnim();
    }
}
