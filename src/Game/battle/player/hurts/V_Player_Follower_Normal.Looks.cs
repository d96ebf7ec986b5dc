namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private const float GainFlashSeconds = 1.5f,
        CleanseFlashSeconds = 1;

    /// <summary>Which fighters show a status as soon as it lands.</summary>
    private enum Bearer
    {
        Anybody,
        Player,
        Follower,

        /// <summary>The skill that gives the status also shows it.</summary>
        Nobody,
    }

    /// <param name="Turn">Shows or hides the status, and sets its flags.</param>
    /// <param name="IsHarm">Whether a cleansing ends the status.</param>
    private sealed record StatusLook(
        int Kind,
        Action<V_Player_Follower_Normal, bool> Turn,
        Bearer Bearer = Bearer.Anybody,
        bool IsHarm = false
    );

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

    /// <summary>The effect that is shown while the fighter is invincible.</summary>
    public SceneObject wudiEffect;

    public SceneObject hpHotEffect,
        zuZhouEffect,
        must_shan_bi_effect;

    /// <summary>Whether the fighter is cursed, so that he walks the opposite way to the stick.</summary>
    public bool has_get_zu_zhou_ing;
    public ref bool IsCursed => ref has_get_zu_zhou_ing;

    /// <summary>Lets the fighter block some hits.</summary>
    public void openBlockEffect(int blocks)
    {
        blockShineEffect.Active = true;
        BlocksLeft = Math.Max(BlocksLeft, blocks);
        openGetBuffNormalEffect();
    }

    public void closeBlockEffect()
    {
        blockShineEffect.Active = false;
        BlocksLeft = 0;
    }

    public void openGetBuffNormalEffect() => SkillCasts.ShowFor(getBuffNormalEffect, GainFlashSeconds);

    public void play_jing_hua_effect() => SkillCasts.ShowFor(clearEffect, CleanseFlashSeconds);

    public void ShowCleansing() => play_jing_hua_effect();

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

    private void Turn(int buffKind, bool isOn) => LookOf(buffKind)?.Turn(this, isOn);
}
