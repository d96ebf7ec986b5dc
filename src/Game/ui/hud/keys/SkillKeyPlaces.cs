/*
 * Remembers each button's placement when constructed, so the buttons must still lie round the
 * attack button then; Put moves them to the chosen parent and arranges it last.
 */
namespace EmberWilds;

/// <summary>Moves the skill buttons: round the attack button, or into the row beside the weapons.</summary>
public sealed class SkillKeyPlaces(Widget roundAttackKey, Flow row)
{
    private readonly (Widget Key, Placement Place)[] _keys =
    [
        .. roundAttackKey
            .Object.Children.Select(child => child.Get<Widget>())
            .Select(key => (key, key.Place!)),
    ];

    public IEnumerable<Widget> Keys => _keys.Select(key => key.Key);

    public void Put(bool isRoundAttackKey)
    {
        var home = isRoundAttackKey ? roundAttackKey : row;
        foreach (var (key, place) in _keys)
        {
            key.Object.SetParent(home.Object, keepWorldPlace: false);
            // The remembered place is never overwritten, so moving back restores it.
            key.Place = isRoundAttackKey ? place : place with { At = null };
        }
        home.Arrange();
    }
}
