namespace EmberWilds;

// What the picked buffs do
public partial class MapBuffListObj
{
    /// <summary>How often the buffs were picked that add shots: ahead, aslant, aside, behind, and a second volley.</summary>
    public int arrow_more_front,
        arrow_more_slash,
        arrow_more_side,
        arrow_more_back,
        double_fire;

    /// <summary>How often the buff was picked that gives shots a chance to kill at once: each time adds as much to that chance.</summary>
    public int hand_shot;

    /// <inheritdoc cref="double_fire"/>
    public ref int FurtherVolleys => ref double_fire;

    /// <summary>How strong the buff is that lets shots kill at once.</summary>
    public GDEJiXianBuffRootData? hand_shot_root = Row(ShotsThatKill);

    /// <summary>Buffs that were picked: shots bounce off walls, freeze or make bleed, the monsters' are slower, and the player hits harder when he is hurt, from nearby, from afar, or whoever is still healthy.</summary>
    public bool wall_flip,
        ice_arrow,
        posion_arrow,
        enemy_bullet_slow,
        my_hp_low_atk_up,
        dis_near_atk_up,
        dis_far_atk_up,
        tar_hp_high_atk_up;

    /// <inheritdoc cref="posion_arrow"/>
    public ref bool HasBleedingArrows => ref posion_arrow;

    /// <summary>How strong the buff against the healthy is.</summary>
    public GDEJiXianBuffRootData? tar_hp_high_atk_up_root = Row(AgainstTheHealthy);

    /// <summary>A picked buff: hits may kill the wounded at once.</summary>
    public bool tar_hp_low_atk_up;

    /// <summary>How strong the buff is that kills the wounded at once.</summary>
    public GDEJiXianBuffRootData? tar_hp_low_atk_up_root = Row(KillsTheWounded);

    /// <summary>A buff that was picked: kills heal the player.</summary>
    public bool suck_blood;

    /// <summary>How strong the buff is that lets kills heal him.</summary>
    public GDEJiXianBuffRootData? suck_blood_root = Row(HealingKills);
}
