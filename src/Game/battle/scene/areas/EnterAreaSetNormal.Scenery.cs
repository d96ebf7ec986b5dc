namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    public SceneObject[] curAreaSBuild = [];
    public SceneObject[] delArr = [];
    public SceneObject[] openArr = [];
    public SceneObject[] closeArr = [];

    public SceneObject[] changeToLiveUpIdxArr = [],
        changeToLiveIdxArr = [],
        changeToFrontBuildIdxArr = [],
        changeToCustomIdxArr = [];

    /// <summary>The exit doors. Only one of them is shown.</summary>
    public SceneObject[] rndExitDoor = [];

    /// <summary>The road blocks. In each list, all but one are shown.</summary>
    public SceneObject[] rndRoadBlockArr1 = [],
        rndRoadBlockArr2 = [];

    /// <summary>The area's music; empty when it has none of its own.</summary>
    [SoundName]
    public string music_key = "";
    public string[] audio_key_arr = [];

    /// <summary>Whether chance has already chosen the exit door and the gaps in the road blocks.</summary>
    private bool _hasDrawnWays;

    private void ShowScenery()
    {
        curAreaOb?.Active = true;
        curAreaLizi?.Active = true;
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

    private void ReadyHero()
    {
        Registry.Hero.SetPaceOfHunger();
        // Switched off and on, so that the box reports anew what can be aimed at
        Registry.Hero.check_near_target_box.Active = false;
        Timeline.Plan(seconds: 0.2f, () => Registry.Hero.check_near_target_box.Active = true);
        if (normal_dir == 0)
            return;
        Registry.Hero.Movement.playerDir = normal_dir;
        Registry.Hero.Movement.playIdleAnim();
    }
}
