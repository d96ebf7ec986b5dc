namespace EmberWilds;

// The fights of a guild: against its boss, in its chapters and in its mine
public static partial class MyGameGolbal
{
    /// <summary>True while the player is in the fight against a guild boss.</summary>
    public static bool isInGuildBoss;

    /// <inheritdoc cref="isInGuildBoss"/>
    public static ref bool IsInGuildBossFight => ref isInGuildBoss;

    /// <summary>True while the player is in a chapter of the guild.</summary>
    public static bool isInGuildChapter;

    /// <inheritdoc cref="isInGuildChapter"/>
    public static ref bool IsInGuildChapter => ref isInGuildChapter;

    /// <summary>True while the player is in the guild's mine, where he digs out ore veins.</summary>
    public static bool isInGuildMineFight;

    /// <inheritdoc cref="isInGuildMineFight"/>
    public static ref bool IsInGuildMine => ref isInGuildMineFight;

    /// <summary>Seconds until the player has dug out his ore vein in the guild's mine; 0 or less while he doesn't dig.</summary>
    public static float isGuildWaKuangIng;

    /// <inheritdoc cref="isGuildWaKuangIng"/>
    public static ref float MiningSecondsLeft => ref isGuildWaKuangIng;

    /// <summary>
    /// Ore that the player has won for the guild and hasn't reported to the server yet. It comes from veins,
    /// monsters and sweeps.
    /// </summary>
    public static int cur_my_get_kuang_count;

    /// <inheritdoc cref="cur_my_get_kuang_count"/>
    public static ref int GuildOreToBring => ref cur_my_get_kuang_count;

    /// <summary>Ore veins that the player has dug out on this visit to the guild's mine.</summary>
    public static int cur_wa_kuang_count;

    /// <inheritdoc cref="cur_wa_kuang_count"/>
    public static ref int GuildVeinsMined => ref cur_wa_kuang_count;
}
