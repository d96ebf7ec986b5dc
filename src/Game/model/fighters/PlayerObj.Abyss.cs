namespace EmberWilds;

public partial class PlayerObj
{
    public int getCurDeepHole1000ProcessId() => NextAbyssFloor;

    public int getCurDeepHole1000ProcessId2() => NextNightmareAbyssFloor;

    /// <summary>
    /// Notes that the player has passed floors. The saved floor is the next one; the ranking gets the last one that was
    /// passed.
    /// </summary>
    public void PassAbyssFloors(int moreFloors) => setCurDeepHole1000ProcessId(moreFloors);

    public void setCurDeepHole1000ProcessId(int moreFloors)
    {
        if (Deeper(ref NextAbyssFloor, moreFloors))
            MyHttpUtil.ReportAbyss(AbyssFloorsPassed);
        NewServerEvent.NoteBest(EventQuestKind.AbyssFloor, NextAbyssFloor);
        SaveUtil.SavePlaceAndProgress();
    }

    public void PassNightmareFloors(int moreFloors) => setCurDeepHole1000ProcessId2(moreFloors);

    public void setCurDeepHole1000ProcessId2(int moreFloors)
    {
        if (Deeper(ref NextNightmareAbyssFloor, moreFloors))
            MyHttpUtil.ReportNightmareAbyss(NightmareAbyssFloorsPassed);
        SaveUtil.SavePlaceAndProgress();
    }

    private static bool Deeper(ref int floor, int moreFloors)
    {
        bool isDeeper = floor < Consts.EndOfAbyss;
        floor = isDeeper ? floor + moreFloors : Consts.EndOfAbyss;
        return isDeeper;
    }
}
