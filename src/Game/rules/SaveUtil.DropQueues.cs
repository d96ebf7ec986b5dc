namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>A queue with this many results or fewer gets a new batch.</summary>
    private const int LowWater = 9;

    /// <param name="Slot">The queue's index in the saved record, whose queues are joined by "|".</param>
    private sealed record DropQueue(string Key, int Slot, Func<string> NextBatch, bool IsGear = false);

    /// <param name="rolled">One of <see cref="RolledAhead"/>.</param>
    private static DropQueue? QueueOf(int rolled, int what, int mechPart) =>
        rolled switch
        {
            RolledAhead.MergedStone => new(
                "DDD_stone_level_up",
                what - Rarity.Orange,
                () => Gen_Drop_Pool.gen_next_pool_for_stoneLevelUp(what)
            ),
            RolledAhead.StoneBox => new(
                "DDD_stone_box",
                what - BoxKind.OrangeStone,
                () => Gen_Drop_Pool.gen_next_pool_for_Box(what)
            ),
            RolledAhead.PetBox => new(
                "DDD_pet_box",
                what - BoxKind.OrangePet,
                () => Gen_Drop_Pool.gen_next_pool_for_Box(what)
            ),
            RolledAhead.GearBox => new(
                "DDD_eq_box",
                Slot: 0,
                () => Gen_Drop_Pool.gen_next_pool_for_Box(what),
                IsGear: true
            ),
            RolledAhead.WeaponBox => new(
                "DDD_wp_box",
                Slot: 0,
                () => Gen_Drop_Pool.gen_next_pool_for_Box(what),
                IsGear: true
            ),
            RolledAhead.Mission => new(
                "DDD_survior_quest",
                Slot: 0,
                Gen_Drop_Pool.gen_next_pool_for_surviorQuest
            ),
            RolledAhead.PetSkills => new(
                "DDD_pet_skill",
                what - Rarity.Gold,
                () => Gen_Drop_Pool.gen_next_pool_for_petSkill(what)
            ),
            RolledAhead.MergedCore => new(
                "DDD_core_level_up",
                what - Rarity.Orange,
                () => Gen_Drop_Pool.gen_next_pool_for_coreLevelUp(what)
            ),
            RolledAhead.CoreBox => new(
                "DDD_core_box",
                what - BoxKind.OrangeCore,
                () => Gen_Drop_Pool.gen_next_pool_for_Box(what)
            ),
            RolledAhead.MechAddOn => new(
                "DDD_jijia_skill",
                (what - Rarity.Purple) * Gen_Drop_Pool.MechParts + mechPart - 1,
                () => Gen_Drop_Pool.gen_next_pool_for_jijia(what, mechPart)
            ),
            RolledAhead.MissionGear => new(
                "DDD_survior_reward",
                what - 1,
                () => Gen_Drop_Pool.gen_next_pool_for_surviorQuestReward(what),
                IsGear: true
            ),
            _ => null,
        };

    /// <summary>Takes the next result of a queue; "" when there is no such queue.</summary>
    /// <param name="what">Depending on <paramref name="rolled"/>, a rarity, a <see cref="BoxKind"/> or a kind of reward.</param>
    /// <param name="mechPart">The part, from 1, for add-ons of the mech.</param>
    public static string getOneByDDD(int rolled, int what = 0, int mechPart = 0)
    {
        if (QueueOf(rolled, what, mechPart) is not { } queue)
            return "";
        string[] slots = ReadRecord(queue.Key).Split('|');
        if (queue.Slot < 0 || queue.Slot >= slots.Length)
            return "";

        string waiting = slots[queue.Slot];
        if (waiting.Split(',').Length <= LowWater)
            waiting += (waiting.Length == 0 ? "" : ",") + queue.NextBatch();
        slots[queue.Slot] = Util.delFirstByStrArr(waiting);
        WriteRecord(queue.Key, string.Join('|', slots));
        string next = Util.getFirstByStrArr(waiting);
        return queue.IsGear ? eqCheckLv2(next) : next;
    }

    public static string NextRolled(int rolled, int what = 0, int mechPart = 0) =>
        getOneByDDD(rolled, what, mechPart);

    /// <summary>Gives gear that waited in a queue its level, which is near the player's.</summary>
    public static string eqCheckLv2(string itemKey)
    {
        if (
            itemKey.Split('_') is [var family, var level, var number]
            && int.TryParse(level, out _)
            && int.TryParse(number, out int rarity)
        )
            return GradedKey.OfPlayersLevel(family, rarity);
        Log.Error($"no gear of a level: {itemKey}");
        return itemKey;
    }
}
