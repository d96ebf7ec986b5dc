namespace EmberWilds;

// How rarities are shown
public static partial class Util
{
    /// <summary>The colour code that begins a text of a rarity; "[-]" ends it.</summary>
    public static string getColorByRarity(int rarity) => rarity switch
    {
        2 => "[44FF45]",
        3 => "[4767FF]",
        4 => "[D644FF]",
        5 => "[FFF809]",
        6 => "[FF7308]",
        7 => "[FF082B]",
        8 => "[FF38BB]",
        _ => "[FFFFFF]",
    };

    /// <summary>The colour by its name.</summary>
    public static string getRNameByRarity2(int rarity) => rarity switch
    {
        2 => "绿色",
        3 => "蓝色",
        4 => "紫色",
        5 => "金色",
        6 => "橙色",
        7 => "红色",
        8 => "超级粉色",
        _ => "白色",
    };
}
