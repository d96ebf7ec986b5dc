namespace EmberWilds;

// A swing: three in a row make a combo, and each hurts for one fixed step
public partial class V_Player
{
    /// <summary>Seconds from the start of a swing, not between two. A clip that isn't broken off takes longer, so BladeInHand.ClipSpeed sets the pace.</summary>
    private const float SwingPause = 0.1f;
    private const float BladeHoldSeconds = 0.06f,
        LastSwingSize = 1.25f;

    /// <summary>The first swing of a combo of three.</summary>
    public const int FirstComboStep = 1;
    private const int ComboSteps = 3,
        HumPercent = 30,
        SwingsForBolts = 20,
        BoltsOfSwing = 5;

    /// <summary>He swings his blade, or the fists of the mech.</summary>
    public bool isNearAtking;

    /// <inheritdoc cref="isNearAtking"/>
    public ref bool IsSwinging => ref isNearAtking;

    /// <summary>The blow has landed: the next push of the stick is a dash.</summary>
    public bool isZouAing;

    /// <inheritdoc cref="isZouAing"/>
    public ref bool MayDash => ref isZouAing;

    /// <summary>Step of the combo that the next swing plays: 1 to 3.</summary>
    public int isFirstAttack = FirstComboStep;

    /// <inheritdoc cref="isFirstAttack"/>
    public ref int ComboStep => ref isFirstAttack;

    /// <summary>The way in which he swings.</summary>
    public HeroView isNearAttackDir;

    /// <inheritdoc cref="isNearAttackDir"/>
    public ref HeroView SwingView => ref isNearAttackDir;

    /// <summary>Swings since the gear set for blades has last fired its bolts.</summary>
    public int nearCountForEqGroup;

    /// <summary>They hang below the mirrored body, so those that look left also serve the right.</summary>
    public Collider nearBoxUp,
        nearBoxLeft,
        nearBoxDown,
        nearBox45s,
        nearBox45n,
        nearBox45s_For_Jijia,
        nearBox45n_For_Jijia;

    /// <summary>What his swing hurts with at this moment; null between two blows.</summary>
    private Collider? _openBladeBox;
    private bool _nearBoxHasStruck;

    /// <summary>From his middle to that of the target.</summary>
    private Vector2 _swingWay;

    /// <summary>How far away the target is.</summary>
    private float _swingDistance;

    public Blade BladeInHand => IsMech ? Blade.MechFist : Blade.Of(FamilyInHand);

    /// <summary>The box of a swing is open.</summary>
    public bool is_zou_A_ing => _openBladeBox != null;

    /// <summary>Begins a swing at the nearest target; false when he can't.</summary>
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

    /// <summary>Called by the clip as the blow lands.</summary>
    /// <param name="step">Its step of the combo.</param>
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

    /// <summary>The air, and with it what he has in hand.</summary>
    private void SoundSwing(int step)
    {
        Audio_Util.Play(step == FirstComboStep ? "near_1" : "near_2");
        string weapon = FamilyInHand switch
        {
            WeaponFamily.Club => "swing_club",
            WeaponFamily.Wrench => "swing_wrench",
            WeaponFamily.Knife => "swing_knife",
            WeaponFamily.Axe => "swing_axe",
            _ => "",
        };
        if (weapon.Length > 0)
            Audio_Util.Play(weapon);
    }

    public Collider getDirNearBox(HeroView view) =>
        view switch
        {
            HeroView.None => nearBoxLeft,
            HeroView.Up or HeroView.UpAside when IsMech => nearBox45n_For_Jijia,
            _ when IsMech => nearBox45s_For_Jijia,
            HeroView.Up => nearBoxUp,
            HeroView.UpAside => nearBox45n,
            HeroView.DownAside => nearBox45s,
            HeroView.Down => nearBoxDown,
            _ => nearBoxLeft,
        };

    /// <summary>Called by the clip at its end. The next swing follows at once, or he would twitch into a step between two.</summary>
    public void NearAttackEnd()
    {
        IsSwinging = MayDash = false;
        CountMechTimeDown(); // it may have run out during the swing, which was let end
        if (!CheckAttack())
            Movement.RefreshPose();
    }

    /// <summary>Before the contacts of each step: the box stays open for exactly one, at any frame rate.</summary>
    private void StepBladeBox()
    {
        if (!is_zou_A_ing)
            return;
        if (_nearBoxHasStruck)
            CloseBladeBox();
        else
        {
            _nearBoxHasStruck = true;
            LeaveAfterimage();
        }
    }

    /// <summary>His swing hurts nobody any more.</summary>
    private void CloseBladeBox()
    {
        _openBladeBox?.Enabled = false;
        _openBladeBox = null;
        _nearBoxHasStruck = false;
    }

    private void ShowSwing(int step)
    {
        if (!Registry.ShowsEffects)
            return;
        float size = (step == ComboSteps ? LastSwingSize : 1) * Math.Abs(Object.LocalScale.Y) / UsualScale;
        float aim = Facing.DegreesOf(_swingWay);
        bool comesFromAbove = step == ComboSteps,
            isMirrored = Object.LocalScale.X < 0;
        World.Effects.Play(
            BladeInHand.Swing,
            angle: aim,
            scale: size,
            on: Middle,
            important: true,
            flipped: comesFromAbove != isMirrored
        );
    }

    /// <summary>The sparks of a blow that has struck something.</summary>
    private void ShowBladeHit(Collider struck)
    {
        if (V_Bullet.IsWall(struck))
            return;
        Figure.HoldPicture(BladeHoldSeconds);
        handAnim?.HoldPicture(BladeHoldSeconds);
        wing.HoldPicture(BladeHoldSeconds);
        if (!Registry.ShowsEffects)
            return;
        const float reach = 1;
        var way = struck.Middle - Middle.Position;
        var at = Middle.Position + way * reach / Math.Max(way.Length(), reach);
        World.Effects.Play(BladeInHand.Hit, at, Facing.DegreesOf(way));
    }

    private void CountForBolts(SortLiveUtil target)
    {
        if (Registry.Player.Equipment.BladeAndShieldSetStep < SetStep.ThreePieces)
            return;
        if (++nearCountForEqGroup < SwingsForBolts)
            return;
        nearCountForEqGroup = 0;
        LooseBoltsAt(target.Middle!.Position);
    }

    private void LooseBoltsAt(Vector2 point)
    {
        const float firstSeconds = 0.1f,
            nextSeconds = 0.2f;
        for (int i = 0; i < BoltsOfSwing; i++)
            After(
                firstSeconds + i * nextSeconds,
                () => Launch(BoltTemplate, Middle.Position, point - Middle.Position, isIce: true)
            );
    }
}
