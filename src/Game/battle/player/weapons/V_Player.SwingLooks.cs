/*
 * Gives a melee swing its sounds and pictures. SoundSwing and ShowSwing take the combo step and
 * treat one end of the combo differently, the first step in sound and the last in size and side;
 * ShowBladeHit responds to a collider that was struck.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float BladeHoldSeconds = 0.06f,
        LastSwingSize = 1.25f;

    private void SoundSwing(int step)
    {
        Audio_Util.Play(step == FirstComboStep ? "near_1" : "near_2");
        string weapon = FamilyInHand switch
        {
            WeaponFamily.Club => "swing_club",
            WeaponFamily.Wrench => "swing_wrench",
            WeaponFamily.Knife => "swing_knife",
            WeaponFamily.Axe => "swing_axe",
            _ => "",
        };
        if (weapon.Length > 0)
            Audio_Util.Play(weapon);
    }

    private void ShowSwing(int step)
    {
        if (!Registry.ShowsEffects)
            return;
        float size = (step == ComboSteps ? LastSwingSize : 1) * Math.Abs(Object.LocalScale.Y) / UsualScale;
        float aim = Facing.DegreesOf(_swingWay);
        bool comesFromAbove = step == ComboSteps,
            isMirrored = Object.LocalScale.X < 0;
        // The two reasons to flip cancel out: the last step flips the picture for an unmirrored
        // player but not for a mirrored one, and earlier steps do the opposite.
        World.Effects.Play(
            BladeInHand.Swing,
            angle: aim,
            scale: size,
            on: Middle,
            important: true,
            flipped: comesFromAbove != isMirrored
        );
    }

    private void ShowBladeHit(Collider struck)
    {
        if (V_Bullet.IsWall(struck))
            return;
        Figure.HoldPicture(BladeHoldSeconds);
        handAnim?.HoldPicture(BladeHoldSeconds);
        wing.HoldPicture(BladeHoldSeconds);
        if (!Registry.ShowsEffects)
            return;
        const float reach = 1;
        var way = struck.Middle - Middle.Position;
        // Puts the effect on the struck middle, but at most 1 unit away: a distance of 3 is cut to
        // 1, while 0.5 stays 0.5. The Max also prevents a division by zero when both middles
        // coincide.
        var at = Middle.Position + way * reach / Math.Max(way.Length(), reach);
        World.Effects.Play(BladeInHand.Hit, at, Facing.DegreesOf(way));
    }
}
