namespace EmberWilds;

public partial class PlayerObj
{
    // Items that are too good, or too bad, to be used by accident
    private static readonly HashSet<string> KeptHealing = ["hp9"]; // a herb
    private static readonly HashSet<string> KeptFood =
    [
        "food5", // raw meat
        "food8", // salted meat
        "food10", // a baked sweet potato
        "food11", // wild berries
        ItemKey.Tomato,
        "food16", // half a loaf
    ];
    private static readonly HashSet<string> KeptWater =
    [
        ItemKey.RainWater,
        ItemKey.AppleJuice,
        "water7", // boiled rain water
    ];

    public void updateQItem()
    {
        HealingItem = Chosen(SaveUtil.getQuickQKey());
        if (HealingItem != null)
            HasChosenHealingItem = true;
        else
            HealingItem = Bag
                .Items.Where(i => IsFree(i, ItemKind.Healing, KeptHealing))
                .MaxBy(i => i.Record.value1);
    }

    public void updateFoodItem() =>
        ChosenFood = Chosen(SaveUtil.getQuickFoodKey()) ?? FirstFree(ItemKind.Food, KeptFood);

    public void updateWaterItem() =>
        ChosenDrink = Chosen(SaveUtil.getQuickWaterKey()) ?? FirstFree(ItemKind.Water, KeptWater);

    private CollectObj? Chosen(string key) => key == Noted.Null ? null : Bag.getItem(key);

    private CollectObj? FirstFree(int kind, HashSet<string> kept) =>
        Bag.Items.Find(i => IsFree(i, kind, kept));

    private static bool IsFree(CollectObj item, int kind, HashSet<string> kept) =>
        // pb_key is the item's key for healing items, food and drink
        item.Record.type == kind
        && !kept.Contains(item.Record.pb_key);

    /// <summary>Counts what the bag could put on the buttons once their present items are used up.</summary>
    public (int Healing, int Food, int Water) CountBehindQuickKeys()
    {
        var (healing, food, water) = (0, 0, 0);
        foreach (var item in Bag.Items)
            if (item != HealingItem && IsFree(item, ItemKind.Healing, KeptHealing))
                healing += item.count;
            else if (item != ChosenFood && IsFree(item, ItemKind.Food, KeptFood))
                food += item.count;
            else if (item != ChosenDrink && IsFree(item, ItemKind.Water, KeptWater))
                water += item.count;
        return (healing, food, water);
    }

    /// <summary>Whether the healing button is empty although the player has healing items.</summary>
    public bool HasOnlyHealingThatNoKeyTakes =>
        HealingItem == null
        && Bag.Items.Exists(static item => item.count > 0 && KeptHealing.Contains(item.Key));

    public void initWaterItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (ChosenDrink != null)
            hud.updateWaterKeyBtn(ChosenDrink);
        hud.liveWaterKeyBtn(isShow: ChosenDrink != null);
    }
}
