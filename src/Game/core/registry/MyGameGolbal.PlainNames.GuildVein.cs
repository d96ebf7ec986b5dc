namespace EmberWilds;

// Plain names for the guild's ore vein
public static partial class MyGameGolbal
{
    /// <summary>The place in the guild's ore vein where the player digs.</summary>
    public static ref V_Guild_Kuang? GuildVein => ref Cur_V_Guild_Kuang;

    /// <summary>Three buffs to choose from for the guild's own ore vein, by their places among the fifteen guild buffs, from 0.</summary>
    public static ref List<int>? VeinBuffs => ref guild_mine_buff_add_list;

    /// <summary>Three buffs to choose from that weaken other guilds at their ore veins, by their places among the fifteen guild buffs, from 0.</summary>
    public static ref List<int>? VeinHindrances => ref guild_mine_buff_sub_list;

    /// <summary>Seconds until the ore that the player digs in the guild's vein comes loose; 0 or less while he doesn't dig.</summary>
    public static ref float MiningSecondsLeft => ref isGuildWaKuangIng;

    /// <summary>Ore that the player has won for the guild, from veins, monsters and sweeps, and that the server hasn't been told of yet.</summary>
    public static ref int GuildOreToBring => ref cur_my_get_kuang_count;

    /// <summary>Places at which the player has dug out the guild's ore on this run.</summary>
    public static ref int GuildVeinsMined => ref cur_wa_kuang_count;
}
