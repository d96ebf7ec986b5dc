namespace EmberWilds;

/// <summary>One way to grow stronger: how far the player has come, and the bonus of this step and the next.</summary>
public partial class PowerUpObj
{
    private const int LastStepOfWorks = 14;

    public GDEPowerUpRootData baseDate;

    public ref GDEPowerUpRootData Record => ref baseDate;

    /// <summary>The player's level that opens it.</summary>
    public int unlock_level;

    /// <summary>The next step.</summary>
    public int tar_val = 1;

    /// <summary>How many pieces must reach the next step; for the shelter and its works, the level or points that it takes.</summary>
    public int pro_tar_count = 1;

    /// <summary>How many pieces have reached it; for the shelter and its works, the level or points so far.</summary>
    public int pro_enough_count = 1;

    /// <summary>The step reached: of rarity, levels or breaks.</summary>
    public int pro_rarity = 1;
    public bool isMax;

    /// <summary>Which stat it raises: a <see cref="StatKind"/>.</summary>
    public int curEfftetType;

    /// <summary>What the step reached gives; 0 when there is none.</summary>
    public int curEfftetVal;

    /// <summary>Of the step that he has reached.</summary>
    public ref int Effect => ref curEfftetVal;

    /// <summary>What the next step would give; 0 when there is none.</summary>
    public int nextEfftetVal;

    /// <inheritdoc cref="nextEfftetVal"/>
    public ref int NextEffect => ref nextEfftetVal;

    /// <summary>Stands for the entry as a picture.</summary>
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

    /// <summary>Measures anew. An unknown kind of entry keeps its value.</summary>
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
        // Rarities are shown as they are, levels and breaks end at the top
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
