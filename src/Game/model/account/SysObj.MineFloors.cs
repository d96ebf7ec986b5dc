namespace EmberWilds;

// Down the mine
public partial class SysObj
{
    public void WinMineFloor(bool isNightmare)
    {
        ref int floor = ref isNightmare ? ref NextNightmareMineFloor : ref NextMineFloor;
        if (floor >= Consts.EndOfMine)
            return;
        floor++;
        SaveUtil.SaveMine();
        if (isNightmare)
        {
            MyHttpUtil.ReportNightmareMine(floor);
            return;
        }
        Registry.Player!.NewServerEvent.CountDeed(EventQuestKind.MineFloor, floor);
        MyHttpUtil.ReportMine(floor);
    }
}
