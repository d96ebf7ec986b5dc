namespace EmberWilds;

/// <summary>Floating damage numbers.</summary>
public partial class UltimateTextDamageManager : Component
{
    public void Show(string text, Vector2 atkPos, DamageObj damageObj, Vector2 bloodPos, bool isMonster) =>
        NotBuilt.Yet();

    /// <summary><paramref name="isFollowFight"/>: 1 player, 2 and 22 followers, 3 another player.</summary>
    public void ShowPlayerDamage(string text, DamageObj damageObj, int isFollowFight) => NotBuilt.Yet();
}
