using static EmberWilds.V_Monster;

namespace EmberWilds;

/// <summary>An ally or a critter: its mind walks it about, and it looks where it goes.</summary>
public abstract class Walker : Component
{
    public const string Idle = "idle",
        Move = "move";

    /// <summary>An ally that has fallen further behind is put at the player's feet.</summary>
    public const float LostDistance = 7.5f;
    protected const float LeastStepToTurn = 0.03f;
    private const float Elbowroom = 0.15f,
        FacingCheckSeconds = 0.1f,
        AppearSeconds = 0.25f;

    public Figure anim;
    public BehaviourTree ai;
    public PathAgent pathAgent;

    /// <summary>The feet.</summary>
    public SceneObject box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject Feet => ref box;

    /// <summary><see cref="Left"/> or <see cref="Right"/>.</summary>
    public int curImgDir = Left;

    /// <summary>It is mirrored: its template looks the other way.</summary>
    public bool isFlip;
    public float initScale;

    /// <summary>Where it was at the last check, to see if it has turned.</summary>
    public float lastX = NoLastPlace;

    /// <summary>Seconds to the next check.</summary>
    public float checkFlipTimeTip = 0.05f;

    /// <summary>It stands before him, and one doesn't see him well.</summary>
    public bool HidesHero =>
        Feet.Position.Y < Registry.Hero.getFootPos().Y && HerosView.IsCoveredBy(anim, Elbowroom);

    /// <summary>It is so far away that it must be brought to the player.</summary>
    protected bool IsLeftBehind => Util.DistanceToPlayer(Feet.Position) > LostDistance;

    /// <summary>It stands still.</summary>
    public virtual void playIdleAnimForAi() => Stand(Idle);

    public virtual void playMoveAnimForAi() => Stride(Move);

    /// <summary>Comes into sight where it was just put.</summary>
    public void Appear()
    {
        anim.Tint = anim.Tint with { A = 0 };
        World.Tweens.Fade(anim, toAlpha: 1, AppearSeconds);
    }

    /// <summary>Mirrors it. The caller stores the new <see cref="curImgDir"/>.</summary>
    public virtual void FlipX()
    {
        isFlip = !isFlip;
        Object.LocalScale = new(isFlip ? -initScale : initScale, initScale);
    }

    /// <summary>Turns it to where it goes, a few times a second.</summary>
    public void checkFlipX()
    {
        if (RunsOut(ref checkFlipTimeTip, FacingCheckSeconds))
            LookAhead();
    }

    protected override void Awake() => initScale = Object.LocalScale.X;

    /// <summary>Turns it to the side to which it walks.</summary>
    protected virtual void LookAhead()
    {
        float step = Position.X - lastX;
        if (lastX != NoLastPlace && MathF.Abs(step) > LeastStepToTurn)
            Face(step > 0 ? Right : Left);
        lastX = Position.X;
    }

    /// <summary>Turns it to the left or right.</summary>
    protected void Face(int direction)
    {
        if (direction == curImgDir)
            return;
        FlipX();
        curImgDir = direction;
    }

    /// <summary>Plays a state in which it doesn't walk.</summary>
    protected void Stand(string state)
    {
        anim.Play(state);
        anim.Speed = 1;
    }

    /// <summary>Its steps keep pace with the ground.</summary>
    protected void Stride(string state)
    {
        anim.Play(state);
        anim.WalkAt(pathAgent.MaxSpeed);
    }

    /// <summary>Plays a state from its start, even if it plays already.</summary>
    protected void Perform(string state, float speed = 1)
    {
        anim.Play(state, from: 0);
        anim.Speed = speed;
    }

    /// <summary>Lets it think and walk, or stops both.</summary>
    protected void SwitchMind(bool isOn)
    {
        ai.Enabled = pathAgent.Enabled = isOn;
        if (isOn)
            ai.Begin();
        else
            ai.End();
    }

    /// <summary>Counts a frame off a countdown. It rests in a pause.</summary>
    /// <param name="period">With so many seconds it begins anew at its end; 0 = it doesn't.</param>
    protected bool RunsOut(ref float secondsLeft, float period = 0)
    {
        secondsLeft -= Clock.Delta;
        if (secondsLeft > 0)
            return false;
        secondsLeft += period;
        return true;
    }
}
