namespace EmberWilds;

public partial class V_Monster
{
    public const int Left = 1,
        Right = 2;

    /// <summary>The value of <see cref="lastX"/> before the first check.</summary>
    public const float NoLastPlace = -9999;

    private const float FirstFacingCheckSeconds = 0.05f,
        FacingCheckSeconds = 0.1f,
        LeastStepToTurn = 0.05f;

    /// <summary>The side to which the monster looks: <see cref="Left"/> or <see cref="Right"/>.</summary>
    public int curImgDir = Right;
    public ref int FacingSide => ref curImgDir;

    public bool isFlip;
    public float lastX;
    public float checkFlipTimeTip;

    public SceneObject? TargetMiddle =>
        StormsShelter && StormTarget is { Exists: true }
            ? StormTarget
            : Fighters.Middle(TargetFighter) ?? Fighters.Middle(FighterId.Player);

    public bool GoesForHero => TargetMiddle?.Parent == Registry.Hero.Object;

    /// <summary>Until this game time the monster steps back or aside, and keeps looking at its target.</summary>
    private float _looksAheadFrom;

    private bool NeverTurns => Kind is Monster_All_Pb.world_boss_1 or Monster_All_Pb.guild_boss_1;

    public void reCheckDir()
    {
        if (!NeverTurns && TargetMiddle is { } target)
            Face(target.Position.X <= Middle.Position.X ? Left : Right);
    }

    public void FaceTarget() => reCheckDir();

    /// <summary>
    /// Mirrors the monster. <see cref="FacingSide"/> still holds the old side here; the caller changes it afterwards.
    /// </summary>
    /// <param name="isInit">Not used.</param>
    public void FlipX(bool isInit = false)
    {
        isFlip = FacingSide == Right;
        Object.LocalScale = new(isFlip ? -initScale : initScale, initScale);
        TurnBars();
    }

    public void checkFlipX()
    {
        checkFlipTimeTip -= Clock.RealDelta;
        if (checkFlipTimeTip > 0 || isDead)
            return;
        checkFlipTimeTip = FacingCheckSeconds;
        float x = Position.X,
            step = x - lastX;
        bool walks = !IsStaggering && !isAttacking && Clock.Now >= _looksAheadFrom;
        if (lastX != NoLastPlace && walks && MathF.Abs(step) > LeastStepToTurn)
            Face(step > 0 ? Right : Left);
        lastX = x;
    }

    private void Face(int direction)
    {
        if (direction == FacingSide)
            return;
        FlipX();
        FacingSide = direction;
    }
}
