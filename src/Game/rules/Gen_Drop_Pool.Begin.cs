namespace EmberWilds;

// What is saved is taken up again, and what lacks is rolled
public static partial class Gen_Drop_Pool
{
    /// <summary>Begins the queues that a save doesn't have yet, or has lost. Needs the player and the account.</summary>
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
        // Only the first of these two is used. One empty queue would be saved as "", as if there were none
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

    private static void ReadPetSkills() =>
        allPetListRoot = [.. Rows<GDEPetSkillRootData>("p_s_", PetSkillRows).OfType<GDEPetSkillRootData>()];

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
