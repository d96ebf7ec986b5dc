/*
 * Takes over the sorting of the effects found at the start and, in each LateUpdate, derives their
 * order from the hero's figure, the parent's drawable or the object's own.
 */
namespace EmberWilds;

/// <summary>Draws an object's effects just in front of the player or of the object's parent.</summary>
public class M_little_fire_sort : Component
{
    private const int AboveOwner = 14;
    private const float GetsParentAfter = 0.04f;

    public bool isOrderByPlayer;

    public bool isOrderByParentMonster;
    public Drawable? sp;
    public Effect[] childSpArr = [];

    public void reset()
    {
        if (isOrderByParentMonster)
            sp = Object.Parent?.Find<Drawable>();
    }

    protected override void Start()
    {
        sp = Object.Find<Drawable>();
        childSpArr = [.. Object.AllBelow<Effect>()];
        foreach (var effect in childSpArr)
            effect.SortsItself = false;
        reset();
    }

    protected override void OnSpawned() => After(GetsParentAfter, reset);

    protected override void LateUpdate()
    {
        // If there is nothing to sort by, the effect keeps the order it has.
        foreach (var effect in childSpArr)
            effect.Order = OrderOf(effect) ?? effect.Order;
    }

    /// <summary>
    /// The player's flag beats the parent's. With a parent at order 30, a "groundDark" effect gets
    /// 29 and the others 44.
    /// </summary>
    private int? OrderOf(Effect effect) =>
        isOrderByPlayer ? Registry.Hero?.Figure.Order + AboveOwner
        : !isOrderByParentMonster ? sp?.Order
        : effect.Object.Name.Contains("groundDark") ? sp?.Order - 1
        : sp?.Order + AboveOwner;
}
