namespace EmberWilds;

// What the buffs do that the player has chosen for a run
public partial class MapBuffListObj
{
    /// <summary>
    /// How often the player has chosen the buffs that add shots: to the front, diagonally, to the sides, to the back,
    /// and a second volley.
    /// </summary>
    public int arrow_more_front,
        arrow_more_slash,
        arrow_more_side,
        arrow_more_back,
        double_fire;

    /// <summary>How often the player has chosen the buff that gives shots a chance to kill at once. Each choice adds the same amount to that chance.</summary>
    public int hand_shot;

    /// <summary>How often the player has chosen the buff that adds a second volley.</summary>
    public ref int FurtherVolleys => ref double_fire;

    /// <summary>The record with the strength of the buff that lets shots kill at once.</summary>
    public GDEJiXianBuffRootData? hand_shot_root = Row(ShotsThatKill);

    /// <summary>
    /// Whether the player has chosen each of these buffs.
    /// In this order: his shots bounce off walls; they freeze monsters; they make monsters bleed; monsters' shots are slower.
    /// The last four raise his damage: while he has little health; to near monsters; to far monsters; to monsters that have most of their health.
    /// </summary>
    public bool wall_flip,
        ice_arrow,
        posion_arrow,
        enemy_bullet_slow,
        my_hp_low_atk_up,
        dis_near_atk_up,
        dis_far_atk_up,
        tar_hp_high_atk_up;

    /// <summary>Whether the player has chosen the buff that lets shots make monsters bleed.</summary>
    public ref bool HasBleedingArrows => ref posion_arrow;

    /// <summary>The record that says how strong the buff against healthy monsters is.</summary>
    public GDEJiXianBuffRootData? tar_hp_high_atk_up_root = Row(AgainstTheHealthy);

    /// <summary>Whether the player has chosen the buff that lets hits kill a wounded monster at once.</summary>
    public bool tar_hp_low_atk_up;

    /// <summary>The record with the strength of the buff that kills wounded monsters at once.</summary>
    public GDEJiXianBuffRootData? tar_hp_low_atk_up_root = Row(KillsTheWounded);

    /// <summary>Whether the player has chosen the buff that lets kills heal him.</summary>
    public bool suck_blood;

    /// <summary>The record with the strength of the buff that lets kills heal the player.</summary>
    public GDEJiXianBuffRootData? suck_blood_root = Row(HealingKills);
}
