/*
 * Gives the rates that single sources add to one stat of an item: affixes, accessories, gems,
 * add-ons and the mech. StatGrowth.Of(stat) tells which type of each source serves the stat. A
 * source that is missing or serves another stat gives 0, so the results can be added up without
 * further checks.
 */
namespace EmberWilds;

public partial class CollectObj
{
    private static float AffixRate(GDEEquipEpicRootData? affix, int stat) =>
        affix?.type == StatGrowth.Of(stat).AffixType ? affix.value1_float : 0;

    private static float StoneRate(CollectObj? stone, int stat) =>
        stone?.StoneRecord is { } row && row.type == StatGrowth.Of(stat).StoneType
            ? row.value1_float * (EntryOfStep(Consts.const_stone_break_rate_arr, stone.StarsOfAccessory) + 1)
            : 0;

    private float GemRate(int socket, int stat)
    {
        if (Gems[socket] is not { } gem || gem.Record.subType != StatGrowth.Of(stat).GemType)
            return 0;
        float raised = 0;
        foreach (var affix in ActiveGemAffixes)
        {
            // The affix's type is also the number of sockets it reaches, counted from the first:
            // type 2 covers sockets 0 and 1.
            if (
                affix.type is GemAffix.FirstSocket or GemAffix.TwoSockets or GemAffix.AllSockets
                && socket < affix.type
            )
                raised += affix.value1;
        }
        // Shares add up before they multiply: affixes of 0.1 and 0.2 make the gem worth 1.3 times
        // its value.
        return gem.Record.value1 * (1 + raised);
    }

    private static float AddOnRate(GDEJiJiaRootData? addOn, int stat) =>
        addOn?.type == StatGrowth.Of(stat).AddOnType ? addOn.value1_float : 0;

    private float FittedMechRate(int stat)
    {
        // A mech part outside the mech gets nothing.
        if (Record.type != ItemKind.MechPart || !IsInMech || Registry.Player?.Mech is not { } mech)
            return 0;
        return Math.Max(
            0,
            stat switch
            {
                StatKind.Attack => mech.PartsAttackBonus,
                StatKind.Defence => mech.PartsDefenceBonus,
                _ => mech.PartsHealthBonus,
            }
        );
    }
}
