namespace EmberWilds;

// What one of them has to say, line by line
public sealed partial class PassingWords
{
    private sealed class Talk(
        Line[] lines,
        float beginsAt,
        bool needsQuiet = false,
        Func<bool>? isOutOfSight = null,
        bool isPlot = true,
        bool isAside = false,
        bool isFleeting = false
    )
    {
        /// <summary>After a longer break nobody knows any more what an answer belongs to.</summary>
        private const float BreakSeconds = 4;

        private int _next;
        private float _pausedAt;

        public float BeginsAt => beginsAt;
        public bool HasBegun => _next > 0;
        public bool IsOver => _next == lines.Length;
        public bool NeedsQuiet => needsQuiet;
        public bool IsAside => isAside;
        public bool IsFleeting => isFleeting;
        public Action? WhenHeard { get; init; }
        public Action? WhenBegun { get; init; }

        /// <summary>He is leaving what he has to hear about.</summary>
        public bool IsLate => isPlot && isOutOfSight?.Invoke() == true;

        /// <summary>It is about something that he doesn't see now.</summary>
        public bool IsElsewhere => !HasBegun && !isPlot && isOutOfSight?.Invoke() == true;

        /// <summary>What is about a place can't wait long: its answer may fall into the first seconds of a fight.</summary>
        public float SecondsOfQuiet
        {
            get
            {
                float seconds = isOutOfSight == null ? 0 : -FightWatch.FirstSeconds;
                for (int i = _next; i < lines.Length - 1; i++)
                    seconds += lines[i].Seconds;
                return Math.Max(seconds, 0) + 1;
            }
        }

        public bool Is(Line[] talk) => lines == talk;

        public bool Says(Line[] talk) => lines.AsSpan().SequenceEqual(talk);

        public Line Next(float now)
        {
            if (HasBegun && now > _pausedAt + BreakSeconds)
                _next--;
            return lines[_next++];
        }

        public void Pause(float now, bool isRead)
        {
            _pausedAt = now;
            if (!isRead)
                _next--;
        }
    }
}
