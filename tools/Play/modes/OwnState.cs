using System.Reflection;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>
/// What must be the same again after a run: the flags of the modes, the player's values, his weapons, and the buttons on
/// the screen.
/// </summary>
internal sealed class OwnState
{
    /// <summary>Rage isn't compared, since it rises in a fight and falls at home.</summary>
    private const string Passing = nameof(PlayerObj.curPower);

    /// <summary>Shown only at a place or for a moment.</summary>
    private static readonly string[] PassingKeys = ["btnTalk", "UI_MINI_Achieve"];

    private readonly SortedSet<string> _lines = new(StringComparer.Ordinal);

    /// <param name="withKeysOnScreen">False if a new day may have brought other buttons.</param>
    public OwnState(Session session, bool withKeysOnScreen)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        foreach (var flag in typeof(Registry).GetFields(BindingFlags.Static | BindingFlags.Public))
            if (flag.Name.StartsWith("isIn", StringComparison.Ordinal) && flag.GetValue(null) is true)
                _lines.Add(flag.Name);
        var player = session.Player;
        for (var type = player.GetType(); type != typeof(object); type = type.BaseType!)
            foreach (var power in type.GetFields(Own))
                if (power.GetValue(player) is float value && power.Name != Passing)
                    _lines.Add($"{power.Name} {value:0.###}");
        _lines.Add($"health {player.maxHp}");
        _lines.Add($"weapons {string.Join(' ', player.Weapons.Slots.Select(weapon => weapon?.data_key))}");
        _lines.UnionWith(player.RunBuffs.Picked.Select(buff => $"buff {buff.Record.Key}"));
        if (withKeysOnScreen)
            _lines.UnionWith(KeysAtHand.Of(session).Except(PassingKeys).Select(static key => $"key {key}"));
    }

    public IEnumerable<string> ChangesTo(OwnState later) =>
        [
            .. _lines.Except(later._lines).Select(line => $"- {line}"),
            .. later._lines.Except(_lines).Select(line => $"+ {line}"),
        ];
}
