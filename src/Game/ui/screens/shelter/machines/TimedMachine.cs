using System.Globalization;

namespace EmberWilds;

/// <summary>A machine whose level-up takes time: the drill or the lumber machine.</summary>
public abstract class TimedMachine
{
    public const int TopLevel = 100;
    private const float ShineSeconds = 3;

    /// <summary>True while the machine is on its way to its next level.</summary>
    public bool IsBeingRaised { get; private set; }

    /// <summary>When the machine's level-up is done, on the server's clock.</summary>
    public DateTime End { get; set; }

    /// <summary>Asks the server what time it is. The level-up begins with the answer.</summary>
    public ServerJob StartJob { get; } = new();

    /// <summary>Asks the server what time it is, to find out whether the level-up is done.</summary>
    public ServerJob EndJob { get; } = new();

    public abstract int Level { get; }

    /// <summary>The record of the machine's present level.</summary>
    public abstract GDEMakeItemRootData Current { get; }

    /// <summary>The record of the machine's next level; null when there is none.</summary>
    public abstract GDEMakeItemRootData? Next { get; }

    /// <summary>The kind of <see cref="Wait"/> for the level-up, which speed-ups can shorten.</summary>
    public abstract int WaitKind { get; }

    /// <summary>The texts on the machine's card and in its notice.</summary>
    public abstract MachineWords Words { get; }

    /// <summary>How long a level-up lasts. The record of the machine's present level says it.</summary>
    public int Seconds => int.Parse(Current.cd_time, CultureInfo.InvariantCulture);

    /// <summary>How long it is until the level-up is done.</summary>
    public double SecondsLeft => (End - Registry.ServerNow).TotalSeconds;

    protected abstract string SavedEnd { get; }
    protected abstract int Banner { get; }
    protected abstract SceneObject? Shine { get; }

    /// <summary>Shows off a machine on the map: it comes out of a cloud of dust, and shines for a moment.</summary>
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

    /// <summary>Reads from the save whether the machine is being raised, and until when.</summary>
    public void Restore()
    {
        IsBeingRaised = SavedEnd != "";
        if (IsBeingRaised)
            End = ClacUtil.strToTime(SavedEnd);
    }

    /// <summary>Begins the level-up at this time.</summary>
    public void Begin(DateTime serverTime)
    {
        IsBeingRaised = true;
        MoveEnd(serverTime.AddSeconds(Seconds));
        Audio_Util.Play("ui_science_start");
        Wait.Of(WaitKind).PlanNotice();
    }

    /// <summary>Changes the time at which the level-up is done, and saves it.</summary>
    public void MoveEnd(DateTime end) => SaveEnd(End = end);

    /// <summary>Ends the level-up: the machine gets its next level.</summary>
    public void Finish()
    {
        IsBeingRaised = false;
        SaveUtil.AllOrNothing(Rise);
        Registry.Hud.ShowResult(Banner, $"{Level}");
        Audio_Util.Play("repair_success");
        ShowOff(Shine);
    }

    protected abstract void SaveEnd(DateTime end);

    /// <summary>Forgets the saved end, and gives the machine its next level.</summary>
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
