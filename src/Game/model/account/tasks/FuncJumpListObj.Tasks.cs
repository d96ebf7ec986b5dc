namespace EmberWilds;

public partial class FuncJumpListObj
{
    /// <summary>The tasks of every day, each a <see cref="FeatureKind"/>.</summary>
    public List<int> func_type_arr =
    [
        FeatureKind.Archery,
        FeatureKind.SpecialQuests,
        FeatureKind.Abyss,
        FeatureKind.SecretRealm,
        FeatureKind.ShelterRaid,
        FeatureKind.Visits,
        FeatureKind.LimitChallenge,
        FeatureKind.Graveyard,
        FeatureKind.Mine,
        FeatureKind.WorldBoss,
        FeatureKind.Rescue,
        FeatureKind.Forest,
        FeatureKind.CoreBattle,
    ];

    public List<int> func_count_arr = [2, 4, 1, 3, 2, 4, 2, 4, 1, 1, 2, 1, 3];

    /// <summary>The item that each feature yields, shown as the task's picture.</summary>
    public List<string> func_reward_arr =
    [
        ItemKey.PetAdvance,
        ItemKey.PetFood,
        GradedKey.Of("stone12", Rarity.Gold), // the whetstone, an accessory
        GradedKey.Of("bodyTool1", Rarity.Gold), // the chainsaw, a body tool
        ItemKey.Experience,
        ItemKey.Glue,
        ItemKey.GearAdvance,
        ItemKey.Gold,
        ItemKey.GoldDefenceGem,
        ItemKey.PurpleStoneBox,
        ItemKey.ThanksPoints,
        GradedKey.OfPlayersLevel("clothes", Rarity.Red),
        GradedKey.Of("core1", Rarity.Gold), // the attack core
    ];

    private void AddTask(int feature, int goal, string pictured)
    {
        func_type_arr.Add(feature);
        func_count_arr.Add(goal);
        func_reward_arr.Add(pictured);
    }

    /// <summary>Takes the task's entry out of <paramref name="saved"/>, so that no second task reads it.</summary>
    private FuncJumpObj MakeTask(int i, List<SavedRecord> saved)
    {
        int type = func_type_arr[i],
            progress = 0,
            claimed = 0;
        int at = saved.FindIndex(s => s.Text(0) == type.ToString());
        if (at >= 0)
        {
            (progress, claimed) = (saved[at].Amount(1), saved[at].Amount(2));
            saved.RemoveAt(at);
        }
        return new FuncJumpObj(type, func_reward_arr[i], func_count_arr[i], progress, claimed);
    }
}
