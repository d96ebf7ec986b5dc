using EmberWilds;

namespace Play;

/// <summary>Talks to the newcomers in the shelter, who begin to work only after this talk.</summary>
internal sealed class Newcomers(Hands hands) : Habit(hands)
{
    private static readonly System_Name_All[] Posts =
    [
        System_Name_All.quest,
        System_Name_All.survior_quest,
        System_Name_All.login_reward,
        System_Name_All.cai_hong,
    ];

    public override void SeeToIt()
    {
        foreach (var post in Posts)
            if (!SaveUtil.IsFacilityOpen(post))
                Hands.Visit(post);
        Hands.CloseEverything();
    }
}
