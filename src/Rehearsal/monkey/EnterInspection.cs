namespace EmberWilds.Rehearsal;

/// <summary>
/// Presses Enter again and again. A later press must not take anything from the player that the first one didn't.
/// </summary>
public static class EnterInspection
{
    private const int Presses = 12;
    private const float AnswerSeconds = 0.8f;

    private static readonly string[] Money = [ItemKey.Coins, ItemKey.Gold];

    /// <returns>Null if Enter keeps to what it has begun with.</returns>
    public static string? Fault(Session session)
    {
        string? first = null;
        for (int press = 1; press <= Presses; press++)
        {
            var before = Ledger.Of(session.Player);
            bool isGuided = IsGuided(session);
            session.Press(Key.Enter);
            session.Run(AnswerSeconds);
            string deed = DeedIn(Ledger.Of(session.Player).Since(before));
            if (deed == "" || isGuided)
                continue;
            first ??= deed;
            if (deed != first)
                return $"Enter first takes {first}, and press {press} takes {deed}";
        }
        return null;
    }

    /// <summary>A hand that points at a button tells the player what to do next, so Enter may follow it.</summary>
    private static bool IsGuided(Session session) =>
        session.World.Interface.Root.AllBelow<Button>().Any(static button => button is { IsPointedAt: true });

    /// <summary>What was spent and, since all goods cost the same money, what was bought with it.</summary>
    private static string DeedIn(Ledger change)
    {
        string[] spent = [.. change.Losses.Select(loss => loss.Key)];
        return string.Join(
            ", ",
            spent.Length > 0 && spent.All(Money.Contains)
                ? spent.Concat(change.Gains.Select(gain => gain.Key))
                : spent
        );
    }
}
