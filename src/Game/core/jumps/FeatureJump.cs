namespace EmberWilds;

/// <summary>Takes the player to a feature: to the place on a map where it is found, and into its window.</summary>
public sealed partial class FeatureJump(V_Gameing_UI_Root hud, PlayerObj player)
{
    private const float TravelSeconds = 1;

    /// <summary>The landing point of a feature that is a whole map.</summary>
    private const int Nowhere = -1;

    /// <summary>The chapter that is marked when the way leads to the list of chapters; 0 = none.</summary>
    public int Chapter { get; init; }

    private sealed record Stop(int Map, int LandingPoint, Action Open, int Level = 0)
    {
        public bool IsFromHubsOnly { get; init; }
    }

    /// <summary>Returns the call that takes the player to a feature; null for an unknown code.</summary>
    public Action? WayTo(int code, bool toWeakestThing) =>
        Find(code) is { } stop ? () => GoTo(stop)
        : (Here(code) ?? Growth(code, toWeakestThing)) is { } open ? From(LevelOfWindow(code), open)
        : null;

    /// <summary>The reason why the player can't go to the feature; null when he can.</summary>
    public string? Obstacle(int code) =>
        code == FeatureKind.Skins ? ObstacleTo(MapId.Shelter)
        : Find(code) is not { } stop ? Gate(LevelOfWindow(code)) ?? ObstacleToGuild(code)
        : IsAt(stop.Map) ? Gate(stop.Level)
        : Obstacle(stop);

    private static bool IsAt(int map) => MapScenes.IsOn(map) && !Registry.IsVisiting;

    /// <summary>
    /// Whether the player is in a fight that isn't won yet. A journey would end the fight, and lose what the player has
    /// paid for it.
    /// </summary>
    private bool IsInRun =>
        Registry.IsInChapter ? !Registry.IsChapterWonOrBossEntering
        : player.getCurMapId() == MapId.Rescue ? Registry.IsInRescue
        : MapId.IsModeFight(player.getCurMapId());

    private void GoTo(Stop stop)
    {
        if (IsAt(stop.Map))
        {
            if (stop.LandingPoint != Nowhere)
                Registry.CurrentMap?.goToPoint(stop.LandingPoint);
            stop.Open();
            return;
        }
        if (Obstacle(stop) is { } reason)
            Say(reason);
        else if (IsInRun)
            V_Gameing_Message.Show(
                LangUtil.getStr("现在前往，这场战斗就结束了，\n花掉的体力不会退回。确定前往吗？"),
                () => SetOut(stop),
                onCancel: null,
                okCaption: "前往",
                topic: QuestionSubject.Journey
            );
        else
            SetOut(stop);
    }

    private string? Obstacle(Stop stop) =>
        ObstacleTo(stop.Map)
        ?? (
            stop.IsFromHubsOnly && !MapScenes.IsAtHome
                ? LangUtil.getStr("需要在避难所或营地前往")
                : Gate(stop.Level)
        );

    private static int LevelOfWindow(int code) =>
        code switch
        {
            FeatureKind.CoreDraw or FeatureKind.CoreMerge or FeatureKind.Cores => Consts.CoresOpenAt,
            FeatureKind.Wings or FeatureKind.LevelWing => Consts.WingsOpenAt,
            FeatureKind.LevelMech => Consts.MechRaisingOpensAt,
            FeatureKind.AdvanceGear or FeatureKind.BreakGear => Consts.GearBreaksOpenAt,
            FeatureKind.BreakFollower => Consts.FollowerBreaksOpenAt,
            _ => 0,
        };

    private string? ObstacleToGuild(int code) =>
        player.curLevel < Consts.GuildOpensAt
        && code
            is FeatureKind.Guild
                or FeatureKind.GuildChapters
                or FeatureKind.GuildBosses
                or FeatureKind.GuildSignIn
                or FeatureKind.GuildDonation
                or FeatureKind.GuildRecycling
            ? LangUtil.getStr("联盟{0}级开启", $"{Consts.GuildOpensAt}")
            : null;

    private string? Gate(int level) => player.curLevel < level ? OpensAt(level) : null;

    private string? ObstacleTo(int map) =>
        !player.Reached.MaySetOutFor(map)
            ? LangUtil.getStr(map == MapId.Camp ? "请先抵达营地" : "请先抵达避难所")
        : Registry.IsVisiting ? LangUtil.getStr("需要在避难所或营地前往")
        : null;

    private static string OpensAt(int level) => $"{level}" + LangUtil.getStr("级开启");

    private void SetOut(Stop stop)
    {
        if (stop.LandingPoint != Nowhere)
            Registry.NextLanding = Landing.At(stop.Map, stop.LandingPoint);
        if (stop.Map is MapId.Shelter or MapId.Camp)
            hud.GoHome(stop.Map == MapId.Camp ? HomeKind.Camp : HomeKind.Shelter, entersAnew: true);
        else
            hud.goToMap(stop.Map, Player_in_area_id.area0);
        Timeline.Plan(TravelSeconds, stop.Open);
    }

    /// <summary>Whether the player's level is high enough.</summary>
    private bool Reaches(int level)
    {
        if (Gate(level) is not { } reason)
            return true;
        Say(reason);
        return false;
    }

    private void Say(string text) => hud.showAlertTxt(text);

    private Action From(int level, Action open) =>
        () =>
        {
            if (Reaches(level))
                open();
        };

    private static Action If(System_Name_All system, Action open) =>
        () =>
        {
            if (SaveUtil.IsFacilityOpen(system))
                open();
        };
}
