using System.Globalization;

namespace EmberWilds;

/// <summary>A machine whose level-up takes time, and what sets it apart from the other.</summary>
public abstract class TimedMachine
{
    public const int TopLevel = 100;
    private const float ShineSeconds = 3;

    /// <summary>It is on its way to its next level.</summary>
    public bool IsBeingRaised { get; private set; }

    /// <summary>When its level-up is done, on the server's clock.</summary>
    public DateTime End { get; set; }

    /// <summary>Asks the server for the time when the level-up begins.</summary>
    public ServerJob StartJob { get; } = new();

    /// <summary>Asks the server whether the level-up is done.</summary>
    public ServerJob EndJob { get; } = new();

    public abstract int Level { get; }

    /// <summary>The record of the level that it has.</summary>
    public abstract GDEMakeItemRootData Current { get; }

    /// <summary>The record of the level that it would reach.</summary>
    public abstract GDEMakeItemRootData? Next { get; }

    /// <summary>The kind of <see cref="Wait"/> by which items shorten its level-up.</summary>
    public abstract int WaitKind { get; }

    /// <summary>What its card and its notice say.</summary>
    public abstract MachineWords Words { get; }

    /// <summary>A level-up lasts as long as the level it leaves says.</summary>
    public int Seconds => int.Parse(Current.cd_time, CultureInfo.InvariantCulture);

    /// <summary>Until its level-up is done.</summary>
    public double SecondsLeft => (End - Registry.ServerNow).TotalSeconds;

    protected abstract string SavedEnd { get; }
    protected abstract int Banner { get; }
    protected abstract SceneObject? Shine { get; }

    /// <summary>The machine on the map comes out of the dust of the works, and shines for a moment.</summary>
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

    /// <summary>Reads from the save whether it is being raised, and until when.</summary>
    public void Restore()
    {
        IsBeingRaised = SavedEnd != "";
        if (IsBeingRaised)
            End = ClacUtil.strToTime(SavedEnd);
    }

    /// <summary>Its level-up begins at this time.</summary>
    public void Begin(DateTime serverTime)
    {
        IsBeingRaised = true;
        MoveEnd(serverTime.AddSeconds(Seconds));
        Audio_Util.Play("ui_science_start");
        Wait.Of(WaitKind).PlanNotice();
    }

    /// <summary>From now on its level-up is done at this time, also after a restart.</summary>
    public void MoveEnd(DateTime end) => SaveEnd(End = end);

    /// <summary>Its level-up is done: it has its next level.</summary>
    public void Finish()
    {
        IsBeingRaised = false;
        SaveUtil.AllOrNothing(Rise);
        Registry.Hud.ShowResult(Banner, $"{Level}");
        Audio_Util.Play("repair_success");
        ShowOff(Shine);
    }

    protected abstract void SaveEnd(DateTime end);

    /// <summary>Forgets the saved end, and takes the next level.</summary>
    protected abstract void Rise();
}

/// <param name="Notice">Tells a player who is away that the level-up is over.</param>
/// <param name="NoticeId">By which the platform tells its notices apart.</param>
public sealed record MachineWords(
    string NextLevel,
    string OutputThen,
    string OutputNow,
    string Notice,
    int NoticeId
);
