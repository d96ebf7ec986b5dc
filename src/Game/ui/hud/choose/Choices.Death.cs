/*
 * Builds the answers offered after a death. AfterDeath is a whole question, and both of its
 * answers end in SuggestPackOrGuide; ReviveOnTheSpot is only the advert answer of the Revive
 * question. LivesInCamp decides the wording and where GiveUp leads.
 */
namespace EmberWilds;

public static partial class Choices
{
    private static bool LivesInCamp => Registry.Player.Reached.Home == MapId.Camp;

    private static Choice AfterDeath(int cost) =>
        new(
            LangUtil.getStr(
                LivesInCamp
                    ? "继续挑战或返回营地？\n继续挑战将消耗{0}体力"
                    : "继续挑战或返回避难所？\n继续挑战将消耗{0}体力",
                $"{cost}"
            ),
            Closing(LivesInCamp ? "返回营地" : "返回避难所", GiveUp),
            ForStamina("继续挑战", cost, SuggestPackOrGuide)
        )
        {
            WantsAnswer = true,
            StopsTime = true,
            ShowsStamina = true,
            Badge = QuestionSubject.Death,
        };

    private static void GiveUp()
    {
        Registry.Hud.GoHome(LivesInCamp ? HomeKind.Camp : HomeKind.Shelter);
        Timeline.Plan(seconds: 1, SuggestPackOrGuide);
    }

    private static void SuggestPackOrGuide() =>
        Announce.To(() => Registry.RewardWindows?.SuggestPackOrGuide());

    /// <summary>The dialog stays open during the advert.</summary>
    private static Answer ReviveOnTheSpot()
    {
        // Decided when the question is built: with 1 ticket the button spends it, with 0 it plays
        // an advert.
        return AdOrTicket.Tickets > 0
            ? ByTicket(Registry.Hud.playerReliveNow)
            : new(
                $"观看{Consts.AdvertWord}\n立即复活",
                () => Util.playAdNow(Registry.Hud.reliveByAd, AdvertKind.Revival)
            );
    }
}
