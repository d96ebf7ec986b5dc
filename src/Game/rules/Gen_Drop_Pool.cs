namespace EmberWilds;

/// <summary>Rolls results ahead, so that nobody gets a better result by restarting the game.</summary>
public static partial class Gen_Drop_Pool
{
    private const int PetSkillRows = 79,
        SurvivorQuests = 20;
    private const int SkillsOfPink = 3,
        SkillsOfRed = 2;

    public static List<GDEPetSkillRootData> allPetListRoot = [];

    private static IEnumerable<T?> Rows<T>(string stem, int count)
        where T : IGDEData => Enumerable.Range(1, count).Select(n => GdeRootUtil.getRootData<T>(stem + n));

    private static string Batch(int count, Func<string> roll) =>
        string.Join(',', Enumerable.Range(0, count).Select(_ => roll()));

    public static string gen_next_pool_for_stoneLevelUp(int resultRarity) =>
        Batch(5, () => DropUtil.levelUpOneStone(resultRarity, takesRolledAhead: false));

    public static string gen_next_pool_for_coreLevelUp(int resultRarity) =>
        Batch(5, () => DropUtil.AnyCoreOf(resultRarity));

    public static string gen_next_pool_for_Box(int boxSubType) =>
        Batch(6, () => DropUtil.openBoxKey(boxSubType));

    public static string gen_next_pool_for_petSkill(int rarity) =>
        Batch(
            5,
            () =>
                rarity switch
                {
                    Rarity.Gold => Skills(count: 1, Consts.pet_skill_max_5),
                    Rarity.Orange => Skills(count: 1, Consts.pet_skill_max_6),
                    Rarity.Red => Skills(SkillsOfRed, Consts.pet_skill_max_7),
                    Rarity.Pink => Skills(SkillsOfPink, Consts.pet_skill_max_7),
                    _ => "",
                }
        );

    private static string Skills(int count, int ofFirst)
    {
        // The player may get a pet before BeginQueues has read the skills
        if (allPetListRoot.Count == 0)
            ReadPetSkills();
        return string.Join(
            '_',
            ClacUtil.DrawDifferent(count, least: 0, most: ofFirst - 1).Select(i => allPetListRoot[i].id_last)
        );
    }

    private static void ReadPetSkills() =>
        allPetListRoot = [.. Rows<GDEPetSkillRootData>("p_s_", PetSkillRows).OfType<GDEPetSkillRootData>()];

    /// <param name="type">1 = orange equipment, 2 = an orange weapon, 3 = equipment that is sometimes red, 4 = a weapon that is sometimes red.</param>
    public static string gen_next_pool_for_surviorQuestReward(int type) =>
        Batch(
            3,
            () =>
                type switch
                {
                    1 => DropUtil.dropOneEquip(Rarity.Orange),
                    2 => DropUtil.dropOneWeapon(Rarity.Orange, suitsDifficulty: false),
                    3 => DropUtil.dropOneEquip(SometimesRed()),
                    4 => DropUtil.dropOneWeapon(SometimesRed(), suitsDifficulty: false),
                    _ => "",
                }
        );

    private static int SometimesRed() => Util.rndInt(0, 100) < 28 ? Rarity.Red : Rarity.Orange;

    /// <summary>Draws up to five missions. A mission's <c>type</c> is its weight.</summary>
    public static string gen_next_pool_for_surviorQuest()
    {
        var left = Rows<GDEQuestRootData>("survior_quest_", SurvivorQuests)
            .TakeWhile(q => q != null)
            .OfType<GDEQuestRootData>()
            .Where(q => q.type > 0)
            .ToList();
        return Batch(
            Math.Min(5, left.Count),
            () =>
            {
                int at = WeightedPick.Index([.. left.Select(q => (float)q.type)]);
                string key = left[at].Key;
                left.RemoveAt(at);
                return key;
            }
        );
    }

    /// <summary>Rolls the add-ons of the next five mech parts: for each, three indexes into the list of the five add-ons that the part can have.</summary>
    public static string gen_next_pool_for_jijia(int rarity = 0, int subType = 0) =>
        Batch(
            5,
            () =>
            {
                var places = new List<int>();
                while (places.Count < 3)
                {
                    int place = Util.rndInt(0, 5);
                    if (place is not (1 or 2) || !(places.Contains(1) || places.Contains(2)))
                        places.Add(place);
                }
                return string.Join('_', places);
            }
        );
}
