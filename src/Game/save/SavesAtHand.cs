namespace EmberWilds;

public enum SaveSource
{
    NewRole,

    /// <summary>The save of this server, zone and account, under the player's present number.</summary>
    Own,

    /// <summary>A save of the same server, zone and account, under an earlier number of the player.</summary>
    Former,

    /// <summary>A save of another server, or of a zone or an account that the player can't reach any more.</summary>
    Elsewhere,

    Copy,
}

/// <summary>
/// The saves with which a player who has logged in could go on.
/// A role is a player's hero on one server, with all his progress.
/// If one save of his role continues all the others, the game goes on with that one.
/// If two saves were played on separately, the player is asked.
/// </summary>
/// <param name="Copy">The newest copy on the server. Null also when the player has already decided about it.</param>
public sealed record SavesAtHand(
    PlayedSave? Own = null,
    PlayedSave? Former = null,
    PlayedSave? Elsewhere = null,
    PlayedSave? Copy = null
)
{
    /// <param name="Usual">The first choice, or the only one when <paramref name="Other"/> is null.</param>
    /// <param name="Other">What else the player can choose; null when he isn't asked.</param>
    /// <param name="Recommended">The save that has come further; null when nobody can say which one has.</param>
    public readonly record struct Choice(SaveSource Usual, SaveSource? Other, SaveSource? Recommended);

    public Choice Choose()
    {
        (SaveSource Source, PlayedSave? Save)[] all =
        [
            (SaveSource.Own, Own),
            (SaveSource.Former, Former),
            (SaveSource.Copy, Copy),
            (SaveSource.Elsewhere, Own == null && Former == null ? Elsewhere : null),
        ];
        return all.Where(found => found.Save != null).ToArray() switch
        {
            [] => new(SaveSource.NewRole, Other: null, Recommended: null),
            [(SaveSource.Elsewhere, _)] => new(SaveSource.NewRole, SaveSource.Elsewhere, Recommended: null),
            [(not SaveSource.Own and var only, _)] => new(SaveSource.NewRole, only, Recommended: only),
            var saves => ChooseFrom(saves!),
        };
    }

    private static Choice ChooseFrom((SaveSource Source, PlayedSave Save)[] saves)
    {
        var left = new List<(SaveSource Source, PlayedSave Save)>();
        foreach (var (source, save) in saves)
        {
            if (left.Exists(other => other.Save.Continues(save)))
                continue;
            // who comes from elsewhere replaces nobody unless the player wants it
            if (source != SaveSource.Elsewhere)
                left.RemoveAll(other => save.Continues(other.Save));
            left.Add((source, save));
        }
        if (left is [var only])
            return new(only.Source, Other: null, Recommended: null);
        var (first, second) = (left[0], left[1]);
        int rank = first.Save.RankBeside(second.Save);
        bool canCompare = rank != 0 && second.Source != SaveSource.Elsewhere; // the levels of saves from two different places can't be compared
        return new(
            first.Source,
            second.Source,
            !canCompare ? null
                : rank > 0 ? first.Source
                : second.Source
        );
    }
}
