/*
 * Plays up to six floors while a map and enough stamina are left, then goes home.
 */
using EmberWilds;

namespace Play;

/// <summary>Plays the floors of the headquarters, which bring body tools. Each map in the bag opens one floor.</summary>
internal sealed class Headquarters(Hands hands, FeatureList features, Expedition expedition) : Habit(hands)
{
    private const int MostADay = 6;

    private bool MayGo =>
        Bag.getItemCount(ItemKey.HeadquartersMap) > 0 && Registry.Stamina >= Stamina.ChapterCost;

    public override void SeeToIt()
    {
        for (int floors = 0; floors < MostADay && MayGo && features.GoTo(FeatureKind.SecretRealm); floors++)
        {
            // The first floor goes through BeginAndPlay. Later ones use the first go-floor button
            // if the choose-floor button takes the tap. A start that fails either way ends the
            // loop.
            bool isKnown = floors > 0 && Hands.Tap(Registry.RewardWindows.mi_jing_B_choose_floor_btn);
            if (
                isKnown
                    ? !Hands.Tap(Registry.RewardWindows.mi_jing_B_go_floor_btn_arr[0])
                    : !expedition.BeginAndPlay("mi_jing_B_next_go_btn")
            )
                break;
        }
        Hands.CloseEverything();
        Hands.GoHome();
    }
}
