/*
 * Loads how far the two follower slots have grown from one saved text, and keeps them in slot
 * order.
 */
namespace EmberWilds;

public partial class FFight_Break_Service
{
    public List<FFightBreakObj> curFFBreakObjList = [];

    public FFight_Break_Service()
    {
        string[] slots = SaveUtil.loadFollowerFightBreakInfo().Split('|');
        for (int slot = 0; slot < 2; slot++)
        {
            // A missing part counts as empty text, so the list gets two entries even from a short
            // save.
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

    public FFightBreakObj getBreakObj(bool isSecond) => curFFBreakObjList[isSecond ? 1 : 0];
}
