using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Searches for keys that lead duzu, the adventure's hero, unhurt from goal to goal.</summary>
internal sealed class RouteFinder
{
    private const int MostTriesForGoal = 3000,
        MostWaysBack = 10;

    /// <summary>The result instead of a number of goals if duzu was hurt, or left the level too early.</summary>
    private const int Lost = -1;

    // 1 is the cost of one cell of the way
    private const float CostOfHold = 0.3f,
        CostOfWait = 0.05f,
        CostOfStroke = 0.1f,
        CostOfJump = 2,
        WorthOfGoal = 1000;

    private sealed class Place(Place? before, Hold hold, int met, float cost)
    {
        public Place? Before => before;
        public Hold Hold => hold;

        public int Met => met;
        public float Cost => cost;
        public bool IsSafe { get; init; }

        /// <summary>Null until the search goes on from here.</summary>
        public Rewind.Moment? Moment { get; set; }
    }

    private sealed class Part(Place from)
    {
        public Place From => from;
        public PriorityQueue<Place, float> Open { get; } = new([(from, 0)]);
        public HashSet<(int, int)> Seen { get; } = [];
        public int Tries;
    }

    private readonly LevelStage _stage;
    private readonly Rewind _rewind;
    private readonly IReadOnlyList<Goal> _goals;
    private readonly Distances[] _distances;
    private readonly string[] _keys;
    private readonly int _steps;

    /// <summary>The goal that the search couldn't reach; null if no try has failed.</summary>
    public Goal? OutOfReach { get; private set; }

    /// <param name="steps">How many time steps (0.02 s) keys are held before the search may change them.</param>
    public RouteFinder(LevelStage stage, IReadOnlyList<Goal> goals, IEnumerable<string> keys, int steps)
    {
        var walls = Distances.WallsOf(stage.World);
        (_stage, _goals, _keys, _steps) = (stage, goals, [.. keys], steps);
        _distances = [.. goals.Select(goal => new Distances(walls, goal.Cell))];
        _rewind = new(stage.World);
    }

    /// <summary>The keys that lead closest to <see cref="OutOfReach"/>.</summary>
    public IReadOnlyList<Hold> Furthest { get; private set; } = [];

    /// <summary>Null if a goal is out of reach.</summary>
    public IReadOnlyList<Hold>? Find()
    {
        Stack<Part> parts = new([
            new Part(new Place(before: null, hold: default, met: 0, cost: 0) { Moment = _rewind.Keep() }),
        ]);
        int furthest = -1;
        for (int waysBack = 0; parts.Count > 0 && waysBack < MostWaysBack; )
        {
            if (GoOn(parts.Peek()) is not { } reached)
            {
                var stuck = parts.Pop().From;
                waysBack++;
                for (int further = waysBack / 2; further > 0 && parts.Count > 1; further--)
                    parts.Pop(); // the more dead ends, the further back
                if (stuck.Met > furthest)
                    (furthest, OutOfReach, Furthest) = (stuck.Met, _goals[stuck.Met], HoldsOf(stuck));
            }
            else if (reached.Met == _goals.Count)
                return HoldsOf(reached);
            else
                parts.Push(new Part(reached));
        }
        return null;
    }

    private Place? GoOn(Part part)
    {
        while (part.Open.TryDequeue(out var place, out _))
        {
            if (place.Met > part.From.Met && (place.IsSafe || place.Met == _goals.Count))
                return place;
            if (++part.Tries > MostTriesForGoal)
                return null;
            place.Moment ??= MomentOf(place);
            if (_goals[place.Met] is KeysGoal byHand)
                Try(part, place, [.. byHand.Keys], place.Met + 1);
            else
                foreach (string keys in _keys)
                    Try(part, place, [new(keys, _steps)], place.Met);
        }
        return null;
    }

    private Rewind.Moment MomentOf(Place place)
    {
        _rewind.Return(place.Before!.Moment!);
        Play(place.Hold, place.Met);
        return _rewind.Keep();
    }

    private void Try(Part part, Place from, Hold[] holds, int met)
    {
        _rewind.Return(from.Moment!);
        var place = from;
        foreach (var hold in holds)
        {
            met = Play(hold, met);
            if (met == Lost)
                return;
            var next = new Place(place, hold, met, place.Cost + CostOf(hold, after: place.Hold))
            {
                IsSafe = _stage.IsSafe,
            };
            if (holds.Length > 1)
                next.Moment = _rewind.Keep();
            place = next;
        }
        if (met < _goals.Count && !part.Seen.Add((_stage.SituationKey(), met)))
            return;
        float away =
            met < _goals.Count ? _goals[met].Away(_stage.Belly) ?? _distances[met].From(_stage.Belly) : 0;
        part.Open.Enqueue(place, away + place.Cost - part.From.Cost - WorthOfGoal * met);
    }

    /// <summary>Waiting costs least.</summary>
    private float CostOf(Hold hold, Hold after) =>
        hold.IsWait && after.IsWait ? CostOfWait
        : _stage.IsSwimming ? CostOfStroke
        : hold.Jumps && !after.Jumps ? CostOfHold + CostOfJump
        : CostOfHold;

    /// <summary>The number of goals that are reached after the hold, or <see cref="Lost"/>.</summary>
    private int Play(Hold hold, int met)
    {
        hold.PressKeys(_stage.World.Input);
        for (int step = 0; step < hold.Steps; step++)
        {
            _stage.Frame();
            if (!_stage.IsUnhurt)
                return Lost;
            while (_goals[met].IsMet(_stage.Duzu))
                if (++met == _goals.Count)
                    return met;
            if (!_stage.Duzu.Object.ActiveInHierarchy)
                return Lost;
        }
        return met;
    }

    private static List<Hold> HoldsOf(Place? place)
    {
        List<Hold> holds = [];
        for (; place?.Before != null; place = place.Before)
            if (holds.Count > 0 && holds[^1].Keys == place.Hold.Keys)
                holds[^1] = place.Hold with { Steps = place.Hold.Steps + holds[^1].Steps };
            else
                holds.Add(place.Hold);
        holds.Reverse();
        return holds;
    }
}
