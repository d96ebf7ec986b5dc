/*
 * Holds the state of the raids on the shelter and drives them from Update. Start registers the
 * component and, in the player's own shelter, init reads the counts and the end time from the
 * save, or asks the server if no time can be read. After that Update calls CheckSchedule while
 * isInitSucc is set and no request is running, and Fight while is_battle_ing is set. Each new raid
 * is set up in genNextTime, which also saves it.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The raids on the shelter.</summary>
public partial class Map_999_monster_wave : Component
{
    private const int MostRetries = 3,
        PutOffSeconds = 10,
        AskAgainSeconds = 2;

    public bool is_battle_ing;

    /// <summary>True when the save has the schedule, or the server has told the time.</summary>
    public bool isInitSucc;
    public int waveMax = -1;

    /// <summary>
    /// A second name for waveMax, not a copy: writing to either changes both.
    /// </summary>
    public ref int MonstersLeft => ref waveMax;

    public int canGetRewardCount;

    public ref int WavesNotYetLooted => ref canGetRewardCount;

    /// <summary>When the running raid ends; while none is running, when the next one ends.</summary>
    public DateTime nextWaveTime;

    public ref DateTime WaveEndsAt => ref nextWaveTime;

    public SceneObject? tomb;
    public bool isShowTombIng;

    public void saveCurCountInfo()
    {
        // Fight takes a raid as won only at exactly zero, so the count must not slip below it.
        MonstersLeft = Math.Max(0, MonstersLeft);
        SaveUtil.saveMonsterWaveCountInfo(MonstersLeft, WavesNotYetLooted);
    }

    public void saveCurTimeInfo() => SaveUtil.saveMonsterWaveTimeInfo(WaveEndsAt);

    public void init()
    {
        if (SaveUtil.getMonsterWaveCountInfo() is { Length: > 0 } counts)
        {
            var saved = new SavedRecord("raids on the shelter", counts);
            (MonstersLeft, WavesNotYetLooted) = (saved.Int(0), saved.Int(1));
        }
        // If the text can't be parsed, WaveEndsAt becomes the earliest possible date.
        // CheckSchedule would take that for a raid long over, which is why isInitSucc holds it
        // back.
        isInitSucc = DateTime.TryParse(
            SaveUtil.getMonsterWaveTimeInfo(),
            CultureInfo.InvariantCulture,
            out WaveEndsAt
        );
        if (!isInitSucc)
            AskForSchedule();
    }

    /// <param name="secondsToNext">Seconds from <paramref name="countedFrom"/> to the end of the next raid.</param>
    public void genNextTime(DateTime countedFrom, double secondsToNext)
    {
        netErrReTryIdx = 0;
        // Counted from now with PeriodSeconds, the next raid starts after RestSeconds and ends
        // BattleSeconds later.
        WaveEndsAt = countedFrom.AddSeconds(secondsToNext);
        MonstersLeft = Registry.Account.ShelterRecord!.monster_wave_count;
        saveCurTimeInfo();
        saveCurCountInfo();
        isInitSucc = true;
        Util.localPush("避难所怪物前来入侵！", RaidSchedule.RestSeconds, id: 0);
    }

    protected override void Start()
    {
        Registry.ShelterRaid = this;
        tomb?.Active = false;
        if (!Registry.IsVisiting && Registry.Account != null)
            init();
    }

    protected override void Update()
    {
        if (Registry.IsVisiting || Registry.IsMapChanging)
            return;
        if (isShowTombIng)
            tomb?.Active = true;
        if (isInitSucc && !isNeting)
            CheckSchedule();
        if (is_battle_ing)
            Fight();
    }

    protected override void OnDestroy()
    {
        // Another component may have registered itself by now, and its entry must stay.
        if (Registry.ShelterRaid == this)
            Registry.ShelterRaid = null;
    }
}
