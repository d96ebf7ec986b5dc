/*
 * Turns hits and deaths into sparks, sounds, camera shakes and short holds of the picture. Spark
 * asks SparkOf for a burst that suits the attack: by the weapon in hand for the player's own
 * weapon, by the hit box for skills, by the follower for other blows. A null from there means the
 * usual spark. Registry.ShowsEffects switches off sparks, holds and bursts, while Shake and Clang
 * don't ask it. V_Monster.deadNow calls Death.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

/// <summary>Lets the player feel hits on monsters: by sparks, sounds, a shaking camera and figures that stop for a moment.</summary>
public static class HitFeel
{
    private const float ShotHoldSeconds = 0.02f,
        CriticalHoldSeconds = 0.05f,
        BlowHoldSeconds = 0.06f,
        KillHoldSeconds = 0.08f;

    private const int Jolts = 2;

    /// <summary>A monster whose picture is larger than this, in square world units, dies with the big burst.</summary>
    private const float BigBody = 0.62f;

    public static void Spark(V_Monster monster, in MonsterHit hit)
    {
        var at = monster.Middle.Position;
        if (!Registry.ShowsEffects || !monster.World.Camera.IsNear(at))
            return;
        // Points from the hit's origin to the monster, so the spark flies on in the direction of
        // the hit. An origin straight to the left gives 0 degrees, one straight below gives 90.
        float degrees = Bursts.Degrees(at - hit.Origin);
        var usual = hit.Way == HitWay.Shot ? Registry.BulletHit : Registry.PlainHit;
        Bursts.Play(SparkOf(hit) ?? usual, at, degrees);
        if (hit.IsCritical && hit.CountsAsOwnWeapon)
            monster.World.Effects.Play("crit", at, degrees);
    }

    public static void HoldPictures(V_Monster monster, in MonsterHit hit)
    {
        if (!Registry.ShowsEffects || hit.Way == HitWay.SkillOrEffect)
            return;
        if (hit.Way == HitWay.Shot)
        {
            monster.Figure.HoldPicture(hit.IsCritical ? CriticalHoldSeconds : ShotHoldSeconds);
            return;
        }
        monster.Figure.HoldPicture(BlowHoldSeconds);
        // Only blows get this far, since shots have returned above. The player's figure stops as
        // long as the monster's, but not for an ally's blow.
        if (hit.IsByPlayer)
            Registry.Hero.Figure.HoldPicture(BlowHoldSeconds);
    }

    public static void Shake(in MonsterHit hit)
    {
        // A staggering shot shakes the camera whoever fired it; a staggering hit of another way
        // does so only if it is the player's.
        if (hit.Staggers && hit.Way == HitWay.Shot)
            Util.shakeCamera(ShakeKind.ShotHit, jolts: Jolts);
        else if (hit.Staggers && hit.IsByPlayer)
            Util.shakeCamera(ShakeKind.Blow, jolts: Jolts);
    }

    public static void Clang(V_Monster monster, in MonsterHit hit)
    {
        Audio_Util.Play("tie_gun_hurt", monster.Object);
        if (hit.CountsAsOwnWeapon)
            Util.shakeCamera(ShakeKind.Shot, jolts: Jolts);
    }

    public static void ShieldBreaks(V_Monster monster)
    {
        // The shield's own ramp goes before that of its kind, which is used only when the shield
        // has none.
        if (Registry.ShowsEffects && monster.ShieldEffect is { } shield)
            monster.World.Effects.Play(
                "shield_break",
                shield.Position,
                scale: shield.Size,
                ramp: shield.Ramp ?? shield.Kind?.Ramp,
                important: true
            );
    }

    public static void Death(V_Monster monster)
    {
        if (!Registry.ShowsEffects)
            return;
        monster.Figure.HoldPicture(KillHoldSeconds);
        var effects = monster.World.Effects;
        var feet = monster.getFootPos();
        // The order decides where a monster fits several cases: a big boss gets the boss's burst
        // even if it is a machine, and an elite machine gets the machine's burst, marked as
        // important.
        if (monster.isBigBoss())
            effects.Play("death_boss", feet, important: true);
        else if (IsMachine(monster.Kind))
            effects.Play("death_machine", feet, important: monster.IsBossOrElite());
        else if (monster.IsBossOrElite())
            effects.Play("death_big", feet, ramp: "cyan", important: true);
        else
        {
            // A picture 1 wide and 0.7 high covers 0.7, more than BigBody, and gets the big burst;
            // one of 0.8 by 0.7 covers 0.56 and gets the small one.
            var (low, high) = monster.Figure.Bounds;
            effects.Play((high.X - low.X) * (high.Y - low.Y) > BigBody ? "death_big" : "death_small", feet);
        }
    }

    private static bool IsMachine(Kind kind) =>
        kind
            is Kind.fort
                or Kind.tank
                or Kind.robot1
                or Kind.robot_2
                or Kind.robot_4
                or Kind.fly2
                or Kind.fly3_red
                or Kind.fly3_blue
                or Kind.boss9_for_spawn;

    private static SceneObject? SparkOf(in MonsterHit hit)
    {
        if (hit.CountsAsOwnWeapon)
            return SparkOf(HitProcs.FamilyInHand);
        if (hit.Way == HitWay.SkillOrEffect)
            return hit.HitBoxKind == AllyBox.FuryBlast ? Registry.HeavyHit : null;
        // A shot that doesn't count as the player's own weapon gives null, which Spark turns into
        // BulletHit.
        return hit.Way == HitWay.Shot ? null : SparkOfAlly(hit.Attacker);
    }

    public static void SparkOnThing(Destroy_All_Pb kind, Vector2 at, Vector2 from)
    {
        if (Registry.ShowsEffects)
            World.Current.Effects.Play(
                kind.IsOfMetal ? "hit_metal" : "hit_wood",
                at,
                Bursts.Degrees(at - from)
            );
    }

    /// <summary>
    /// An attacker without follower stats gives null, which ends as PlainHit, because only blows
    /// are asked about here.
    /// </summary>
    private static SceneObject? SparkOfAlly(int ally) =>
        Fighters.FollowerStats(ally)?.Who switch
        {
            null => null,
            FollowerFight_All_Pb.Cowboy => Registry.BulletHit,
            _ => Registry.GashHit,
        };

    public static bool IsHeavy(int family) =>
        family is WeaponFamily.Club or WeaponFamily.Shotgun or WeaponFamily.Blunderbuss;

    /// <summary>
    /// Heavy families are tried first, so one that lies between Wrench and RedLightSword still gets
    /// HeavyHit. That range goes by the numbers of the families: a new one numbered inside it gets
    /// GashHit unless an earlier arm takes it.
    /// </summary>
    private static SceneObject? SparkOf(int family) =>
        family switch
        {
            _ when IsHeavy(family) => Registry.HeavyHit,
            >= WeaponFamily.Wrench and <= WeaponFamily.RedLightSword => Registry.GashHit,
            WeaponFamily.Crossbow or WeaponFamily.RepeatingCrossbow => Registry.BulletHit,
            WeaponFamily.Pistol or WeaponFamily.Revolver or WeaponFamily.LightGun => Registry.BulletHit,
            WeaponFamily.Rifle or WeaponFamily.Carbine or WeaponFamily.MachineGun => Registry.BulletHit,
            WeaponFamily.AirCannon => Registry.AirCannonHit,
            _ => null,
        };
}
