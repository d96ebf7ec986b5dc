/*
 * Picks a colour by hit kind from one of two tables: OfTarget for the numbers of
 * UITextDamage.Show, OfFriend for those over the hero and his companions. The same kind can differ
 * between them: Critical is yellow in OfTarget but falls through to Wound in OfFriend.
 */
namespace EmberWilds;

/// <summary>The colour of a floating number, by the kind of hit.</summary>
public static class NumberColours
{
    private static readonly Colour Green = new(0, 1, 0);

    /// <summary>A pale violet, since a full colour can't be seen well on the dark ground.</summary>
    private static readonly Colour Violet = Colour.FromBytes(214, 150, 255);

    /// <summary>
    /// UITextDamage compares with this colour to know the hero's own wounds, which it draws larger
    /// and over everything. A kind that OfFriend doesn't list gets it too.
    /// </summary>
    public static readonly Colour Wound = Colour.FromBytes(255, 92, 80);

    public static Colour OfTarget(int hitKind) =>
        hitKind switch
        {
            HitKind.Critical or HitKind.BlockedByMonster => Colour.FromBytes(255, 235, 4),
            HitKind.Skill => Colour.FromBytes(45, 220, 255),
            HitKind.Heal or HitKind.MonsterHeal => Green,
            HitKind.Finishing => Colour.FromBytes(55, 170, 255),
            HitKind.ByAffix => Util.getColor32ByRarity(Rarity.Orange),
            HitKind.Experience => Violet,
            _ => Colour.White,
        };

    public static Colour OfFriend(int hitKind) =>
        hitKind switch
        {
            HitKind.Heal => Green,
            HitKind.Miss or HitKind.Absorbed => Colour.White,
            HitKind.BlockedByPlayersSide or HitKind.Resisted or HitKind.Invincible => Colour.FromBytes(
                0,
                189,
                227
            ),
            HitKind.Food => Colour.FromBytes(255, 155, 79),
            HitKind.Water => Colour.FromBytes(27, 237, 246),
            _ => Wound,
        };
}
