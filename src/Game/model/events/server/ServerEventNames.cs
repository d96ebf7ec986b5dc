namespace EmberWilds;

/// <summary>What tells the server's events apart where they do the same.</summary>
/// <param name="Name">For the log.</param>
/// <param name="IdWhenMissing">"" where the server has to give one.</param>
/// <param name="KeyOfRestoredId">Under this key a save that came back from the cloud names its event.</param>
/// <param name="EntryOfRestoredId">Under this one <see cref="MyGameGolbal.RestoredEvents"/> holds that name while the game runs.</param>
/// <param name="LeastRestoredScore">1 where a restored score of 0 needn't be uploaded, otherwise 0.</param>
/// <param name="RewardList">The member with the rewards for ranks.</param>
/// <param name="Ranking">The ranking's name without the event's id.</param>
/// <param name="NameInLetter">The event as the letter with the reward calls it.</param>
/// <param name="MailKind">The <see cref="EventRankType"/> that the letter pays for.</param>
/// <param name="Toast">Says that the reward for the rank has come by mail.</param>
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
