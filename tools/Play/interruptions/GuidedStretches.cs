using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The stretches in which a newcomer is shown everything.</summary>
internal static class GuidedStretches
{
    private const string ShownRoundShelter = "m999_shown_round";

    /// <summary>These facilities open when the player has talked to the person who will work there.</summary>
    private static readonly System_Name_All[] OpenedByTalks =
    [
        System_Name_All.quest,
        System_Name_All.login_reward,
        System_Name_All.cai_hong,
    ];

    private static readonly int[] ChaptersBeforeShelter = [MapId.Foundry, MapId.BrokenBridge, MapId.MinePit];

    private static readonly Account Newcomer = new("newcomer", Level: 14)
    {
        Map = MapId.Shelter,
        Chapter = 4,
        Systems = [.. Account.Camp.Systems, System_Name_All.baseCity, System_Name_All.survior_quest],
    };

    public static IEnumerable<Stretch> All =>
        [
            Of("waking", new() { Account = Account.First }, HasSeenFilm) with
            {
                // A beginner who left would begin the chapter again without its lessons.
                Without = ["death", "revival", "leave"],
            },
            Of("start", new() { Account = Account.New }, HasBeenShownRound) with
            {
                // Each return to the third chapter costs stamina
                Without = ["leave"],
                WaysBack = [.. ChaptersBeforeShelter.Select(To)],
            },
            Of(
                "shelter",
                new() { Account = Newcomer, Prepare = _ => Util.MarkAsHappened(ShownRoundShelter) },
                _ => OpenedByTalks.All(SaveUtil.IsFacilityOpen)
            ),
        ];

    private static Stretch Of(string name, SessionSetup setup, Func<Session, bool> isOver) =>
        new(name, setup, isOver, ComeBack: static _ => { }) { LeadsThroughHubs = true };

    private static Action<TestPlayer> To(int chapter) => player => player.SetOutFor(chapter);

    private static bool HasSeenFilm(Session session) =>
        Registry.Player?.getCurAreaId() == Player_in_area_id.area1 && !Guide.Leads(Registry.InControl);

    private static bool HasBeenShownRound(Session session) =>
        Registry.Player is { OwnsShelter: true }
        && Entrance.HasArrived
        && Registry.InControl != Guide.Scene
        && !Util.HasNeverHappened(ShownRoundShelter);
}
