/*
 * Picks the buffs that a player may choose from during a run. genJiXianChooseBuff filters
 * allBuffList through CanBeOffered into the shared list buffListTmp, draws different entries from
 * it and may swap one for ricochets while the player is a learner. The filter looks at the game
 * mode, the player's level and weapons, and Picked, so a choice has to go through addBuff before
 * the next offers are drawn.
 */
namespace EmberWilds;

public partial class MapBuffListObj
{
    private const int Offers = 3;

    /// <summary>Up to this level of the player, ricochets are offered each time until he chooses them.</summary>
    private const int LearnerLevel = 30;

    /// <summary>
    /// An index into allBuffList, whose entry 0 is number 1: 26 is "buff_choose_27". It has to
    /// point at the row of ricochets.
    /// </summary>
    private const int RicochetEntry = 26;
    private static readonly int[] LearnersGoWithout =
    [
        RunBuffKind.CriticalDamage,
        RunBuffKind.Hit,
        RunBuffKind.Dodge,
        RunBuffKind.AttackSpeed,
        RunBuffKind.MoveSpeed,
        RunBuffKind.AgainstTheHealthy,
        RunBuffKind.FromNearBy,
        RunBuffKind.FromAfar,
        RunBuffKind.WhenWounded,
        RunBuffKind.BleedingArrows,
    ];

    /// <summary>The buffs that a rescue offers only to a player who carries a crossbow.</summary>
    private static readonly int[] OfVolleys =
    [
        RunBuffKind.ShotsAhead,
        RunBuffKind.ShotsAslant,
        RunBuffKind.ShotsAside,
        RunBuffKind.ShotsBehind,
        RunBuffKind.FromNearBy,
        RunBuffKind.FromAfar,
        RunBuffKind.WhenWounded,
    ];

    public List<GDEJiXianBuffRootData> genJiXianChooseBuff()
    {
        bool isLearner = Registry.Player.curLevel <= LearnerLevel;
        buffListTmp.Clear();
        foreach (var row in allBuffList)
        {
            if (CanBeOffered(row, isLearner))
                buffListTmp.Add(row);
        }
        // Without this refill the draw below would have no rows to choose from. Stack limits,
        // groups and mode rules do not apply to the refilled list.
        if (buffListTmp.Count == 0)
        {
            Log.Warn("every run buff is picked or closed: the offers repeat");
            buffListTmp.AddRange(allBuffList.Where(r => r.type != RunBuffKind.DoubleFire));
        }
        List<GDEJiXianBuffRootData> offers =
        [
            .. ClacUtil
                .DrawDifferent(Offers, least: 0, most: buffListTmp.Count - 1)
                .Select(i => buffListTmp[i]),
        ];
        // Tested after the draw, so ricochets that came up by chance are not put in again. The
        // swap overwrites a drawn offer instead of adding one.
        if (
            isLearner
            && getBuffByType(RunBuffKind.Ricochets) == null
            && !offers.Exists(o => o.type == RunBuffKind.Ricochets)
        )
            offers[World.Current.Chance.Range(0, Offers)] = allBuffList[RicochetEntry];
        return offers;
    }

    private static bool CarriesCrossbow =>
        Array.Exists(
            Registry.Player.Weapons.Slots,
            weapon => weapon != null && WeaponFamily.IsCrossbow(weapon.Record.sub_type)
        );

    private bool CanBeOffered(GDEJiXianBuffRootData row, bool isLearner)
    {
        if (isLearner && LearnersGoWithout.Contains(row.type))
            return false;
        if (row.type == RunBuffKind.DoubleFire)
            return false;
        if (
            Registry.IsInArchery
                ? row.type == RunBuffKind.ShotsThatKill
                : Registry.IsInRescue && row.type == RunBuffKind.Ricochets
        )
            return false;
        if (Registry.IsInRescue && OfVolleys.Contains(row.type) && !CarriesCrossbow)
            return false;
        foreach (var picked in Picked)
        {
            // Group 0 means no group. A picked buff closes its whole group, itself included: after
            // one of group 2, no row of group 2 passes, so max_floor below matters only for rows
            // without a group.
            if (row.group > 0 && picked.Record.group == row.group)
                return false;
            if (picked.Record.Key == row.Key && picked.StackCount >= row.max_floor)
                return false;
        }
        return true;
    }
}
