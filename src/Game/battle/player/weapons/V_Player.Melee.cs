namespace EmberWilds;

// The player's swings: three in a row make a combo, and each hurts for one time step of 0.02 s
public partial class V_Player
{
    /// <summary>
    /// The least time from the start of one swing to the next, in seconds.
    /// A clip that isn't broken off takes longer, so BladeInHand.ClipSpeed decides the pace.
    /// </summary>
    private const float SwingPause = 0.1f;

    /// <summary>The first swing of a combo of three.</summary>
    public const int FirstComboStep = 1;
    private const int ComboSteps = 3,
        HumPercent = 30,
        SwingsForBolts = 20,
        BoltsOfSwing = 5;

    /// <summary>True while the player swings his blade, or the fists of the mech.</summary>
    public bool isNearAtking;

    /// <inheritdoc cref="isNearAtking"/>
    public ref bool IsSwinging => ref isNearAtking;

    /// <summary>True after a blow has landed. The next push of the stick then makes the player dash.</summary>
    public bool isZouAing;

    /// <inheritdoc cref="isZouAing"/>
    public ref bool MayDash => ref isZouAing;

    /// <summary>The number of the next swing in its combo, 1 to 3.</summary>
    public int isFirstAttack = FirstComboStep;

    /// <inheritdoc cref="isFirstAttack"/>
    public ref int ComboStep => ref isFirstAttack;

    /// <summary>The view in which the player swings.</summary>
    public HeroView isNearAttackDir;

    /// <inheritdoc cref="isNearAttackDir"/>
    public ref HeroView SwingView => ref isNearAttackDir;

    /// <summary>The way from the player's middle to the target's middle.</summary>
    private Vector2 _swingWay;

    /// <summary>The distance from the player's middle to the target's middle.</summary>
    private float _swingDistance;

    public Blade BladeInHand => IsMech ? Blade.MechFist : Blade.Of(FamilyInHand);

    /// <summary>Begins a swing at the nearest target. False if that isn't possible.</summary>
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

    /// <summary>Lands the blow. Called by the clip.</summary>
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

    /// <summary>
    /// Ends the swing.
    /// Called by the clip.
    /// If the attack button is still held, the next swing begins at once, so that no other pose is seen between the two.
    /// </summary>
    public void NearAttackEnd()
    {
        IsSwinging = MayDash = false;
        CountMechTimeDown(); // the mech stays until the swing is over, even if its time has run out
        if (!CheckAttack())
            Movement.RefreshPose();
    }
}
