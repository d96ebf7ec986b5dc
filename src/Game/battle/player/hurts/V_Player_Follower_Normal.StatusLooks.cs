/*
 * Maps each kind of status to the action that shows or hides it and sets its flags. ShowStatus
 * turns a row on if its Bearer fits the fighter, Turn skips that test, and reset runs every row
 * with false. A row's action must therefore bear being turned off on any fighter, which is why
 * rows that reach into a hero or follower use a null check. LookOf returns the first row of a
 * kind, so a kind should stand here once. The row for AttackDown shows nothing but still marks the
 * status as harm, and the one for Giant ends the giant form whichever value it gets.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    /// <summary>
    /// How each status is shown. All statuses are ended through this table, so that no picture stays.
    /// </summary>
    private static readonly StatusLook[] StatusLooks =
    [
        new(BuffKind.Poison, (him, isOn) => him.posionDeBuffEffect.Active = isOn, IsHarm: true),
        new(BuffKind.Burn, (him, isOn) => him.burnDeBuffEffect.Active = isOn, IsHarm: true),
        new(BuffKind.Slow, (him, isOn) => him.SetSlowed(isOn), IsHarm: true),
        new(BuffKind.Freeze, (him, isOn) => him.SetFrozen(isOn), IsHarm: true),
        new(BuffKind.Stun, (him, isOn) => him.SetDizzy(isOn), IsHarm: true),
        new(BuffKind.Web, (him, isOn) => him.SetWebbed(isOn), IsHarm: true),
        new(BuffKind.AttackDown, Turn: (_, _) => { }, IsHarm: true),
        new(BuffKind.Bleeding, (him, isOn) => him.bleedEffect.Active = isOn, IsHarm: true),
        new(
            BuffKind.Curse,
            (him, isOn) => him.zuZhouEffect.Active = him.IsCursed = isOn,
            Bearer.Player,
            IsHarm: true
        ),
        new(BuffKind.MoveSpeedUp, (him, isOn) => him.moveFastEffect.Active = isOn),
        new(BuffKind.Invincible, (him, isOn) => him.wudiEffect.Active = isOn),
        new(BuffKind.Regeneration, (him, isOn) => him.hpHotEffect.Active = isOn),
        new(BuffKind.SureDodge, (him, isOn) => him.must_shan_bi_effect.Active = isOn, Bearer.Follower),
        new(BuffKind.Taunt, (him, isOn) => him.AsFollower?.chao_feng_effect.Active = isOn, Bearer.Follower),
        new(
            BuffKind.SureStun,
            (him, isOn) => him.AsFollower?.must_xuan_yun_effect.Active = isOn,
            Bearer.Follower
        ),
        new(
            BuffKind.SureFreeze,
            (him, isOn) => him.AsFollower?.must_bing_dong_effect.Active = isOn,
            Bearer.Follower
        ),
        new(
            BuffKind.HalfDamageTaken,
            (him, isOn) => him.AsFollower?.half_mian_shang_effect.Active = isOn,
            Bearer.Follower
        ),
        new(
            BuffKind.SureCritical,
            (him, isOn) => him.AsFollower?.must_bao_ji_effect.Active = isOn,
            Bearer.Follower
        ),
        new(BuffKind.Giant, (him, _) => him.AsHero?.closeLvJuRen(), Bearer.Nobody),
        new(BuffKind.KitDefence, (him, isOn) => him.AsHero?.DefenceKitEffect.Active = isOn, Bearer.Nobody),
        new(BuffKind.KitLightning, (him, isOn) => him.AsHero?.LightningKitEffect.Active = isOn, Bearer.Nobody),
    ];

    /// <summary>
    /// Drawn from the table, so a new row with IsHarm joins by itself. It must stay below
    /// StatusLooks: static fields are set in the order they are written, and above it the table
    /// would still be null.
    /// </summary>
    public static readonly int[] HarmKinds =
    [
        .. StatusLooks.Where(look => look.IsHarm).Select(look => look.Kind),
    ];
}
