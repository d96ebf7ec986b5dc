using EmberWilds;

namespace Play;

/// <summary>He mends the research desk, and always has something researched.</summary>
internal sealed class Laboratory(Hands hands) : Habit(hands)
{
    private const int MostADay = 20;

    private readonly SpeedUps _speedUps = new(hands);

    private static V_Gameing_UI_Root_3 ShelterWindows => Registry.ShelterWindows!;

    public override void SeeToIt()
    {
        if (!Hands.Visit(System_Name_All.science))
            return;
        if (Hands.Tap(ShelterWindows.MendOrRaiseKey) && !Hands.Visit(System_Name_All.science))
            return;
        for (int times = 0; times < MostADay; times++)
        {
            _speedUps.Use(ShelterWindows.science_spped_up_btn.Object, () => ShelterWindows.IsResearchRunning);
            if (ShelterWindows.IsResearchRunning || !Begin())
                break;
        }
        Hands.CloseEverything();
    }

    /// <summary>The least known of those that he can pay for.</summary>
    private bool Begin() =>
        Hands
            .Shown<UI_ScienceItem>()
            .Where(science =>
                science.State == ResearchState.Ready && ResearchRules.MaterialsFor(science.scienceObj).AreHeld
            )
            .MinBy(science => science.scienceObj.curLevel)
            is { } next
        && Hands.TapRow(next)
        && Hands.Tap(ShelterWindows.science_up_btn)
        && ShelterWindows.IsResearchRunning;
}
