namespace EmberWilds;

/// <summary>
/// How far the slots of the two followers have grown.
/// When a slot's level is full, a breakthrough opens the next one.
/// </summary>
public partial class FFight_Break_Service
{
    /// <summary>The first follower's slot, and the second one's.</summary>
    public List<FFightBreakObj> curFFBreakObjList = [];

    public FFight_Break_Service()
    {
        string[] slots = SaveUtil.loadFollowerFightBreakInfo().Split('|');
        for (int slot = 0; slot < 2; slot++)
        {
            var saved = new SavedRecord(
                $"break of follower slot {slot + 1}",
                slots.ElementAtOrDefault(slot) ?? "",
                separator: ','
            );
            curFFBreakObjList.Add(
                new FFightBreakObj(level: saved.Int(0), exp: saved.Int(1), isSecond: slot == 1)
            );
        }
    }

    /// <summary>Returns the growth of one of the two slots.</summary>
    public FFightBreakObj getBreakObj(bool isSecond) => curFFBreakObjList[isSecond ? 1 : 0];
}
