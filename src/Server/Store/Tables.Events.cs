namespace EmberWilds.Server.Store;

internal static partial class Tables
{
    /// <summary>The rounds of events have no table, since the calendar says when each begins.</summary>
    private static FormattableString[] Events =>
        [
            // "party" is the hunter's group. Each group has a ranking of its own
            $"CREATE TABLE hunt_seats(hunt BIGINT NOT NULL, player BIGINT NOT NULL, party BIGINT NOT NULL, PRIMARY KEY(hunt, player))",
            $"CREATE INDEX hunt_seats_by_party ON hunt_seats(hunt, party, player)",
            $"CREATE TABLE supply_signups(player BIGINT PRIMARY KEY, zone TEXT NOT NULL, made BIGINT NOT NULL)",
            $"CREATE INDEX supply_signups_by_age ON supply_signups(zone, made)",
            // When the account has claimed the refund for a test; 0 = never
            $"ALTER TABLE accounts ADD COLUMN refunded BIGINT NOT NULL DEFAULT 0",
            // Empty until the game has reported whether the player is an adult
            $"ALTER TABLE accounts ADD COLUMN is_adult BIGINT",
        ];
}
