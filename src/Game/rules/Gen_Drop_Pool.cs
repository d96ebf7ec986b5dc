namespace EmberWilds;

/// <summary>Rolls results ahead, so that nobody gets a better one by starting the game anew.</summary>
public static partial class Gen_Drop_Pool
{
    public static List<GDEPetSkillRootData> allPetListRoot = [];

    public static void gen_init() => NotBuilt.Yet();

    public static string gen_next_pool_for_stoneLevelUp(int rarity) => NotBuilt.Yet<string>();
    public static string gen_next_pool_for_coreLevelUp(int rarity) => NotBuilt.Yet<string>();
    public static string gen_next_pool_for_Box(int box_sub_type) => NotBuilt.Yet<string>();
    public static string gen_next_pool_for_petSkill(int rarity) => NotBuilt.Yet<string>();
    public static string gen_next_pool_for_surviorQuestReward(int type) => NotBuilt.Yet<string>();
    public static string gen_next_pool_for_surviorQuest() => NotBuilt.Yet<string>();
    public static string gen_next_pool_for_jijia(int rarity, int subType) => NotBuilt.Yet<string>();
}
