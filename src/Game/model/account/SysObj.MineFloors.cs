namespace EmberWilds;

// Down the mine
public partial class SysObj
{
    /// <summary>The floor that the player has come to is won: the next one opens.</summary>
    public void WinMineFloor(bool isNightmare)
    {
        ref int next = ref isNightmare ? ref NextNightmareMineFloor : ref NextMineFloor;
        if (next >= Consts.EndOfMine)
            return; // nobody gets into the floor at the end
        next++;
        SaveUtil.SaveMine();
        if (isNightmare)
        {
            MyHttpUtil.ReportNightmareMine(next);
            return;
        }
        // The quest goes by the furthest floor: it doesn't add them up
        Registry.Player.NewServerEvent.NoteBest(EventQuestKind.MineFloor, next);
        MyHttpUtil.ReportMine(next);
    }
}
