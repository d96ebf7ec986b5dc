/*
 * Builds the lines for pets: Pet lists the affixes and skills that a certain pet has, while AnyPet
 * only promises how many a pet of the given rarity will get.
 */
namespace EmberWilds;

public static partial class ItemLines
{
    public static IEnumerable<ItemLine> Pet(CollectObj pet) =>
        [.. Values(pet), .. Affixes(pet), .. pet.PetSkills.Select(PetSkill)];

    public static IEnumerable<ItemLine> AnyPet(CollectObj pet, int rarity)
    {
        // From pink upwards the counts are all 0, so Promise leaves out the three lines and only
        // the values remain.
        var (advanced, legendary, skills) = rarity < Rarity.Pink ? PetSynthesis.Endowment(rarity) : default;
        var promises = WithoutNulls(
            Promise("拥有{0}个高级属性", advanced, Advanced),
            Promise("拥有{0}个传奇属性", legendary, Promised),
            Promise("拥有{0}个宠物技能", skills, Skill)
        );
        return [.. Values(pet), .. promises];
    }

    /// <summary>
    /// The first value is a share and is shown in per cent, the second is shown as it is: 0.15 and
    /// 3 are written as "15" and "3".
    /// </summary>
    private static ItemLine PetSkill(GDEPetSkillRootData skill)
    {
        string effect = LangUtil.getStr(
            skill.desc,
            Number(skill.value1 * 100, "F0"),
            Number(skill.value2, "F0")
        );
        return new($"{LangUtil.getStr(skill.name)}:{effect}", Skill);
    }
}
