namespace EmberWilds;

/// <summary>The four body tools that the player wears. The first two also give him a skill each.</summary>
public partial class BodyToolListObj : ToolSlots
{
    private const int SkillSlots = 2;
    private const float UsualCritical = 1.5f;

    // How much the worn tools weaken the events of the headquarters

    public float de_Crtical_Rate;

    public float de_Crtical_Damage_Rate;

    /// <summary>The protection against events that make monsters hit harder.</summary>
    public float de_Other_Damage_Rate;

    /// <summary>The protection against events that make the player's attacks miss.</summary>
    public float Ming_Zhong_Rate;

    /// <summary>The protection against events that add a curse to monsters' hits.</summary>
    public float de_Control_Rate;
    public CollectObj?[] bodyToolArr => Slots;

    public CollectObj?[] Fitted => bodyToolArr;

    public BodyToolListObj(string[] savedKeys)
        : base(ItemKind.BodyTool, count: 4, savedKeys) => updateBodyToolP();

    protected override string SaveKey => "cur_body_tool_list_key";
    public override string ClashText => "不能同时使用两个类型相同的装置";

    protected override void Mark(CollectObj tool, bool isWorn) => tool.IsBodyToolFitted = isWorn;

    protected override void Refresh(int slot)
    {
        if (slot < SkillSlots)
            initView();
        updateBodyToolP();
        if (Registry.IsInHeadquarters)
            Announce.To(() => Registry.Hud?.updateMiJingBEventTxt());
    }

    public void updateBodyToolP()
    {
        de_Crtical_Rate =
            de_Crtical_Damage_Rate =
            de_Other_Damage_Rate =
            Ming_Zhong_Rate =
            de_Control_Rate =
                0;
        foreach (var tool in Fitted)
        {
            if (tool?.BodyToolRecord is not { } level)
                continue;
            switch (level.type)
            {
                case BodyToolKind.Saw:
                    (de_Crtical_Rate, de_Crtical_Damage_Rate) = (level.value2, level.value2_ps);
                    break;
                case BodyToolKind.FloorFire:
                    Ming_Zhong_Rate = level.value2;
                    break;
                case BodyToolKind.Turret:
                    de_Other_Damage_Rate = level.value2;
                    break;
                case BodyToolKind.Trap:
                    de_Control_Rate = level.value2;
                    break;
            }
        }
    }

    public void initView() => Announce.To(() => Registry.Hud?.updateBodyToolSkillShow());

    /// <summary>Returns false if another slot has a tool of the same type.</summary>
    public bool changeOneBodyTool(CollectObj item, int slot, UI_BagItem? cell = null)
    {
        if (!Wear(item, slot, cell))
            return false;
        Registry.Player.NewServerEvent?.CountDeed(EventQuestKind.WearRedToolsWithBreaks); // makes the quest look anew at all worn tools
        return true;
    }

    public void unUseBodyTool(CollectObj item) => TakeOff(item, news: "装置已卸下");

    /// <summary>
    /// Returns the factor for a monster's damage if an event of the headquarters makes its hit critical. 0 = no event does, and the
    /// monster's own chance is rolled next.
    /// </summary>
    public float CriticalByEvents(float criticalChance) => checkMiJingBCritcalDamageRate(criticalChance);

    public float checkMiJingBCritcalDamageRate(float criticalChance)
    {
        foreach (var (mapEvent, chance) in Hazards(BodyToolKind.Saw, de_Crtical_Rate))
        {
            if (Util.rndFloat(0, 1) < chance + criticalChance)
                return mapEvent.value2_ps - de_Crtical_Damage_Rate + UsualCritical;
        }
        return 0;
    }

    public bool HeadquartersMakesAttackMiss() => checkMiJingBShanBi();

    public bool checkMiJingBShanBi() =>
        Hazards(BodyToolKind.FloorFire, Ming_Zhong_Rate).Any(e => Util.rndFloat(0, 1) < e.Strength);

    public float EventsRaiseDamageBy() => checkMiJingBOtherDamageRate();

    public float checkMiJingBOtherDamageRate() =>
        Hazards(BodyToolKind.Turret, de_Other_Damage_Rate).FirstOrDefault().Strength;

    public bool HeadquartersAddsCurse() => checkMiJingBControl();

    public bool checkMiJingBControl() =>
        Hazards(BodyToolKind.Trap, de_Control_Rate).Any(e => Util.rndFloat(0, 1) < e.Strength);

    private static IEnumerable<(GDEBodyToolRootData Event, float Strength)> Hazards(
        int kind,
        float resistance
    ) => Registry.IsInHeadquarters ? HazardsOfRealm(kind, resistance) : [];

    private static IEnumerable<(GDEBodyToolRootData Event, float Strength)> HazardsOfRealm(
        int kind,
        float resistance
    )
    {
        foreach (var mapEvent in Registry.HeadquartersHazards)
        {
            if (mapEvent?.type == kind && mapEvent.value2 - resistance > 0)
                yield return (mapEvent, mapEvent.value2 - resistance);
        }
    }
}
