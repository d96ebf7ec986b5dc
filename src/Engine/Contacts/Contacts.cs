/*
 * Keeps one slot for each collider and a list of the pairs that touch, and brings both up to date
 * in Step. A step launches new shots, steps the bodies, checks the slots against their objects,
 * drops pairs that have come apart, searches the grids for new pairs and at last calls Tell. The
 * slot number links it all: collider, grids, pairs and the lookup by key use the same index. A
 * collider that stays still moves into the resting grid, which lasts from step to step, while the
 * moving grid is filled anew each time.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Finds at each time step (0.02 s) which colliders begin and stop touching, however they were moved, and tells both
/// after the time step.
/// </summary>
public sealed partial class Contacts(ContactLayers layers)
{
    private struct Pair
    {
        /// <summary>
        /// A is the smaller slot number: Begin(7, 3) stores A = 3 and B = 7. First and Second keep
        /// the order given to Begin, so First may belong to B.
        /// </summary>
        public int A,
            B;
        /// <summary>
        /// Held here because Remove has already emptied the slot when EndPair needs both colliders
        /// for the exit.
        /// </summary>
        public Collider First,
            Second;

        /// <summary>
        /// EndPair queues an exit only when this is set; a pair that ends earlier goes without one.
        /// </summary>
        public bool Told;
    }

    private Slot[] _slots = new Slot[256];

    /// <summary>
    /// Remove doesn't lower this mark but leaves a hole with a null Collider below it, which loops
    /// over the slots must skip.
    /// </summary>
    private int _used;
    private readonly Stack<int> _free = [];
    private readonly LayerGrids _resting = new(),
        _moving = new();

    private readonly List<Pair> _pairs = [];
    private readonly Dictionary<long, int> _pairAt = [];

    private readonly List<(Collider First, Collider Second)> _enters = [],
        _exits = [],
        _again = [];

    private readonly List<int> _near = [];
    private readonly List<Collider> _launched = [];

    internal List<Body> Bodies { get; } = [];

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
        // A hole left by Remove is used first. Without one, the 257th collider gets number 256,
        // and the array doubles to 512 before the slot is written.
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

    internal void Changed(Collider collider)
    {
        ref var slot = ref _slots[collider.Slot];
        if (!slot.IsPlaced && collider.Swept)
            _launched.Add(collider);
        slot.TimesMoved = ToBePlaced;
        // The grid still holds the collider under its old bounds and old Bit, so it is taken out
        // before Bit changes. It goes back in with the same bounds, by which Follow can find it
        // later.
        var cells = new Cells(slot.Low, slot.High);
        if (slot.StepsAtRest == Resting)
            _resting.Remove(collider.Slot, cells, slot.Bit);
        (slot.Bit, slot.Meets) = layers.Of(collider.Layer);
        if (slot.StepsAtRest == Resting)
            _resting.Add(collider.Slot, cells, slot.Low, slot.High, slot.Bit);
    }

    /// <summary>
    /// After the next time step, everything that the collider touched is told that the touch has ended.
    /// </summary>
    internal void Remove(Collider collider)
    {
        int at = collider.Slot;
        if (at < 0)
            return;
        collider.Slot = -1;
        ref var slot = ref _slots[at];
        if (slot.StepsAtRest == Resting)
            _resting.Remove(at, new Cells(slot.Low, slot.High), slot.Bit);
        slot = default;
        // Runs backwards because EndPair fills the gap with the last pair, which has then been
        // checked already.
        for (int i = _pairs.Count - 1; i >= 0; i--)
            if (_pairs[i].A == at || _pairs[i].B == at)
                EndPair(i);
        // The number may be given out again only after its pairs are gone, or the next collider to
        // get it would inherit them.
        _free.Push(at);
    }

    /// <summary>Tells a collider of a touch once more after the next time step, if the touch still lasts.</summary>
    public void TellAgain(Collider mine, Collider other) => _again.Add((mine, other));

    /// <summary>
    /// Compares only the second collider of each request, so it doesn't matter who asked to be
    /// told.
    /// </summary>
    public bool IsToldAgain(Collider other)
    {
        foreach (var again in _again)
            if (again.Second == other)
                return true;
        return false;
    }

    /// <summary>Whether the two touch each other.</summary>
    public bool AreTouching(Collider mine, Collider other) =>
        mine.Slot >= 0 && other.Slot >= 0 && _pairAt.ContainsKey(Key(mine.Slot, other.Slot));

    internal void Step()
    {
        // Marks where the exits queued before this step end. With 2 from Remove and 3 more from
        // EndPairs, the list holds 5 and Tell gets 2.
        int switchedOff = _exits.Count;
        LaunchShots();
        // Goes by index, since a foreach would throw if a body's step changed the list.
        for (int i = 0; i < Bodies.Count; i++)
            Bodies[i].Step(this);
        Follow();
        EndPairs();
        BeginPairs();
        FlightOrder.Sort(CollectionsMarshal.AsSpan(_enters));
        Tell(switchedOff);
    }

    /// <summary>Lets each new shot begin its way where it was put, and not where its first time step ends.</summary>
    private void LaunchShots()
    {
        foreach (var shot in _launched)
            if (shot.Slot >= 0)
                shot.Launch();
        _launched.Clear();
    }

    /// <summary>Finds out where all colliders are now.</summary>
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
            // a stretched outline has to shrink again in the time step after the last move
            if (slot.TimesMoved != slot.Object.TimesMoved || slot.Stretched)
            {
                // Has to come before Place, as the grid finds the collider by the cells of the
                // bounds with which it was added.
                if (slot.StepsAtRest == Resting)
                    _resting.Remove(at, new Cells(slot.Low, slot.High), slot.Bit);
                Place(ref slot, slot.Collider);
            }
            else if (slot.StepsAtRest != Resting)
            {
                // Counted from 0, the first seven still steps put the collider into the moving
                // grid, which was just cleared; the eighth puts it into the resting grid, where it
                // needs no more work.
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

    private void EndPairs()
    {
        for (int i = _pairs.Count - 1; i >= 0; i--)
        {
            ref var pair = ref CollectionsMarshal.AsSpan(_pairs)[i];
            // Two colliders that both stayed in place can't have come apart, so such a pair isn't
            // tested again.
            if ((_slots[pair.A].Moved || _slots[pair.B].Moved) && !Touch(_slots[pair.A], _slots[pair.B]))
                EndPair(i);
        }
    }

    private void BeginPairs()
    {
        // A moved collider is added to the grid only after its own search. So of two that have moved, only the later one
        // finds the pair
        for (int i = 0; i < _used; i++)
            if (_slots[i].Moved && _slots[i].Collider != null)
                Meet(i);
    }

    private void Meet(int a)
    {
        ref var mine = ref _slots[a];
        var cells = new Cells(mine.Low, mine.High);
        // A collider that meets no layer needs no search, but is still added below, so that those
        // searching after it can find it.
        if (mine.Meets != 0)
        {
            FindNear(cells, mine.Low, mine.High, mine.Meets);
            foreach (int b in CollectionsMarshal.AsSpan(_near))
                if (_slots[b].Object != mine.Object && Touch(mine, _slots[b]))
                    Begin(a, b);
        }
        _moving.Add(a, cells, mine.Low, mine.High, mine.Bit);
    }

    private void FindNear(Vector2 low, Vector2 high, ulong bits) =>
        FindNear(new Cells(low, high), low, high, bits);

    /// <summary>
    /// The result lies in the shared list _near and lasts only until the next search.
    /// </summary>
    private void FindNear(in Cells cells, Vector2 low, Vector2 high, ulong bits)
    {
        _near.Clear();
        _resting.Near(cells, low, high, bits, _near);
        _moving.Near(cells, low, high, bits, _near);
    }

    private void Begin(int a, int b)
    {
        // The count is the index that the new pair is about to get. A lasting touch is found again
        // whenever one of the two moves, and ends here without a second enter.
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

    /// <summary>
    /// The same for both orders: slots 3 and 7 give 3 * 2^32 + 7 either way.
    /// </summary>
    private static long Key(int a, int b) => (long)Math.Min(a, b) << 32 | (uint)Math.Max(a, b);

    private void EndPair(int at)
    {
        var pair = _pairs[at];
        _pairAt.Remove(Key(pair.A, pair.B));
        int last = _pairs.Count - 1;
        // The last pair fills the gap, so nothing else shifts. Of 5 pairs, ending number 1 moves
        // number 4 there, and its lookup entry has to follow.
        if (at != last)
        {
            _pairs[at] = _pairs[last];
            _pairAt[Key(_pairs[at].A, _pairs[at].B)] = at;
        }
        _pairs.RemoveAt(last);
        if (pair.Told)
            _exits.Add((pair.First, pair.Second));
    }
}
