using static EmberWilds.System_Name_All;

namespace EmberWilds;

// What happens without a button when the player comes near a talk point
public partial class M_Can_Talk
{
    private static Action AfterStopping(Action open) =>
        () =>
        {
            StopHero();
            Announce.To(open);
        };

    private Action AfterListening(Action open) =>
        () => World.Routines.Run(this, ListenFirst(AfterStopping(open)));

    private IEnumerator<float> ListenFirst(Action then)
    {
        foreach (float wait in PassingWords.HearOut())
        {
            if (!isInArea)
                yield break;
            yield return wait;
        }
        if (isInArea)
            then();
    }

    /// <summary>
    /// What happens as soon as the player comes to a facility; null for those that open only with the use button.
    /// </summary>
    private Action? UseOnContact() =>
        Facility switch
        {
            camp_exit when !Registry.Player.OwnsShelter => AfterListening(() =>
                Registry.Hud.openChoose(ChooseKind.GoToThirdChapter)
            ),
            chapter_select or camp_exit => AfterStopping(() =>
                Registry.ShelterWindows?.openChapter(ChapterWindow.Select)
            ),
            deep_hole_1000 => HidingTodaysSign(
                AfterStopping(() => Registry.RewardWindows?.OpenOrCloseAbyss())
            ),
            active_quest => AfterStopping(() => Registry.RewardWindows?.openActiveQuest()), // special quests
            end_car_exit => AfterListening(Asking(ConfirmKind.ToSecondChapter)),
            go_forst => AfterStopping(() => Registry.Hud.WorldMap?.openForst()),
            game_clear_three when Registry.IsMechUpdateOut => () => OfferTalkKey(), // the jewel game
            game_clear_three => Saying("设备维修中…", seconds: 3),
            basecity_go_to_camp => () => Registry.Hud.goToCamp(),
            camp_go_to_basecity => () => Registry.Hud.goToBaseCity(),
            _ => null,
        };
}
