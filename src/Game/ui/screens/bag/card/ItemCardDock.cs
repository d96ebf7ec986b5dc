namespace EmberWilds;

/// <summary>The place in a window where an item's card stands as a part of that window.</summary>
public sealed class ItemCardDock : Component
{
    private SceneObject? _card;
    private Vector2 _place;
    private float _scale = 1;

    /// <summary>
    /// Returns the place for a card in the foremost open window that has such a place; null when none has.
    /// </summary>
    public static Widget? Shown(World world) =>
        world
            .Interface.Root.Children.Where(window => window.Active)
            .SelectMany(window => window.AllBelow<ItemCardDock>())
            .Where(dock => dock.Object.ActiveInHierarchy)
            .MaxBy(dock => dock.Object.FindInParents<Panel>()?.Depth)
            ?.Object.Get<Widget>();

    /// <summary>
    /// Keeps the card at the scale of this window. The card lies in a separate window, so it wouldn't follow by
    /// itself.
    /// </summary>
    public void Hold(Widget card)
    {
        (_card, _place, _scale) = (card.Object, Object.ToLocal(card.Object.Position), 1);
        foreach (var host in Object.Parent!.AllBelow<CardHost>())
            host.MakeRoomFor(card);
    }

    protected override void LateUpdate()
    {
        float scale = Object.ToWorld.M11;
        if (_card is not { Exists: true } card || scale == _scale)
            return;
        _scale = scale;
        card.LocalScale = new(scale);
        card.Position = Vector2.Transform(_place, Object.ToWorld);
    }

    protected override void OnDisable()
    {
        if (_card is { Exists: true } card)
            card.LocalScale = Vector2.One;
        _card = null;
    }
}

/// <summary>A figure below a card, such as the shopkeeper.</summary>
public sealed class CardHost : Component
{
    private const float ShareAboveBrow = 0.2f;

    public void MakeRoomFor(Widget card)
    {
        var area = Object.Get<Widget>().Area;
        float brow = Vector2.Transform(area.High - area.Size * ShareAboveBrow, Object.ToWorld).Y;
        Object.Active = Vector2.Transform(card.Area.Low, card.Object.ToWorld).Y > brow;
    }
}
