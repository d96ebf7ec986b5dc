/*
 * Compares players by attack, defence or health, in one zone or in all. ShowStrength opens either
 * tab on attack, and the three buttons switch the stat through proBtnClick.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Button propAtkBtn,
        propDefBtn,
        propHpBtn;

    [Count(3)]
    public SceneObject[] propLitArr;

    /// <summary>True while strength is compared over all zones.</summary>
    public bool isMuliServerPropRank;

    private void ShowStrength(int tab)
    {
        // ShowBoard would hide these buttons, so the tab is lit here directly. That call also sets
        // isMuliServerPropRank, which the attack click reads, so it must come first.
        propRankBtns.Active = true;
        checkRankTabShow(tab - 1);
        propAtkBtnClick();
    }

    public void propAtkBtnClick(SceneObject? btn = null) => proBtnClick(StatKind.Attack);

    public void propDefBtnClick(SceneObject? btn) => proBtnClick(StatKind.Defence);

    public void propHpBtnClick(SceneObject? btn) => proBtnClick(StatKind.Health);

    /// <param name="stat">A <see cref="StatKind"/>.</param>
    public void proBtnClick(int stat)
    {
        for (int i = 0; i < propLitArr.Length; i++)
            propLitArr[i].Active = i + 1 == stat;
        var (key, title) = stat switch
        {
            StatKind.Attack => ("atk_rank", "攻击属性榜"),
            StatKind.Defence => ("def_rank", "防御属性榜"),
            _ => ("hp_rank", "生命属性榜"),
        };
        int first = isMuliServerPropRank ? RankType.AttackInAllZones : RankType.Attack;
        // Stats count from 1: stat 1 gives the first type and stat 3 the one two above it, so the
        // three types must be consecutive.
        AskForRanking(
            first + stat - 1,
            isMuliServerPropRank ? "跨区" + title : title,
            RankingRequest(isMuliServerPropRank ? key + "_muli_server" : key, places: 50)
        );
    }
}
