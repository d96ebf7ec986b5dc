/*
 * Records where the widgets of a window stand, so that Displaced can name those that are elsewhere
 * after the screen was resized and set back. The constructor lets two frames run and keeps only
 * what hardly moved meanwhile, which leaves animated things out.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Remembers what stands still in a window.</summary>
public sealed class StandingThings
{
    /// <summary>In units of the interface.</summary>
    private const float Still = 1,
        Elsewhere = 20;

    private readonly SceneObject _window;
    private readonly Dictionary<SceneObject, Vector2> _places;

    public StandingThings(Session session, SceneObject window)
    {
        _window = window;
        var earlier = Places();
        session.Frame();
        session.Frame();
        _places = Places()
            .Where(thing =>
                earlier.TryGetValue(thing.Key, out var at) && Vector2.Distance(at, thing.Value) < Still
            )
            .ToDictionary();
    }

    /// <summary>
    /// Only widgets seen both then and now are compared. A shift of 15 units passes, one of 25 is a
    /// flaw.
    /// </summary>
    public IEnumerable<Flaw> Displaced() =>
        from thing in Places()
        where
            _places.TryGetValue(thing.Key, out var before) && Vector2.Distance(before, thing.Value) > Elsewhere
        select Flaw.At(thing.Key, rule: "moved", $"has gone from {_places[thing.Key]} to {thing.Value}");

    private Dictionary<SceneObject, Vector2> Places() =>
        _window
            .AllBelow<Widget>()
            .Where(Reach.IsSeen)
            .ToDictionary(widget => widget.Object, widget => widget.Object.Position);
}
