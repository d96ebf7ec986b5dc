/*
 * Holds the figures, effects and shadow objects that make up the player's visible body, with
 * helpers that show them. Many fields have a second name as a ref property, so a write through
 * either name changes the same field. ShowFor runs the timed effects, such as the shine of the
 * mech and the healing, while ShowBody switches the body and its hands at once.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float UsualScale = 2;

    public Figure sp;
    public ref Figure Figure => ref sp;

    public Body rig;
    public ref Body MovingBody => ref rig;

    public SortLiveUtil mySortLiveUtil;
    public SceneObject box;
    public ref SceneObject Feet => ref box;

    public SceneObject blood;
    public ref SceneObject Middle => ref blood;

    /// <summary>The zone round the player in which monsters and things are in his reach.</summary>
    public SceneObject check_near_target_box;

    /// <summary>The darkness round the player.</summary>
    public SceneObject game_shadow;
    public ref SceneObject Darkness => ref game_shadow;

    public Drawable game_shadow_sp;
    public ref Drawable DarknessPicture => ref game_shadow_sp;

    public Vector2 game_shadow_init_scale;
    public ref Vector2 UsualDarknessSize => ref game_shadow_init_scale;

    public ScreenCover blackMainForChangeMap;
    public ref ScreenCover TravelCover => ref blackMainForChangeMap;

    public SceneObject heal_effect,
        level_up_effect;

    public SceneObject playerShandowPb;
    public float playerScaleTo = UsualScale;
    public bool isLvJuRenIng;
    public ref bool IsGiant => ref isLvJuRenIng;

    public Figure anim => Figure;

    public Vector2 getFootPos() => Feet.Position;

    public void ShowLevelUp() => LevelUpFlash.Show(level_up_effect);

    public void LeaveAfterimage() => openPlayerShadow();

    /// <summary>
    /// Copies the look of the current Figure into a pooled afterimage; when the pool hands out
    /// nothing, no afterimage appears.
    /// </summary>
    public void openPlayerShadow() => UltimatePool.spawn(playerShandowPb)?.Get<Afterimage>().Show(Figure);

    /// <summary>Called by the animation of mining, as the pick lands.</summary>
    public void playWaKuangSound() => Audio_Util.Play("wa_kuang");

    /// <summary>
    /// Starts the effect afresh and lets its own Effect component turn it off after the seconds, so
    /// callers needn't end it.
    /// </summary>
    private void ShowFor(SceneObject effect, float seconds)
    {
        effect.Respawn();
        effect.Get<Effect>().After(seconds, () => effect.Active = false);
    }

    public void ShowBody(bool isShown)
    {
        // Hiding only sets the alpha to 0; the objects stay active.
        var tint = Colour.White with { A = isShown ? 1 : 0 };
        ReadOnlySpan<Drawable?> body = [Figure, playerHandSp, playerHand_A_Sp, playerHand_B_Sp];
        foreach (var picture in body)
        {
            if (picture == null)
                continue;
            // A tween still running on the picture could overwrite the new tint, so it is stopped
            // first.
            World.Tweens.Kill(picture);
            picture.Tint = tint;
        }
    }
}
