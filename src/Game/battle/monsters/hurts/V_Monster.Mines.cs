/*
 * Lets a set_boom_monster lay mines at its feet, up to a limit and by chance. checkSetBoomNow
 * makes it invulnerable and busy, and set_boom_over must follow to free it again.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    private const int MostMines = 5,
        MostMinesOfABoss = 15;
    private const float MinePercent = 50,
        MinePercentInSecretRealm = 5,
        MineBeforeFeet = 0.08f;

    public int hasSetBoom;
    public ref int MinesLaid => ref hasSetBoom;

    public SceneObject? land_boom_2_pb;

    public bool checkSetBoomNow()
    {
        if (Kind != Kind.set_boom_monster || MinesLaid >= (IsBossOrElite() ? MostMinesOfABoss : MostMines))
            return false;
        if (!World.Chance.Percent(Registry.IsInSecretRealm ? MinePercentInSecretRealm : MinePercent))
            return false;
        // Counts towards the limit even if no mine can be spawned.
        MinesLaid++;
        IsInvulnerable = isAttacking = true;
        Act(MonsterState.LayMine);
        if (UltimatePool.spawn(land_boom_2_pb) is { } mine)
        {
            mine.Position = getFootPos() - new Vector2(0, MineBeforeFeet);
            // The mine carries twice the monster's attack at this moment; 2L makes the product a
            // long.
            mine.Get<boss_skill_one_ball>().Damage = new(HitKind.MonsterMine, 2L * Stats.curAtk);
        }
        return true;
    }

    public void set_boom_over() => IsInvulnerable = IsStaggering = isAttacking = false;
}
