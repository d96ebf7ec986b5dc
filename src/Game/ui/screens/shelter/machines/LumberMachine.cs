/*
 * Tells TimedMachine what is particular to the lumber machine, with its own level, recipe keys,
 * texts and saved end time.
 */
namespace EmberWilds;

/// <summary>The machine of the lumber camp, which cuts wood.</summary>
public sealed class LumberMachine : TimedMachine
{
    public override int Level => Registry.Account.LumberMachineLevel;
    public override GDEMakeItemRootData Current => Registry.Account.LumberMachineRecord!;
    /// <summary>
    /// Level + 1 is added up before it joins the text, so level 1 asks for make_sys_famu_2; without
    /// the brackets it would be make_sys_famu_11.
    /// </summary>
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

    /// <summary>
    /// Ends an upgrade by clearing its saved end and raising the level, from which Next then
    /// derives the following recipe.
    /// </summary>
    protected override void Rise()
    {
        SaveUtil.clearFaMuJiLevelUpEndTime();
        Registry.Account.RaiseLumberMachine();
    }
}
