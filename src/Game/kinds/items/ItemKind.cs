namespace EmberWilds;

/// <summary>What an item is: the <c>type</c> of its record.</summary>
public static class ItemKind
{
    public const int Healing = 1;
    public const int Food = 2;
    public const int Water = 3;
    public const int Weapon = 4;
    public const int Material = 5;
    public const int Bullets = 6;
    public const int Equipment = 7;
    public const int Box = 8;

    /// <summary>Money, speed-ups, tickets, and materials for growth that have no kind of their own.</summary>
    public const int Spendable = 9;
    public const int Pet = 10;

    /// <summary>Not an item: points, experience, a survivor, stamina.</summary>
    public const int NotAnItem = 11;

    /// <summary>An accessory for gear (配件). Fields and keys of this kind say "stone".</summary>
    public const int Stone = 12;

    public const int TalentResetTicket = 13;

    public const int MusicRecord = 14;
    public const int Keepsake = 15;
    public const int Follower = 16;
    public const int ExperienceCard = 17;

    /// <summary>Brings experience of the season pass when it is used in the season that its name tells.</summary>
    public const int SeasonToken = 18;

    /// <summary>A device (装置) that the player wears, with a skill: see <see cref="BodyToolKind"/>.</summary>
    public const int BodyTool = 19;
    public const int StaminaMeal = 20;

    /// <summary>A booster (加强器) with a level in its name; only scripts hand them out.</summary>
    public const int LevelledBooster = 21;

    /// <summary>A set of parts (套件) that the player wears, with a skill: see <see cref="KitKind"/>.</summary>
    public const int Kit = 22;

    public const int SeasonTicket = 23;

    /// <summary>A gem for the sockets of gear (晶石). Fields and keys of this kind say "rock".</summary>
    public const int Gem = 24;

    public const int Skin = 25;
    public const int Core = 26;
    public const int MechPart = 27;
    public const int MechMaterial = 28;
    public const int Wing = 29;
    public const int WingMaterial = 30;
    public const int BodyToolMaterial = 31;
    public const int KitMaterial = 32;
}
