/*
 * Turns an item's bare attack, defence and health into texts for bonuses, where a share is
 * multiplied by the amount. Growth compares two shares and gives the line that ChangeRow shows.
 */
namespace EmberWilds;

/// <summary>Attack, defence or health of an item before all bonuses.</summary>
public readonly record struct BaseValue(string Word, int Amount)
{
    public static List<BaseValue> Of(CollectObj item)
    {
        List<BaseValue> values =
        [
            new("攻击", item.BareAttack),
            new("防御", item.BareDefence),
            new("生命", item.BareHealth),
        ];
        // Values of zero are dropped, the order stays.
        return values.FindAll(value => value.Amount != 0);
    }

    public string Bonus(float share) => $"+{RoundUp.Share(share, Amount)}";

    public ValueChange Growth(float now, float then)
    {
        // A second decimal is used only if one would hide the growth: for amount 10, shares 0.01
        // and 0.014 both round to 0.1, but two decimals tell 0.1 from 0.14.
        int decimals = FineBonus(now, decimals: 1) == FineBonus(then, decimals: 1) ? 2 : 1;
        string before = FineBonus(now, decimals),
            after = FineBonus(then, decimals);
        return new(Word, before, after == before ? null : after);
    }

    private string FineBonus(float share, int decimals) => "+" + ClacUtil.Rounded(share * Amount, decimals);
}
