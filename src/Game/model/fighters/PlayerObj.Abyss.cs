namespace EmberWilds;

// The floors of the abyss that the player has passed
public partial class PlayerObj
{
    public int getCurDeepHole1000ProcessId() => NextAbyssFloor;

    public int getCurDeepHole1000ProcessId2() => NextNightmareAbyssFloor;

    /// <summary>He has left so many more floors of the abyss behind. Its floor is the one that comes next, and the ranking has the last that was passed.</summary>
    public void PassAbyssFloors(int moreFloors) => setCurDeepHole1000ProcessId(moreFloors);

    public void setCurDeepHole1000ProcessId(int moreFloors)
    {
        if (Deeper(ref NextAbyssFloor, moreFloors))
            MyHttpUtil.ReportAbyss(AbyssFloorsPassed);
        // The quest goes by the furthest floor: it doesn't add them up
        NewServerEvent.NoteBest(EventQuestKind.AbyssFloor, NextAbyssFloor);
        SaveUtil.SavePlaceAndProgress();
    }

    /// <summary>He has left so many more floors of the nightmare's abyss behind.</summary>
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
