/*
 * Opens the gear windows from the item card: breaking, epic breaking, rebuilding and the set. The
 * first three close the socket lists before their window opens. A refused rebuild stops earlier,
 * with a toast, and leaves the lists as they were.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void itemInfoBreakBtnClick(SceneObject? btn)
    {
        if (!PassGate(CardKey.BreakGear, toastSeconds: 2))
            return;
        CloseSocketLists();
        GearUpgradeWindows.openBreakEq();
    }

    public void itemInfoBreakEpicBtnClick(SceneObject? btn)
    {
        CloseSocketLists();
        GearUpgradeWindows.openEqBreakEpic();
    }

    public void itemInfoEqMakeBtnClick(SceneObject? btn)
    {
        if (RebuildRefusal(Registry.ItemOnCard!) is { } refusal)
        {
            Announce.Toast(refusal.Reason, seconds: 3);
            return;
        }
        CloseSocketLists();
        GearUpgradeWindows.openEqMake();
    }

    /// <summary>
    /// Returns the first reason that applies, in a long and a short wording; null allows the
    /// rebuild.
    /// </summary>
    private static (string Reason, string OnKey)? RebuildRefusal(CollectObj gear)
    {
        // With a top level of 100 and a gain of 10, say, pieces of level 90 and up are refused.
        int tooHigh = Consts.TopLevel - GearRebuild.LevelsGained;
        // A quality of 0 means a perfect piece; below 0, the piece isn't identified yet
        if (gear is { Record.rarity: Rarity.Orange, OrangeQuality: > 0 and < Consts.GoodOrangeFrom })
            return ("残次品无法进行改造", "残次品不能改造");
        if (gear.EquipRecord!.level >= tooHigh)
            return (LangUtil.getStr("{0}级及以上装备暂未开放改造", $"{tooHigh}"), $"{tooHigh}级起未开放");
        return GearRebuild.Of(gear).Target == null ? (GearRebuild.NothingHigher, "不能改造") : null;
    }

    public void itemInfoEqGroupClick(SceneObject? btn) =>
        GearUpgradeWindows.openEqGroup(Registry.ItemOnCard!, ItemView.Own);
}
