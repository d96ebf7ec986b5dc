using static EmberWilds.V_Monster;

namespace EmberWilds;

/// <summary>The base of allies and critters.</summary>
public abstract class Walker : Component
{
    public const string Idle = "idle",
        Move = "move";

    /// <summary>How far behind the player an ally may fall before it is put at his feet, in world units.</summary>
    public const float LostDistance = 7.5f;
    protected const float LeastStepToTurn = 0.03f;
    private const float Elbowroom = 0.15f,
        FacingCheckSeconds = 0.1f,
        AppearSeconds = 0.25f;

    public Figure anim;
    public BehaviourTree ai;
    public PathAgent pathAgent;
    public SceneObject box;
    public ref SceneObject Feet => ref box;

    /// <summary>The side to which the figure looks: <see cref="Left"/> or <see cref="Right"/>.</summary>
    public int curImgDir = Left;
    public bool isFlip;
    public float initScale;
    public float lastX = NoLastPlace;
    public float checkFlipTimeTip = 0.05f;

    public bool HidesHero =>
        Feet.Position.Y < Registry.Hero.getFootPos().Y && HerosView.IsCoveredBy(anim, Elbowroom);

    protected bool IsLeftBehind => Util.DistanceToPlayer(Feet.Position) > LostDistance;

    public virtual void playIdleAnimForAi() => Stand(Idle);

    public virtual void playMoveAnimForAi() => Stride(Move);

    public void Appear()
    {
        anim.Tint = anim.Tint with { A = 0 };
        World.Tweens.Fade(anim, toAlpha: 1, AppearSeconds);
    }

    /// <summary>Mirrors the figure. The caller stores the new <see cref="curImgDir"/>.</summary>
    public virtual void FlipX()
    {
        isFlip = !isFlip;
        Object.LocalScale = new(isFlip ? -initScale : initScale, initScale);
    }

    public void checkFlipX()
    {
        if (CountDown(ref checkFlipTimeTip, FacingCheckSeconds))
            LookAhead();
    }

    protected override void Awake() => initScale = Object.LocalScale.X;

    protected virtual void LookAhead()
    {
        float step = Position.X - lastX;
        if (lastX != NoLastPlace && MathF.Abs(step) > LeastStepToTurn)
            Face(step > 0 ? Right : Left);
        lastX = Position.X;
    }

    protected void Face(int direction)
    {
        if (direction == curImgDir)
            return;
        FlipX();
        curImgDir = direction;
    }

    protected void Stand(string state)
    {
        anim.Play(state);
        anim.Speed = 1;
    }

    protected void Stride(string state)
    {
        anim.Play(state);
        anim.WalkAt(pathAgent.MaxSpeed);
    }

    protected void Perform(string state, float speed = 1)
    {
        anim.Play(state, from: 0);
        anim.Speed = speed;
    }

    protected void SwitchMind(bool isOn)
    {
        ai.Enabled = pathAgent.Enabled = isOn;
        if (isOn)
            ai.Begin();
        else
            ai.End();
    }

    /// <summary>Counts the time down by one frame, and returns true when it has run out.</summary>
    /// <param name="period">Seconds from which the countdown starts again when it has run out; 0 = it doesn't start again.</param>
    protected bool CountDown(ref float secondsLeft, float period = 0)
    {
        secondsLeft -= Clock.Delta;
        if (secondsLeft > 0)
            return false;
        secondsLeft += period;
        return true;
    }
}
