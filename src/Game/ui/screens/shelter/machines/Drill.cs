/*
 * Tells TimedMachine what is particular to the drill: its level and recipe on the account, its
 * texts and where the end of an upgrade is saved.
 */
namespace EmberWilds;

/// <summary>The drill of the mine, which brings up gems.</summary>
public sealed class Drill : TimedMachine
{
    public override int Level => Registry.Account.DrillLevel;
    /// <summary>
    /// DrillRecord must be set before this is read, as the ! checks nothing at run time.
    /// </summary>
    public override GDEMakeItemRootData Current => Registry.Account.DrillRecord!;
    /// <summary>
    /// At level 3 the key is make_sys_zuan_4; callers must be ready for null.
    /// </summary>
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
        // Otherwise the saved end would outlast its upgrade.
        SaveUtil.clearZuanJingLevelUpEndTime();
        Registry.Account.RaiseDrill();
    }
}
