namespace EmberWilds;

/// <summary>Attack, defence or health of an item before all bonuses. Steps and stars give shares of it.</summary>
public readonly record struct BaseValue(string Word, int Amount)
{
    /// <summary>Those that it has, attack first.</summary>
    public static List<BaseValue> Of(CollectObj item)
    {
        List<BaseValue> values =
        [
            new("攻击", item.BareAttack),
            new("防御", item.BareDefence),
            new("生命", item.BareHealth),
        ];
        return values.FindAll(value => value.Amount != 0);
    }

    /// <summary>"+" and so much of it, rounded up.</summary>
    public string Bonus(float share) => $"+{RoundUp.Share(share, Amount)}";

    /// <summary>The same with one decimal, for steps too small to show otherwise.</summary>
    public string FineBonus(float share) => "+" + ClacUtil.Rounded(share * Amount, decimals: 1);
}
