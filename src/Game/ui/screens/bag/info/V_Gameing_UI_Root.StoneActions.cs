/*
 * Answers the card's buttons for raising accessories and gems. Breaking a stone and opening the
 * epic gem window both close the socket lists first; the merge buttons instead take the player to
 * a bench.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void itemInfoStoneBreakBtnClick(SceneObject? btn) => BreakStone(Registry.ItemOnCard!);

    public void itemInfoStoneBreakBtnMiniClick(SceneObject? btn) =>
        BreakStone(Registry.ItemOnCard!.FirstStone);

    public void itemInfoStoneBreakBtnMiniClick_2(SceneObject? btn) =>
        BreakStone(Registry.ItemOnCard!.SecondStone);

    public void itemInfoStoneLevelUpGoBtnClick(SceneObject? btn) => WalkToBench(FeatureKind.StoneMerge);

    public void itemInfoRockLevelUpGoBtnClick(SceneObject? btn) => WalkToBench(FeatureKind.GemMerge);

    public void itemInfoRockEpicBtnClick(SceneObject? btn)
    {
        CloseSocketLists();
        GemWindows.openRockEpic(Registry.ItemOnCard!);
    }

    private void BreakStone(CollectObj? stone)
    {
        CloseSocketLists();
        // The stone to break is handed over through Registry, since openBreakStone takes no
        // argument; it must be set before that call.
        Registry.ItemInWork = stone;
        AccessoryCentre.openBreakStone();
    }

    private void WalkToBench(int jump)
    {
        // Checked before LeaveBag, so that a refused trip shows the reason and leaves the bag
        // open.
        if (Util.ObstacleTo(jump) is { } obstacle)
        {
            Announce.Toast(obstacle);
            return;
        }
        LeaveBag();
        Util.GoToFeature(jump);
    }
}
