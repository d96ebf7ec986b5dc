/*
 * A find that is picked at random on waking, thrown in an arc by Fall and used up at the first
 * touch. The index in _find ties together its picture, glow, sound and worth, so all of them come
 * from the same row of Finds.
 */
namespace EmberWilds.Showcase;

/// <summary>Something that jumps out of a dead infected and waits for the hero's feet.</summary>
public sealed class ShowcaseDrop : Component
{
    private const float FallSeconds = 0.45f,
        Height = 0.5f;

    private static readonly (int Item, string Effect, string Ramp, string Sound)[] Finds =
    [
        (1003, "drop_plain", "r2", "pick_green"),
        (6002, "drop_plain", "r3", "pick_blue"),
        (24106, "drop_epic", "r6", "pick_purple"),
    ];

    private int _find;

    protected override void Awake()
    {
        _find = World.Chance.Range(0, Finds.Length);
        Object.Add(new GroundLine());
        Object.Add(new Effect { Name = Finds[_find].Effect, Ramp = Finds[_find].Ramp });
        Object.Add(new Sprite { Art = $"Res_Texture/item/item_{Finds[_find].Item}_s", Layer = "live_idx" });
    }

    /// <summary>
    /// Lands up to 0.6 to the side and 0.4 up or down, moved to the nearest place the path finder
    /// offers. The sine adds the arc: nothing at either end, and 0.5 at half time.
    /// </summary>
    public void Fall(Vector2 from)
    {
        var to = World.Paths.Nearest(
            from + new Vector2(World.Chance.Range(-0.6f, 0.6f), World.Chance.Range(-0.4f, 0.4f))
        );
        World
            .Tweens.Value(
                Object,
                0,
                1,
                FallSeconds,
                t => Position = Vector2.Lerp(from, to, t) + new Vector2(0, MathF.Sin(t * MathF.PI) * Height)
            )
            .Ease(Ease.Linear);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        World.Effects.Play("pick_up", Position, ramp: Finds[_find].Ramp);
        World.Sounds.Play(Finds[_find].Sound);
        // Only the first row of Finds heals; the others just give their effect and sound.
        if (_find == 0)
            other.Object.FindInParents<ShowcaseHero>()?.Heal(58);
        Object.Destroy();
    }
}
