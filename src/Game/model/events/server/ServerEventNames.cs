namespace EmberWilds;

/// <summary>The names and keys that differ between the server's events, which otherwise work alike.</summary>
/// <param name="Name">The event's name in the log.</param>
/// <param name="IdWhenMissing">The event's id if the server names none; "" if the server has to name one.</param>
/// <param name="KeyOfRestoredId">The key under which a save that came back from the cloud names its event.</param>
/// <param name="EntryOfRestoredId">The key under which <see cref="MyGameGolbal.RestoredEvents"/> holds that event while the game runs.</param>
/// <param name="LeastRestoredScore">The least score that is uploaded from a restored save.</param>
/// <param name="RewardList">The member of the server's JSON that lists the rewards for places in the ranking.</param>
/// <param name="Ranking">The ranking's name without the event's id.</param>
/// <param name="MailKind">The <see cref="EventRankType"/> of the letter with the reward for a place in the ranking.</param>
public sealed record ServerEventNames(
    string Name,
    string IdWhenMissing,
    string KeyOfRestoredId,
    string EntryOfRestoredId,
    int LeastRestoredScore,
    string RewardList,
    string Ranking,
    string MailTitle,
    string NameInLetter,
    int MailKind,
    string Toast
);
