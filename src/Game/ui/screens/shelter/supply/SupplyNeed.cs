namespace EmberWilds;

/// <summary>A kind of supply that the shelter needs for its next level.</summary>
/// <param name="Keys">The items that can be handed in for this need. The picture of the first one stands for all.</param>
/// <param name="PointsBeforeWaiver">The points that the level asks for, before the shelter's skin lowers them.</param>
public sealed record SupplyNeed(int Tab, string Caption, string[] Keys, int PointsBeforeWaiver)
{
    private static (GDEBaseCityRootData? Level, float WaivedShare) _countedFor;
    private static List<SupplyNeed> _current = [];

    /// <summary>The needs for the shelter's next level.</summary>
    public static List<SupplyNeed> Current
    {
        get
        {
            var now = (Registry.Account.ShelterRecord, ShelterUpgrade.WaivedShare);
            if (_countedFor != now)
                (_countedFor, _current) = (now, Of(now.ShelterRecord!, now.WaivedShare));
            return _current;
        }
    }

    /// <summary>Where the supply is handed in: a <see cref="SupplyGroup"/>.</summary>
    public int Group => SupplyTab.GroupOf(Tab);

    /// <summary>The need's number within its group. The save uses the same number.</summary>
    public int Slot { get; private init; }

    /// <summary>How many points are needed after the shelter's skin has lowered them.</summary>
    public int PointsNeeded { get; private init; }

    public int HandedIn => SaveUtil.SupplyIn(Group, Slot);
    public bool IsMet => HandedIn >= PointsNeeded;

    /// <summary>Returns the needs of a level in the order of their bars.</summary>
    public static List<SupplyNeed> Of(GDEBaseCityRootData level, float waivedShare)
    {
        SupplyNeed[] all =
        [
            new(SupplyTab.Food, LangUtil.getStr("食物:"), Consts.supplyFoodDict, level.need_food),
            new(SupplyTab.Food, LangUtil.getStr("水资源:"), Consts.supplyWaterDict, level.need_water),
            new(SupplyTab.Ammunition, LangUtil.getStr("手枪子弹:"), [level.bulle_key1], level.need_bullet1),
            new(SupplyTab.Ammunition, LangUtil.getStr("步枪子弹:"), [level.bulle_key2], level.need_bullet2),
            new(SupplyTab.Medicine, LangUtil.getStr("药品:"), Consts.supplyHpDict, level.need_hp),
            Material(level.m1_key, level.need_m1),
            Material(level.m2_key, level.need_m2),
            Material(level.m3_key, level.need_m3),
        ];
        return
        [
            .. all.Where(need => need.PointsBeforeWaiver != 0)
                .GroupBy(need => need.Group)
                .SelectMany(group =>
                    group.Select(
                        (need, slot) =>
                            need with
                            {
                                Slot = slot,
                                PointsNeeded =
                                    need.PointsBeforeWaiver - (int)(waivedShare * need.PointsBeforeWaiver),
                            }
                    )
                ),
        ];
    }

    /// <summary>Returns the round number of pieces that the row's second button hands in.</summary>
    public static int Batch(int about) =>
        about switch
        {
            < 10 => 5,
            < 100 => about / 10 * 10,
            < 1000 => about / 100 * 100,
            < 10000 => about / 1000 * 1000,
            _ => 10000,
        };

    private static SupplyNeed Material(string key, int points) =>
        new(
            SupplyTab.Materials,
            points == 0 ? "" : GdeRootUtil.Needed<GDEItemRootData>(key).name + ":",
            [key],
            points
        );
}
