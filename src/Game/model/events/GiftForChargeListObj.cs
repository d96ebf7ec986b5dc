/*
 * Offers one entry point that takes an amount of coins.
 */
namespace EmberWilds;

/// <summary>Gifts for spending.</summary>
public partial class GiftForChargeListObj
{
    public void addCostCoint(int addCoin) => NotBuilt.Yet();
}
