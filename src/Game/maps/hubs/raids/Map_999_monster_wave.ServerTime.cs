namespace EmberWilds;

// Asks the server for its time, which decides when raids on the shelter begin and end
public partial class Map_999_monster_wave
{
    public bool isNeting;

    /// <summary>How often the server was asked again without an answer.</summary>
    public int netErrReTryIdx;

    private static void Complain(string text)
    {
        if (Registry.Hud is { uiMonsterWaveMain.Active: true } hud)
            hud.showErrTxt(LangUtil.getStr(text), seconds: 4);
    }

    /// <summary>Asks the server for its time.</summary>
    private void AskTime(Action<DateTime> then, Action failed)
    {
        isNeting = true;
        // Without a connection the request fails at once.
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

    private void AskForSchedule() =>
        AskTime(
            now => genNextTime(now, RaidSchedule.PeriodSeconds),
            () =>
            {
                if (netErrReTryIdx++ < MostRetries)
                    AskForSchedule();
            }
        );
}
