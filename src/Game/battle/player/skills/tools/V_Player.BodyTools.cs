/*
 * Starts the skill of a worn body tool, chosen by the subType of its record; a subType without a
 * case does nothing. Each skill plays its sound and then lays or casts its objects, or, for the
 * floor fire, sets state that a timer clears again. BodyToolRecord must be present: value1_ps
 * gives the duration, and value1 the share of the player's attack that saws, turret and trap deal.
 * Saws and trap are given their lifetime here, while the turret counts down its own.
 */
namespace EmberWilds;

// The skills of the four body tools, which are devices that the player wears
public partial class V_Player
{
    private const int Saws = 3;
    private const float TrapStunSeconds = 1;
    private static readonly Vector2 TurretPlace = new(0, 0.2f);

    public SceneObject player_dian_ju_pb;

    public ref SceneObject SawTemplate => ref player_dian_ju_pb;

    public SceneObject player_pao_tai_pb;

    public ref SceneObject TurretTemplate => ref player_pao_tai_pb;

    public SceneObject player_xian_jing_pb;

    public ref SceneObject TrapTemplate => ref player_xian_jing_pb;

    public void openSkillByBodyTool(CollectObj tool)
    {
        switch (tool.Record.subType)
        {
            case BodyToolKind.Saw:
                openSkillDianJu(tool);
                break;
            case BodyToolKind.FloorFire:
                openSkillFloorFire(tool);
                break;
            case BodyToolKind.Turret:
                openSkillPaoTai(tool);
                break;
            case BodyToolKind.Trap:
                openSkillXianJing(tool);
                break;
        }
    }

    public void openSkillDianJu(CollectObj tool)
    {
        Audio_Util.Play("bt_skill_dian_ju");
        var damage = ToolDamage(tool);
        // Counts from 1 because Dian_Ju_Rotate.init turns the places 1 to 3 into three directions
        // round the player.
        for (int idx = 1; idx <= Saws; idx++)
            castOneDianJu(damage, idx, liveTime: tool.BodyToolRecord!.value1_ps);
    }

    /// <param name="place">The saw's place in the circle, counted from 1.</param>
    public void castOneDianJu(DamageObj damageObj, int place, float liveTime)
    {
        if (SkillCasts.Cast(SawTemplate, Middle.Position, FighterId.Player, damageObj) is not { } saw)
            return;
        // Moves the saw from the player's middle to its place in the circle at once, without
        // waiting for its first Update.
        saw.Object.Get<Dian_Ju_Rotate>().init(place);
        SkillCasts.LetLive(saw.Object, liveTime);
    }

    public void openSkillFloorFire(CollectObj tool)
    {
        Audio_Util.Play("bt_skill_foot_fire");
        TrailFireWith(tool);
        After(seconds: tool.BodyToolRecord!.value1_ps, () => TrailFireWith(tool: null));
    }

    public void openSkillPaoTai(CollectObj tool)
    {
        Audio_Util.Play("bt_skill_fort");
        // If nothing could be laid, the whole chain is skipped, and no damage is worked out
        // either.
        SkillCasts
            .Lay(TurretTemplate, Feet.Position + TurretPlace)
            ?.Get<bt_Skill_Pao_Tai>()
            .init(tool, ToolDamage(tool));
    }

    public void openSkillXianJing(CollectObj tool)
    {
        Audio_Util.Play("bt_skill_xian_jing");
        if (SkillCasts.Lay(TrapTemplate, Feet.Position) is not { } trap)
            return;
        SkillCasts.LetLive(trap, seconds: tool.BodyToolRecord!.value1_ps);
        // The trap has two boxes with separate work: this one cuts with the tool's damage, the
        // other deals 0 and only stuns. Both are found by name, so renaming a child in the
        // template breaks the skill here.
        var cutting = trap.Child("bt_Skill_Xian_Jing_atk_box")!.Get<boss_skill_one_ball>();
        SkillCasts.Arm(cutting, FighterId.Player, ToolDamage(tool));
        var stunning = trap.Child("bt_Skill_Xian_Jing_control_box")!.Get<boss_skill_one_ball>();
        SkillCasts.Arm(stunning, FighterId.Player, new DamageObj(HitKind.BuffsOnly, damage: 0));
        stunning.Buffs.Add(new BuffObj(BuffKey.Stun, TrapStunSeconds));
    }

    /// <summary>
    /// Serves as both start and stop: null switches the trail off. The tool and the flag are set
    /// together so that they agree, and the list is emptied either way.
    /// </summary>
    private void TrailFireWith(CollectObj? tool)
    {
        curFloorFireSkillItem = tool;
        isOpenFloorFireSkill = tool != null;
        curAllFloorFire.Clear();
    }

    private static DamageObj ToolDamage(CollectObj tool) =>
        SkillCasts.DamageOfShare(shareOfAttack: tool.BodyToolRecord!.value1, Registry.Player.Attack);
}
