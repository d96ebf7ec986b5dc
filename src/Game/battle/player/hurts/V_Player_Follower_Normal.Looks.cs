namespace EmberWilds;

// The pictures of his statuses, and the flags that follow them
public partial class V_Player_Follower_Normal
{
    private const float GainFlashSeconds = 1.5f,
        CleanseFlashSeconds = 1;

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
        clearEffect,
        wudiEffect,
        hpHotEffect,
        zuZhouEffect,
        must_shan_bi_effect;

    /// <summary>He is cursed: the stick leads the other way.</summary>
    public bool has_get_zu_zhou_ing;

    public void openMoveFastEffect() => moveFastEffect.Active = true;

    public void closeMoveFastEffect() => moveFastEffect.Active = false;

    public void openBleedEffect() => bleedEffect.Active = true;

    public void closeBleedEffect() => bleedEffect.Active = false;

    public void openPosionBuffEffect() => posionDeBuffEffect.Active = true;

    public void closePosionBuffEffect() => posionDeBuffEffect.Active = false;

    public void openBurnBuffEffect() => burnDeBuffEffect.Active = true;

    public void closeBurnBuffEffect() => burnDeBuffEffect.Active = false;

    public void openWuDiEffect() => wudiEffect.Active = true;

    public void closeWuDiEffect() => wudiEffect.Active = false;

    public void openHpHotEffect() => hpHotEffect.Active = true;

    public void closeHpHotEffect() => hpHotEffect.Active = false;

    public void openMustShanbiEffect() => must_shan_bi_effect.Active = true;

    public void closeMustShanbiEffect() => must_shan_bi_effect.Active = false;

    public void openSlowDownEffect() => SetSlowed(true);

    public void closeSlowDownEffect() => SetSlowed(false);

    public void openFreezeEffect() => SetFrozen(true);

    public void closeFreezeEffect() => SetFrozen(false);

    public void openDizzyEffect() => SetDizzy(true);

    public void closeDizzyEffect() => SetDizzy(false);

    public void openWebEffect() => SetWebbed(true);

    public void closeWebEffect() => SetWebbed(false);

    public void openZuZhouEffect() => zuZhouEffect.Active = has_get_zu_zhou_ing = true;

    public void closeZuZhouEffect() => zuZhouEffect.Active = has_get_zu_zhou_ing = false;

    /// <summary>Charges don't add up, and never fall by this.</summary>
    public void openBlockEffect(int count)
    {
        blockShineEffect.Active = true;
        blockHasCount = Math.Max(blockHasCount, count);
        openGetBuffNormalEffect();
    }

    public void closeBlockEffect()
    {
        blockShineEffect.Active = false;
        blockHasCount = 0;
    }

    public void openGetBuffNormalEffect() => SkillCasts.Flash(getBuffNormalEffect, GainFlashSeconds);

    public void play_jing_hua_effect() => SkillCasts.Flash(clearEffect, CleanseFlashSeconds);

    private void CloseHarms()
    {
        foreach (int kind in HarmKinds)
            Hide(kind);
    }

    /// <summary>What a cleansing ends.</summary>
    public static ReadOnlySpan<int> HarmKinds =>
        [
            BuffKind.Poison,
            BuffKind.Burn,
            BuffKind.Slow,
            BuffKind.Freeze,
            BuffKind.Stun,
            BuffKind.Web,
            BuffKind.AttackDown,
            BuffKind.Bleeding,
            BuffKind.Curse,
        ];

    private void Hide(int buffKind)
    {
        switch (buffKind)
        {
            case BuffKind.Slow:
                closeSlowDownEffect();
                break;
            case BuffKind.Freeze:
                closeFreezeEffect();
                break;
            case BuffKind.Stun:
                closeDizzyEffect();
                break;
            case BuffKind.Web:
                closeWebEffect();
                break;
            case BuffKind.Curse:
                closeZuZhouEffect();
                break;
            case BuffKind.Giant:
                v_Player?.closeLvJuRen();
                break;
            default:
                PlainPicture(buffKind)?.Active = false;
                break;
        }
    }

    /// <summary>The picture of a buff that has no flag.</summary>
    private SceneObject? PlainPicture(int buffKind) =>
        buffKind switch
        {
            BuffKind.Poison => posionDeBuffEffect,
            BuffKind.Burn => burnDeBuffEffect,
            BuffKind.Bleeding => bleedEffect,
            BuffKind.MoveSpeedUp => moveFastEffect,
            BuffKind.Invincible => wudiEffect,
            BuffKind.Regeneration => hpHotEffect,
            BuffKind.SureDodge => must_shan_bi_effect,
            BuffKind.Taunt => v_FollowerFight?.chao_feng_effect,
            BuffKind.SureStun => v_FollowerFight?.must_xuan_yun_effect,
            BuffKind.SureFreeze => v_FollowerFight?.must_bing_dong_effect,
            BuffKind.HalfDamage => v_FollowerFight?.half_mian_shang_effect,
            BuffKind.SureCritical => v_FollowerFight?.must_bao_ji_effect,
            BuffKind.KitDefence => v_Player?.kitSkill_Def,
            BuffKind.KitLightning => v_Player?.kitSkill_Light,
            _ => null,
        };

    private void SetSlowed(bool isOn)
    {
        slowDownEffect.Active = isOn;
        if (IsHero)
            Registry.gb_is_move_slowing = isOn;
        v_FollowerFight?.is_move_slowing = isOn;
        v_OtherPlayer?.is_move_slowing = isOn;
        v_Player?.updateAnimForStatus();
    }

    private void SetWebbed(bool isOn)
    {
        webEffect.Active = isOn;
        if (IsHero)
            Registry.gb_is_web_ing = isOn;
        v_FollowerFight?.is_web_ing = isOn;
        v_OtherPlayer?.is_web_ing = isOn;
    }

    private void SetFrozen(bool isOn)
    {
        freezeEffect.Active = isOn;
        if (IsHero)
            Registry.gb_is_freeze_ing = isOn;
        v_FollowerFight?.is_freeze_ing = isOn;
        v_OtherPlayer?.is_freeze_ing = isOn;
        ShowHeld(isOn);
    }

    private void SetDizzy(bool isOn)
    {
        dizzyEffect.Active = isOn;
        if (IsHero)
            Registry.gb_is_dizzy_ing = isOn;
        v_FollowerFight?.is_dizzy_ing = isOn;
        v_OtherPlayer?.is_dizzy_ing = isOn;
        ShowHeld(isOn);
    }

    private void ShowHeld(bool isHeld)
    {
        if (!isHeld)
            v_Player?.isNearAtking = false;
        v_Player?.updateAnimForStatus();
        if (!isHeld)
            v_Player?.v_playerInput.TakeWeaponAskedFor();
        v_FollowerFight?.updateAnimForStatus();
        v_OtherPlayer?.updateAnimForStatus();
    }
}
