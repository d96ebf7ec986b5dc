/*
 * Adds up time in Decide while the floor is cracking and reveals one crack picture after another
 * at even intervals. When the time is up, the Break routine switches the collider off, plays the
 * animation, and then either destroys the object or waits and calls Reform. Reform resets the
 * counters and runs Grow. NotifyOfObjectOnTop and OnRemove maintain the list of actors that
 * decides whether time passes.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A floor that cracks under those who stand on it, breaks, and perhaps grows again.</summary>
public sealed class BreakingPlatform : PhysicsMover
{
    public sealed class Animations
    {
        public string breakAnimation = "",
            reformAnimation = "";
    }

    public sealed class Sounds
    {
        public string crackSound = "",
            breakSound = "";
    }

    public float durationBeforeBreak;

    /// <summary>Whether the floor cracks only while somebody stands on it; false = the floor goes on cracking after the first step.</summary>
    public bool requiresConstantContact = true;

    public List<Sprite> breakSprites = [];
    public Sprite? spriteRenderer;

    public Figure? anim;
    public Animations animations = new();
    public Sounds sounds = new();
    public bool willReform;
    public float durationBeforeReform = 1;

    /// <summary>Whether any actor, not only the player, stands on the floor now, and whether one ever did.</summary>
    public bool hasPlayerOnTop,
        hasEverHadPlayerOnTop;
    public bool hasBroken;
    public float timeTowardsBreak,
        nextSpriteAppearance;
    public int currentBreakPhase;
    public List<KorruPhysics> actorsOnTop = [];

    protected override void Awake()
    {
        spriteRenderer ??= Object.Find<Sprite>();
        ShowWhole(on: true);
        IncrementNextSpriteAppearance();
    }

    /// <summary>
    /// Shows either the plain sprite or the animated figure, never both, and hides the cracks in
    /// both cases.
    /// </summary>
    private void ShowWhole(bool on)
    {
        if (spriteRenderer != null)
            spriteRenderer.Enabled = on;
        if (anim != null)
            anim.Enabled = !on;
        breakSprites.ForEach(static crack => crack.Enabled = false);
    }

    /// <summary>
    /// Divides by one more than the number of cracks, so the last one shows before the floor
    /// breaks. With 2 seconds and 3 cracks the step is 0.5: cracks at 0.5, 1 and 1.5, the break at
    /// 2.
    /// </summary>
    public void IncrementNextSpriteAppearance() =>
        nextSpriteAppearance += durationBeforeBreak / (breakSprites.Count + 1);

    public override void NotifyOfObjectOnTop(KorruPhysics body)
    {
        // The same body may be reported repeatedly; a second entry would survive its removal and
        // keep the floor cracking.
        if (!actorsOnTop.Contains(body))
            actorsOnTop.Add(body);
        hasPlayerOnTop = hasEverHadPlayerOnTop = true;
    }

    public override void OnRemove(KorruPhysics body)
    {
        actorsOnTop.Remove(body);
        hasPlayerOnTop = actorsOnTop.Count > 0;
    }

    protected internal override void Decide()
    {
        bool isCracking = hasPlayerOnTop || (!requiresConstantContact && hasEverHadPlayerOnTop);
        if (hasBroken || !isCracking)
            return;
        // Stepping off only halts this count. It isn't set back until the floor reforms.
        timeTowardsBreak += Clock.StepSeconds;
        if (breakSprites.Count > 0 && nextSpriteAppearance <= timeTowardsBreak)
        {
            IncrementNextSpriteAppearance();
            PlaySound(sounds.crackSound);
            UpdateBreakSprite();
            currentBreakPhase++;
        }
        if (timeTowardsBreak >= durationBeforeBreak)
            PhysicsManager.Instance.Routines.Run(this, Break());
    }

    public void UpdateBreakSprite()
    {
        // The sum of the steps can fall due together with the break itself, when the phase already
        // equals the number of cracks. This check keeps the index in range then.
        if (currentBreakPhase < breakSprites.Count)
            breakSprites[currentBreakPhase].Enabled = true;
    }

    private void SwitchCollider(bool on) => Object.Find<Collider>()?.Enabled = on;

    private IEnumerator<float> Break()
    {
        // Stops Decide from counting on and starting a second break during the waits below.
        hasBroken = true;
        SwitchCollider(on: false);
        PlaySound(sounds.breakSound);
        ShowWhole(on: false);
        yield return Play(animations.breakAnimation);
        if (!willReform)
        {
            Object.Destroy();
            yield break;
        }
        yield return durationBeforeReform;
        Reform();
    }

    /// <summary>
    /// Returns how many seconds the caller has to wait for the clip, or 0 when there is nothing to
    /// play.
    /// </summary>
    private float Play(string clip)
    {
        if (anim == null || clip.Length == 0)
            return 0;
        anim.Play(clip, from: 0);
        return anim.SecondsOf(clip);
    }

    /// <summary>
    /// The floor is solid again at once, while its growing animation still runs; the plain sprite
    /// returns only after that.
    /// </summary>
    public void Reform()
    {
        hasBroken = false;
        SwitchCollider(on: true);
        // Both must be zero before the next call, which adds the first interval to
        // nextSpriteAppearance.
        timeTowardsBreak = nextSpriteAppearance = 0;
        currentBreakPhase = 0;
        IncrementNextSpriteAppearance();
        PhysicsManager.Instance.Routines.Run(this, Grow());
    }

    private IEnumerator<float> Grow()
    {
        yield return Play(animations.reformAnimation);
        ShowWhole(on: true);
    }
}
