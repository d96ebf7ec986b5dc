using System.Globalization;

namespace EmberWilds;

/// <summary>The raids on the shelter. The running clock says when one may begin or end; the server's time decides.</summary>
public partial class Map_999_monster_wave : Component
{
    private const int MostRetries = 3,
        PutOffSeconds = 10,
        AskAgainSeconds = 2;

    /// <summary>The wave is being fought.</summary>
    public bool is_battle_ing;

    /// <summary>The server has told the time, so the schedule is known.</summary>
    public bool isInitSucc;

    /// <summary>Monsters that are left of the wave.</summary>
    public int waveMax = -1;

    /// <summary>It falls with each kill.</summary>
    public ref int MonstersLeft => ref waveMax;

    /// <summary>Waves whose loot waits.</summary>
    public int canGetRewardCount;

    /// <summary>Waves whose loot waits.</summary>
    public ref int WavesNotYetLooted => ref canGetRewardCount;

    /// <summary>When the running or the next wave ends.</summary>
    public DateTime nextWaveTime;

    /// <summary>The end of the wave that runs, or of the next.</summary>
    public ref DateTime WaveEndsAt => ref nextWaveTime;

    /// <summary>The server is being asked for the time.</summary>
    public bool isNeting;

    /// <summary>How often the server was asked again without an answer.</summary>
    public int netErrReTryIdx;

    /// <summary>A grave in the yard. Only scripts show it.</summary>
    public SceneObject? tomb;
    public bool isShowTombIng;

    /// <summary>Saves how many monsters are left, and how many waves' loot waits.</summary>
    public void saveCurCountInfo()
    {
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
        isInitSucc = DateTime.TryParse(
            SaveUtil.getMonsterWaveTimeInfo(),
            CultureInfo.InvariantCulture,
            out WaveEndsAt
        );
        if (!isInitSucc)
            AskForSchedule();
    }

    /// <param name="secondsToNext">Seconds until the next wave ends.</param>
    public void genNextTime(DateTime countedFrom, double secondsToNext)
    {
        netErrReTryIdx = 0;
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
        if (Registry.ShelterRaid == this)
            Registry.ShelterRaid = null;
    }

    private static void Complain(string text)
    {
        if (Registry.Hud is { uiMonsterWaveMain.Active: true } hud)
            hud.showErrTxt(LangUtil.getStr(text), seconds: 4);
    }

    /// <summary>An answer that comes after the player has left is dropped: his next visit asks again.</summary>
    private void AskTime(Action<DateTime> then, Action failed)
    {
        isNeting = true;
        // A dead line fails at once, and the next frame would ask again
        MyHttpUtil.getServerTime(
            reply => Answered(() => then(reply.Time)),
            _ => After(AskAgainSeconds, () => Answered(failed))
        );

        void Answered(Action next)
        {
            isNeting = false;
            if (Exists)
                next();
        }
    }

    /// <summary>Asks the server for the time, and reckons from it when the next raid ends.</summary>
    private void AskForSchedule() =>
        AskTime(
            now => genNextTime(now, RaidSchedule.PeriodSeconds),
            () =>
            {
                if (netErrReTryIdx++ < MostRetries)
                    AskForSchedule();
            }
        );

    private void CheckSchedule()
    {
        if (Registry.ServerNow >= WaveEndsAt)
            AskTime(EndRaid, ComplainOfLine);
        else if (!is_battle_ing && Registry.ServerNow >= RaidSchedule.StartOf(WaveEndsAt))
            AskTime(BeginRaid, ComplainOfLine);

        static void ComplainOfLine() => Complain("连接失败，请稍后再试。");
    }

    /// <summary>The running clock is ahead of the server's.</summary>
    private void PutOff()
    {
        Complain("时间验证错误，重试中");
        WaveEndsAt = WaveEndsAt.AddSeconds(PutOffSeconds);
    }

    private void BeginRaid(DateTime now)
    {
        if (now < RaidSchedule.StartOf(WaveEndsAt))
        {
            PutOff();
            return;
        }
        MonstersLeft = RaidSchedule.MonstersLeft(MonstersLeft, now, WaveEndsAt);
        if (MonstersLeft > 0)
        {
            BeginFight();
            return;
        }
        CountWin();
        genNextTime(now, RaidSchedule.PeriodSeconds);
    }

    private void EndRaid(DateTime now)
    {
        if (now < WaveEndsAt)
        {
            PutOff();
            return;
        }
        (WavesNotYetLooted, var nextEnd) = RaidSchedule.CatchUp(WavesNotYetLooted, now, WaveEndsAt);
        CallFightOff();
        genNextTime(nextEnd, secondsToNext: 0);
    }

    /// <summary>The raid is beaten off: its loot waits.</summary>
    private void CountWin()
    {
        WavesNotYetLooted++;
        saveCurCountInfo();
        isInitSucc = false;
        SaveUtil.clearMonsterWaveTimeInfo();
    }
}
