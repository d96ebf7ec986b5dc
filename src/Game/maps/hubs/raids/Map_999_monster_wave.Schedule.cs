/*
 * Begins and ends raids by the clock. CheckSchedule goes by Registry.ServerNow only to see that
 * something seems due; BeginRaid and EndRaid then test the time that the server answers, and if it
 * is too early PutOff moves the whole raid ten seconds on.
 */
namespace EmberWilds;

public partial class Map_999_monster_wave
{
    private void CheckSchedule()
    {
        if (Registry.ServerNow >= WaveEndsAt)
            AskTime(EndRaid, ComplainOfLine);
        else if (!is_battle_ing && Registry.ServerNow >= RaidSchedule.StartOf(WaveEndsAt))
            AskTime(BeginRaid, ComplainOfLine);

        static void ComplainOfLine() => Complain("连接失败，请稍后再试。");
    }

    /// <summary>Tries again later, since the server's clock says that it is too early.</summary>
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
        // The number shrinks with the time that is left: 30 saved monsters with half the raid over
        // become 15.
        MonstersLeft = RaidSchedule.MonstersLeft(MonstersLeft, now, WaveEndsAt);
        if (MonstersLeft > 0)
        {
            BeginFight();
            return;
        }
        // CountWin comes first, because it clears isInitSucc and the saved time, which genNextTime
        // then sets anew.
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
        // CatchUp has already reckoned the end of the next raid, so nothing is added.
        genNextTime(nextEnd, secondsToNext: 0);
    }

    private void CountWin()
    {
        WavesNotYetLooted++;
        saveCurCountInfo();
        isInitSucc = false;
        SaveUtil.clearMonsterWaveTimeInfo();
    }
}
