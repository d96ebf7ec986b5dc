namespace EmberWilds;

/// <summary>It drives down a lane, and over whoever stands there: he must see it come.</summary>
public sealed class RunsOver : Component
{
    public Figure Figure { get; private set; } = null!;

    protected override void Awake() => Figure = Object.Get<Figure>();

    protected override void OnEnable() => Registry.VehiclesOnTheirWay.Add(this);

    protected override void OnDisable() => Registry.VehiclesOnTheirWay.Remove(this);
}
