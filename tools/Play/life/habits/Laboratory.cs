using EmberWilds;

namespace Play;

internal sealed class Laboratory(Hands hands) : Habit(hands)
{
    private const int MostADay = 20;

    /// <summary>The circuit boards that bosses rarely drop.</summary>
    private const string RareBoards = "material22";

    private readonly SpeedUps _speedUps = new(hands);

    /// <summary>
    /// Whether every science waits for a higher level of the shelter, or for <see cref="RareBoards"/>. Then days can
    /// pass without research.
    /// </summary>
    public static bool IsNearlyComplete =>
        !Registry
            .Player.Research.Columns.Values.SelectMany(column => column)
            .Any(science =>
                ResearchRules.StateOf(science, isRunning: false, isOpen: true, Registry.Account.ShelterLevel)
                    == ResearchState.Ready
                && !ResearchRules.MaterialsFor(science).Needs.Any(need => need.Key == RareBoards)
            );

    public override void SeeToIt()
    {
        if (!Hands.Visit(System_Name_All.science))
            return;
        if (Hands.Tap(Registry.ShelterWindows.MendOrRaiseKey) && !Hands.Visit(System_Name_All.science))
            return;
        for (int times = 0; times < MostADay; times++)
        {
            _speedUps.Use(
                Registry.ShelterWindows.science_spped_up_btn.Object,
                () => Registry.ShelterWindows.IsResearchRunning
            );
            if (Registry.ShelterWindows.IsResearchRunning || !Begin())
                break;
        }
        Hands.CloseEverything();
    }

    /// <summary>Begins to research the subject with the lowest level, of those that the player can pay for.</summary>
    private bool Begin() =>
        Hands
            .Shown<UI_ScienceItem>()
            .Where(science =>
                science.State == ResearchState.Ready && ResearchRules.MaterialsFor(science.scienceObj).AreHeld
            )
            .MinBy(science => science.scienceObj.curLevel)
            is { } next
        && Hands.TapRow(next)
        && Hands.Tap(Registry.ShelterWindows.science_up_btn)
        && Registry.ShelterWindows.IsResearchRunning;
}
