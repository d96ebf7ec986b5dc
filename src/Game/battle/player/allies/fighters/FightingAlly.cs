namespace EmberWilds;

/// <summary>The base of followers and other players' avatars.</summary>
public abstract partial class FightingAlly : Walker
{
    protected const string Dead = "dead";

    public V_Player_Follower_Normal v_Player_Follower_Normal;
    public ref V_Player_Follower_Normal HitBody => ref v_Player_Follower_Normal;

    public SceneObject blood;
    public ref SceneObject Middle => ref blood;

    /// <summary>The health bars. The second one is for a mirrored ally.</summary>
    public Sprite hpBarSp,
        hpBarFlipSp;
    public Sprite? hpBarBgSp;
    public float baseHpBarWidth;
    public SortLiveUtil? curFollowTar;
    public ref SortLiveUtil? Target => ref curFollowTar;

    public float attackRange;
    public bool isAttacking,
        isDead;
    public bool is_dizzy_ing,
        is_freeze_ing,
        is_move_slowing;

    public bool is_web_ing;

    /// <summary>Seconds until the ally next checks whether he was left behind.</summary>
    public float checkFarFromTip = 5;

    public abstract int Id { get; }

    protected abstract Companion Stats { get; }
    private bool IsStiff => is_freeze_ing || is_dizzy_ing;
    protected bool MayAttack => !IsStiff && !is_web_ing && !isDead && !Registry.IsPlayerDead;

    public abstract void attackNow();

    public abstract void destroyNow();

    /// <summary>Ends all statuses that harm the ally, and a few that help him.</summary>
    public virtual void resetAnyVer() => HitBody.reset();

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

    /// <summary>Lets the ally act by himself again, unless he is down, frozen or stunned.</summary>
    protected void Think()
    {
        if (ai.Enabled || IsStiff || isDead)
            return;
        BreakOffAttack();
        playIdleAnimForAi();
        SwitchMind(true);
    }

    protected void StopThinking() => SwitchMind(false);

    /// <summary>Call this method when another animation begins before that of the attack has ended.</summary>
    protected virtual void BreakOffAttack() => isAttacking = false;
}
