/*
 * Collects pickups that touch the ship, and runs the two gifts that last a while: the shield and
 * the circling crusher. OnTriggerEnter destroys the pickup and, if it holds a buff, draws the kind
 * and adds it to buffListObj. For a gift this just raises a flag; UseGifts, called from Update,
 * then starts the gift and takes it off the list. Timers set with After end the shield and the
 * crusher.
 */
namespace EmberWilds.SpaceShooter;

public sealed partial class WeaponSystem
{
    private const float ShieldSeconds = 15,
        CrusherSeconds = 20,
        WarningSeconds = 2,
        BlinkSeconds = 0.15f;

    private float _shieldEnds;

    private SceneObject? _crusher;

    /// <summary>In radians.</summary>
    private float _crusherPosition;

    /// <summary>
    /// A shield that is already up isn't lengthened, and UseGifts spends the new one all the same.
    /// </summary>
    public void AddProtective(float time)
    {
        if (Protective is not { Active: false } shield)
            return;
        shield.Active = true;
        Ship.OpenInvincible();
        _shieldEnds = Clock.Now + time;
        After(time, _RemoveProtective);
    }

    private void _UpdateShield()
    {
        if (Protective is not { Active: true } shield)
            return;
        float left = _shieldEnds - Clock.Now;
        // Blinks in the last 2 seconds: with 1 second left, 1 / 0.15 is cut to 6, which is even,
        // so the shield shows; with 0.8 left it is 5, and the shield is hidden.
        shield.Get<Sprite>().Enabled = left > WarningSeconds || (int)(left / BlinkSeconds) % 2 == 0;
    }

    public void AddCrusher()
    {
        if (_crusher != null || crusherSettings.template is not { } template)
            return;
        _crusher = template.Clone(Object);
        _crusher.Name = "Rocket"; // enemies judge a hit by the name, so the crusher hits like a rocket
        _crusher.Active = true;
        After(CrusherSeconds, _RemoveCrusher);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (mine != Ship.playerCollider)
            return;
        var thing = other.Object;
        // These two are collected without giving a buff.
        if (thing.Name.Contains("Crusher") || thing.Name.Contains("Protective"))
            Collect(other);
        else if (thing.Name.Contains("OneBuff"))
        {
            Collect(other);
            Gain(BuffOf(thing.Name));
        }
    }

    /// <summary>
    /// A name with neither Delay nor Static draws from all kinds that can still rise. The result is
    /// null without a list or with nothing left to gain; the pickup is spent even so.
    /// </summary>
    private GDEJiXianBuffRootData? BuffOf(string pickup) =>
        pickup.Contains("OneBuffDelay") ? buffListObj?.DrawGift()
        : pickup.Contains("OneBuffStatic") ? buffListObj?.DrawWeapon()
        : buffListObj?.getOneBuff();

    private void Gain(GDEJiXianBuffRootData? kind)
    {
        if (kind == null)
            return;
        // The list exists here, because BuffOf gives null without one.
        buffListObj!.addBuff(new MapBuffObj(kind));
        ShowGain(Badge(kind.type));
    }

    [PictureName]
    private static string Badge([CheckedWith("1..9")] int kind) => $"space#buff_{kind}";

    /// <summary>
    /// The sign grows and rises for 0.25 seconds, begins to fade after 1.1 and is destroyed at
    /// about 1.4. It is a child of the ship's object, so it moves along.
    /// </summary>
    private void ShowGain(string badge)
    {
        const float RiseSeconds = 0.25f,
            ShownSeconds = 1.1f,
            FadeSeconds = 0.3f;
        if (PlaneUtil.Make("Global/Gain", Object, Position) is not { } sign)
            return;
        var picture = sign.Get<Sprite>();
        picture.Art = badge;
        sign.LocalScale = default;
        World.Tweens.Scale(sign, new(0.7f), RiseSeconds).Ease(Ease.OutBack);
        World.Tweens.MoveLocal(sign, new(0, 1.05f), RiseSeconds).Ease(Ease.OutQuad);
        World.Tweens.Fade(picture, toAlpha: 0, FadeSeconds).After(ShownSeconds).Then(sign.Destroy);
    }

    private static void Collect(Collider pickup)
    {
        Field.PlayAudio(ShooterSound.Pickup);
        PlaneUtil.BurstParcel(pickup.Object);
        pickup.Enabled = false; // or the pickup could be collected twice at one time step
        pickup.Object.Destroy();
    }

    private void UseGifts(SpaceBuffListObj buffs)
    {
        if (buffs.is_create_invincible_buff)
        {
            AddProtective(ShieldSeconds);
            // delBuffByType leaves the flags alone, so the flag is lowered here too. If the buff
            // stayed in the list, the next updateAllVer would raise the flag again.
            buffs.delBuffByType(SpaceBuff.Shield);
            buffs.is_create_invincible_buff = false;
        }
        if (buffs.is_create_rotate_buff)
        {
            AddCrusher();
            buffs.delBuffByType(SpaceBuff.Crusher);
            buffs.is_create_rotate_buff = false;
        }
    }

    private void _RemoveProtective()
    {
        Ship.CloseInvincible();
        Protective!.Active = false;
    }

    /// <summary>
    /// Update calls this in each frame of a dead ship, so there may be nothing to remove.
    /// </summary>
    private void _RemoveCrusher()
    {
        _crusher?.Destroy();
        _crusher = null;
    }

    private void _UpdateCrusher()
    {
        if (_crusher == null)
            return;
        var (sin, cos) = MathF.SinCos(_crusherPosition);
        // The position is local, so the circle follows the ship; at 15 radians a second a turn
        // takes about 0.42 seconds.
        _crusher.LocalPosition = new Vector2(cos, sin) * crusherSettings.distance;
        _crusherPosition += crusherSettings.speed * Clock.Delta;
    }
}
