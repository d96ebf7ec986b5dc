namespace EmberWilds.Showcase;

/// <summary>Something that fell down and waits for the hero's feet.</summary>
public sealed class ShowcaseDrop : Component
{
    private static readonly (int Item, string Ramp)[] Finds = [(1003, "r2"), (2003, "r3"), (21001, "r6")];

    private bool _heals;

    protected override void Awake()
    {
        var (item, ramp) = World.Chance.Pick(Finds);
        _heals = item == Finds[0].Item;
        Object.Add(new Effect { Name = "drop_rare", Ramp = ramp });
        Object.Add(new Sprite { Art = $"Res_Texture/item/item_{item}_s", Layer = "live_idx", UnitsInOne = 420 });
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        World.Effects.Play("pick_up", Position);
        World.Sounds.Play(_heals ? "pick_green" : "pick_blue");
        if (_heals) other.Object.FindInParents<ShowcaseHero>()?.Heal(58);
        Object.Destroy();
    }
}
