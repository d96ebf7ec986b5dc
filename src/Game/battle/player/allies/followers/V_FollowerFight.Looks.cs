/*
 * Chooses which way a follower looks and the animation that fits. curImgUpDir is the shared state:
 * reCheckDir sets it from the target's place, LookAhead from his own movement, and the idle,
 * walking and skill animations read it. Changing the field redraws nothing by itself, so LookAhead
 * calls FlipY afterwards.
 */
namespace EmberWilds;

public partial class V_FollowerFight
{
    /// <summary>The values of <see cref="curImgUpDir"/>.</summary>
    public const int Down = 1,
        Up = 2;
    private const string MoveDown = "move_down",
        MoveUp = "move_up";
    private const float LeastClimbToTurn = 0.01f,
        HealGlowSeconds = 1.5f;

    public int curImgUpDir = Down;
    public float lastY = V_Monster.NoLastPlace;
    public SceneObject heal_effect,
        level_up_effect;

    /// <summary>The pictures of the follower's talents: taunt, sure stun, sure freeze, half damage and sure critical hits.</summary>
    public SceneObject chao_feng_effect,
        must_xuan_yun_effect,
        must_bing_dong_effect,
        half_mian_shang_effect,
        must_bao_ji_effect;

    /// <summary>Whether the follower is drawn from the front, not from behind.</summary>
    private bool LooksDown => curImgUpDir == Down;

    public override void FlipX()
    {
        base.FlipX();
        updateHpBar();
    }

    public void FlipY() => playMoveAnimForAi(onlyTurns: true);

    public void reCheckDir()
    {
        if (Target is not { Exists: true })
            return;
        var way = Target.Feet!.Position - Feet.Position;
        Face(way.X <= 0 ? V_Monster.Left : V_Monster.Right);
        // A target on the same height counts as below him, just as one straight above or below
        // counts as left.
        curImgUpDir = way.Y <= 0 ? Down : Up;
    }

    public void FaceTarget() => reCheckDir();

    public override void playIdleAnimForAi()
    {
        var (down, up) = IsFarmer ? ("idle_down", "idle_up") : ("idle_1_down", "idle_1_up");
        // Either idle animation is left running if it already plays, whichever way he looks by
        // now.
        if (!isDead && !isAttacking && anim.State != down && anim.State != up)
            Stand(LooksDown ? down : up);
    }

    public override void playMoveAnimForAi() => playMoveAnimForAi(onlyTurns: false);

    /// <param name="onlyTurns">Whether to turn only a follower who walks already.</param>
    public void playMoveAnimForAi(bool onlyTurns)
    {
        if (!onlyTurns || anim.State is MoveDown or MoveUp)
            Stride(LooksDown ? MoveDown : MoveUp);
    }

    public void playAnim(string name) => Perform(name + (LooksDown ? "_down" : "_up"));

    public void HoldWeapon()
    {
        if (Stats.InHand is { } weapon)
            Hold(weapon.Item.Record);
    }

    public void ShowLevelUp() => LevelUpFlash.Show(level_up_effect);

    protected override void LookAhead()
    {
        base.LookAhead();
        float climb = Position.Y - lastY;
        // PutAt resets lastY to this marker, so that a jump to a new place is not taken for a
        // climb.
        if (lastY == V_Monster.NoLastPlace)
            curImgUpDir = Down;
        else if (MathF.Abs(climb) > LeastClimbToTurn && climb > 0 == LooksDown)
        {
            // He turns only when the movement contradicts his look: a climb of 0.05 while he looks
            // down turns him up, and -0.05 while he looks up turns him down. Steps of 0.01 or less
            // change nothing.
            curImgUpDir = LooksDown ? Up : Down;
            FlipY();
        }
        // Stored even after a tiny step, so the comparison covers one call's movement and slow
        // drift does not add up.
        lastY = Position.Y;
    }

    private void ShowHealing() => SkillCasts.ShowFor(heal_effect, HealGlowSeconds);
}
