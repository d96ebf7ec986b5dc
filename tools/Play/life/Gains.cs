using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>What a day's experience and power have come from.</summary>
internal sealed class Gains
{
    private readonly Dictionary<string, long> _experience = [],
        _power = [];
    private PlayerObj? _player;
    private long _experienceBefore,
        _powerBefore;

    public Gains(Session session) => session.BeforeFrame += Note;

    /// <summary>What the player is at, as the report shall name it.</summary>
    public string Doing { get; set; } = "the first chapters";

    public IEnumerable<string> Report()
    {
        yield return $"  experience: {Line(_experience)}";
        yield return $"  power: {Line(_power)}";
        _experience.Clear();
        _power.Clear();
    }

    private void Note()
    {
        if (MyGameGolbal.playerObj is not { } player)
            return;
        // After a restart he has been read from his save
        if (player == _player)
        {
            Add(_experience, player.curExp - _experienceBefore);
            Add(_power, player.basePower - _powerBefore);
        }
        (_player, _experienceBefore, _powerBefore) = (player, player.curExp, player.basePower);
    }

    private void Add(Dictionary<string, long> gains, long gain)
    {
        if (gain != 0)
            gains[Doing] = gains.GetValueOrDefault(Doing) + gain;
    }

    private static string Line(Dictionary<string, long> gains) =>
        string.Join(", ", gains.OrderByDescending(gain => gain.Value).Select(gain => $"{gain.Key} {gain.Value}"));
}
