/*
 * Ends the chapter when the player enters the zone. PlayerEnters starts the collapse at once,
 * after the passing words have been heard out, or after a talk that must not be missed. These ways
 * all meet in startEvent, which drops the stones, takes the loot, counts the win and leads home
 * after two seconds.
 */
namespace EmberWilds;

/// <summary>The end of the air-raid shelter: the roof falls in behind the player, and the chapter is won.</summary>
public class Map_5_area1_hill_event : ChapterEvent
{
    private const float CollapseSeconds = 2,
        FadeSeconds = 1;

    public Map_5_area1_stone_ball stoneBallJs;

    public bool isStart;
    /// <summary>
    /// Covers the wait before startEvent sets isStart. Without it, entering again in that time
    /// could begin a second routine.
    /// </summary>
    private bool _isComing;

    public void startEvent()
    {
        isStart = true;
        Cutscene.Begin();
        stoneBallJs.startEvent();
        V_Collect.TakeAllDrops();
        ChapterWin.Celebrate(MapId.AirRaidShelter);
        V_Go_Next_Map.CountChapter(won: MapId.AirRaidShelter);
        After(CollapseSeconds, Leave);
    }

    public override void reset()
    {
        isStart = _isComing = false;
        stoneBallJs.reset();
    }

    protected override void PlayerEnters()
    {
        if (isStart || _isComing || Registry.InControl == Guide.Scene)
            return;
        // If the talk holds the player back, its callback runs ComeBack later, so nothing may
        // start now.
        if (UnmissableTalk.HoldBack(then: () => World.Routines.Run(this, ComeBack()), leavesMap: true))
            return;
        if (Registry.CurrentMap.PassingWords.HoldUp())
            World.Routines.Run(this, StartAfterWords());
        else
            startEvent();
    }

    private IEnumerator<float> StartAfterWords()
    {
        _isComing = true;
        Cutscene.Begin();
        foreach (float wait in PassingWords.HearOut())
            yield return wait;
        startEvent();
    }

    /// <summary>Brings the player back, and lets the roof fall in.</summary>
    private IEnumerator<float> ComeBack()
    {
        _isComing = true;
        Cutscene.Begin();
        Registry.Hero.TravelCover.Darken();
        yield return FadeSeconds;
        // Moves him only after the second given to darkening, so the jump is hidden.
        Registry.Hero.setPlayerPos(Position, WhoComesAlong.All);
        Registry.Hero.TravelCover.Lighten();
        yield return FadeSeconds;
        startEvent();
    }

    private static void Leave()
    {
        // Two seconds have passed since the start, so another map change may be under way and must
        // not be overridden.
        if (!Registry.IsMapChanging)
            Registry.Hud.GoHome(HomeKind.Shelter);
    }
}
