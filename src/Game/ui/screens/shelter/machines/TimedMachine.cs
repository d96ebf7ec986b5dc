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

    /// <summary>Asks the server for the time at which the level-up begins.</summary>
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

    /// <summary>A level-up lasts as long as the level that it leaves says.</summary>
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

/// <summary>The drill of the mine, which brings up gems.</summary>
public sealed class Drill : TimedMachine
{
    public override int Level => Registry.Account.DrillLevel;
    public override GDEMakeItemRootData Current => Registry.Account.DrillRecord!;
    public override GDEMakeItemRootData? Next =>
        GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_zuan_" + (Level + 1));
    public override int WaitKind => Wait.Drill;
    public override MachineWords Words { get; } =
        new(
            NextLevel: "钻井机升至{0}级",
            OutputThen: "升级后每天产出{0}块白色品质晶石",
            OutputNow: "当前每天产出{0}块白色品质晶石",
            Notice: "钻井机升级已完成！",
            NoticeId: 6
        );

    protected override string SavedEnd => SaveUtil.getZuanJingLevelUpEndTime();
    protected override int Banner => ResultBanner.Drill;
    protected override SceneObject? Shine => Registry.DrillShine;

    protected override void SaveEnd(DateTime end) => SaveUtil.saveZuanJingLevelUpEndTime(end);

    protected override void Rise()
    {
        SaveUtil.clearZuanJingLevelUpEndTime();
        Registry.Account.RaiseDrill();
    }
}

/// <summary>The machine of the lumber camp, which cuts wood.</summary>
public sealed class LumberMachine : TimedMachine
{
    public override int Level => Registry.Account.LumberMachineLevel;
    public override GDEMakeItemRootData Current => Registry.Account.LumberMachineRecord!;
    public override GDEMakeItemRootData? Next =>
        GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_famu_" + (Level + 1));
    public override int WaitKind => Wait.LumberMachine;
    public override MachineWords Words { get; } =
        new(
            NextLevel: "伐木机升至{0}级",
            OutputThen: "升级后每天产出{0}个简易木材",
            OutputNow: "当前每天产出{0}个简易木材",
            Notice: "伐木机升级已完成！",
            NoticeId: 7
        );

    protected override string SavedEnd => SaveUtil.getFaMuJiLevelUpEndTime();
    protected override int Banner => ResultBanner.LumberMachine;
    protected override SceneObject? Shine => Registry.LumberMachineShine;

    protected override void SaveEnd(DateTime end) => SaveUtil.saveFaMuJiLevelUpEndTime(end);

    protected override void Rise()
    {
        SaveUtil.clearFaMuJiLevelUpEndTime();
        Registry.Account.RaiseLumberMachine();
    }
}
