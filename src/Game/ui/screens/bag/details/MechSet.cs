namespace EmberWilds;

/// <summary>A bonus that the mech gets when it wears several parts of at least a certain rarity.</summary>
/// <param name="Kind">Which value the bonus improves: one of the sets in <see cref="MechKind"/>.</param>
/// <param name="Rarity">The lowest rarity that counts; white when parts of any rarity count.</param>
public readonly record struct MechSet(int Kind, string Condition, string Gain, int Rarity, int Worn, int Need)
{
    public bool IsActive => Worn >= Need;

    public static IEnumerable<MechSet> Of(JiJiaListObj mech)
    {
        for (int n = 1; n <= JiJiaListObj.Sets; n++)
        {
            var set = GdeRootUtil.Needed<GDEJiJiaRootData>($"jijia_group_{n}");
            int rarity = (int)set.value1_ps;
            yield return new(
                set.type,
                LangUtil.getStr(set.desc2, $"{set.level}"),
                LangUtil.getStr(set.desc, SheetRules.Rate(set.value1_float)),
                Math.Max(rarity, EmberWilds.Rarity.White),
                Worn: rarity == 0 ? mech.curEquipCount : mech.CountPartsFrom(rarity),
                Need: set.level
            );
        }
    }
}
