using System.Globalization;

namespace EmberWilds;

/// <summary>Shows floating numbers and small health bars over everybody who is hit or healed.</summary>
public static partial class NumberUtil
{
    private const string Characters = "0123456789+-ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    private const long HighestHeal = 2_100_000_000;

    public static Dictionary<char, int> number_dict = Characters
        .Select((letter, place) => (letter, place))
        .ToDictionary(p => p.letter, p => p.place);

    /// <summary>Shows the damage of a hit as a number.</summary>
    /// <param name="origin">Where the blow came from: the number moves away from there.</param>
    /// <param name="isByAlly">True for a hit by an ally of the player, whose numbers look different from the player's
    /// own.</param>
    public static void showDamage(
        Vector2 origin,
        DamageObj damage,
        Vector2 middle,
        bool isMonster = true,
        bool isByAlly = false
    )
    {
        if (!Registry.ShowsDamage && damage.damageType is not (HitKind.BlockedByMonster or HitKind.Resisted))
            return;
        if (damage.damageType == HitKind.MonsterHeal)
            damage.damage = Math.Min(damage.damage, HighestHeal);
        if (World.Current.Camera.IsNear(middle))
            Registry.FloatingNumbers?.Show(TextFor(damage), origin, damage, middle, isMonster, isByAlly);
    }

    /// <param name="fighter">The fighter over whom the number floats: a <see cref="FighterId"/>.</param>
    public static void showPlayerDamage(DamageObj damage, int fighter)
    {
        if (!Registry.ShowsDamage)
            return;
        Registry.FloatingNumbers?.ShowPlayerDamage(TextForPlayer(damage), damage, fighter);
    }

    public static string TextFor(DamageObj damage) =>
        damage.damageType switch
        {
            HitKind.MonsterHeal => damage.damage == 0 ? "恢复" : $"+{damage.damage}",
            HitKind.Heal => "回满",
            HitKind.Miss => "闪避",
            HitKind.BlockedByMonster => "格挡",
            HitKind.Finishing => "终结",
            HitKind.Resisted => "抵抗",
            HitKind.Experience => $"+{damage.damage}经验",
            _ => damage.damage.ToString(CultureInfo.InvariantCulture),
        };

    public static string TextForPlayer(DamageObj damage) =>
        damage.damageType switch
        {
            HitKind.Heal or HitKind.Food or HitKind.Water => $"+{damage.damage}",
            HitKind.Miss => "闪避",
            HitKind.BlockedByPlayersSide => "格挡",
            HitKind.Resisted => "抵抗",
            _ => damage.damage.ToString(CultureInfo.InvariantCulture),
        };

    /// <summary>Shows how full a health bar is. A full or empty bar is hidden.</summary>
    public static void changeHpBar(
        float rate,
        float baseWidth,
        Sprite bar,
        Sprite spFlip,
        bool isMirrored,
        Sprite? background
    )
    {
        bool shown = rate is > 0 and < 1;
        if (background != null)
            background.Object.Active = shown;
        bar.Object.Active = shown && !isMirrored;
        spFlip.Object.Active = shown && isMirrored;
        if (shown)
            bar.Width = spFlip.Width = rate * baseWidth;
    }

    public static void destroyChangeHpBar(float rate, float baseWidth, Sprite bar)
    {
        bar.Object.Active = rate is > 0 and < 1;
        if (bar.Object.Active)
            bar.Width = rate * baseWidth;
    }
}
