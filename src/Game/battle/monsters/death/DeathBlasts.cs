/*
 * Chooses by the monster's Special what its death leaves, and does nothing for other values.
 * V_Monster.deadNow calls SetOff, except for big bosses. Poison is left at once, ice and poison
 * bursts come after 0.3 seconds, and the explosion after a warning of 0.8 seconds. Each path ends
 * in Leave, which spawns the object at the feet and has the hero's threats watch it.
 */
namespace EmberWilds;

/// <summary>What some kinds of monsters leave when they die: a pool of poison, or a blast.</summary>
public static class DeathBlasts
{
    private const float FuseSeconds = 0.8f,
        BurstSeconds = 0.3f;
    private const int Jolts = 2;

    public static void SetOff(V_Monster monster)
    {
        switch (monster.Special)
        {
            case MonsterSpecial.LeavesPoison:
                Leave(monster, Registry.PoisonFloor, "posion_floor_ground");
                break;
            case MonsterSpecial.Explodes:
                Explode(monster);
                break;
            case MonsterSpecial.BurstsIntoIce:
                Burst(monster, Registry.DyingFrostBlast, "ice_boom");
                break;
            case MonsterSpecial.BurstsIntoPoison:
                Burst(monster, Registry.DyingPoisonBlast, "posion_boom");
                break;
        }
    }

    private static void Explode(V_Monster monster)
    {
        monster.World.Effects.Play(
            "danger_blast",
            monster.getFootPos(),
            seconds: FuseSeconds,
            important: true
        );
        monster.After(
            FuseSeconds,
            () =>
            {
                // Asked here as well as in Leave, so that a monster switched off during the fuse
                // neither loses its tint nor shakes the camera.
                if (!monster.IsSwitchedOn)
                    return;
                monster.World.Tweens.Kill(monster.Figure);
                monster.Figure.Tint = Colour.Clear;
                Leave(monster, Registry.DyingBlast, "oil_dead");
                Util.shakeCamera(ShakeKind.Blast, jolts: Jolts);
            }
        );
    }

    private static void Burst(V_Monster monster, SceneObject? blast, string sound) =>
        monster.After(BurstSeconds, () => Leave(monster, blast, sound));

    private static void Leave(V_Monster monster, SceneObject? template, string sound)
    {
        if (!monster.IsSwitchedOn)
            return;
        var blast = Bursts.Play(template, monster.getFootPos());
        Registry.Hero.Threats.Watch(monster, blast);
        // If nothing was spawned, no share is set, but the sound still plays.
        if (blast?.Find<boss_skill_one_ball>() is { } box)
            box.ShareOfPlayersHealth = monster.KindProfile!.attack_sp_value;
        Audio_Util.Play(sound, monster.Object);
    }
}
