namespace EmberWilds;

/// <summary>What followers and other players' avatars have in common: they choose a target, strike it, and are hurt in turn.</summary>
public abstract partial class FightingAlly : Walker
{
    protected const string Dead = "dead";

    /// <summary>The body that takes the ally's hits and carries his statuses.</summary>
    public V_Player_Follower_Normal v_Player_Follower_Normal;

    /// <summary>The body that takes the ally's hits and carries his statuses.</summary>
    public ref V_Player_Follower_Normal HitBody => ref v_Player_Follower_Normal;

    /// <summary>The middle of the ally's body.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>The ally's health bar. There is a second one for a mirrored ally, since the bar must still run from the left.</summary>
    public Sprite hpBarSp,
        hpBarFlipSp;
    public Sprite? hpBarBgSp;

    /// <summary>The width of the full health bar.</summary>
    public float baseHpBarWidth;

    /// <summary>The target that the ally attacks.</summary>
    public SortLiveUtil? curFollowTar;

    /// <inheritdoc cref="curFollowTar"/>
    public ref SortLiveUtil? Target => ref curFollowTar;

    /// <summary>How near the ally goes to his target.</summary>
    public float attackRange;
    public bool isAttacking,
        isDead;
    public bool is_dizzy_ing,
        is_freeze_ing,
        is_move_slowing;

    /// <summary>True while the ally is caught in a web, and can't attack.</summary>
    public bool is_web_ing;

    /// <summary>
    /// Seconds until the ally next checks whether he was left behind. After the first check he does so once a second.
    /// A follower then also heals himself, and counts down the wait for his skills.
    /// </summary>
    public float checkFarFromTip = 5;

    /// <summary>The ally's <see cref="FighterId"/>.</summary>
    public abstract int Id { get; }

    /// <summary>The ally's health, attack, gear and other values.</summary>
    protected abstract Companion Stats { get; }
    private bool IsStiff => is_freeze_ing || is_dizzy_ing;
    protected bool MayAttack => !IsStiff && !is_web_ing && !isDead && !Registry.IsPlayerDead;

    public abstract void attackNow();

    /// <summary>Takes the ally off the map and out of the registry.</summary>
    public abstract void destroyNow();

    /// <summary>
    /// Ends all statuses that harm the ally and a few that help, such as invincibility, and hides the signs of every status.
    /// His health stays.
    /// </summary>
    public virtual void resetAnyVer() => HitBody.reset();

    /// <inheritdoc cref="resetAnyVer"/>
    public void ForgetFight() => resetAnyVer();

    public Vector2 getFootPos() => Feet.Position;

    public void updateHpBar()
    {
        float share = isDead ? 0 : (float)Stats.curHp / Stats.maxHp;
        NumberUtil.changeHpBar(share, baseHpBarWidth, hpBarSp, hpBarFlipSp, isFlip, hpBarBgSp);
    }

    public void updateAnimForStatus()
    {
        if (isDead)
            return;
        if (IsStiff)
        {
            StopThinking();
            anim.Speed = 0;
        }
        else if (!ai.Enabled)
        {
            Think();
            anim.Speed = 1;
        }
    }

    /// <summary>Stops the ally while he is frozen or stunned, and otherwise lets him go on.</summary>
    public void StandStillOrGoOn() => updateAnimForStatus();

    /// <param name="isDebuff">Not used.</param>
    public void clearAllDebuff(bool isDebuff = false)
    {
        foreach (int kind in V_Player_Follower_Normal.HarmKinds)
        {
            if (kind != BuffKind.Curse)
                Stats.Buffs.delBuffByType(kind);
        }
    }

    /// <summary>Puts the ally at a place, where he forgets what he was doing.</summary>
    public virtual void PutAt(Vector2 place)
    {
        StopThinking();
        BreakOffAttack();
        playIdleAnimForAi();
        Position = place;
        Target = null;
        StandStillOrGoOn();
    }

    protected override void Awake()
    {
        base.Awake();
        baseHpBarWidth = hpBarSp.Width;
    }

    /// <summary>Moves the ally to the side while he hides the hero, even in the middle of an attack.</summary>
    protected void MakeRoom()
    {
        const float Speed = 1.6f;
        if (IsStiff || !HidesHero)
            return;
        var feet = Feet.Position;
        var step = new Vector2((feet.X < Registry.Hero.getFootPos().X ? -Speed : Speed) * Clock.Delta, 0);
        if (step.X * pathAgent.Direction.X >= 0 && World.Paths.IsWalkable(feet + step))
            Position += step;
    }

    /// <summary>Lets the ally think and walk. An ally who is down, frozen or stunned stays as he is.</summary>
    protected void Think()
    {
        if (ai.Enabled || IsStiff || isDead)
            return;
        BreakOffAttack();
        playIdleAnimForAi();
        SwitchMind(true);
    }

    /// <summary>Stops the ally from walking and fighting until <see cref="Think"/>.</summary>
    protected void StopThinking() => SwitchMind(false);

    /// <summary>
    /// Ends the present attack.
    /// The last event of the attack's clip does this, too. Call this method when another clip begins before that event.
    /// </summary>
    protected virtual void BreakOffAttack() => isAttacking = false;
}
