namespace EmberWilds;

/// <summary>The body of the player, a follower or another player's avatar: takes his hits, shows his statuses, casts what his gear sets off.</summary>
public partial class V_Player_Follower_Normal : Component
{
    /// <summary>Whose body it is: the <see cref="FighterId"/> of the player, a follower (also the second) or the other player.</summary>
    public int isPlayer;

    /// <inheritdoc cref="isPlayer"/>
    private int OwnId => isPlayer;

    public V_Player? v_Player;

    /// <summary>Null unless this body is the hero's.</summary>
    public ref V_Player? AsHero => ref v_Player;
    public V_FollowerFight? v_FollowerFight;

    /// <summary>Null unless this body is a follower's.</summary>
    public ref V_FollowerFight? AsFollower => ref v_FollowerFight;
    public V_OtherPlayer? v_OtherPlayer;

    /// <summary>Null unless this body is another player's.</summary>
    public ref V_OtherPlayer? AsOtherPlayer => ref v_OtherPlayer;

    /// <summary>The middle of the body.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>The feet.</summary>
    public SceneObject box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject Feet => ref box;

    /// <summary>His figure, which takes a colour for a moment when he is hurt.</summary>
    public Drawable sp;

    /// <summary>It is the player's own body.</summary>
    private bool IsHero => OwnId == FighterId.Player;

    /// <summary>The owner's numbers, unless he is the player.</summary>
    private Companion? Companion => (Companion?)AsFollower?.Fighter ?? AsOtherPlayer?.Fighter;

    private BuffListObj Buffs => IsHero ? Registry.Player.Buffs : Companion!.Buffs;

    /// <summary>His attack, whoever he is.</summary>
    public int getCurAtk() => IsHero ? Registry.Player.Attack : Companion?.curAtk ?? 1;

    /// <summary>For scripts.</summary>
    public bool checkMonsterAlive(V_Monster? vMonster) => vMonster is { Exists: true };

    /// <summary>For a new life. Which skills have hit him lately is remembered.</summary>
    public void reset()
    {
        HasCheatedDeath = false;
        clearAllDebuff();
        foreach (var look in StatusLooks)
            look.Turn(this, false); // off
        closeBlockEffect();
        Buffs.delBuffByType(BuffKind.Invincible);
        Buffs.delBuffByType(BuffKind.Regeneration);
        Buffs.delBuffByType(BuffKind.SureDodge);
    }

    /// <summary>His own sounds are heard, those of his company aren't.</summary>
    private void Sound(string? name)
    {
        if (IsHero && name != null)
            Audio_Util.Play(name, Object);
    }
}
