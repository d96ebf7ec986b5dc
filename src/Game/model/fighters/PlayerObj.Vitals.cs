namespace EmberWilds;

/// <summary>What a change of rage has led to: the rage state has begun, nothing has happened, or the state has ended.</summary>
public enum PoewrType
{
    hundred,
    other,
    zero,
}

public partial class PlayerObj
{
    private const float FullRage = 100;

    /// <summary>Health is saved only after it has changed by this share of the maximum.</summary>
    public const double HealthSaveShare = 0.15;

    /// <summary>Food and water are saved only after they have changed by more than this many points.</summary>
    private const int MealSaveStep = 10;

    private const int HealthBar = 1,
        FoodBar = 2,
        WaterBar = 3;

    /// <summary>Doesn't let the player fall when his health reaches 0: that is up to the caller.</summary>
    /// <param name="isByItem">
    /// Whether an item that the player has used causes the change. If it takes more health than the player has, it
    /// leaves one point. If it takes exactly as much, it leaves 0. Even then the player lives on, since code that uses
    /// items doesn't check for 0.
    /// </param>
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
        curHp = Health; // only a copy: code that changes the health sets Health
        Registry.Hud?.updateBar(amount, HealthBar, isByItem);
    }

    private void SaveHealth()
    {
        SaveUtil.savePlayerHp();
        last_hp_tmp = Health;
    }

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

    public void changeFood(int change, bool showsLoss)
    {
        curFood = Fed(curFood, change, maxFood);
        if (IsMealWorthSaving(last_food_tmp, curFood))
        {
            SaveUtil.savePlayerFood();
            last_food_tmp = curFood;
        }
        Registry.Hud?.updateBar(change, FoodBar, showsLoss);
    }

    public void changeWater(int change, bool showsLoss)
    {
        curWater = Fed(curWater, change, maxWater);
        if (IsMealWorthSaving(last_water_tmp, curWater))
        {
            SaveUtil.savePlayerWater();
            last_water_tmp = curWater;
        }
        Registry.Hud?.updateBar(change, WaterBar, showsLoss);
    }

    private static int Fed(int now, int change, int most) =>
        change == 0 ? now : Math.Clamp(now + change, 0, most);

    private static bool IsMealWorthSaving(int saved, int now) =>
        now == 0 || Math.Abs(saved - now) > MealSaveStep;

    public void playDead()
    {
        changeHp(maxHp);
        Buffs.clearAllBuff();
        ChangeRage(-1.5f * FullRage); // more than the rage can be, so none is left
    }

    public void GetBackOnFeet() => playDead();

    /// <summary>Always true: there is no limit of weight.</summary>
    /// <param name="item">Not used.</param>
    public bool checkWeightCanPick(CollectObj item) => true;

    public bool checkUseBuffItem(GDEBuffRootData buffSetData) => Buffs.checkUseBuffItem(buffSetData);

    /// <summary>
    /// Takes pieces from a stack. The effects of the item, such as healing, happen once for all of them.
    /// </summary>
    public void SpendFrom(CollectObj collectObj, int count, bool isSaveNow = true) =>
        delItemAnyForBag(collectObj, count, isSaveNow);

    public void delItemAnyForBag(CollectObj collectObj, int count, bool isSaveNow = true)
    {
        collectObj.count = Math.Clamp(collectObj.count - count, 0, collectObj.count);
        ApplyAndSaveUseOf(collectObj, isSaveNow);
    }
}
