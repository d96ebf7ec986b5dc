namespace EmberWilds;

/// <summary>Shows a newcomer what to touch. Where several have something to show, only one does: the oldest in the foremost window. None does behind a window that keeps the touches.</summary>
public sealed class GuidingHand : Component
{
    private Panel? _panel;

    private static List<GuidingHand>? Hands => Registry.Hud?.GuidingHands;

    protected override void OnEnable() => Hands?.Add(this);

    protected override void OnDisable() => Hands?.Remove(this);

    protected override void LateUpdate() =>
        Object.Get<Widget>().Alpha = (Hands is not { } hands || First(hands) == this) && !IsCovered ? 1 : 0;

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
