using EmberWilds;

namespace Play;

/// <summary>He looks in on everybody at home who may have something for him to take, to learn or to raise.</summary>
internal sealed class Neighbours(Hands hands, RedDots dots) : Habit(hands)
{
    private static readonly System_Name_All[] All =
    [
        System_Name_All.npc_maker,
        System_Name_All.piggy_bag,
        System_Name_All.quest,
    ];

    public override void SeeToIt()
    {
        foreach (var system in All)
            if (Hands.Visit(system))
                dots.SeeToWindow();
        Hands.ComeToRest();
    }
}
