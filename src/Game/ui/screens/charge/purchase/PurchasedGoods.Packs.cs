namespace EmberWilds;

// Packs that wait in their windows until the player takes their contents
public sealed partial class PurchasedGoods
{
    /// <summary>Opens a pack that was bought.</summary>
    private string OpenPack()
    {
        string name;
        switch (Tier)
        {
            case "c1":
                (Registry.Account.DaysWithPetPack, name) = (1, "首充1元宠包");
                break;
            case "c6":
                (Registry.Account.DaysWithSwordPack, name) = (1, "首充6元光剑");
                break;
            case "c9":
                (Registry.Account.DaysWithSecondPack, name) = (1, "首充9元光剑");
                break;
            case "c30":
                (Registry.Account.CheapSetState, name) = (SetSale.Bought, "30元套装");
                break;
            case "c328":
                (Registry.Account.DearSetState, name) = (SetSale.Bought, "328元套装");
                break;
            default:
                return "";
        }
        if (Tier is "c30" or "c328")
            SaveUtil.SaveSetSale();
        else
            SaveUtil.saveFirstChargeAbout();
        Announce.To(() => Registry.Hud.PackAndSaleWindows.ShowPackBought(purchase.Yuan));
        return name;
    }

    /// <summary>Marks a special sale as paid; the player takes it from its window. When another offer has taken its place meanwhile, the contents are handed out at once.</summary>
    private string OpenRarePack()
    {
        int[] places = [1, 2];
        int place = Array.Find(
            places,
            p => Registry.Account.SaleAt(p) is { State: SpecialSale.OnOffer } s && s.Kind == Number
        );
        if (Number > 0 && place > 0)
        {
            Registry.Account.SaleAt(place).State = SpecialSale.Bought;
            SysObj.SaveSale(place);
        }
        else
            SpecialSale.Contents(Number, hasExtraGold: true).ForEach(item => Give(item, "稀有礼包"));
        Announce.To(Registry.Hud.PackAndSaleWindows.ShowRarePackBought);
        return Line("稀有礼包");
    }
}
