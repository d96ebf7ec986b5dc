/*
 * Applies the pet's skills to the monsters in reach, leaving out bosses, elites, the dead and
 * those switched off. BreakGuards ends the guard of each invulnerable one, and AfflictNearMonsters
 * gives a buff to those that suit the skill's kind and reports whether it found one.
 */
namespace EmberWilds;

public partial class V_Pet
{
    /// <summary>
    /// A pet that breaks a monster's guard sets <see cref="V_Monster.TimesGuarded"/> to this number. It is above the
    /// limit, so the monster never guards again.
    /// </summary>
    private const int AllGuards = 3;

    private void BreakGuards()
    {
        // Without a list, Count is null and the comparison is false, so the loop doesn't run.
        for (int i = 0; i < Registry.MonstersInReach?.Count; i++)
        {
            if (PlainMonster(i) is not { IsInvulnerable: true } monster)
                continue;
            monster.BreakGuard();
            monster.TimesGuarded = AllGuards;
            World.Effects.Play("pet_guard_break", on: monster.Middle);
        }
    }

    private bool AfflictNearMonsters(GDEPetSkillRootData skill)
    {
        bool hasActed = false;
        for (int i = 0; i < Registry.MonstersInReach?.Count; i++)
        {
            if (PlainMonster(i) is not { } monster)
                continue;
            // This ends the whole search, so monsters later in the list get no buff, whatever
            // their distance. The order of the list therefore matters. Bosses and elites were
            // skipped before and can't end it.
            if (Vector2.Distance(monster.Feet.Position, Feet.Position) >= AfflictionReach)
                break;
            if (!IsMeantFor(skill.type, monster))
                continue;
            monster.addBuff(BuffOf(skill));
            hasActed = true;
        }
        // False when nobody was afflicted, which keeps the skill ready instead of starting its
        // cooldown.
        return hasActed;
    }

    private static bool IsMeantFor(int skillKind, V_Monster monster) =>
        skillKind switch
        {
            PetSkillKind.AfflictShooters => monster.attackType == V_Monster.Ranged,
            PetSkillKind.AfflictSummoned => monster.IsOffspring,
            _ => true,
        };

    /// <summary>
    /// The index must lie within an existing list; both callers check this in their loop
    /// conditions.
    /// </summary>
    private static V_Monster? PlainMonster(int index) =>
        Registry.MonstersInReach![index].vMonster is { IsSwitchedOn: true, isDead: false } monster
        && !monster.IsBossOrElite()
            ? monster
            : null;
}
