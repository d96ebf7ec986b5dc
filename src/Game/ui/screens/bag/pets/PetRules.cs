namespace EmberWilds;

/// <summary>The rules for the four slots of pets: when each slot opens, and which pet may go there.</summary>
public static class PetRules
{
    public const int Slots = 4;

    /// <summary>How many of the slots are for pets that fight.</summary>
    public const int BattleSlots = 2;
    public const int LastLevel = 999;
    private const int SlotOfRarePets = 1,
        MostOfOneValue = 2;

    /// <param name="slot">From 0.</param>
    public static string OpensAt(int slot) => Consts.pet_open_lv[slot] + LangUtil.getStr("级解锁");

    /// <param name="slot">From 0.</param>
    public static bool IsOpen(int slot, int playerLevel) => playerLevel >= Consts.pet_open_lv[slot];

    /// <summary>Returns why the pet can't go into the slot, and for how many seconds that is shown; null when it can.</summary>
    /// <param name="slot">From 0.</param>
    public static (string Text, float Seconds)? Refusal(
        CollectObj pet,
        int slot,
        CollectObj?[] deployed,
        int playerLevel
    )
    {
        if (!IsOpen(slot, playerLevel))
            return (OpensAt(slot), 1);
        if (slot == SlotOfRarePets && pet.Record.rarity < Rarity.Orange)
            return ("橙色及以上品质宠物可上阵2号位", 1);
        var others = deployed.Where((_, i) => i != slot).OfType<CollectObj>().Select(MainValue).ToList();
        if (pet.BareAttack >= 1 && IsFull(StatKind.Attack))
            return ("同时只能上阵2只增加攻击的宠物", 2);
        if (pet.BareDefence >= 1 && IsFull(StatKind.Defence))
            return ("同时只能上阵2只增加防御的宠物", 2);
        if (pet.BareHealth >= 1 && IsFull(StatKind.Health))
            return ("同时只能上阵2只增加生命的宠物", 2);
        return null;

        bool IsFull(int value) => others.Count(other => other == value) >= MostOfOneValue;
    }

    private static int? MainValue(CollectObj pet) =>
        pet.BareAttack >= 1 ? StatKind.Attack
        : pet.BareHealth >= 1 ? StatKind.Health
        : pet.BareDefence >= 1 ? StatKind.Defence
        : null;
}
