namespace Engine;

/// <summary>
/// Keeps agents apart. Agents that can walk give way to each other, even while they have nowhere to go. They go round
/// agents that are <see cref="PathAgent.Suspended"/>.
/// </summary>
internal sealed class Crowd
{
    /// <summary>Two agents with radii of at most half a cell can touch only within neighbouring cells.</summary>
    private const float Cell = 0.6f;

    /// <summary>A power of two.</summary>
    private const int Slots = 1024;

    /// <summary>How fast walkers that overlap move apart: this many units a second for each unit of overlap.</summary>
    private const float GivingWay = 9;

    /// <summary>In units a second. Without this limit an agent would jump out of a standing agent that it overlaps.</summary>
    private const float WayOutSpeed = 2;

    /// <summary>An agent that is this many times as wide as another one is a giant to it.</summary>
    private const float SizeOfGiant = 1.5f;
    private readonly int[] _firstInSlot = new int[Slots];
    private readonly List<int> _wide = [];
    private Member[] _members = [];

    private readonly record struct Member(
        PathAgent Agent,
        Vector2 At,
        float Radius,
        int CellX,
        int CellY,
        int Next
    );

    public void Sort(List<PathAgent> agents)
    {
        Array.Fill(_firstInSlot, -1);
        _wide.Clear();
        Array.Clear(_members); // the agents of an earlier map would stay in memory
        if (_members.Length < agents.Count)
            _members = new Member[agents.Count * 2];
        for (int i = 0; i < agents.Count; i++)
        {
            var agent = agents[i];
            if (agent.AvoidRadius <= 0)
                continue;
            var at = agent.FootPosition;
            int x = CellOf(at.X),
                y = CellOf(at.Y),
                slot = SlotOf(x, y);
            _members[i] = new(agent, at, agent.AvoidRadius, x, y, _firstInSlot[slot]);
            if (agent.AvoidRadius > Cell / 2)
                _wide.Add(i);
            else
                _firstInSlot[slot] = i;
        }
    }

    public Vector2 Steer(PathAgent agent, Vector2 from, Vector2 step, float seconds)
    {
        var press = PressOn(agent, from, from + step);
        var nudge = press.OfWalkers * Math.Min(1, GivingWay * seconds);
        return press.OfStanders == Vector2.Zero
            ? step + nudge
            : GoRound(press.OfStanders, step, nudge, seconds);
    }

    private Press PressOn(PathAgent agent, Vector2 from, Vector2 at)
    {
        var press = new Press(agent, at);
        float reach = agent.AvoidRadius + Cell / 2;
        for (int y = CellOf(from.Y - reach); y <= CellOf(from.Y + reach); y++)
        for (int x = CellOf(from.X - reach); x <= CellOf(from.X + reach); x++)
        for (int i = _firstInSlot[SlotOf(x, y)]; i >= 0; i = _members[i].Next)
        {
            if (_members[i].CellX == x && _members[i].CellY == y)
                press.Add(_members[i]);
        }
        foreach (int i in _wide)
            press.Add(_members[i]);
        return press;
    }

    /// <summary>Leads an agent at its full pace round agents that stand.</summary>
    private static Vector2 GoRound(Vector2 pressOfStanders, Vector2 step, Vector2 nudge, float seconds)
    {
        var outward = Vector2.Normalize(pressOfStanders);
        var along = new Vector2(-outward.Y, outward.X);
        float pace = step.Length(),
            side = Vector2.Dot(step + nudge, along);
        float wayOut = Math.Min(pressOfStanders.Length(), pace + WayOutSpeed * seconds);
        bool isBlocked = Vector2.Dot(step, outward) < 0;
        if (!isBlocked)
            return step + along * Vector2.Dot(nudge, along) + outward * wayOut;
        float sidestep = MathF.CopySign(Math.Max(MathF.Abs(side), pace / 2), side);
        return outward * (Vector2.Dot(step, outward) + wayOut) + along * sidestep;
    }

    private static int CellOf(float place) => (int)MathF.Floor(place / Cell);

    private static int SlotOf(int x, int y) => (x + y * 37) & (Slots - 1);

    /// <summary>How far an agent's neighbours would push it away from a place.</summary>
    private struct Press(PathAgent agent, Vector2 at)
    {
        public Vector2 OfWalkers,
            OfStanders;

        public void Add(in Member other)
        {
            var away = at - other.At;
            float room = agent.AvoidRadius + other.Radius,
                squared = away.LengthSquared();
            if (
                squared >= room * room
                || other.Agent == agent
                || (agent.HasPath && other.Agent == agent.WalksThrough)
            )
                return;
            float distance = MathF.Sqrt(squared);
            var push = distance > 1e-4f ? away / distance * (room - distance) : OwnWay() * room;
            // A giant isn't held up by the small agents at its feet.
            if (other.Agent.Suspended && other.Radius * SizeOfGiant >= agent.AvoidRadius)
                OfStanders += push;
            else
                OfWalkers += push * (other.Radius / room * 2);
        }

        /// <summary>A direction that differs between agents.</summary>
        private readonly Vector2 OwnWay()
        {
            const float goldenAngle = 2.4f;
            var (sin, cos) = MathF.SinCos(agent.Number * goldenAngle);
            return new(cos, sin);
        }
    }
}
