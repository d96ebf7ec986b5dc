/*
 * Takes floating numbers from a pool, starts them and stacks those that would overlap. _latest
 * holds the newest number of each column. When a new one shares that column, the older is told to
 * stand on it and leaves the list, so a column is a chain in which each number follows the next
 * newer.
 */
namespace EmberWilds;

/// <summary>Makes the floating numbers of a fight, which are its children.</summary>
public class UltimateTextDamageManager : Component
{
    private readonly List<UITextDamage> _latest = [];

    public void Show(
        string text,
        Vector2 attacker,
        DamageObj damageObj,
        Vector2 body,
        bool isMonster,
        bool isByAlly = false
    ) => Stack(Take()?.Show(text, attacker, damageObj, body, isMonster, isByAlly));

    /// <param name="fighter">The <see cref="FighterId"/> of the fighter who is hit or healed.</param>
    public void ShowPlayerDamage(string text, DamageObj damageObj, int fighter) =>
        Stack(Take()?.ShowPlayerDamage(text, damageObj, fighter));

    public bool Hide(Vector2 low, Vector2 high)
    {
        foreach (var number in Object.Children)
            if (number.Active && number.Find<UITextDamage>()?.Hides(low, high) == true)
                return true;
        return false;
    }

    private UITextDamage? Take() => UltimatePool.spawn(Registry.FloatingNumber, Object)?.Get<UITextDamage>();

    private void Stack(UITextDamage? number)
    {
        if (number == null)
            return;
        // Runs backwards, since entries are removed on the way. Inactive numbers go too, and so
        // does this one if the pool gave it out again while still listed.
        for (int i = _latest.Count - 1; i >= 0; i--)
        {
            var older = _latest[i];
            if (older != number && older.Object.Active && !older.SharesColumnWith(number))
                continue;
            if (older != number && older.Object.Active)
                older.StandOn(number);
            _latest.RemoveAt(i);
        }
        _latest.Add(number);
    }
}
