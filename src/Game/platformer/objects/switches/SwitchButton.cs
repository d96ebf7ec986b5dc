/*
 * Runs a list of level actions step by step, one step for each accepted press. The contact
 * callbacks filter by activationType and call Press, which lets Activate run while hasActivated is
 * false. Activate sets that flag, starts the routines for going down and coming up, and runs the
 * current step through TriggerEffect. ComeUp later clears the flag, unless a list that runs once
 * is used up.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A button in the level. Each press does the next thing on its list.</summary>
public class SwitchButton : KorruActor
{
    public enum LoopType
    {
        OnceThrough,
        Looping,
    }

    public enum ActivationType
    {
        Touch,
        BounceOn,
        StandOn,
        JumpUnder,
        Attack,
    }

    public WorldActionSequenceSet? worldActionSequenceSet;

    /// <summary>
    /// Index of the step that the next press runs. It equals Steps once a list that isn't looped is
    /// used up.
    /// </summary>
    public int currentSwitchActivationEffect;
    public LoopType loopType;
    public ActivationType activationType;
    public float timeBeforeReEnable = 1.5f;
    public string pressDownAnimation = "",
        riseUpAnimation = "",
        defaultUpAnimation = "",
        defaultDownAnimation = "",
        pressSound = "";

    public bool hasActivated;

    private int Steps => worldActionSequenceSet?.worldActionSequences.Count ?? 0;

    protected override void Start()
    {
        worldActionSequenceSet ??= Object.FindBelow<WorldActionSequenceSet>();
        canBounceOn = activationType == ActivationType.BounceOn;
        // The layer decides how bodies meet the button: KorruPhysics looks through a
        // OneWayPlatform box until the body is on its outer side.
        if (slots.collider is { } box)
            box.Layer = activationType switch
            {
                ActivationType.JumpUnder => Layer_name.Terrain,
                ActivationType.StandOn => Layer_name.OneWayPlatform,
                _ => box.Layer,
            };
        Show(defaultUpAnimation);
    }

    private float Show(string clip)
    {
        // Returns 0 when nothing can be played, so a routine that yields the result doesn't wait
        // for a clip.
        if (clip.Length == 0 || slots.anim is not { } figure)
            return 0;
        figure.Play(clip, from: 0);
        return figure.SecondsOf(clip);
    }

    // ---- presses

    /// <summary>Presses the button when it is touched.</summary>
    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (
            activationType switch
            {
                ActivationType.Touch or ActivationType.StandOn => other.Object.Tag == Tag_Name.Player,
                ActivationType.Attack => other.Object.Find<Attack>() != null,
                _ => false,
            }
        )
            Press();
    }

    public override void OnBouncedOn(Collider by)
    {
        if (activationType == ActivationType.BounceOn)
            Press();
    }

    public override void NotifyOfCollisionWithPhysicsObject(Collider collider, Side side, CollisionType type)
    {
        // With negative gravity the sides swap: StandOn then wants Bottom and JumpUnder wants Top.
        bool isUpright = PhysicsManager.Instance.gravityScale >= 0;
        if (
            collider.Object.Tag == Tag_Name.Player
            && (
                activationType == ActivationType.StandOn
                    ? side == (isUpright ? Side.Top : Side.Bottom)
                    : activationType == ActivationType.JumpUnder
                        && side == (isUpright ? Side.Bottom : Side.Top)
            )
        )
            Press();
    }

    private void Press()
    {
        if (!hasActivated)
            Activate();
    }

    public virtual void Activate()
    {
        PlaySound(pressSound);
        // Set before the effects run, so that a second contact, such as StandOn's trigger and
        // collision together, doesn't run another step.
        hasActivated = true;
        LevelFeedback.AskForShakeInVain();
        Run(GoDown());
        Run(ComeUp());
        TriggerEffect();
    }

    private IEnumerator<float> GoDown()
    {
        yield return Show(pressDownAnimation);
        Show(defaultDownAnimation);
    }

    private IEnumerator<float> ComeUp()
    {
        yield return timeBeforeReEnable;
        // TriggerEffect has moved the index on by now. With three steps the third press leaves 3,
        // and 3 >= 3 keeps the button down. An empty list stays down after its first press.
        if (loopType == LoopType.OnceThrough && currentSwitchActivationEffect >= Steps)
            yield break;
        // Comes before the rising clip, so the button can be pressed while it still rises.
        EnableSwitch();
        yield return Show(riseUpAnimation);
        Show(defaultUpAnimation);
    }

    public void EnableSwitch() => hasActivated = false;

    public virtual void TriggerEffect()
    {
        if (currentSwitchActivationEffect >= Steps)
            return;
        worldActionSequenceSet!
            .worldActionSequences[currentSwitchActivationEffect]
            .worldActions.ForEach(static action => action.TriggerEffect());
        currentSwitchActivationEffect++;
        // With three steps the index goes 0, 1, 2 and back to 0, so a looping list isn't used up.
        if (loopType == LoopType.Looping && currentSwitchActivationEffect == Steps)
            currentSwitchActivationEffect = 0;
    }
}
