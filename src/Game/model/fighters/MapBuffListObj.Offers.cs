namespace EmberWilds;

// What a run offers
public partial class MapBuffListObj
{
    private const int Offers = 3;
    private const int DoubleFire = 15,
        HandShot = 16,
        WallFlip = 24;

    /// <summary>Until this level ricochets are sure to be on offer, and some kinds are not.</summary>
    private const int LearnerLevel = 30;
    private const int WallFlipEntry = 26;

    public List<GDEJiXianBuffRootData> genJiXianChooseBuff()
    {
        bool isLearner = MyGameGolbal.playerObj!.curLevel <= LearnerLevel;
        buffListTmp.Clear();
        foreach (var row in allBuffList)
        {
            if (CanBeOffered(row, isLearner))
                buffListTmp.Add(row);
        }
        if (buffListTmp.Count == 0)
        {
            Log.Warn("every run buff is picked or closed: the offers repeat");
            buffListTmp.AddRange(allBuffList.Where(r => r.type != DoubleFire));
        }
        List<GDEJiXianBuffRootData> offers =
        [
            .. ClacUtil.GetRandomArray(Offers, 0, buffListTmp.Count - 1).Select(i => buffListTmp[i]),
        ];
        if (isLearner && getBuffByType(WallFlip) == null && !offers.Exists(o => o.type == WallFlip))
            offers[World.Current.Chance.Range(0, Offers)] = allBuffList[WallFlipEntry];
        return offers;
    }

    private bool CanBeOffered(GDEJiXianBuffRootData row, bool isLearner)
    {
        if (isLearner && row.type is 5 or 6 or 7 or 9 or 10 or 17 or 19 or 20 or 21 or 25)
            return false;
        if (row.type == DoubleFire)
            return false;
        if (MyGameGolbal.isInSpeedBattle ? row.type == HandShot : MyGameGolbal.isInYingJiu && row.type == WallFlip)
            return false;
        foreach (var picked in mapBuffList)
        {
            if (row.group > 0 && picked.baseData.group == row.group)
                return false;
            if (picked.baseData.Key == row.Key && picked.curFloor >= row.max_floor)
                return false;
        }
        return true;
    }
}
