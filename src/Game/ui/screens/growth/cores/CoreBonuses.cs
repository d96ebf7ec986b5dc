namespace EmberWilds;

/// <summary>A value that cores can improve, and how much the fitted cores add to it.</summary>
/// <param name="Kind">A <see cref="CoreKind"/>.</param>
public readonly record struct CoreBonus(string Title, float Rate, int Kind);

/// <summary>A bonus that is active while enough of the fitted cores have a certain rarity, or a higher one.</summary>
/// <param name="Picture">The image of a core with such a bonus; critical chance borrows that of critical damage.</param>
public readonly record struct CoreSet(
    string Condition,
    string Bonus,
    int Picture,
    int Rarity,
    int Fitted,
    int Need
)
{
    public bool IsActive => Fitted >= Need;
}

/// <summary>Adds up what the fitted cores improve, and tells which core sets they activate.</summary>
public static class CoreBonuses
{
    public static CoreBonus[] Of(CoreSlots slots) =>
        [
            new("佩戴者攻击力:", slots.skill_atk_up_rate, CoreKind.Attack),
            new("佩戴者防御:", slots.skill_def_up_rate, CoreKind.Defence),
            new("佩戴者生命:", slots.skill_hp_up_rate, CoreKind.Health),
            new("佩戴者暴击率:", slots.skill_criticl_up_rate, CoreKind.CriticalChanceOfCoreSets),
            new("佩戴者暴击伤害:", slots.skill_criticl_damage_up_rate, CoreKind.CriticalDamage),
            new("佩戴者命中:", slots.HitBonus, CoreKind.Hit),
            new("佩戴者闪避:", slots.DodgeBonus, CoreKind.Dodge),
            new("佩戴者暴怒技能伤害:", slots.skill_bao_nu_damage_up_rate, CoreKind.RageDamage),
            new("佩戴者地雷技能伤害:", slots.MineDamageBonus, CoreKind.MineDamage),
            new("佩戴者疾跑技能持续时间:", slots.SprintTimeBonus, CoreKind.SprintTime),
            new("佩戴者电磁盾技能吸收伤害:", slots.skill_dian_ci_dun_def_up_rate, CoreKind.ShieldStrength),
            new("佩戴者碎骨伤害:", slots.skill_sui_gu_damage_up_rate, CoreKind.BoneBreakerDamage),
            new("佩戴者电球伤害:", slots.skill_light_ball_damage_up_rate, CoreKind.LightningBallDamage),
            new("佩戴者冰球伤害:", slots.skill_ice_ball_damage_up_rate, CoreKind.IceBallDamage),
            new("佩戴者火球伤害:", slots.skill_red_ball_damage_up_rate, CoreKind.FireBallDamage),
            new("自动搜索几率:", slots.skill_auto_search_up_rate, CoreKind.InstantSearchChance),
            new("射出一个电锯几率:", slots.skill_shoot_dian_ju_rate, CoreKind.SawChance),
            new("在敌人脚下释放陷阱几率:", slots.skill_shoot_xian_jin_rate, CoreKind.TrapChance),
            new("释放火焰几率:", slots.skill_floor_fire_rate, CoreKind.FireChance),
            new("释放冰焰几率:", slots.skill_floor_ice_rate, CoreKind.IceChance),
            new("释放电网几率:", slots.skill_floor_light_rate, CoreKind.LightningChance),
        ];

    /// <param name="number">Counted from 1.</param>
    public static CoreSet Set(CoreSlots slots, int number)
    {
        var set = GdeRootUtil.Needed<GDECoreRootData>($"core_group_{number}");
        int rarity = (int)set.value1_ps,
            kind = set.type == CoreKind.CriticalChanceOfCoreSets ? CoreKind.CriticalDamage : set.type;
        return new(
            LangUtil.getStr(set.desc2, $"{set.level}"),
            LangUtil.getStr(set.desc, ClacUtil.PercentOf(set.value1_float)),
            Picture: GdeRootUtil
                .Needed<GDEItemRootData>(GradedKey.Of($"core{kind - CoreKind.First + 1}", Rarity.White))
                .imgId,
            rarity,
            Fitted: slots.getCurEqCoreCountForRarity(rarity),
            Need: set.level
        );
    }
}
