/*
 * Holds the pack on offer to the player, with its state, price, goods and end, and the table of
 * packs that it is filled from. Open starts an offer and Read restores one from the save; both use
 * Fill to copy goods and price from the table. The save keeps the kind but neither goods nor
 * price, so the order of the table is part of the save's meaning. IsOffered and MayBeReplaced
 * judge the state at the time that the caller passes in.
 */
namespace EmberWilds;

/// <summary>
/// A pack that is offered for eight hours after a success of the player, such as a merge that gave a red pet.
/// </summary>
public sealed class SpecialSale(bool hasExtraGold)
{
    /// <summary>
    /// Read takes the state from the save as a plain number, so a changed value here would give
    /// existing saves another meaning.
    /// </summary>
    public const int OnOffer = 0,
        Bought = 1,
        Claimed = 2;
    private const int OfferHours = 8;

    /// <summary>
    /// The same key may stand in Goods more than once: each entry becomes a heap of its own.
    /// </summary>
    private sealed record Pack(int Price, int ExtraGold, params (string Key, int Count)[] Goods);

    /// <summary>The packs by <see cref="SaleKind"/>, from 1.</summary>
    private static readonly Pack[] Packs =
    [
        new(
            Price: 98,
            ExtraGold: 980,
            (ItemKey.PetFood, 100),
            (ItemKey.PetFood, 100),
            (ItemKey.PetAdvance, 50),
            (ItemKey.PetBreak, 5)
        ),
        new(
            Price: 198,
            ExtraGold: 1980,
            (ItemKey.OrangeSkinTicket, 1),
            (ItemKey.OrangeSkinTicket, 1),
            (ItemKey.OrangeSkinTicket, 1),
            (ItemKey.BuildingMaterial, 100)
        ),
        new(
            Price: 328,
            ExtraGold: 3280,
            (ItemKey.RedStoneBox, 1),
            (ItemKey.OrangeStoneBox, 1),
            (ItemKey.GoldStoneBox, 1),
            (ItemKey.GoldStoneBox, 1)
        ),
        new(
            Price: 328,
            ExtraGold: 3280,
            (ItemKey.RedAttackGem, 1),
            (ItemKey.OrangeAttackGem, 1),
            (ItemKey.OrangeDefenceGem, 1),
            (ItemKey.OrangeHealthGem, 1)
        ),
        new(
            Price: 328,
            ExtraGold: 3280,
            (ItemKey.RedCoreBox, 1),
            (ItemKey.OrangeCoreBox, 1),
            (ItemKey.GoldCoreBox, 1),
            (ItemKey.GoldCoreBox, 1)
        ),
        new(
            Price: 60,
            ExtraGold: 600,
            (GradedKey.OfPlayersLevel("ak2", Rarity.Red), 1), // a crossbow
            (ItemKey.Arrows, 200),
            (ItemKey.Arrows, 200),
            (ItemKey.Arrows, 200)
        ),
        new(
            Price: 328,
            ExtraGold: 3280,
            (GradedKey.Of("pet12", Rarity.Red), 1),
            (GradedKey.Of("pet13", Rarity.Orange), 1),
            (ItemKey.PurplePetBox, 1),
            (ItemKey.PurplePetBox, 1)
        ),
        new(
            Price: 60,
            ExtraGold: 500,
            (ItemKey.GoldAttackGem, 2),
            (ItemKey.GoldDefenceGem, 2),
            (ItemKey.GoldHealthGem, 2),
            (ItemKey.Gold, 500)
        ),
    ];

    /// <summary>The <see cref="SaleKind"/> of the pack; 0 = none.</summary>
    public int Kind;

    public int State;

    public int Price;

    public List<CollectObj> Goods = [];

    /// <summary>
    /// Starts as DateTime.MinValue, so a sale that was never opened may be replaced at once.
    /// </summary>
    public DateTime End;

    /// <summary>
    /// Joins heaps with the same key for display and leaves Goods as it is. Two heaps of 100 pet
    /// food become one of 200, and in the last pack 500 gold and 500 extra gold become 1000. A lone
    /// heap is passed on as the same object.
    /// </summary>
    public List<CollectObj> GoodsAsShown =>
        [
            .. Goods
                .GroupBy(thing => thing.Key)
                .Select(same =>
                    same.Count() == 1 ? same.First() : new CollectObj(same.Key, same.Sum(thing => thing.count))
                ),
        ];

    /// <summary>
    /// This is not the opposite of MayBeReplaced: a claimed pack is no longer offered, yet it can't
    /// be replaced until its hours are over.
    /// </summary>
    public bool IsOffered(DateTime now) => Kind != 0 && State == OnOffer && End > now;

    /// <summary>Whether another pack may replace this one. A pack that is paid for stays until it is claimed.</summary>
    public bool MayBeReplaced(DateTime now) => State != Bought && End < now;

    /// <summary>
    /// Overwrites the former pack without asking MayBeReplaced, so that check belongs to the
    /// caller.
    /// </summary>
    public void Open(int kind, DateTime now)
    {
        Kind = kind;
        State = OnOffer;
        End = now.AddHours(OfferHours);
        Fill(kind);
    }

    public void Fill(int kind)
    {
        Goods = Contents(kind, hasExtraGold);
        // A kind without a pack has no goods and leaves the price as it was. The check also keeps
        // the index inside the table.
        if (Goods.Count > 0)
            Price = Packs[kind - 1].Price;
    }

    public static List<CollectObj> Contents(int kind, bool hasExtraGold)
    {
        // Kinds count from 1 and the array from 0. Kind 0 stands for no pack, and a number beyond
        // the table gives an empty list as well.
        if (kind < 1 || kind > Packs.Length)
            return [];
        var pack = Packs[kind - 1];
        List<CollectObj> goods = [.. pack.Goods.Select(some => new CollectObj(some.Key, some.Count))];
        if (hasExtraGold)
            goods.Add(new CollectObj(ItemKey.Gold, pack.ExtraGold));
        return goods;
    }

    public void Read(SavedRecord saved)
    {
        Kind = saved.Amount(0);
        State = saved.Amount(1);
        // Without an end there is no offer to restore, so End, the goods and the price stay
        // untouched.
        if (saved.Text(2) is Noted.None or "")
            return;
        End = saved.Time(2, End);
        Fill(Kind); // fills the sale even when the offer has ended: its payment may still be on the way
    }
}
