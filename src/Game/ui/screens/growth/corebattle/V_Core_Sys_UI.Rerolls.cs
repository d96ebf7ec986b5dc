/*
 * Lets the player pay coins to draw the mutant or the buffs anew. Each has its own count of paid
 * draws, from which the price is looked up at every use. Both buttons pass through Reroll, which
 * checks, pays, draws and shows the result.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    private static Price MonsterPrice => CoreBattleRules.RerollPrice(Registry.Account.MutantDrawsPaid);
    private static Price BuffPrice => CoreBattleRules.RerollPrice(Registry.Account.MutantBuffDrawsPaid);

    public void coreBattleRefreshMonster(SceneObject? btn) =>
        Reroll(
            MonsterPrice,
            () =>
            {
                // The price was worked out before this runs, so only the next draw costs more.
                Registry.Account.MutantDrawsPaid++;
                Registry.Account.genCoreBattleMonsterInfo(isPaid: true);
                Cheer.Flash(core_battle_monster_icon);
            }
        );

    public void coreBattleRefreshBuff(SceneObject? btn) =>
        Reroll(
            BuffPrice,
            () =>
            {
                Registry.Account.MutantBuffDrawsPaid++;
                Registry.Account.genCoreBattleBuffInfo(isPaid: true);
                Cheer.Bounce(core_battle_buff_1_txt);
                Cheer.Bounce(core_battle_buff_2_txt);
            }
        );

    /// <param name="roll">
    /// Draws the mutant or the buffs anew, and saves them with the number of draws that were paid today.
    /// </param>
    private void Reroll(Price price, Action roll) =>
        SaveUtil.AllOrNothing(() =>
        {
            // Once the day is over, DemandTry returns false, and is called for its toast.
            if ((IsOverForToday && !DemandTry()) || !price.Pay(purpose: "刷新"))
                return;
            roll();
            updateCoreBattleUI();
        });
}
