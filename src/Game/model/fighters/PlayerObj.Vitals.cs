namespace EmberWilds;

/// <summary>What a change of rage has led to: the rage state has begun, nothing, or it has ended.</summary>
public enum PoewrType
{
    hundred,
    other,
    zero,
}

// Health, food, water and rage
public partial class PlayerObj
{
    private const float FullRage = 100;

    /// <summary>The save follows health only after a move by this share of the maximum.</summary>
    public const double HealthSaveShare = 0.15;

    /// <summary>It follows food and water only after a move by more than so many points.</summary>
    private const int MealSaveStep = 10;

    // Kinds of change that the HUD's bars float
    private const int HealthBar = 1,
        FoodBar = 2,
        WaterBar = 3;

    /// <summary>Adds to his health or takes from it. At 0 he has fallen, which whoever calls looks for.</summary>
    /// <param name="isByItem">By something that he has eaten: it never kills, and the health bar tells a loss, too.</param>
    public void changeHp(long amount, bool isByItem = false)
    {
        long health = Math.Min(Health + amount, maxHp);
        if (amount < 0)
            health =
                Health + amount >= 0 ? Health + amount
                : isByItem ? 1
                : 0;
        if (amount != 0)
            Health = health;
        if (Health == 0 || Math.Abs(last_hp_tmp - Health) > maxHp * HealthSaveShare)
            SaveHealth();
        curHp = Health; // only a copy: whoever changes his health sets Health
        Registry.Hud?.updateBar(amount, HealthBar, isByItem);
    }

    private void SaveHealth()
    {
        SaveUtil.savePlayerHp();
        last_hp_tmp = Health;
    }

    /// <summary>Changes the player's rage, and tells when he flies into it or calms down.</summary>
    public PoewrType ChangeRage(float change) => changePower(change);

    public PoewrType changePower(float points)
    {
        if (Registry.IsDriving)
            return PoewrType.other;
        if (points != 0)
            Rage = Math.Clamp(Rage + points, 0, FullRage);
        var change = PoewrType.other;
        if (Rage == FullRage && !IsRaging)
            change = PoewrType.hundred;
        if (Rage == 0 && IsRaging)
            change = PoewrType.zero;
        if (change != PoewrType.other)
        {
            IsRaging = change == PoewrType.hundred;
            ComputeStats();
        }
        Registry.Hud?.updatePowerBar(IsRaging);
        return change;
    }

    /// <summary>Adds to his food or takes from it.</summary>
    /// <param name="showsLoss">The bar tells a loss, too.</param>
    public void changeFood(int change, bool showsLoss)
    {
        curFood = Fed(curFood, change, maxFood);
        if (IsMealWorthSaving(last_food_tmp, curFood))
        {
            SaveUtil.SaveVitals();
            last_food_tmp = curFood;
        }
        Registry.Hud?.updateBar(change, FoodBar, showsLoss);
    }

    /// <summary>Adds to his water or takes from it.</summary>
    /// <param name="showsLoss">The bar tells a loss, too.</param>
    public void changeWater(int change, bool showsLoss)
    {
        curWater = Fed(curWater, change, maxWater);
        if (IsMealWorthSaving(last_water_tmp, curWater))
        {
            SaveUtil.SaveVitals();
            last_water_tmp = curWater;
        }
        Registry.Hud?.updateBar(change, WaterBar, showsLoss);
    }

    private static int Fed(int now, int change, int most) =>
        change == 0 ? now : Math.Clamp(now + change, 0, most);

    private static bool IsMealWorthSaving(int saved, int now) =>
        now == 0 || Math.Abs(saved - now) > MealSaveStep;

    /// <summary>Puts a player who has died back on their feet.</summary>
    public void playDead()
    {
        changeHp(maxHp);
        Buffs.clearAllBuff();
        ChangeRage(-1.5f * FullRage); // more than there can be
    }

    /// <inheritdoc cref="playDead"/>
    public void GetBackOnFeet() => playDead();

    /// <summary>There is no limit of weight.</summary>
    /// <param name="item">Changes nothing.</param>
    public bool checkWeightCanPick(CollectObj item) => true;

    /// <summary>For scripts: whether a thing that gives this buff would do more than the one that is on. The game itself doesn't ask.</summary>
    public bool checkUseBuffItem(GDEBuffRootData buffSetData) => Buffs.checkUseBuffItem(buffSetData);

    /// <summary>Spends pieces of a stack of the bag. What using the item does, such as healing, happens too: once, whatever the count.</summary>
    public void SpendFrom(CollectObj collectObj, int count, bool isSaveNow = true) =>
        delItemAnyForBag(collectObj, count, isSaveNow);

    public void delItemAnyForBag(CollectObj collectObj, int count, bool isSaveNow = true)
    {
        collectObj.count = Math.Clamp(collectObj.count - count, 0, collectObj.count);
        ApplyAndSaveUseOf(collectObj, isSaveNow);
    }
}
