namespace EmberWilds;

/// <summary>
/// The body of the player, a follower or another player's avatar. The body takes the fighter's hits, shows his
/// statuses and casts what his gear sets off.
/// </summary>
public partial class V_Player_Follower_Normal : Component
{
    /// <summary>The <see cref="FighterId"/> of the fighter to whom the body belongs.</summary>
    public int isPlayer;

    private int OwnId => isPlayer;

    public V_Player? v_Player;
    public ref V_Player? AsHero => ref v_Player;
    public V_FollowerFight? v_FollowerFight;
    public ref V_FollowerFight? AsFollower => ref v_FollowerFight;
    public V_OtherPlayer? v_OtherPlayer;
    public ref V_OtherPlayer? AsOtherPlayer => ref v_OtherPlayer;

    public SceneObject blood;
    public ref SceneObject Middle => ref blood;

    public SceneObject box;
    public ref SceneObject Feet => ref box;

    public Drawable sp;

    private bool IsHero => OwnId == FighterId.Player;

    /// <summary>The values of a follower or an avatar; null for the player.</summary>
    private Companion? Companion => (Companion?)AsFollower?.Fighter ?? AsOtherPlayer?.Fighter;

    private BuffListObj Buffs => IsHero ? Registry.Player.Buffs : Companion!.Buffs;

    public int getCurAtk() => IsHero ? Registry.Player.Attack : Companion?.curAtk ?? 1;

    public bool checkMonsterAlive(V_Monster? vMonster) => vMonster is { Exists: true };

    /// <summary>Ends the fighter's statuses, but keeps the list of skills that have hit him lately.</summary>
    public void reset()
    {
        HasCheatedDeath = false;
        clearAllDebuff();
        foreach (var look in StatusLooks)
            look.Turn(this, false);
        closeBlockEffect();
        Buffs.delBuffByType(BuffKind.Invincible);
        Buffs.delBuffByType(BuffKind.Regeneration);
        Buffs.delBuffByType(BuffKind.SureDodge);
    }

    private void Sound(string? name)
    {
        if (IsHero && name != null)
            Audio_Util.Play(name, Object);
    }
}
