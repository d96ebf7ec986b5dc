namespace EmberWilds;

// The character's body and what hangs on it
public partial class V_Player
{
    private const float UsualScale = 2;

    public Figure sp;
    public ref Figure Figure => ref sp;

    /// <summary>Carries him about, and minds walls.</summary>
    public Body rig;

    /// <summary>What moves him and meets walls.</summary>
    public ref Body MovingBody => ref rig;

    /// <summary>His place in the drawing order.</summary>
    public SortLiveUtil mySortLiveUtil;

    /// <summary>The feet, which enter zones.</summary>
    public SceneObject box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject Feet => ref box;

    /// <summary>The body's middle, where attacks aim and effects appear.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>What is inside can be aimed at.</summary>
    public SceneObject check_near_target_box;

    /// <summary>The darkness round him. The camera follows it, so scripts move it to look away.</summary>
    public SceneObject game_shadow;

    /// <inheritdoc cref="game_shadow"/>
    public ref SceneObject Darkness => ref game_shadow;

    /// <summary>The picture of <see cref="game_shadow"/>.</summary>
    public Drawable game_shadow_sp;

    /// <inheritdoc cref="game_shadow_sp"/>
    public ref Drawable DarknessPicture => ref game_shadow_sp;

    /// <summary>The size of <see cref="game_shadow"/> when no script has changed it.</summary>
    public Vector2 game_shadow_init_scale;

    /// <inheritdoc cref="game_shadow_init_scale"/>
    public ref Vector2 UsualDarknessSize => ref game_shadow_init_scale;

    /// <summary>Hides the world while a script puts him elsewhere.</summary>
    public ScreenCover blackMainForChangeMap;

    /// <inheritdoc cref="blackMainForChangeMap"/>
    public ref ScreenCover TravelCover => ref blackMainForChangeMap;

    public SceneObject heal_effect,
        level_up_effect;

    /// <summary>Template of an afterimage.</summary>
    public SceneObject playerShandowPb;

    /// <summary>His size: the kit can make a giant of him.</summary>
    public float playerScaleTo = UsualScale;

    /// <summary>The kit has made a giant of him.</summary>
    public bool isLvJuRenIng;

    /// <inheritdoc cref="isLvJuRenIng"/>
    public ref bool IsGiant => ref isLvJuRenIng;

    public Figure anim => Figure;

    /// <summary>Where he stands.</summary>
    public Vector2 getFootPos() => Feet.Position;

    public void ShowLevelUp() => LevelUpFlash.Show(level_up_effect);

    /// <summary>Leaves a picture of him for a moment, as in a sprint.</summary>
    public void LeaveAfterimage() => openPlayerShadow();

    public void openPlayerShadow() => UltimatePool.spawn(playerShandowPb)?.Get<Afterimage>().Show(Figure);

    /// <summary>Called by the clip of mining, as the pick lands.</summary>
    public void playWaKuangSound() => Audio_Util.Play("wa_kuang");

    /// <summary>Plays an effect that hangs on him from its start, and takes it away after a while.</summary>
    private void ShowFor(SceneObject effect, float seconds)
    {
        effect.Respawn();
        effect.Get<Effect>().After(seconds, () => effect.Active = false);
    }

    /// <summary>Hides him while something else carries him.</summary>
    public void ShowBody(bool isShown)
    {
        var tint = Colour.White with { A = isShown ? 1 : 0 };
        ReadOnlySpan<Drawable?> body = [Figure, playerHandSp, playerHand_A_Sp, playerHand_B_Sp];
        foreach (var picture in body)
        {
            if (picture == null)
                continue;
            World.Tweens.Kill(picture);
            picture.Tint = tint;
        }
    }
}
