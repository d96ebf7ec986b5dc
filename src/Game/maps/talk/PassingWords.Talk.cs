namespace EmberWilds;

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
        /// <summary>After a break of this many seconds the last line is repeated.</summary>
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

        public bool MayGoUnsaid => !isPlot;

        /// <summary>Whether the player is leaving before he has heard words that the story needs.</summary>
        public bool IsLate => isPlot && isOutOfSight?.Invoke() == true;
        public bool IsElsewhere => !HasBegun && !isPlot && isOutOfSight?.Invoke() == true;

        /// <summary>For how many seconds it must stay quiet before the talk can go on.</summary>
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
