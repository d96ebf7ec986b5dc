/*
 * Decides what a press on the card's main button does. makeSysClick first turns away a motorcycle
 * that the shelter holds back and a drill that the mine holds back, then sends timed machines to
 * the server and finishes the rest at once. ShowMachineCard uses the same two gates for the
 * button's look.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void makeSysClick(SceneObject? btn)
    {
        if (curMakeSysBase is not { } record)
            return;
        // Read for every card, but it matters only on the motorcycle's: makeSysNow ignores the new
        // level for repairs.
        int motorcycleLevel = SaveUtil.LevelOfFacility(motor);
        if (IsBeyondShelter(motorcycleLevel))
            ErrorLine.Show($"需要先提升避难所等级到{motorcycleLevel}级后，可继续升级摩托车", seconds: 2);
        else if (IsBeyondMine(record))
            Announce.Toast(MineNote(record));
        else if (MachineOnCard is { } machine)
            AskToLevelUp(machine);
        else
            SaveUtil.AllOrNothing(() => makeSysNow(motorcycleLevel + 1));
    }

    private bool IsBeyondShelter(int motorcycleLevel) =>
        _systemOnCard == motor_level_up && Registry.Account.ShelterLevel < motorcycleLevel;

    // open_level is the number of floors of the mine that the player must have passed for the drill's next level
    private bool IsBeyondMine(GDEMakeItemRootData record) =>
        _systemOnCard == kuang_zuan_jing_ji && Registry.Account.NextMineFloor <= record.open_level;

    /// <summary>
    /// With an open_level of 10, a next floor of 10 is still refused and 11 is enough, hence the +
    /// 1.
    /// </summary>
    private static string MineNote(GDEMakeItemRootData record) =>
        LangUtil.getStr("矿洞达到{0}层后解锁", $"{record.open_level + 1}");
}
