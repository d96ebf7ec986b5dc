namespace EmberWilds;

/// <summary>One way to become stronger: how far the player is, and the bonuses of this tier and the next.</summary>
public partial class PowerUpObj
{
    private const int LastStepOfWorks = 14;

    public GDEPowerUpRootData baseDate;

    public ref GDEPowerUpRootData Record => ref baseDate;

    public int unlock_level;

    public int tar_val = 1;

    /// <summary>
    /// How many pieces must reach the next tier.
    /// For the shelter and its buildings: the level or the points that the next tier needs.
    /// </summary>
    public int pro_tar_count = 1;

    /// <summary>
    /// How many pieces have reached the next tier.
    /// For the shelter and its buildings: the level or the points so far.
    /// </summary>
    public int pro_enough_count = 1;

    /// <summary>The tier that is reached: of rarity, levels or breakthroughs.</summary>
    public int pro_rarity = 1;
    public bool isMax;

    public int curEfftetType;

    public int curEfftetVal;

    public ref int Effect => ref curEfftetVal;

    public int nextEfftetVal;

    public ref int NextEffect => ref nextEfftetVal;

    public CollectObj showItem;

    public PowerUpObj(GDEPowerUpRootData baseDate)
    {
        this.Record = baseDate;
        curEfftetType = baseDate.effet_type;
        showItem = new CollectObj(baseDate.show_item, 1).AsPromised();
        unlock_level = (baseDate.main_type, baseDate.sub_type) switch
        {
            (GuideArea.Gear, GuideWay.Break) => Consts.GearBreaksOpenAt,
            (GuideArea.BodyTools, _) => Consts.BodyToolsOpenAt,
            (GuideArea.Gems or GuideArea.Drill, _) => Consts.GemsOpenAt,
            (GuideArea.Cores, _) => Consts.CoresOpenAt,
            (GuideArea.Mech, _) => Consts.MechOpensAt,
            (GuideArea.Kits, _) => Consts.KitsOpenAt,
            (GuideArea.Wings, _) => Consts.WingsOpenAt,
            (GuideArea.Followers, _) => Consts.FollowerBreaksOpenAt,
            (GuideArea.LumberMachine, _) => Consts.LumberCampOpensAt,
            _ => 0,
        };
    }

    public void updatePro()
    {
        isMax = false;
        if (PieceMeasures.GetValueOrDefault((Record.main_type, Record.sub_type)) is { } measure)
            MeasurePieces(measure);
        else if (ShelterValue() is { } value)
            MeasureShelter(value);
    }

    private void MeasurePieces(PieceMeasure measure)
    {
        pro_rarity = measure.Lowest(this);
        tar_val = pro_rarity + 1;
        pro_tar_count = measure.Pieces;
        isMax = pro_rarity >= measure.Top;
        if (!isMax)
            pro_enough_count = measure.CountFrom(this, tar_val);
        else
            tar_val = pro_rarity = measure.Top > Rarity.Pink ? measure.Top : pro_rarity;
        updateEffectVal(measure.Top, pro_rarity);
    }

    private void MeasureShelter(int value)
    {
        pro_rarity = Steps(value);
        tar_val = pro_rarity + 1;
        isMax = pro_rarity >= LastStepOfWorks;
        if (isMax)
            tar_val = pro_rarity = LastStepOfWorks;
        else
            pro_enough_count = value;
        pro_tar_count = tar_val * Record.step_one;
        updateEffectVal(LastStepOfWorks, pro_rarity);
    }

    private int? ShelterValue()
    {
        var account = Registry.Account;
        return Record.main_type switch
        {
            GuideArea.Shelter => account!.ShelterLevel,
            GuideArea.Science => Registry.Player.Research.CountLevelsReached(),
            GuideArea.Motorcycle => SaveUtil.LevelOfFacility(System_Name_All.motor),
            GuideArea.Drill => account!.DrillLevel,
            GuideArea.LumberMachine => account!.LumberMachineLevel,
            _ => null,
        };
    }
}
