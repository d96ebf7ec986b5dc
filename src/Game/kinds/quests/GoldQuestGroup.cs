namespace EmberWilds;

/// <summary>The tabs of the gold board. The <c>group</c> of a quest says on which tab it stands.</summary>
public static class GoldQuestGroup
{
    public const int Skins = 1;
    public const int Pets = 2;
    public const int Craftsmen = 3;
    public const int Gems = 4;
    public const int Chapters = 5;

    public const int Kits = 6;
    public const int Cores = 7;
    public const int Mechs = 8;
    public const int Wings = 9;
}
