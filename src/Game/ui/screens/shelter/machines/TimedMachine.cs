using System.Globalization;

namespace EmberWilds;

/// <summary>A machine whose level-up takes time: the drill or the lumber machine.</summary>
public abstract class TimedMachine
{
    public const int TopLevel = 100;
    private const float ShineSeconds = 3;

    public bool IsBeingRaised { get; private set; }

    public DateTime End { get; set; }

    /// <summary>Asks the server for the time. The level-up begins with the answer.</summary>
    public ServerJob StartJob { get; } = new();

    public ServerJob EndJob { get; } = new();

    public abstract int Level { get; }

    public abstract GDEMakeItemRootData Current { get; }

    public abstract GDEMakeItemRootData? Next { get; }

    /// <summary>The kind of <see cref="Wait"/> for the level-up, which speed-ups can shorten.</summary>
    public abstract int WaitKind { get; }

    public abstract MachineWords Words { get; }

    public int Seconds => int.Parse(Current.cd_time, CultureInfo.InvariantCulture);

    public double SecondsLeft => (End - Registry.ServerNow).TotalSeconds;

    protected abstract string SavedEnd { get; }
    protected abstract int Banner { get; }
    protected abstract SceneObject? Shine { get; }

    public static void ShowOff(SceneObject? shine)
    {
        if (shine is not { Exists: true })
            return;
        if (Registry.ShowsEffects)
            World.Current.Effects.Play("built", shine.Position);
        shine.Active = true;
        Timeline.Plan(
            ShineSeconds,
            () =>
            {
                if (shine.Exists)
                    shine.Active = false;
            }
        );
    }

    public void Restore()
    {
        IsBeingRaised = SavedEnd != "";
        if (IsBeingRaised)
            End = ClacUtil.strToTime(SavedEnd);
    }

    public void Begin(DateTime serverTime)
    {
        IsBeingRaised = true;
        MoveEnd(serverTime.AddSeconds(Seconds));
        Audio_Util.Play("ui_science_start");
        Wait.Of(WaitKind).PlanNotice();
    }

    public void MoveEnd(DateTime end) => SaveEnd(End = end);

    public void Finish()
    {
        IsBeingRaised = false;
        SaveUtil.AllOrNothing(Rise);
        Registry.Hud.ShowResult(Banner, $"{Level}");
        Audio_Util.Play("repair_success");
        ShowOff(Shine);
    }

    protected abstract void SaveEnd(DateTime end);

    protected abstract void Rise();
}

/// <param name="Notice">The text that tells a player who is away that the level-up is over.</param>
/// <param name="NoticeId">The number by which the platform tells its notices apart.</param>
public sealed record MachineWords(
    string NextLevel,
    string OutputThen,
    string OutputNow,
    string Notice,
    int NoticeId
);
