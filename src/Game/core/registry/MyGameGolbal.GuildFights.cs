namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static bool isInGuildBoss;

    public static ref bool IsInGuildBossFight => ref isInGuildBoss;

    public static bool isInGuildChapter;

    public static ref bool IsInGuildChapter => ref isInGuildChapter;

    public static bool isInGuildMineFight;

    public static ref bool IsInGuildMine => ref isInGuildMineFight;

    /// <summary>Seconds until the player has dug out his ore vein in the guild's mine; 0 or less while he doesn't dig.</summary>
    public static float isGuildWaKuangIng;

    /// <inheritdoc cref="isGuildWaKuangIng"/>
    public static ref float MiningSecondsLeft => ref isGuildWaKuangIng;

    /// <summary>Ore that the player has won for the guild and hasn't reported to the server yet.</summary>
    public static int cur_my_get_kuang_count;

    /// <inheritdoc cref="cur_my_get_kuang_count"/>
    public static ref int GuildOreToBring => ref cur_my_get_kuang_count;

    public static int cur_wa_kuang_count;

    public static ref int GuildVeinsMined => ref cur_wa_kuang_count;
}
