/*
 * Builds the ordered lines for the window of details: headings, and titles with their rates. The
 * fighter's lines and the mech's lines come from two overloads, and the window joins them with the
 * mech's last. It writes them to labels by position, so the order here is the order on screen.
 */
namespace EmberWilds;

/// <summary>A line in the window of details. A line without a rate is a heading.</summary>
/// <param name="IsOfHero">Whether the rate does nothing for followers.</param>
public readonly record struct AttributeLine(string Title, float? Rate = null, bool IsOfHero = false)
{
    /// <summary>
    /// A missing rate makes a heading, so 进攻 is written as -进攻- once translated. A rate of zero is
    /// still a value and gets no dashes.
    /// </summary>
    public string Caption => Rate == null ? $"-{LangUtil.getStr(Title)}-" : LangUtil.getStr(Title);

    /// <summary>
    /// Tests for a missing rate, not for zero, so that a zero rate still goes through
    /// SheetRules.Rate and only headings stay blank.
    /// </summary>
    public string Value => Rate is { } rate ? SheetRules.Rate(rate) : "";
}

/// <summary>
/// The detailed values of a fighter, such as bonuses and resistances, in the order of the window of details.
/// </summary>
public static class Attributes
{
    /// <summary>
    /// These must equal the lengths of the two lists below. The fighter's list has 4 headings and
    /// 28 rates, which makes 32; the mech's has 1 heading and 4 rates, which makes 5. When you add
    /// or remove a line, change the count with it.
    /// </summary>
    private const int LinesOfFighter = 32,
        LinesOfMech = 5;

    /// <summary>
    /// The total of 37 is the declared count of the window's title and value labels. More lines
    /// than labels would make the window index past the end of its arrays.
    /// </summary>
    public const int Lines = LinesOfFighter + LinesOfMech;

    /// <param name="dropBonus">What the player's skins add to the chance of finding weapons and equipment.</param>
    public static AttributeLine[] Of(
        FighterStats fighter,
        (float Weapons, float Equipment) dropBonus = default
    ) =>
        [
            new(Title: "进攻"),
            new("对精英伤害提升:", fighter.curUpToLittleBossDamageRate),
            new("对首领伤害提升:", fighter.curUpToBigBossDamageRate),
            new("攻击速度提升:", fighter.curAtkSpeedRateAdd),
            new("药品恢复量提升:", fighter.curHealUpRate),
            new("对护盾伤害提升:", fighter.curAtkBlockDamageUpRate),
            new("移动速度提升:", fighter.curMoveSpeedUpRate),
            new("对人形怪物伤害提高:", fighter.curUpToPeopleMonsterDamageRate),
            new("对动物怪物伤害提高:", fighter.curUpToAnimalMonsterDamageRate),
            new("对可破坏物伤害提高:", fighter.curUpToDestroyDamageRate),
            new("使用近战武器造成伤害提高:", fighter.curUpDamageByNearRate),
            new("使用远程武器造成伤害提高:", fighter.curUpDamageByShootRate),
            new(Title: "防御"),
            new("格挡伤害几率:", fighter.curBlockRate),
            new("受到持续伤害减免:", fighter.curDownDotDamage),
            new("受到远程伤害减免:", fighter.curDownByRemoteDamageRate),
            new("受到技能伤害减免:", fighter.curDownBySkillDamageRate, IsOfHero: true),
            new("减免精英近战伤害:", fighter.curDownByLittleBossNearDamageRate),
            new(Title: "抗性"),
            new("减速抵抗几率:", fighter.curMissMoveSlowRate),
            new("冰冻抵抗几率:", fighter.curMissFreezeRate),
            new("昏迷抵抗几率:", fighter.curMissDizzyRate),
            new("持续伤害抵抗几率:", fighter.ChanceToResistPoisonAndBurn),
            new(Title: "生存"),
            new("经验值获取提升:", fighter.curGetExpUpRate, IsOfHero: true),
            new("食物水掉落提升:", fighter.curDropItem_FoodWater_Rate, IsOfHero: true),
            new("药品掉落提升:", fighter.curDropItem_hp_Rate, IsOfHero: true),
            new("材料掉落提升:", fighter.curDropItem_material_Rate, IsOfHero: true),
            new("武器掉落提升:", fighter.curDropItem_weapon_Rate + dropBonus.Weapons, IsOfHero: true),
            new("装备掉落提升:", fighter.curDropItem_equip_Rate + dropBonus.Equipment, IsOfHero: true),
            new("物品掉落提升:", fighter.curDropItemRate, IsOfHero: true),
            new("稀有物品掉落提升:", fighter.RareFindRate, IsOfHero: true),
        ];

    /// <summary>
    /// These lines follow the 32 of the fighter, so they take indexes 32 to 36. None is marked as
    /// the hero's own, since the window adds them only when it shows the hero.
    /// </summary>
    public static AttributeLine[] Of(JiJiaListObj mech) =>
        [
            new(Title: "机甲"),
            new("抵御暗属性，对暗属性敌人伤害减免:", mech.ShieldFromDark),
            new("克制暗属性，降低敌人暗属性防御:", mech.PierceOfDark),
            new("变身机甲形态后普通攻击伤害提升:", mech.BlowDamageBonus),
            new("变身机甲形态后弹幕伤害提升:", mech.BulletDamageBonus),
        ];
}
