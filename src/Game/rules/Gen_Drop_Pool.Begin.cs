namespace EmberWilds;

public static partial class Gen_Drop_Pool
{
    public const int MechParts = 6;

    /// <summary>A saved record of queues.</summary>
    /// <param name="First">The number by which <see cref="SaveUtil.NextRolled"/> finds the first queue.</param>
    private readonly record struct QueueRecord(string Key, int Queues, int Type, int First);

    private static readonly QueueRecord[] Records =
    [
        new("DDD_stone_level_up", Queues: 2, RolledAhead.MergedStone, First: Rarity.Orange),
        new("DDD_stone_box", Queues: 4, RolledAhead.StoneBox, First: BoxKind.OrangeStone),
        new("DDD_pet_box", Queues: 4, RolledAhead.PetBox, First: BoxKind.OrangePet),
        new("DDD_eq_box", Queues: 1, RolledAhead.GearBox, First: BoxKind.RedGear),
        new("DDD_wp_box", Queues: 1, RolledAhead.WeaponBox, First: BoxKind.RedWeapon),
        new("DDD_pet_skill", Queues: 4, RolledAhead.PetSkills, First: Rarity.Gold),
        new("DDD_core_level_up", Queues: 3, RolledAhead.MergedCore, First: Rarity.Orange),
        new("DDD_core_box", Queues: 4, RolledAhead.CoreBox, First: BoxKind.OrangeCore),
    ];

    /// <summary>
    /// Fills the queues that the save doesn't have yet. The player and the account must be loaded before.
    /// </summary>
    public static void BeginQueues() => gen_init();

    public static void gen_init()
    {
        const int raritiesWithAddOns = 4;
        ReadPetSkills();
        foreach (var record in Records)
        {
            if (Lacks(record.Key, record.Queues))
                Begin(record);
        }
        // Only the first of these two queues is used. A single empty queue would be saved as "", as if there were no queue
        if (Lacks("DDD_survior_quest", queues: 2))
            Save("DDD_survior_quest", "|");
        if (Lacks("DDD_jijia_skill", raritiesWithAddOns * MechParts))
        {
            var parts =
                from rarity in Enumerable.Range(Rarity.Purple, raritiesWithAddOns)
                from subType in Enumerable.Range(1, MechParts)
                select gen_next_pool_for_jijia(rarity, subType) + "|";
            Save("DDD_jijia_skill", string.Concat(parts));
        }
        if (Lacks("DDD_survior_reward", queues: 4))
            Save(
                "DDD_survior_reward",
                string.Concat(
                    Enumerable.Range(1, 4).Select(type => gen_next_pool_for_surviorQuestReward(type) + "|")
                )
            );
    }

    private static void Begin(QueueRecord record)
    {
        Save(record.Key, new string('|', record.Queues - 1));
        for (int i = 0; i < record.Queues; i++)
            SaveUtil.NextRolled(record.Type, record.First + i);
    }

    private static bool Lacks(string key, int queues)
    {
        string record = SaveUtil.ReadRecord(key);
        return record.Length == 0 || record.Split('|').Length < queues;
    }

    private static void Save(string key, string slots) => SaveUtil.WriteRecord(key, slots);
}
