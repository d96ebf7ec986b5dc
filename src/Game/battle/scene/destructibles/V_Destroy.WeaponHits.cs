/*
 * Works out what a blade or bullet does to the thing, by who dealt it. TakeWeaponHit finds the
 * attacker, gets the damage from DamageUtil directly or through AllysDamage, applies the player's
 * extras and ends in Suffer.
 */
namespace EmberWilds;

public partial class V_Destroy
{
    private void TakeWeaponHit(SceneObject atkObj, V_Bullet? bullet, boss_skill_one_ball? blade, int how)
    {
        // The bullet's shooter comes first, then the blade's caster; a hit with neither counts as
        // the player's.
        int attacker = bullet?.Shooter ?? blade?.Caster ?? FighterId.Player;
        bool isPlayers =
            attacker is not (FighterId.Follower or FighterId.SecondFollower or FighterId.OtherPlayer);
        // The pattern covers both cases: a player's blade hit (no bullet) is a main hit, and so is
        // a main shot, but not a side shot.
        bool isMainHit = isPlayers && bullet is null or { IsMainShot: true };
        var damage = isPlayers
            ? DamageUtil.clacPlayerAtkDestroy(destroyObj, isShot: bullet != null)
            : AllysDamage(attacker, bullet);
        if (damage == null)
            return;
        if (isMainHit)
            Registry.Hero.RollProcs(Middle.Position);
        if (bullet == null)
            HitFeel.SparkOnThing(Kind, Middle.Position, atkObj.Position);
        if (isPlayers && damage.damage > 0)
        {
            Registry.Hero.ChangeRageForHit(RageGain.Destructible, damage.damageType);
            // The repeat goes through hurtNow with the same arguments, so it can roll for another
            // strike; hurtNow ends the chain once the thing is broken.
            if (isMainHit && Util.rndFloat(0, 1) < Registry.Player.Talents.SecondStrikeChance)
                After(SecondStrikeSeconds, () => hurtNow(atkObj, bullet, blade, how));
        }
        if (bullet is { bullet_type: BulletKind.OfMech })
        {
            Bursts.Play(Registry.Hero.MechShotBurst, bullet.Position);
            bullet.destroySelf();
        }
        Suffer(damage, from: bullet?.startPos ?? Registry.Hero.Position);
        // A breaking thing has already shaken the camera in changeHpNow.
        if (!isDead && isPlayers && how == ByBlade)
            Util.shakeCamera(ShakeKind.Blow, jolts: 2);
    }

    /// <summary>The damage that an ally does to the thing; null when he has gone.</summary>
    private DamageObj? AllysDamage(int ally, V_Bullet? bullet)
    {
        if (ally == FighterId.OtherPlayer)
        {
            if (Registry.OtherPlayerActor is not { } avatar)
                return null;
            // Allies roll their own procs, since isMainHit is false for them.
            avatar.RollProcs(Middle.Position);
            return DamageUtil.clacOtherPlayerAtkDestroy(destroyObj);
        }
        return FollowersDamage(ally, bullet);
    }

    private DamageObj? FollowersDamage(int follower, V_Bullet? bullet)
    {
        // Only follower ids get here, so any id but the first means the second one. Both figure
        // and record are needed for the damage.
        var (view, record) =
            follower == FighterId.Follower
                ? (Registry.FollowerActor, Registry.Follower)
                : (Registry.SecondFollowerActor, Registry.SecondFollower);
        if (view == null || record == null)
            return null;
        view.RollProcs(Middle.Position);
        return DamageUtil.clacFollowerAtkDestroy(destroyObj, bullet, record);
    }
}
