namespace EmberWilds;

/// <summary>What a player can go on with.</summary>
public enum SaveSource
{
    NewRole,

    /// <summary>The save in the slot of his number, which belongs to this server, zone and account.</summary>
    Own,

    /// <summary>One that belongs there, too, but under a number that the server has forgotten.</summary>
    Former,

    /// <summary>A role of another server, or of a zone or an account that he can't reach any more.</summary>
    Elsewhere,

    /// <summary>The newest one on the server.</summary>
    Copy,
}

/// <summary>The saves with which a player who has logged in could go on. Decides which is the right one, or what he is asked.</summary>
/// <param name="Copy">Null also for the one that this machine has sent or fetched last.</param>
public sealed record SavesAtHand(
    PlayedSave? Own = null,
    PlayedSave? Former = null,
    PlayedSave? Elsewhere = null,
    PlayedSave? Copy = null
)
{
    /// <param name="Usual">With what he goes on when there is nothing to ask.</param>
    /// <param name="Other">What else he can choose; null = he isn't asked.</param>
    /// <param name="Recommended">Null when nobody can say which is further.</param>
    public readonly record struct Choice(SaveSource Usual, SaveSource? Other, SaveSource? Recommended);

    public Choice Choose() =>
        this switch
        {
            { Own: { } own, Copy: { } copy } when !own.Continues(copy) => Between(
                (SaveSource.Own, own),
                (SaveSource.Copy, copy)
            ),
            { Own: not null } => Only(SaveSource.Own),
            // His number was somebody else's for a while, on another server or before a backup
            { Former: { } former, Copy: { } copy } when former.Continues(copy) => Only(SaveSource.Former),
            { Former: { } former, Copy: { } copy } => Between(
                (SaveSource.Former, former),
                (SaveSource.Copy, copy)
            ),
            { Former: not null } => new(SaveSource.NewRole, SaveSource.Former, SaveSource.Former),
            // Two places can't be compared by levels
            { Elsewhere: not null, Copy: not null } => new(SaveSource.Elsewhere, SaveSource.Copy, null),
            { Elsewhere: not null } => new(SaveSource.NewRole, SaveSource.Elsewhere, null),
            { Copy: not null } => new(SaveSource.NewRole, SaveSource.Copy, SaveSource.Copy),
            _ => Only(SaveSource.NewRole),
        };

    private static Choice Only(SaveSource source) => new(source, Other: null, Recommended: null);

    private static Choice Between(
        (SaveSource Source, PlayedSave Save) usual,
        (SaveSource Source, PlayedSave Save) other
    ) =>
        new(
            usual.Source,
            other.Source,
            usual.Save.RankBeside(other.Save) switch
            {
                > 0 => usual.Source,
                < 0 => other.Source,
                _ when other.Save.Continues(usual.Save) => other.Source,
                _ => null,
            }
        );
}
