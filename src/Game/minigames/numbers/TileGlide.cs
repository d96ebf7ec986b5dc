/*
 * Fills the 0.1 seconds between a move and its result. Begin sends gliders along the ways of the
 * old tiles, while HideUntilArrived hides the fields that already hold new numbers. Update moves
 * the gliders, and Finish puts them away, shows the fields and runs their actions.
 */
namespace EmberWilds;

/// <summary>Shows tiles on their way.</summary>
public sealed class TileGlide : Component
{
    private const float Seconds = 0.1f;

    [Count(NumberBoard.Fields)]
    public Tile[] gliders;

    private readonly List<(SceneObject Glider, Vector2 From, Vector2 To)> _ways = [];
    /// <summary>
    /// Update works only while this has entries; gliders alone don't keep it going.
    /// </summary>
    private readonly Dictionary<Tile, Action?> _waiting = [];
    private float _left;

    /// <summary>Lets the tiles of a move glide. Must be called while the fields still show their old numbers.</summary>
    public void Begin(IReadOnlyList<Tile> fields, IReadOnlyList<NumberStep> steps)
    {
        // A move made during a glide completes the former one at once, which frees its gliders and
        // shows its fields.
        Finish();
        _left = Seconds;
        int[] ends = [.. Enumerable.Range(0, fields.Count).Select(field => EndOf(field, steps))];
        for (int i = 0; i < fields.Count; i++)
        {
            // A tile that stands still also gets a glider when another merges into it, because its
            // own field is hidden meanwhile.
            bool isMet = steps.Any(step => step.To == ends[i]);
            if (fields[i].Number == 0 || !isMet)
                continue;
            // Gliders are taken from the front, so the number of ways is also the next free index.
            var glider = gliders[_ways.Count];
            glider.Number = fields[i].Number;
            glider.Object.Active = true;
            glider.Object.LocalPosition = fields[i].Object.LocalPosition;
            _ways.Add((glider.Object, fields[i].Object.LocalPosition, fields[ends[i]].Object.LocalPosition));
        }
    }

    /// <summary>
    /// One pass is enough because the steps are in order: 3 to 2, 2 to 1 and 1 to 0 lead from 3 to
    /// 0. A field that no step leaves is its own end.
    /// </summary>
    private static int EndOf(int field, IReadOnlyList<NumberStep> steps)
    {
        foreach (var step in steps)
            if (step.From == field)
                field = step.To;
        return field;
    }

    /// <summary>
    /// A second call for the same field replaces its action.
    /// </summary>
    public void HideUntilArrived(Tile field, Action? arrives = null)
    {
        field.Object.Active = false;
        _waiting[field] = arrives;
    }

    protected override void Update()
    {
        if (_waiting.Count == 0)
            return;
        _left -= Clock.Delta;
        if (_left <= 0)
        {
            Finish();
            return;
        }
        float part = Easing.Apply(Ease.OutQuad, 1 - _left / Seconds);
        foreach (var (glider, from, to) in _ways)
            glider.LocalPosition = Vector2.Lerp(from, to, part);
    }

    public void Finish()
    {
        foreach (var (glider, _, _) in _ways)
            glider.Active = false;
        _ways.Clear();
        // Copied and cleared before the actions run, so that an action may hide a field anew
        // without disturbing the loop.
        var arrived = _waiting.ToArray();
        _waiting.Clear();
        foreach (var (field, arrives) in arrived)
        {
            // Shown first, so that the action animates an active tile.
            field.Object.Active = true;
            arrives?.Invoke();
        }
    }

    /// <summary>
    /// Update stops when this is disabled, and the hidden fields would stay hidden.
    /// </summary>
    protected override void OnDisable() => Finish();
}
