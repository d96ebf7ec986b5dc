namespace EmberWilds;

// Purchases of gold
public sealed partial class PurchasedGoods
{
    /// <summary>Gives the bought gold.</summary>
    private string GrantGold()
    {
        var row = purchase.Row;
        ref string doubling = ref Registry.Account.DoublingUsed[row.icon - 1]; // an icon has the number of its price tier, from 1
        bool isFirst = doubling == Noted.No;
        Give(Gold(row.reward_count_1), "普通充值" + purchase.PaidWith);
        if (isFirst)
        {
            doubling = Noted.Yes;
            SaveUtil.saveFirstChargeAbout();
        }
        Give(
            Gold(isFirst ? row.reward_count_1 : row.reward_count_2),
            "普通充值赠送" + (isFirst ? "首充翻倍" : "") + purchase.PaidWith
        );
        return "普通充值_档位:" + Tier;
    }

    /// <summary>Gives gold in place of goods that the player can't get, so that nobody pays for nothing.</summary>
    private string GrantGoldInstead()
    {
        Give(Gold(purchase.Row.reward_count_1), "普通充值" + purchase.PaidWith);
        return "普通充值_档位:" + Tier;
    }

    private static CollectObj Gold(int count) => new(ItemKey.Gold, count);
}
