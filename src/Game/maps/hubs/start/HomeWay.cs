using static EmberWilds.System_Name_All;

namespace EmberWilds;

/// <summary>Lets the way arrow in the shelter lead to what the player can do next.</summary>
public sealed class HomeWay : Component
{
    /// <summary>From this distance, in world units, the player sees what the arrow has led him to.</summary>
    private const float Beside = 1.5f;

    /// <summary>The facilities to which the arrow has led him during this visit.</summary>
    private readonly HashSet<System_Name_All> _seen = [];
    private Beat _looks = new(realSeconds: 0.5f);
    private SceneObject? _goal;

    private M_Can_Talk[] Facilities => field ??= [.. Registry.CurrentMap.Object.AllBelow<M_Can_Talk>()];

    private NextAtHome Next =>
        new(
            HasExtended: Registry.Account.ShelterLevel > 1
                || Registry.ShelterWindows is { IsShelterBeingRaised: true },
            Opened: [.. JustOpened().Except(_seen)],
            IsNewcomer: Registry.Player.Reached.Difficulty == Difficulty.Normal
        );

    protected override void Update()
    {
        if (Registry.Player == null || Registry.IsVisiting || !_looks.Tick(Clock))
            return;
        // An arrow that leads elsewhere, for example to raiders, comes first
        if (WayAhead.LeadsTo is { } other && other != _goal)
            return;
        var next = Next.Facility;
        var goal = Array
            .Find(Facilities, point => point.Facility == next && point.Object.ActiveInHierarchy)
            ?.Object;
        if (goal != null && Util.DistanceToPlayer(goal.Position) < Beside)
            _seen.Add(next!.Value);
        if (goal != WayAhead.LeadsTo)
            WayAhead.LeadTo(_goal = goal);
    }

    private static IEnumerable<System_Name_All> JustOpened()
    {
        if (Registry.AreSpecialQuestsNew)
            yield return active_quest;
        if (Registry.IsGemBenchNew)
            yield return rock_level_up;
    }
}
