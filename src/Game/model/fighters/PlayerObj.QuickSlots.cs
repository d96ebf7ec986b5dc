namespace EmberWilds;

// The items behind the three quick-use buttons
public partial class PlayerObj
{
    /// <summary>From this level on a better healing item no longer takes the slot by itself.</summary>
    private const int OwnChoiceLevel = 8;

    // Too good, or too bad, to be used by an unlucky touch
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

    /// <summary>Null on the survival islands: their keys serve nothing from home, though rewards for home can be taken there.</summary>
    private static V_Gameing_UI_Root? QuickKeys => Registry.IsInSurvival ? null : Registry.vGameingUIRoot;

    public void updateQItem()
    {
        Q_item = Chosen(SaveUtil.getQuickQKey());
        if (Q_item != null)
            isHasHandSetQ = true;
        else
            Q_item = itemListObj
                .itemList.Where(i => IsFree(i, ItemKind.Healing, KeptHealing))
                .MaxBy(i => i.baseData.value1);
    }

    public void updateFoodItem() =>
        FOOD_KEY_item = Chosen(SaveUtil.getQuickFoodKey()) ?? FirstFree(ItemKind.Food, KeptFood);

    public void updateWaterItem() =>
        WATER_KEY_item = Chosen(SaveUtil.getQuickWaterKey()) ?? FirstFree(ItemKind.Water, KeptWater);

    private CollectObj? Chosen(string key) => key == "null" ? null : itemListObj.getItem(key);

    private CollectObj? FirstFree(int kind, HashSet<string> kept) =>
        itemListObj.itemList.Find(i => IsFree(i, kind, kept));

    private static bool IsFree(CollectObj item, int kind, HashSet<string> kept) =>
        item.baseData.type == kind && !kept.Contains(item.baseData.pb_key);

    /// <summary>How many of their kind he has besides what their keys use. Those that he keeps for himself don't count.</summary>
    public (int Healing, int Food, int Water) CountBehindQuickKeys()
    {
        var (healing, food, water) = (0, 0, 0);
        foreach (var item in itemListObj.itemList)
            if (item != Q_item && IsFree(item, ItemKind.Healing, KeptHealing))
                healing += item.count;
            else if (item != FOOD_KEY_item && IsFree(item, ItemKind.Food, KeptFood))
                food += item.count;
            else if (item != WATER_KEY_item && IsFree(item, ItemKind.Water, KeptWater))
                water += item.count;
        return (healing, food, water);
    }

    public void initQItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (Q_item != null)
            hud.updateQBtn(Q_item);
        hud.liveQBtn(Q_item != null);
    }

    public void initFoodItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (FOOD_KEY_item != null)
            hud.updateFoodKeyBtn(FOOD_KEY_item);
        hud.liveFoodKeyBtn(FOOD_KEY_item != null);
    }

    public void initWaterItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (WATER_KEY_item != null)
            hud.updateWaterKeyBtn(WATER_KEY_item);
        hud.liveWaterKeyBtn(WATER_KEY_item != null);
    }

    public void checkQByAddItem(CollectObj item)
    {
        if (item.baseData.type != ItemKind.Healing)
            return;
        bool isSame = Q_item?.data_key == item.data_key;
        bool isBetter =
            Q_item == null
                ? !KeptHealing.Contains(item.data_key)
                : curLevel < OwnChoiceLevel && !isHasHandSetQ && item.baseData.value1 > Q_item.baseData.value1;
        if (!isSame && isBetter)
            Q_item = item;
        if (isSame || isBetter)
            initQItemView();
    }

    public void checkFoodByAddItem(CollectObj item)
    {
        if (Takes(ref FOOD_KEY_item, item, ItemKind.Food, KeptFood))
            initFoodItemView();
    }

    public void checkWaterByAddItem(CollectObj item)
    {
        if (Takes(ref WATER_KEY_item, item, ItemKind.Water, KeptWater))
            initWaterItemView();
    }

    /// <summary>Fills an empty slot; true when its button must be drawn again.</summary>
    private static bool Takes(ref CollectObj? slot, CollectObj item, int kind, HashSet<string> kept)
    {
        if (item.baseData.type != kind)
            return false;
        if (slot != null)
            return slot.data_key == item.data_key;
        if (kept.Contains(item.baseData.pb_key))
            return false;
        slot = item;
        SaveUtil.savePlayerBasePro(); // or the next start would choose differently
        return true;
    }
}
