namespace EmberWilds;

/// <summary>A part of the shelter that is shown only at certain levels of the shelter.</summary>
public class ShelterStage : Component
{
    public int from;
    public int until = int.MaxValue;

    private Beat _look = new(realSeconds: 1);
    private bool? _isThere;

    /// <summary>Looks at the shelter's level at once.</summary>
    protected override void Start() => Look();

    protected override void Update()
    {
        if (_look.Tick(Clock))
            Look();
    }

    private void Look()
    {
        // The level of somebody else's shelter isn't known, so it is shown at its best
        int level = Registry.IsVisiting ? int.MaxValue - 1 : Registry.Account?.ShelterRecord?.level ?? 1;
        bool isThere = level >= from && level < until;
        if (isThere && _isThere == false && Registry.ShowsEffects)
            World.Effects.Play("built", Object.Position);
        _isThere = isThere;
        for (int i = 0; i < Object.Children.Count; i++)
            Object.Children[i].Active = isThere;
    }
}
