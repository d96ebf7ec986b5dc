namespace EmberWilds.Server.Store;

internal static partial class Tables
{
    private static FormattableString[] Guilds =>
        [
                // "members" and "is_full" repeat what other rows tell. "reviews" is 1 when the leader decides on
                // applications
                $"""
                CREATE TABLE guilds(id BIGINT PRIMARY KEY, zone TEXT NOT NULL, name TEXT NOT NULL, leader BIGINT NOT NULL,
                    announcement TEXT NOT NULL DEFAULT '', reviews BIGINT NOT NULL DEFAULT 0, exp BIGINT NOT NULL DEFAULT 0,
                    chapter_fights BIGINT NOT NULL DEFAULT 0, bosses_beaten BIGINT NOT NULL DEFAULT 0, members BIGINT NOT NULL DEFAULT 0,
                    is_full BIGINT NOT NULL DEFAULT 0, joining_day BIGINT NOT NULL DEFAULT 0, joinings BIGINT NOT NULL DEFAULT 0, UNIQUE(zone, name))
                """,
            $"CREATE INDEX guilds_everywhere ON guilds(exp DESC, id)",
            $"CREATE INDEX guilds_in_zone ON guilds(zone, exp DESC, id)",
            $"CREATE INDEX guilds_by_room ON guilds(zone, is_full, exp DESC, id)",
                // "bosses_told" is the number of the guild's victories that the member has been told of
                $"""
                CREATE TABLE guild_members(player BIGINT PRIMARY KEY, guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE,
                    joined BIGINT NOT NULL, contribution BIGINT NOT NULL, bosses_told BIGINT NOT NULL)
                """,
            $"CREATE INDEX guild_members_by_guild ON guild_members(guild)",
            $"""
                CREATE TABLE guild_applications(player BIGINT NOT NULL, guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE,
                    made BIGINT NOT NULL, PRIMARY KEY(player, guild))
                """,
            $"CREATE INDEX guild_applications_by_guild ON guild_applications(guild, made, player)",
            $"""
                CREATE TABLE guild_deeds(guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE, kind TEXT NOT NULL, line BIGINT NOT NULL,
                    player BIGINT NOT NULL, detail TEXT NOT NULL, exp BIGINT NOT NULL, contribution BIGINT NOT NULL, PRIMARY KEY(guild, kind, line))
                """,
                // Bosses. Boss.StoredPerUnit says how health and damage are stored; "beaten_as" is the number of the victory, counted in
                // each guild
                $"""
                CREATE TABLE bosses(id BIGINT PRIMARY KEY, guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE, kind BIGINT NOT NULL,
                    health BIGINT NOT NULL, finder BIGINT NOT NULL, flees BIGINT NOT NULL,
                    killer BIGINT NOT NULL DEFAULT 0, killed BIGINT NOT NULL DEFAULT 0, beaten_as BIGINT NOT NULL DEFAULT 0)
                """,
            $"CREATE INDEX bosses_by_guild ON bosses(guild, flees)",
            $"""
                CREATE TABLE boss_blows(boss BIGINT NOT NULL REFERENCES bosses ON DELETE CASCADE, player BIGINT NOT NULL,
                    damage BIGINT NOT NULL, health_left BIGINT NOT NULL, PRIMARY KEY(boss, player))
                """,
                // The ore vein: the ore that each guild dug in its last contest
                $"""
                CREATE TABLE vein_ore(guild BIGINT PRIMARY KEY REFERENCES guilds ON DELETE CASCADE, zone TEXT NOT NULL, day BIGINT NOT NULL,
                    ore BIGINT NOT NULL)
                """,
            $"CREATE INDEX vein_ore_in_zone ON vein_ore(zone, day, ore DESC, guild)",
                // "guild" is the guild in whose log the line stands. "guild_name" is the guild of the player who did the
                // deed, which may be a rival. The "amount" of a buff is in thousandths
                $"""
                CREATE TABLE vein_deeds(guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE, day BIGINT NOT NULL, line BIGINT NOT NULL,
                    kind BIGINT NOT NULL, player BIGINT NOT NULL, guild_name TEXT NOT NULL, buff BIGINT NOT NULL, amount BIGINT NOT NULL,
                    made BIGINT NOT NULL, PRIMARY KEY(guild, day, line))
                """,
                // Hunts: a player's score counts for one guild
                $"""
                CREATE TABLE guild_hunters(hunt BIGINT NOT NULL, player BIGINT NOT NULL, guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE,
                    score BIGINT NOT NULL, PRIMARY KEY(hunt, player))
                """,
            $"CREATE INDEX guild_hunters_by_guild ON guild_hunters(guild, hunt)",
            $"""
                CREATE TABLE guild_hunts(guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE, hunt BIGINT NOT NULL, score BIGINT NOT NULL,
                    PRIMARY KEY(guild, hunt))
                """,
            $"CREATE INDEX guild_hunts_by_score ON guild_hunts(hunt, score DESC, guild)",
        ];
}
