using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Finds in each fixed step which colliders begin and cease to touch, however they were moved, and tells both sides
/// after the step. Colliders lie in a uniform grid; only what has moved is looked at.
/// </summary>
public sealed partial class Contacts(ContactLayers layers)
{
    /// <summary>All that a step needs of a collider, in one line of the processor's cache.</summary>
    private struct Slot
    {
        public Collider? Collider;
        public SceneObject Object;
        public ulong Bit,
            Meets;
        public Vector2 Low,
            High;
        public float Radius;

        /// <summary>The object's count of moves when the collider was last placed, or <see cref="ToBePlaced"/>.</summary>
        public int TimesMoved;

        /// <summary>Steps since the last move; below 0 while the collider rests in its own grid.</summary>
        public sbyte StepsAtRest;
        public Plain Plain;
        public bool Stretched;

        public readonly bool Moved => StepsAtRest == 0;
        public readonly bool IsPlaced => TimesMoved != ToBePlaced;
    }

    /// <summary>Discs and upright boxes, as nearly all are, need no look at their outline.</summary>
    private enum Plain : byte
    {
        No,
        Disc,
        Box,
    }

    private const sbyte Resting = -1;
    private const int ToBePlaced = -1;

    private struct Pair
    {
        public int A,
            B;
        public Collider First,
            Second;

        /// <summary>Both have heard that they touch, and so must hear of the end.</summary>
        public bool Told;
    }

    private Slot[] _slots = new Slot[256];
    private int _used;
    private readonly Stack<int> _free = [];
    private readonly ContactGrid _resting = new();
    private readonly LayerGrids _moving = new();
    private readonly List<Pair> _pairs = [];
    private readonly Dictionary<long, int> _pairAt = [];
    private readonly List<(Collider First, Collider Second)> _enters = [],
        _exits = [],
        _again = [];
    private readonly List<int> _near = [];
    private readonly List<Collider> _launched = [];

    internal List<Body> Bodies { get; } = [];

    /// <summary>The colliders of a layer that were there in the last step, each with the box round it.</summary>
    public IEnumerable<(Collider Collider, Vector2 Low, Vector2 High)> CollidersOn(string layer)
    {
        ulong bit = layers.Of(layer).Bit;
        for (int i = 0; i < _used; i++)
            if (_slots[i] is { Collider: { } collider, IsPlaced: true } slot && slot.Bit == bit)
                yield return (collider, slot.Low, slot.High);
    }

    internal void SetDrawOffsets(float shareOfStep)
    {
        foreach (var body in Bodies)
            body.SetDrawOffset(shareOfStep);
    }

    internal void Add(Collider collider)
    {
        int at = _free.TryPop(out int free) ? free : _used++;
        if (at == _slots.Length)
            Array.Resize(ref _slots, at * 2);
        _slots[at] = new Slot
        {
            Collider = collider,
            Object = collider.Object,
            TimesMoved = ToBePlaced,
        };
        (_slots[at].Bit, _slots[at].Meets) = layers.Of(collider.Layer);
        collider.Slot = at;
        if (collider.Swept)
            _launched.Add(collider);
    }

    /// <summary>The collider got another shape, size or layer.</summary>
    internal void Changed(Collider collider)
    {
        ref var slot = ref _slots[collider.Slot];
        if (!slot.IsPlaced && collider.Swept)
            _launched.Add(collider);
        slot.TimesMoved = ToBePlaced;
        (slot.Bit, slot.Meets) = layers.Of(collider.Layer);
    }

    /// <summary>Takes a collider out. What it touched hears of it after the next step, even if it is back by then.</summary>
    internal void Remove(Collider collider)
    {
        int at = collider.Slot;
        if (at < 0)
            return;
        collider.Slot = -1;
        ref var slot = ref _slots[at];
        if (slot.StepsAtRest == Resting)
            _resting.Remove(at, new Cells(slot.Low, slot.High));
        slot = default;
        for (int i = _pairs.Count - 1; i >= 0; i--)
            if (_pairs[i].A == at || _pairs[i].B == at)
                EndPair(i);
        _free.Push(at);
    }

    /// <summary>Tells a collider of a touch once more after the next step, if it still lasts: for somebody who takes only one blow at a time.</summary>
    public void TellAgain(Collider mine, Collider other) => _again.Add((mine, other));

    /// <summary>Also true at the end of a touch that has begun anew in the same step, because one of both was switched off and on.</summary>
    public bool AreTouching(Collider mine, Collider other) =>
        mine.Slot >= 0 && other.Slot >= 0 && _pairAt.ContainsKey(Key(mine.Slot, other.Slot));

    internal void Step()
    {
        int switchedOff = _exits.Count;
        foreach (var shot in _launched)
            if (shot.Slot >= 0)
                shot.Launch(); // its way begins where it was put, not where its first step ends
        _launched.Clear();
        for (int i = 0; i < Bodies.Count; i++)
            Bodies[i].Step(this);
        Follow();
        for (int i = _pairs.Count - 1; i >= 0; i--)
        {
            ref var pair = ref CollectionsMarshal.AsSpan(_pairs)[i];
            if ((_slots[pair.A].Moved || _slots[pair.B].Moved) && !Touch(_slots[pair.A], _slots[pair.B]))
                EndPair(i);
        }
        // Each looks only for those before it, so that no two find each other twice
        for (int i = 0; i < _used; i++)
            if (_slots[i].Moved && _slots[i].Collider != null)
                Meet(i);
        OrderAlongWays();
        Tell(switchedOff);
    }

    /// <summary>Finds out what has moved, however it was moved. What lies still for a while goes into a grid that isn't made anew in each step.</summary>
    private void Follow()
    {
        const int StepsToRest = 8,
            ObjectAhead = 6,
            ObjectBytes = 128;
        _moving.Clear();
        var slots = _slots.AsSpan(0, _used);
        for (int i = 0; i < slots.Length; i++)
        {
            if (i + ObjectAhead < slots.Length && slots[i + ObjectAhead].Object is { } next)
                ProcessorCache.Prefetch(next, ObjectBytes);
            ref var slot = ref slots[i];
            if (slot.Collider == null)
                continue;
            int at = slot.Collider.Slot;
            // a stretched outline has to shrink again in the step after the last move
            if (slot.TimesMoved != slot.Object.TimesMoved || slot.Stretched)
            {
                if (slot.StepsAtRest == Resting)
                    _resting.Remove(at, new Cells(slot.Low, slot.High));
                Place(ref slot, slot.Collider);
            }
            else if (slot.StepsAtRest != Resting)
            {
                if (++slot.StepsAtRest < StepsToRest)
                    _moving.Add(at, new Cells(slot.Low, slot.High), slot.Low, slot.High, slot.Bit);
                else
                {
                    slot.StepsAtRest = Resting;
                    _resting.Add(at, new Cells(slot.Low, slot.High), slot.Low, slot.High, slot.Bit);
                }
            }
        }
    }

    private static void Place(ref Slot slot, Collider collider)
    {
        collider.Place();
        ref readonly var outline = ref collider.Outline;
        (slot.TimesMoved, slot.StepsAtRest, slot.Stretched) = (slot.Object.TimesMoved, 0, collider.Stretched);
        (slot.Low, slot.High, slot.Radius) = (outline.Low, outline.High, outline.Radius);
        slot.Plain =
            outline.IsDisc ? Plain.Disc
            : outline.IsUpright ? Plain.Box
            : Plain.No;
    }

    private static bool Touch(in Slot one, in Slot two)
    {
        if ((one.Meets & two.Bit) == 0)
            return false;
        if (one.Plain == Plain.Disc && two.Plain == Plain.Disc) // the sum of both corners is twice the middle
            return Vector2.DistanceSquared(one.Low + one.High, two.Low + two.High)
                <= 4 * (one.Radius + two.Radius) * (one.Radius + two.Radius);
        if (one.Plain == Plain.Disc && two.Plain == Plain.Box)
            return DiscOnBox(one, two);
        if (one.Plain == Plain.Box && two.Plain == Plain.Disc)
            return DiscOnBox(two, one);
        return one.Collider!.Outline.Touches(two.Collider!.Outline);
    }

    private static bool DiscOnBox(in Slot disc, in Slot box)
    {
        var middle = (disc.Low + disc.High) / 2;
        return Vector2.DistanceSquared(middle, Vector2.Clamp(middle, box.Low, box.High))
            <= disc.Radius * disc.Radius;
    }

    private void Meet(int a)
    {
        ref var mine = ref _slots[a];
        var cells = new Cells(mine.Low, mine.High);
        if (mine.Meets != 0)
        {
            FindNear(cells, mine.Low, mine.High, mine.Meets);
            foreach (int b in CollectionsMarshal.AsSpan(_near))
                if (_slots[b].Object != mine.Object && Touch(mine, _slots[b]))
                    Begin(a, b);
        }
        _moving.Add(a, cells, mine.Low, mine.High, mine.Bit);
    }

    private void FindNear(in Cells cells, Vector2 low, Vector2 high, ulong bits)
    {
        _near.Clear();
        _resting.Near(cells, low, high, bits, _near);
        _moving.Near(cells, low, high, bits, _near);
    }

    private void Begin(int a, int b)
    {
        if (!_pairAt.TryAdd(Key(a, b), _pairs.Count))
            return;
        Collider first = _slots[a].Collider!,
            second = _slots[b].Collider!;
        _pairs.Add(
            new Pair
            {
                A = Math.Min(a, b),
                B = Math.Max(a, b),
                First = first,
                Second = second,
            }
        );
        _enters.Add((first, second));
    }

    /// <summary>What flies so fast that it reaches several in one step meets the nearest first.</summary>
    private void OrderAlongWays()
    {
        var enters = CollectionsMarshal.AsSpan(_enters);
        for (int i = 0; i < enters.Length; i++)
        {
            if (Flying(enters[i]) is not { } shot)
                continue;
            for (int j = i + 1; j < enters.Length; j++)
                if (Flying(enters[j]) == shot && WayTo(enters[j], shot).CompareTo(WayTo(enters[i], shot)) < 0)
                    (enters[i], enters[j]) = (enters[j], enters[i]);
        }
    }

    private static Collider? Flying((Collider First, Collider Second) pair) =>
        pair.First.Stretched ? pair.First
        : pair.Second.Stretched ? pair.Second
        : null;

    /// <summary>How far it is from the beginning of the shot's way to the other's edge, and to its middle.</summary>
    private static (float Edge, float Middle) WayTo((Collider First, Collider Second) pair, Collider shot)
    {
        ref readonly var other = ref (pair.First == shot ? pair.Second : pair.First).Outline;
        var from = shot.WayBegan;
        return (
            Vector2.DistanceSquared(from, Vector2.Clamp(from, other.Low, other.High)),
            Vector2.DistanceSquared(from, (other.Low + other.High) / 2)
        );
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
        if (pair.Told)
            _exits.Add((pair.First, pair.Second));
    }

    /// <summary>
    /// Beginnings first, then ends: who steps from one safe place into the next is never without one.
    /// Only a pair that parted and met again within the step hears of its end first: one of them was switched off and on.
    /// </summary>
    /// <param name="switchedOff">So many of the ends were there before the step: one of the two was switched off.</param>
    private void Tell(int switchedOff)
    {
        int enters = _enters.Count,
            exits = _exits.Count,
            again = _again.Count;
        for (int i = 0; i < again; i++)
            if (_again[i] is var (mine, other) && AreTouching(mine, other))
                TellOne(mine, other, enter: true);
        for (int i = 0; i < enters; i++)
        {
            var (first, second) = _enters[i];
            if (
                first.Slot < 0
                || second.Slot < 0
                || !_pairAt.TryGetValue(Key(first.Slot, second.Slot), out int at)
            )
                continue;
            for (int j = 0; j < switchedOff; j++)
                if (
                    _exits[j] is { First: not null } old
                    && (
                        (old.First == first && old.Second == second)
                        || (old.First == second && old.Second == first)
                    )
                )
                {
                    _exits[j] = default;
                    Tell(first, second, enter: false);
                }
            if (!_pairAt.TryGetValue(Key(first.Slot, second.Slot), out at))
                continue;
            _pairs[at] = _pairs[at] with { Told = true };
            Tell(first, second, enter: true);
        }
        for (int i = 0; i < exits; i++)
            if (_exits[i] is { First: not null } exit)
                Tell(exit.First, exit.Second, enter: false);
        _enters.RemoveRange(0, enters);
        _exits.RemoveRange(0, exits); // those that a callback has caused wait for the next step
        _again.RemoveRange(0, again);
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
        if (o.IsActor)
            return;
        while (o.Parent is { } above)
        {
            o = above;
            if (!o.IsActor)
                continue;
            Tell(o, mine, other, enter);
            return;
        }
    }

    private static void Tell(SceneObject o, Collider mine, Collider other, bool enter)
    {
        var components = o.Components;
        for (int i = 0; i < components.Count; i++)
        {
            var c = components[i];
            if ((c.Overrides & Callbacks.Trigger) == 0 || !(c.IsSwitchedOn || (!enter && c.Exists)))
                continue;
            try
            {
                if (enter)
                    c.OnTriggerEnter(mine, other);
                else
                    c.OnTriggerExit(mine, other);
            }
            catch (Exception error)
            {
                Log.Error(
                    $"{c.GetType().Name}.{(enter ? "OnTriggerEnter" : "OnTriggerExit")} on \"{o.Path}\"",
                    error
                );
            }
        }
    }
}
