namespace EmberWilds;

// The pictures of his statuses, and the flags that follow them
public partial class V_Player_Follower_Normal
{
    private const float GainFlashSeconds = 1.5f,
        CleanseFlashSeconds = 1;

    private enum Bearer
    {
        Anybody,
        Player,
        Follower,
        Nobody,
    }

    /// <param name="Turn">Shows or hides it, with the flags that hang on its picture.</param>
    /// <param name="Bearer">Who shows it as soon as it lands. What nobody shows then is shown by the skill that gives it.</param>
    /// <param name="IsHarm">A cleansing ends it.</param>
    private sealed record StatusLook(
        int Kind,
        Action<V_Player_Follower_Normal, bool> Turn,
        Bearer Bearer = Bearer.Anybody,
        bool IsHarm = false
    );

    /// <summary>How each status is seen. Its end, a cleansing and a new life hide by this table, so nothing else can be forgotten.</summary>
    private static readonly StatusLook[] StatusLooks =
    [
        new(BuffKind.Poison, (him, isOn) => him.posionDeBuffEffect.Active = isOn, IsHarm: true),
        new(BuffKind.Burn, (him, isOn) => him.burnDeBuffEffect.Active = isOn, IsHarm: true),
        new(BuffKind.Slow, (him, isOn) => him.SetSlowed(isOn), IsHarm: true),
        new(BuffKind.Freeze, (him, isOn) => him.SetFrozen(isOn), IsHarm: true),
        new(BuffKind.Stun, (him, isOn) => him.SetDizzy(isOn), IsHarm: true),
        new(BuffKind.Web, (him, isOn) => him.SetWebbed(isOn), IsHarm: true),
        new(BuffKind.AttackDown, Turn: (_, _) => { }, IsHarm: true),
        new(BuffKind.Bleeding, (him, isOn) => him.bleedEffect.Active = isOn, IsHarm: true),
        new(
            BuffKind.Curse,
            (him, isOn) => him.zuZhouEffect.Active = him.IsCursed = isOn,
            Bearer.Player,
            IsHarm: true
        ),
        new(BuffKind.MoveSpeedUp, (him, isOn) => him.moveFastEffect.Active = isOn),
        new(BuffKind.Invincible, (him, isOn) => him.wudiEffect.Active = isOn),
        new(BuffKind.Regeneration, (him, isOn) => him.hpHotEffect.Active = isOn),
        new(BuffKind.SureDodge, (him, isOn) => him.must_shan_bi_effect.Active = isOn, Bearer.Follower),
        new(BuffKind.Taunt, (him, isOn) => him.AsFollower?.chao_feng_effect.Active = isOn, Bearer.Follower),
        new(
            BuffKind.SureStun,
            (him, isOn) => him.AsFollower?.must_xuan_yun_effect.Active = isOn,
            Bearer.Follower
        ),
        new(
            BuffKind.SureFreeze,
            (him, isOn) => him.AsFollower?.must_bing_dong_effect.Active = isOn,
            Bearer.Follower
        ),
        new(
            BuffKind.HalfDamageTaken,
            (him, isOn) => him.AsFollower?.half_mian_shang_effect.Active = isOn,
            Bearer.Follower
        ),
        new(
            BuffKind.SureCritical,
            (him, isOn) => him.AsFollower?.must_bao_ji_effect.Active = isOn,
            Bearer.Follower
        ),
        new(BuffKind.Giant, (him, _) => him.AsHero?.closeLvJuRen(), Bearer.Nobody),
        new(BuffKind.KitDefence, (him, isOn) => him.AsHero?.DefenceKitEffect.Active = isOn, Bearer.Nobody),
        new(BuffKind.KitLightning, (him, isOn) => him.AsHero?.LightningKitEffect.Active = isOn, Bearer.Nobody),
    ];

    /// <summary>What a cleansing ends.</summary>
    public static readonly int[] HarmKinds =
    [
        .. StatusLooks.Where(look => look.IsHarm).Select(look => look.Kind),
    ];

    private static StatusLook? LookOf(int buffKind)
    {
        foreach (var look in StatusLooks)
            if (look.Kind == buffKind)
                return look;
        return null;
    }

    public SceneObject moveFastEffect,
        slowDownEffect,
        freezeEffect,
        dizzyEffect,
        webEffect,
        bleedEffect,
        posionDeBuffEffect,
        burnDeBuffEffect,
        blockShineEffect,
        getBuffNormalEffect,
        clearEffect;

    /// <summary>Seen while he is invincible.</summary>
    public SceneObject wudiEffect;

    public SceneObject hpHotEffect,
        zuZhouEffect,
        must_shan_bi_effect;

    /// <summary>He is cursed: the stick leads the other way.</summary>
    public bool has_get_zu_zhou_ing;

    /// <inheritdoc cref="has_get_zu_zhou_ing"/>
    public ref bool IsCursed => ref has_get_zu_zhou_ing;

    public void openMoveFastEffect() => Turn(BuffKind.MoveSpeedUp, isOn: true);

    public void closeMoveFastEffect() => Turn(BuffKind.MoveSpeedUp, isOn: false);

    public void openBleedEffect() => Turn(BuffKind.Bleeding, isOn: true);

    public void closeBleedEffect() => Turn(BuffKind.Bleeding, isOn: false);

    public void openPosionBuffEffect() => Turn(BuffKind.Poison, isOn: true);

    public void closePosionBuffEffect() => Turn(BuffKind.Poison, isOn: false);

    public void openBurnBuffEffect() => Turn(BuffKind.Burn, isOn: true);

    public void closeBurnBuffEffect() => Turn(BuffKind.Burn, isOn: false);

    public void openWuDiEffect() => Turn(BuffKind.Invincible, isOn: true);

    public void closeWuDiEffect() => Turn(BuffKind.Invincible, isOn: false);

    public void openHpHotEffect() => Turn(BuffKind.Regeneration, isOn: true);

    public void closeHpHotEffect() => Turn(BuffKind.Regeneration, isOn: false);

    public void openMustShanbiEffect() => Turn(BuffKind.SureDodge, isOn: true);

    public void closeMustShanbiEffect() => Turn(BuffKind.SureDodge, isOn: false);

    public void openSlowDownEffect() => Turn(BuffKind.Slow, isOn: true);

    public void closeSlowDownEffect() => Turn(BuffKind.Slow, isOn: false);

    public void openFreezeEffect() => Turn(BuffKind.Freeze, isOn: true);

    public void closeFreezeEffect() => Turn(BuffKind.Freeze, isOn: false);

    public void openDizzyEffect() => Turn(BuffKind.Stun, isOn: true);

    public void closeDizzyEffect() => Turn(BuffKind.Stun, isOn: false);

    public void openWebEffect() => Turn(BuffKind.Web, isOn: true);

    public void closeWebEffect() => Turn(BuffKind.Web, isOn: false);

    public void openZuZhouEffect() => Turn(BuffKind.Curse, isOn: true);

    public void closeZuZhouEffect() => Turn(BuffKind.Curse, isOn: false);

    /// <summary>Charges don't add up, and never fall by this.</summary>
    public void openBlockEffect(int blocks)
    {
        blockShineEffect.Active = true;
        BlocksLeft = Math.Max(BlocksLeft, blocks);
        openGetBuffNormalEffect();
    }

    /// <summary>The shield that blocks so many hits is gone.</summary>
    public void closeBlockEffect()
    {
        blockShineEffect.Active = false;
        BlocksLeft = 0;
    }

    /// <summary>Shows that he has got a buff.</summary>
    public void openGetBuffNormalEffect() => SkillCasts.ShowFor(getBuffNormalEffect, GainFlashSeconds);

    /// <summary>Shows that he was rid of harmful buffs.</summary>
    public void play_jing_hua_effect() => SkillCasts.ShowFor(clearEffect, CleanseFlashSeconds);

    /// <summary>Shows that he was rid of harmful buffs.</summary>
    public void ShowCleansing() => play_jing_hua_effect();

    /// <summary>Shows a status that has just landed.</summary>
    public void ShowStatus(int buffKind)
    {
        if (LookOf(buffKind) is { } look && Shows(look))
            look.Turn(this, true);
    }

    private bool Shows(StatusLook look) =>
        look.Bearer switch
        {
            Bearer.Anybody => true,
            Bearer.Player => IsHero,
            Bearer.Follower => AsFollower != null,
            _ => false,
        };

    /// <summary>Begins or ends what a status shows on him.</summary>
    private void Turn(int buffKind, bool isOn) => LookOf(buffKind)?.Turn(this, isOn);

    private void SetSlowed(bool isOn)
    {
        slowDownEffect.Active = isOn;
        if (IsHero)
            Registry.IsSlowed = isOn;
        AsFollower?.is_move_slowing = isOn;
        AsOtherPlayer?.is_move_slowing = isOn;
        AsHero?.StandStillOrGoOn();
    }

    private void SetWebbed(bool isOn)
    {
        webEffect.Active = isOn;
        if (IsHero)
            Registry.IsInWeb = isOn;
        AsFollower?.is_web_ing = isOn;
        AsOtherPlayer?.is_web_ing = isOn;
    }

    private void SetFrozen(bool isOn)
    {
        freezeEffect.Active = isOn;
        if (IsHero)
            Registry.IsFrozen = isOn;
        AsFollower?.is_freeze_ing = isOn;
        AsOtherPlayer?.is_freeze_ing = isOn;
        ShowHeld(isOn);
    }

    private void SetDizzy(bool isOn)
    {
        dizzyEffect.Active = isOn;
        if (IsHero)
            Registry.IsStunned = isOn;
        AsFollower?.is_dizzy_ing = isOn;
        AsOtherPlayer?.is_dizzy_ing = isOn;
        ShowHeld(isOn);
    }

    private void ShowHeld(bool isHeld)
    {
        if (!isHeld)
            AsHero?.IsSwinging = false;
        AsHero?.StandStillOrGoOn();
        if (!isHeld)
            AsHero?.Movement.TakeWeaponAskedFor();
        AsFollower?.StandStillOrGoOn();
        AsOtherPlayer?.StandStillOrGoOn();
    }
}
