/*
 * Runs the avatar's attack. attackNow turns him to his target and starts the animation, whose
 * event fires the shot through shootNow; endIdleShootAttack then clears isAttacking.
 */
namespace EmberWilds;

public partial class V_OtherPlayer
{
    public SceneObject shootPoint_ak,
        shootPoint_bow;

    public override void attackNow()
    {
        if (!MayAttack)
            return;
        isAttacking = true;
        FaceTarget();
        Perform(Weapon.Attack, AttackSpeed);
    }

    /// <summary>Called by the attack's animation.</summary>
    public void enableShootAttack() => shootNow();

    public void endIdleShootAttack()
    {
        isAttacking = false;
        if (IsReloading)
            playIdleAnimForAi();
    }

    public void shootNow()
    {
        bool isBow = Weapon == AvatarWeapon.Bow;
        var muzzle = (isBow ? shootPoint_bow : shootPoint_ak).Position;
        var look = Gun.Of(Weapon.Family).Look;
        Audio_Util.Play(Weapon.Sound, Object);
        ShowMuzzle(look, muzzle);
        Launch(
            isBow ? Registry.Hero.BoltTemplate : Registry.Hero.BulletTemplate,
            muzzle,
            AimPoint - muzzle,
            look
        );
        // An emptied clip starts the reload here, which lasts 2 seconds.
        SpendRound();
    }

    /// <summary>Gives the avatar a gun for his level.</summary>
    private void HoldGun()
    {
        // Integer division rounds the level down to a multiple of ten, with 10 as the least: 37
        // gives 30, and 7 gives 10.
        int level = Math.Max(10, Fighter.curLevel / 10 * 10);
        if (
            Weapon.Gun != null
            && GdeRootUtil.getRootData<GDEItemRootData>($"{Weapon.Gun}_{level}_1") is { } gun
        )
            Hold(gun);
    }
}
