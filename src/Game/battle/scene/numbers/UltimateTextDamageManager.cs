namespace EmberWilds;

/// <summary>Makes the floating numbers of a fight, and carries them.</summary>
public class UltimateTextDamageManager : Component
{
    /// <summary>Numbers swerve to the left and to the right in turn, so that those of a volley don't cover each other.</summary>
    private int _side = 1;

    /// <summary>Over a monster or a thing that breaks.</summary>
    public void Show(string text, Vector2 atkPos, DamageObj damageObj, Vector2 bloodPos, bool isMonster) =>
        Take()?.Show(text, atkPos, damageObj, bloodPos, isMonster);

    /// <param name="isFollowFight">The <see cref="FighterId"/> of whoever is hit or healed.</param>
    public void ShowPlayerDamage(string text, DamageObj damageObj, int isFollowFight) =>
        Take()?.ShowPlayerDamage(text, damageObj, isFollowFight);

    private UITextDamage? Take()
    {
        var number = UltimatePool.spawn(Registry.uiTextDamage, Object)?.Get<UITextDamage>();
        _side = -_side;
        number?.Side = _side;
        return number;
    }
}
