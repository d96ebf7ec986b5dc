using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Players;

/// <summary>Limits how often a player can do something in a day, or how much of something he can bring.</summary>
internal sealed record Allowance(string Name, long MostADay)
{
    public long Left(Actor actor) => MostADay - Used(actor);

    public long Used(Actor actor) =>
        actor.Store.Number(
            $"SELECT used FROM allowances WHERE player = {actor.Player} AND name = {Name} AND day = {actor.Today}"
        );

    /// <summary>When too little is left, takes nothing and returns false.</summary>
    public bool Take(Actor actor, long amount = 1) => TakeFrom(actor.Player, actor, amount);

    public bool TakeFrom(long player, Actor actor, long amount = 1)
    {
        FormattableString used =
            $"CASE WHEN allowances.day = excluded.day THEN allowances.used ELSE 0 END + excluded.used";
        FormattableString take = $"""
            INSERT INTO allowances(player, name, day, used) VALUES({player}, {Name}, {actor.Today}, {amount})
            ON CONFLICT(player, name) DO UPDATE SET used = {used}, day = excluded.day WHERE {used} <= {MostADay}
            """;
        return amount <= MostADay && actor.Store.Run(take) == 1;
    }
}
