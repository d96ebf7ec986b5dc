namespace EmberWilds;

/// <summary>Keeps a key off for as long as it would only say what is lacking. That comes and goes in many ways, so the rule is asked again and again.</summary>
public sealed class KeyRefusal : Component
{
    private const float RestSeconds = 0.2f;

    private Func<bool>? _rule;
    private float _nextAsk;

    public void Follow(Func<bool> rule)
    {
        _rule = rule;
        Ask();
    }

    protected override void Update()
    {
        if (Clock.RealNow >= _nextAsk)
            Ask();
    }

    private void Ask()
    {
        _nextAsk = Clock.RealNow + RestSeconds;
        if (_rule is { } refuses && Registry.playerObj != null) // a window can be looked at before anybody plays
            Object.Get<Button>().Refuses = refuses();
    }
}

public static class KeyRefusals
{
    /// <summary>A later call replaces the rule.</summary>
    public static void RefusesWhile(this SceneObject key, Func<bool> rule) =>
        (key.Find<KeyRefusal>() ?? key.Add<KeyRefusal>()).Follow(rule);

    public static void RefusesWhile(this Component key, Func<bool> rule) => key.Object.RefusesWhile(rule);
}
