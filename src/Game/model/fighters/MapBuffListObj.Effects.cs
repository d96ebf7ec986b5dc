namespace EmberWilds;

public partial class MapBuffListObj
{
    public int arrow_more_front,
        arrow_more_slash,
        arrow_more_side,
        arrow_more_back,
        double_fire;

    /// <summary>How often the player has chosen the buff that gives shots a chance to kill at once.</summary>
    public int hand_shot;

    public ref int FurtherVolleys => ref double_fire;

    public GDEJiXianBuffRootData? hand_shot_root = Row(ShotsThatKill);

    /// <summary>
    /// Whether the player has chosen each of these buffs. With <c>posion_arrow</c>, shots make monsters bleed.
    /// </summary>
    public bool wall_flip,
        ice_arrow,
        posion_arrow,
        enemy_bullet_slow,
        my_hp_low_atk_up,
        dis_near_atk_up,
        dis_far_atk_up,
        tar_hp_high_atk_up;

    public ref bool HasBleedingArrows => ref posion_arrow;

    public GDEJiXianBuffRootData? tar_hp_high_atk_up_root = Row(AgainstTheHealthy);

    public bool tar_hp_low_atk_up;

    public GDEJiXianBuffRootData? tar_hp_low_atk_up_root = Row(KillsTheWounded);

    public bool suck_blood;

    public GDEJiXianBuffRootData? suck_blood_root = Row(HealingKills);
}
