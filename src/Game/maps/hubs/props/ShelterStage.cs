namespace EmberWilds;

/// <summary>Part of the shelter that is there only at some of its levels: junk goes, and lamps, beds and gardens come.</summary>
public class ShelterStage : Component
{
    /// <summary>The shelter's level with which it comes.</summary>
    public int from;

    /// <summary>The shelter's level with which it goes.</summary>
    public int until = int.MaxValue;

    private Beat _look = new(realSeconds: 1);

    /// <summary>Null until it has looked for the first time.</summary>
    private bool? _isThere;

    /// <summary>At once, or the hero would touch what isn't there yet.</summary>
    protected override void Start() => Look();

    protected override void Update()
    {
        if (_look.IsDue(Clock))
            Look();
    }

    private void Look()
    {
        // A host's level isn't known, and his shelter shows its best side
        int level = Registry.IsVisiting ? int.MaxValue - 1 : Registry.Account?.ShelterRecord?.level ?? 1;
        bool isThere = level >= from && level < until;
        if (isThere && _isThere == false && Registry.ShowsEffects)
            World.Effects.Play("built", Object.Position);
        _isThere = isThere;
        for (int i = 0; i < Object.Children.Count; i++)
            Object.Children[i].Active = isThere;
    }
}
