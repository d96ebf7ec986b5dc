namespace EmberWilds;

/// <summary>The end of the air-raid shelter: the roof comes down behind the player, and the chapter is won.</summary>
public class Map_5_area1_hill_event : ChapterEvent
{
    private const float CollapseSeconds = 2;

    public Map_5_area1_stone_ball stoneBallJs;
    public bool isStart;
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
        if (isStart || _isComing)
            return;
        var words = Registry.curVMapService_Main!.Words;
        if (words.StillSpeak())
            World.Routines.Run(this, StartAfter(words));
        else
            startEvent();
    }

    private IEnumerator<float> StartAfter(PassingWords words)
    {
        _isComing = true;
        Cutscene.Begin();
        while (words.StillSpeak())
            yield return Routines.NextFrame;
        startEvent();
    }

    private static void Leave()
    {
        if (!Registry.isChangeMapIng)
            Hud.GoHome(HomeKind.Shelter);
    }
}
