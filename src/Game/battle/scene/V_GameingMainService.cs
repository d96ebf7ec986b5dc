/*
 * Starts the main scene and keeps its sounds, player values and warnings up to date. Awake fills
 * the registry and begins a new day if one is due. Update then waits for the Hud, loads the map
 * once, and from there on counts down to the next surrounding sound, keeps the background,
 * recounts after changes to the save and reports a refusing disk. _surroundings links two of these
 * steps: playerMapAroundSound stores the place it last chose a sound for, and KeepAir fades that
 * sound out once the player is elsewhere.
 */
namespace EmberWilds;

/// <summary>The root of the main scene.</summary>
public partial class V_GameingMainService : Component
{
    private const float RecountSeconds = 0.5f,
        SecondsToGreeting = 4,
        DiskWarningSeconds = 60;

    private const float AirVolume = 0.8f,
        AirFadeSeconds = 3;

    public SceneObject player;

    /// <summary>The object that moves with the camera and carries fog, rain and films.</summary>
    public SceneObject mainCamera;
    public UltimateTextDamageManager ultimateTextDamageManager;
    public SceneObject uiTextDamage;
    public bool isStartDelayInitView;
    public ref bool HasEnteredMap => ref isStartDelayInitView;

    /// <summary>Real seconds until the next sound of the surroundings.</summary>
    public float aroundSoundTimeTip = 20;

    private int _countedChanges;
    private float _nextRecount,
        _nextDiskWarning;

    private Surroundings? _surroundings;
    private PlayingSound _aroundSound;

    public void playerMapAroundSound()
    {
        // Returning here leaves the timer at or below zero, so Update asks again in the next frame
        // and a sound can start as soon as the film is over.
        if (Registry.IsChapterWonOrBossEntering || Registry.Hud is { IsInFilm: true })
            return;
        var record = Registry.Player;
        if (Surroundings.Of(record.getCurMapId(), record.getCurAreaId()) is not { } around)
            return;
        _aroundSound.Stop(AirFadeSeconds); // otherwise the old sound would run into the next one
        _surroundings = around;
        if (around.Sounds.Length > 0)
            _aroundSound = Audio_Util.PlayForAWhile(around.Sounds[Util.rndInt(0, around.Sounds.Length)]);
        aroundSoundTimeTip = Util.rndFloat(around.ShortestRest, around.LongestRest);
    }

    protected override void Awake()
    {
        EventSounds.intStorySayDict();
        SharePlayer();
        ShareTemplates();
        ShareInterface();
        SetUpCamera();
        Registry.mainService = Object;
        Registry.MainScene = this;
        BeginNewDay();
    }

    protected override void Update()
    {
        if (!HasEnteredMap)
        {
            if (Registry.Hud == null)
                return;
            // Raised before the map is loaded, so this block runs only once.
            HasEnteredMap = true;
            Registry.Player.initView();
            loadMainMap(MapId.Resume);
            Timeline.Plan(SecondsToGreeting, Entrance.Greet);
        }
        aroundSoundTimeTip -= Clock.RealDelta;
        if (aroundSoundTimeTip <= 0 && !Registry.IsMapChanging)
            playerMapAroundSound();
        if (!Registry.IsMapChanging)
            KeepAir();
        RecountWhatWasSaved();
        WarnOfFullDisk();
    }

    private void KeepAir()
    {
        var record = Registry.Player;
        int map = record.getCurMapId();
        string heard = World.Sounds.AmbienceName;
        // Replaces silence or another air sound only. A background with any other name, set
        // elsewhere, goes on undisturbed.
        if (heard.Length == 0 || heard.StartsWith(Surroundings.Air))
            Audio_Util.PlayAmbienceSound(Surroundings.AirOf(map), AirVolume, AirFadeSeconds);
        if (_surroundings != Surroundings.Of(map, record.getCurAreaId()))
            _aroundSound.Stop(AirFadeSeconds);
    }

    /// <summary>Works out the player's values anew when the save has changed.</summary>
    private void RecountWhatWasSaved()
    {
        int changes = World.Preferences.ChangeCount;
        // Waits for the end of a fight, and at least half a second since the last recount, so a
        // burst of saved changes costs one recount.
        bool isDue = Clock.RealNow >= _nextRecount && !Registry.Hero.isFighting;
        if (changes == _countedChanges || !isDue)
            return;
        (_countedChanges, _nextRecount) = (changes, Clock.RealNow + RecountSeconds);
        // The change count was read before this call, so a change made during it still differs
        // from the stored count and leads to another recount.
        Registry.Player.ComputeBonusesAndStats();
    }

    private void WarnOfFullDisk()
    {
        if (!World.Preferences.IsDiskRefusing || Clock.RealNow < _nextDiskWarning)
            return;
        // Update comes here each frame, so without this the message would be repeated constantly
        // instead of once in 60 seconds.
        _nextDiskWarning = Clock.RealNow + DiskWarningSeconds;
        Announce.Toast($"进度无法保存，请检查磁盘空间和权限：{World.Setup.SaveFolder}", seconds: 8);
    }

    private static void BeginNewDay()
    {
        if (!MyHttpUtil.checkSkipOneDayUseTime(SaveUtil.LoadLastNewDay(), Registry.LastServerTime))
            return;
        // Stores the day so that a restart on the same day is measured against it.
        SaveUtil.SaveLastNewDay(Registry.LastServerTime);
        Registry.Account.BeginDay();
    }
}
