using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A place where a ray meets a collider.</summary>
public readonly record struct RayHit(Collider Collider, float Distance, Vector2 Point, Vector2 Normal);

/// <summary>
/// Finds in each fixed step which colliders begin and cease to touch, however they were moved, and tells both sides
/// after the step. Colliders lie in a uniform grid; only what has moved is looked at.
/// </summary>
public sealed class Contacts(ContactLayers layers)
{
    private struct Slot
    {
        public Collider? Collider;
        public ulong Bit, Meets;
        public int Moves, Changes;
        public bool Moved;

        /// <summary>A copy of the outline where it is a disc or an upright box, as nearly all are: no need to look further.</summary>
        public Vector2 Low, High, Middle;
        public float Radius;
        public Plain Plain;
    }

    private enum Plain : byte { No, Disc, Box }

    private struct Pair
    {
        public int A, B;
        public Collider First, Second;
        public bool Told;
    }

    private Slot[] _slots = new Slot[256];
    private int _used;
    private readonly Stack<int> _free = [];
    private readonly ContactGrid _grid = new();
    private readonly List<Pair> _pairs = [];
    private readonly Dictionary<long, int> _pairAt = [];
    private readonly List<(Collider First, Collider Second)> _enters = [], _exits = [];
    private readonly List<int> _near = [];

    internal List<Body> Bodies { get; } = [];
    public int Colliders => _used - _free.Count;
    public int Touching => _pairs.Count;

    internal void Add(Collider collider)
    {
        int at = _free.TryPop(out int free) ? free : _used++;
        if (at == _slots.Length) Array.Resize(ref _slots, at * 2);
        _slots[at] = new Slot { Collider = collider, Moves = -1, Changes = -1 };
        collider.Slot = at;
    }

    /// <summary>Takes a collider out. What it touched hears of it after the next step, even if it is back by then.</summary>
    internal void Remove(Collider collider)
    {
        int at = collider.Slot;
        if (at < 0) return;
        collider.Slot = -1;
        _slots[at].Collider = null;
        _grid.Remove(at);
        for (int i = _pairs.Count - 1; i >= 0; i--)
            if (_pairs[i].A == at || _pairs[i].B == at) EndPair(i);
        _free.Push(at);
    }

    internal void Step()
    {
        for (int i = 0; i < Bodies.Count; i++) Bodies[i].Step(this);
        Follow();
        for (int i = _pairs.Count - 1; i >= 0; i--)
        {
            ref var pair = ref CollectionsMarshal.AsSpan(_pairs)[i];
            if ((_slots[pair.A].Moved || _slots[pair.B].Moved) && !Touch(pair.A, pair.B)) EndPair(i);
        }
        for (int i = 0; i < _used; i++)
            if (_slots[i].Moved) Meet(i);
        Tell();
    }

    /// <summary>Brings the grid in line with all that moved, however it was moved.</summary>
    private void Follow()
    {
        for (int i = 0; i < _used; i++)
        {
            ref var slot = ref _slots[i];
            if (slot.Collider is not { } collider) { slot.Moved = false; continue; }
            int moves = collider.Object.Moves, changes = collider.Changes;
            // a stretched outline has to shrink again in the step after the last move
            slot.Moved = slot.Moves != moves || slot.Changes != changes || collider.Stretched;
            if (!slot.Moved) continue;
            if (slot.Changes != changes) (slot.Bit, slot.Meets) = layers.Of(collider.Layer);
            (slot.Moves, slot.Changes) = (moves, changes);
            collider.Place();
            (slot.Low, slot.High, slot.Middle, slot.Radius) = (collider.Outline.Low, collider.Outline.High, collider.Outline.First, collider.Outline.Round);
            slot.Plain = collider.Outline.IsDisc ? Plain.Disc : collider.Outline.IsUpright ? Plain.Box : Plain.No;
            _grid.Put(i, collider.Outline.Low, collider.Outline.High, slot.Bit);
        }
    }

    private bool Touch(int a, int b)
    {
        ref Slot one = ref _slots[a], two = ref _slots[b];
        if ((one.Meets & two.Bit) == 0) return false;
        if (one.Plain == Plain.Disc && two.Plain == Plain.Disc)
            return Vector2.DistanceSquared(one.Middle, two.Middle) <= (one.Radius + two.Radius) * (one.Radius + two.Radius);
        if (one.Plain == Plain.Disc && two.Plain == Plain.Box) return DiscOnBox(one, two);
        if (one.Plain == Plain.Box && two.Plain == Plain.Disc) return DiscOnBox(two, one);
        return one.Collider!.Outline.Touches(two.Collider!.Outline);
    }

    private static bool DiscOnBox(in Slot disc, in Slot box) =>
        Vector2.DistanceSquared(disc.Middle, Vector2.Clamp(disc.Middle, box.Low, box.High)) <= disc.Radius * disc.Radius;

    private void Meet(int a)
    {
        ulong meets = _slots[a].Meets;
        if (meets == 0) return;
        _near.Clear();
        _grid.Near(_slots[a].Low, _slots[a].High, meets, _near);
        foreach (int b in CollectionsMarshal.AsSpan(_near))
        {
            if (b == a || (_slots[b].Moved && b < a) || !Touch(a, b)) continue;
            Collider mine = _slots[a].Collider!, other = _slots[b].Collider!;
            if (other.Object == mine.Object) continue;
            long key = Key(a, b);
            if (_pairAt.ContainsKey(key)) continue;
            _pairAt[key] = _pairs.Count;
            _pairs.Add(new Pair { A = Math.Min(a, b), B = Math.Max(a, b), First = mine, Second = other });
            _enters.Add((mine, other));
        }
    }

    private static long Key(int a, int b) => (long)Math.Min(a, b) << 32 | (uint)Math.Max(a, b);

    private void EndPair(int at)
    {
        var pair = _pairs[at];
        _pairAt.Remove(Key(pair.A, pair.B));
        int last = _pairs.Count - 1;
        if (at != last)
        {
            _pairs[at] = _pairs[last];
            _pairAt[Key(_pairs[at].A, _pairs[at].B)] = at;
        }
        _pairs.RemoveAt(last);
        if (pair.Told) _exits.Add((pair.First, pair.Second));
    }

    /// <summary>
    /// Beginnings first, then ends: who steps from one safe place into the next is never without one.
    /// Only a pair that parted and met again within the step hears of its end first.
    /// </summary>
    private void Tell()
    {
        int enters = _enters.Count, exits = _exits.Count;
        for (int i = 0; i < enters; i++)
        {
            var (first, second) = _enters[i];
            if (first.Slot < 0 || second.Slot < 0 || !_pairAt.TryGetValue(Key(first.Slot, second.Slot), out int at)) continue;
            for (int j = 0; j < exits; j++)
                if (_exits[j] is { First: not null } old && ((old.First == first && old.Second == second) || (old.First == second && old.Second == first)))
                {
                    _exits[j] = default;
                    Tell(first, second, enter: false);
                }
            if (!_pairAt.TryGetValue(Key(first.Slot, second.Slot), out at)) continue;
            _pairs[at] = _pairs[at] with { Told = true };
            Tell(first, second, enter: true);
        }
        for (int i = 0; i < exits; i++)
            if (_exits[i] is { First: not null } exit) Tell(exit.First, exit.Second, enter: false);
        _enters.RemoveRange(0, enters);
        _exits.RemoveRange(0, exits);       // those that a callback has caused wait for the next step
    }

    private static void Tell(Collider first, Collider second, bool enter)
    {
        TellOne(first, second, enter);
        TellOne(second, first, enter);
    }

    /// <summary>Tells the collider's object, and the actor that it is a part of.</summary>
    private static void TellOne(Collider mine, Collider other, bool enter)
    {
        var o = mine.Object;
        Tell(o, mine, other, enter);
        if (o.Find<Body>() == null && o.Parent?.FindInParents<Body>() is { } body) Tell(body.Object, mine, other, enter);
    }

    private static void Tell(SceneObject o, Collider mine, Collider other, bool enter)
    {
        var components = o.Components;
        for (int i = 0; i < components.Count; i++)
        {
            var c = components[i];
            if (!c.Has.HasFlag(Callbacks.Trigger) || !(c.IsRunning || (!enter && c.IsAlive))) continue;
            try
            {
                if (enter) c.OnTriggerEnter(mine, other);
                else c.OnTriggerExit(mine, other);
            }
            catch (Exception error) { Log.Error($"{c.GetType().Name}.{(enter ? "OnTriggerEnter" : "OnTriggerExit")} on \"{o.Path}\"", error); }
        }
    }

    /// <summary>Moves a body out of the walls that its feet stand in, the deepest first.</summary>
    internal void PushOut(Body body) => PushOut(body.Object, body);

    private void PushOut(SceneObject o, Body body)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is Collider { Solid: true, IsRunning: true } feet) PushOut(feet, body);
        for (int i = 0; i < o.Children.Count; i++)
            if (o.Children[i].ActiveInHierarchy) PushOut(o.Children[i], body);
    }

    private void PushOut(Collider feet, Body body)
    {
        ulong meets = layers.Of(feet.Layer).Meets;
        for (int turn = 0; turn < 4; turn++)
        {
            feet.Place();
            _near.Clear();
            _grid.Near(feet.Outline.Low, feet.Outline.High, meets, _near);
            Vector2 deepest = default;
            foreach (int at in _near)
            {
                if (_slots[at].Collider is not { Solid: true } wall || wall.Object.FindInParents<Body>() == body) continue;
                var way = feet.Outline.WayOutOf(wall.Outline);
                if (way.LengthSquared() > deepest.LengthSquared()) deepest = way;
            }
            if (deepest == default) return;
            body.Object.Position += deepest;
        }
    }

    internal void Glide(float betweenSteps)
    {
        foreach (var body in Bodies) body.Glide(betweenSteps);
    }

    /// <summary>All colliders of a layer's partners that a ray meets, nearest first.</summary>
    public void Ray(Vector2 from, Vector2 direction, List<RayHit> hits, string layer = ContactLayers.Standard, float length = float.MaxValue)
    {
        hits.Clear();
        if (direction.LengthSquared() < 1e-12f) return;
        var way = Vector2.Normalize(direction);
        ulong meets = layers.Of(layer).Meets;
        for (int i = 0; i < _used; i++)
        {
            if (_slots[i].Collider is not { } collider) continue;
            if (_slots[i].Changes < 0) collider.Place();        // new since the last step
            if ((meets & layers.Of(collider.Layer).Bit) == 0) continue;
            float at = collider.Outline.Hit(from, way, out var normal);
            if (at >= 0 && at <= length) hits.Add(new(collider, at, from + way * at, normal));
        }
        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
    }

    /// <summary>All colliders whose outline holds or touches a disc.</summary>
    public void Around(Vector2 middle, float radius, List<Collider> found, string layer = ContactLayers.Standard)
    {
        found.Clear();
        var disc = new Outline([middle], 1, radius, false);
        ulong meets = layers.Of(layer).Meets;
        _near.Clear();
        _grid.Near(disc.Low, disc.High, meets, _near);
        foreach (int at in _near)
            if (_slots[at].Collider!.Outline.Touches(disc)) found.Add(_slots[at].Collider!);
    }
}
