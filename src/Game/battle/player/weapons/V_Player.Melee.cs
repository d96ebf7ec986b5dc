namespace EmberWilds;

// Three swings in a row make a combo
public partial class V_Player
{
    private const float SwingPause = 0.1f;

    public const int FirstComboStep = 1;
    private const int ComboSteps = 3,
        HumPercent = 30,
        SwingsForBolts = 20,
        BoltsOfSwing = 5;

    public bool isNearAtking;
    public ref bool IsSwinging => ref isNearAtking;

    /// <summary>True from the moment at which a swing strikes until it ends or the player dashes.</summary>
    public bool isZouAing;
    public ref bool MayDash => ref isZouAing;

    /// <summary>The number of the next swing in its combo, 1 to 3.</summary>
    public int isFirstAttack = FirstComboStep;
    public ref int ComboStep => ref isFirstAttack;

    public HeroView isNearAttackDir;
    public ref HeroView SwingView => ref isNearAttackDir;

    private Vector2 _swingWay;
    private float _swingDistance;

    public Blade BladeInHand => IsMech ? Blade.MechFist : Blade.Of(FamilyInHand);

    /// <summary>Swings at the nearest target.</summary>
    public bool CheckNearAtk()
    {
        if (IsSwinging || Clock.Now <= NextAttackAt)
            return false;
        if (findNearTarget() is not { } target)
            return RefuseForTarget("没有目标");
        AimSwing(target);
        nearAttackVerSet();
        Movement.Halt();

        int step = ComboStep;
        ComboStep = step % ComboSteps + 1;
        Movement.playAttackAnim(V_PlayerInput.Swing, step, target: default);
        if (WeaponFamily.IsLightSword(FamilyInHand) && Util.rndInt(0, 100) < HumPercent)
            Audio_Util.Play("guang_jian");
        CountForBolts(target);
        return true;
    }

    private void AimSwing(SortLiveUtil target)
    {
        Movement.dirToOneObject(target);
        SwingView = getDirStr();
        _swingWay = Facing.WayAt(Movement.faceAngel);
        _swingDistance = Vector2.Distance(Middle.Position, target.Middle!.Position);
    }

    public void nearAttackVerSet()
    {
        EnterFight();
        IsSwinging = true;
        float haste = Registry.Player.IsRaging ? Consts.MeleeHasteInRage : 0;
        NextAttackAt = Clock.Now + SwingPause * (1 - haste);
    }

    /// <summary>Called by the swing's animation.</summary>
    /// <param name="step">The number of the swing in its combo, 1 to 3.</param>
    public void EnableNearAttackBox(int step)
    {
        if (Registry.IsChangingWeapon)
            return;
        MayDash = true;
        CloseBladeBox();
        _openBladeBox = getDirNearBox(SwingView);
        _openBladeBox.Enabled = true;
        ShowSwing(step);
        if (!IsMech)
            SoundSwing(step);
    }

    /// <summary>Ends a swing.</summary>
    public void NearAttackEnd()
    {
        IsSwinging = MayDash = false;
        CountMechTimeDown();
        if (!CheckAttack())
            Movement.RefreshPose();
    }
}
