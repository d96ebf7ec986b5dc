namespace EmberWilds;

// The player's body, and the widgets and effects that belong to it
public partial class V_Player
{
    private const float UsualScale = 2;

    public Figure sp;
    public ref Figure Figure => ref sp;

    /// <summary>The body that moves the player and is stopped by walls.</summary>
    public Body rig;

    /// <summary>The body that moves the player and is stopped by walls.</summary>
    public ref Body MovingBody => ref rig;

    /// <summary>The player's place in the drawing order.</summary>
    public SortLiveUtil mySortLiveUtil;

    /// <summary>The player's feet, which enter zones.</summary>
    public SceneObject box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject Feet => ref box;

    /// <summary>The middle of the player's body, where attacks aim and effects appear.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>The zone round the player. He can aim only at monsters and things inside it.</summary>
    public SceneObject check_near_target_box;

    /// <summary>The darkness round the player. The camera follows the darkness, so scenes of the story move it to show the player another place.</summary>
    public SceneObject game_shadow;

    /// <inheritdoc cref="game_shadow"/>
    public ref SceneObject Darkness => ref game_shadow;

    /// <summary>The picture of <see cref="game_shadow"/>.</summary>
    public Drawable game_shadow_sp;

    /// <inheritdoc cref="game_shadow_sp"/>
    public ref Drawable DarknessPicture => ref game_shadow_sp;

    /// <summary>The size of <see cref="game_shadow"/> when no scene of the story has changed it.</summary>
    public Vector2 game_shadow_init_scale;

    /// <inheritdoc cref="game_shadow_init_scale"/>
    public ref Vector2 UsualDarknessSize => ref game_shadow_init_scale;

    /// <summary>The cover that hides the world while a scene of the story puts the player elsewhere.</summary>
    public ScreenCover blackMainForChangeMap;

    /// <inheritdoc cref="blackMainForChangeMap"/>
    public ref ScreenCover TravelCover => ref blackMainForChangeMap;

    public SceneObject heal_effect,
        level_up_effect;

    /// <summary>The template of an afterimage.</summary>
    public SceneObject playerShandowPb;

    /// <summary>The size of the player's figure. It is larger while the skill of a kit, a thing that he wears, makes him a giant.</summary>
    public float playerScaleTo = UsualScale;

    /// <summary>True while a kit's skill has made the player a giant.</summary>
    public bool isLvJuRenIng;

    /// <inheritdoc cref="isLvJuRenIng"/>
    public ref bool IsGiant => ref isLvJuRenIng;

    public Figure anim => Figure;

    /// <summary>The place where the player stands.</summary>
    public Vector2 getFootPos() => Feet.Position;

    public void ShowLevelUp() => LevelUpFlash.Show(level_up_effect);

    /// <summary>Leaves a picture of the player for a moment, as in a sprint.</summary>
    public void LeaveAfterimage() => openPlayerShadow();

    public void openPlayerShadow() => UltimatePool.spawn(playerShandowPb)?.Get<Afterimage>().Show(Figure);

    /// <summary>Plays the sound of the pick. Called by the clip of mining, as the pick lands.</summary>
    public void playWaKuangSound() => Audio_Util.Play("wa_kuang");

    /// <summary>Plays an effect on the player from its start, and takes it away after a while.</summary>
    private void ShowFor(SceneObject effect, float seconds)
    {
        effect.Respawn();
        effect.Get<Effect>().After(seconds, () => effect.Active = false);
    }

    /// <summary>Shows the player, or hides him while something else carries him.</summary>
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
