/*
 * Moves the player one floor on after a win in the mine, then saves and reports the new floor.
 */
namespace EmberWilds;

public partial class SysObj
{
    public void WinMineFloor(bool isNightmare)
    {
        // A reference, not a copy: next++ below raises the chosen property itself.
        ref int next = ref isNightmare ? ref NextNightmareMineFloor : ref NextMineFloor;
        if (next >= Consts.EndOfMine)
            return; // floors from here on aren't open yet
        next++;
        SaveUtil.SaveMine();
        if (isNightmare)
        {
            MyHttpUtil.ReportNightmareMine(next);
            return;
        }
        Registry.Player.NewServerEvent.NoteBest(EventQuestKind.MineFloor, next);
        MyHttpUtil.ReportMine(next);
    }
}
