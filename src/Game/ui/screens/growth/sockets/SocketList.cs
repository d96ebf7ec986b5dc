/*
 * Fills and places the window that lists gems or accessories, either alone or beside the card of a
 * piece of gear. For sockets, Show also hides the grids behind the window and slides it in; Clear
 * brings the grids back, so it has to follow such a Show. In between, Recount keeps one row in
 * step with its stack.
 */
namespace EmberWilds;

/// <summary>The list of gems or of accessories.</summary>
public sealed class SocketList<TRow>(Widget window, RowList<TRow> rows, SceneObject card, SceneObject hint)
    where TRow : SocketCell
{
    private const float SlideSeconds = 0.22f,
        SlideLength = 500,
        Darkness = 0.85f;

    private static readonly Vector2 BesideCard = new(-296, -8);
    private static readonly Vector2 Alone = new(0, -8);

    /// <summary>
    /// Kept from the last Show, because Recount may draw rows later and they need the same purpose.
    /// </summary>
    private int _purpose;

    public TRow? First => rows.First;

    /// <param name="purpose">What the list is for, such as <see cref="SocketCell.ForMerge"/>.</param>
    public void Show(IEnumerable<CollectObj> stacks, int purpose)
    {
        _purpose = purpose;
        rows.Fill(stacks, Draw);

        bool isForSocket = purpose == SocketCell.ForSocket;
        var place = isForSocket ? BesideCard : Alone;
        window.Object.Get<Panel>().VeilDarkness = isForSocket ? 0 : Darkness;
        // A slide still running from an earlier Show would go on moving the window after it is
        // placed below.
        window.World.Tweens.Kill(window.Object);
        window.SetRestingPlace(place);
        window.Object.LocalPosition = place;
        if (!isForSocket)
            return;
        ShowGridsBehind(areShown: false);
        // Starts at X = -296 - 500 = -796 and slides right to -296.
        window.Object.LocalPosition = place with { X = place.X - SlideLength };
        window.World.Tweens.MoveLocal(window.Object, place, SlideSeconds).Ease(Ease.OutQuad).InRealTime();
    }

    public void ShowCard(bool isShown)
    {
        card.Active = isShown;
        // The hint needs at least one row, so call this after the rows have changed, as Recount
        // does.
        hint.Active = !isShown && First != null;
    }

    /// <summary>Adds a missing row, and removes the row when all copies are in sockets.</summary>
    public void Recount(CollectObj stack)
    {
        var row = rows.Rows.FirstOrDefault(shown => shown.Item == stack);
        if (stack.CountOutsideSockets > 0)
            Draw(row ?? rows.Add(), stack);
        else if (row != null)
            rows.Remove(row);
        rows.LayOut();
        ShowCard(isShown: false);
    }

    public void Clear()
    {
        rows.Clear();
        ShowGridsBehind(areShown: true);
    }

    private static void ShowGridsBehind(bool areShown) =>
        Registry.Hud.uiBagGrid.Active = Registry.Hud.equipGrid.Object.Active = areShown;

    private void Draw(TRow row, CollectObj stack)
    {
        row.windowType = _purpose;
        row.init(stack);
    }
}
