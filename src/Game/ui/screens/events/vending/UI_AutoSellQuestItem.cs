/*
 * Supplies the shared quest row with the texts, prizes, save and window of the vending machine's
 * event.
 */
namespace EmberWilds;

/// <summary>A row with a quest of the vending machine's event.</summary>
public sealed class UI_AutoSellQuestItem : ServerQuestRow
{
    private const int CoinsOfSimple = 1500;

    protected override string Title => "收集任务";
    protected override string Source => "售卖机任务";
    /// <summary>
    /// The count of exchange tickets comes from the quest. The second prize is 1500 coins for a
    /// simple quest and one lottery ticket for any other.
    /// </summary>
    protected override (string Key, int Count)[] Prizes =>
        [
            (ItemKey.ExchangeTicket, quest.reward_1_count),
            IsSimple ? (ItemKey.Coins, CoinsOfSimple) : (ItemKey.LotteryTicket, 1),
        ];

    protected override void Save() => SaveUtil.saveAutoSellQuestAbout();

    protected override void CloseWindow() => Registry.VendingMachineWindow!.autoSellMainCloseBtnClick();
}
