namespace EmberWilds;

/// <summary>A shop in which some items come along with a purchase for real money.</summary>
public abstract class ShopWithCharges : Shop
{
    private const int MostChargeOffers = 2;
    private const int ChargeOfferPercent = 30;

    public string has_gen_charge_key = "";

    public int has_gen_charge_count;

    protected void BeginRoll() => (has_gen_charge_key, has_gen_charge_count) = ("", 0);

    /// <summary>Decides by chance whether to offer an item that comes with this purchase.</summary>
    protected bool RollChargeOffer(string yuanOfPurchase)
    {
        if (yuanOfPurchase == Noted.None || Util.rndInt(0, 100) >= ChargeOfferPercent)
            return false;
        if (yuanOfPurchase == has_gen_charge_key || has_gen_charge_count >= MostChargeOffers)
            return false;
        has_gen_charge_key = yuanOfPurchase;
        has_gen_charge_count++;
        return true;
    }

    protected override string Resolve(string picked) =>
        picked switch
        {
            "weapon_guang_jian_oragne" => DropUtil.dropOneWeaponGuangJian(Rarity.Orange),
            "weapon_guang_jian_red" => DropUtil.dropOneWeaponGuangJian(Rarity.Red),
            "weapon_RRR_weapon_oragne" => DropUtil.DropSpecialWeapon(Rarity.Orange),
            "weapon_RRR_weapon_red" => DropUtil.DropSpecialWeapon(Rarity.Red),
            _ => base.Resolve(picked),
        };
}
