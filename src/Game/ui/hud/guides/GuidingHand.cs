namespace EmberWilds;

/// <summary>
/// A hand that shows a new player what to touch. If it points at a button, Enter presses that button, unless this would
/// cost gold.
/// </summary>
public sealed class GuidingHand : Component
{
    private Panel? _panel;
    private Button? _key;

    private static List<GuidingHand>? Hands => Registry.Hud?.GuidingHands;

    protected override void Awake() => _key = Object.FindInParents<Button>();

    protected override void OnEnable() => Hands?.Add(this);

    protected override void OnDisable()
    {
        Hands?.Remove(this);
        _key?.IsPointedAt = false;
    }

    protected override void LateUpdate()
    {
        bool isSeen = (Hands is not { } hands || First(hands) == this) && !IsCovered;
        Object.Get<Widget>().Alpha = isSeen ? 1 : 0;
        _key?.IsPointedAt = isSeen && !GoldKeys.CostsGold(_key);
    }

    private bool IsCovered => World.Interface.VeilDepth > Depth;

    private static GuidingHand? First(List<GuidingHand> hands)
    {
        GuidingHand? first = null;
        foreach (var hand in hands)
            if (first == null || hand.Depth > first.Depth)
                first = hand;
        return first;
    }

    private int Depth => (_panel ??= Object.FindInParents<Panel>())?.Depth ?? 0;
}
