namespace EmberWilds;

/// <summary>What all four shops share: how they draw items, and how they save offers.</summary>
public abstract class Shop
{
    protected const int EquipmentSets = 5;

    /// <summary>
    /// Returns the key of a random piece of that rarity; "" if <paramref name="type"/> names neither weapons nor
    /// equipment.
    /// </summary>
    public string dropEqKey(string type, int rarity) =>
        type switch
        {
            "equip" or "equip2" => DropUtil.dropOneEquip(rarity),
            "weapon" or "weapon2" => DropUtil.dropOneWeapon(rarity, suitsDifficulty: false),
            _ => "",
        };

    /// <summary>Returns the key of one of three gems.</summary>
    public string dropRockKey(string key) => $"rock{Util.rndInt(1, 4)}_0_{key.Split('_')[1]}";

    /// <summary>Replaces a general word such as "weapon" by the key of a drawn piece.</summary>
    protected virtual string Resolve(string picked) =>
        picked switch
        {
            "equip" or "weapon" => dropEqKey(picked, Rarity.Orange),
            "equip2" or "weapon2" => dropEqKey(picked, Rarity.Red),
            _ => picked.Contains("rock_") ? dropRockKey(picked) : picked,
        };

    protected ShopItemObj MakeOffer(string picked, int count, int price, int priceType)
    {
        string key = Resolve(picked);
        if (count == 1)
            key = DropUtil.shopCheckKey(key);
        return new ShopItemObj(
            key,
            count,
            price,
            priceType,
            isSold: false,
            ShopItemObj.NoDiscount,
            setNumber: Util.rndInt(1, EquipmentSets + 1)
        );
    }

    /// <summary>Reads a shop's saved offers. If the game doesn't know an item, only that offer is lost.</summary>
    /// <param name="fieldOfSavedPiece">The index of the field with <see cref="ShopItemObj.SavedPiece"/>.</param>
    protected static List<ShopItemObj> ReadOffers(
        string name,
        string saved,
        int fieldOfSavedPiece,
        Func<SavedRecord, ShopItemObj> read
    )
    {
        var offers = new List<ShopItemObj>();
        foreach (string text in saved.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            try
            {
                var record = new SavedRecord(name, text, separator: ',');
                var offer = read(record);
                offer.SavedPiece = record.Text(fieldOfSavedPiece);
                if (offer.IsOfKnownItem)
                    offers.Add(offer);
            }
            catch (KeyNotFoundException missing)
            {
                Log.Error($"{name}: \"{text}\" is dropped", missing);
            }
        }
        return offers;
    }

    protected static ShopItemObj ReadOffer(
        SavedRecord saved,
        int setNumber,
        float shareOfFullPrice = ShopItemObj.NoDiscount
    ) =>
        new(
            itemKey: saved.Text(0),
            count: saved.Amount(1, otherwise: 1),
            price: saved.Int(2),
            priceType: saved.Amount(3),
            isSold: saved.Text(4) == "True",
            shareOfFullPrice,
            setNumber
        );

    protected static string BeginningOfRecord(ShopItemObj offer) =>
        $"{offer.ItemKeyOnOffer},{offer.count},{offer.price},{offer.priceType},{offer.IsSold}";

    protected static string EndOfRecord(ShopItemObj offer) =>
        offer.SavedPiece.Length > 0 ? $",{offer.SavedPiece}" : "";
}
