namespace EmberWilds;

// Notes which floors of the mine the player has won
public partial class SysObj
{
    /// <summary>Counts the next mine floor as won, and so opens the floor after it.</summary>
    public void WinMineFloor(bool isNightmare)
    {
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
        // The quest asks for the furthest floor, not for a sum of floors
        Registry.Player.NewServerEvent.NoteBest(EventQuestKind.MineFloor, next);
        MyHttpUtil.ReportMine(next);
    }
}
