/*
 * Arms a fight and starts it once the player steps into the zone. openBox resets the fight, then
 * skips it or switches the zone on. PlayerEnters switches the zone off and leads to eventStart, at
 * once or after a wait.
 */
namespace EmberWilds;

public partial class SpawnArea
{
    /// <summary>Makes the fight ready whenever its area is entered.</summary>
    public void openBox()
    {
        reset();
        (WasOver, IsOver) = (IsOver, false);
        // A trace skips the fight only if IsOver was false before this call; if it was true, the
        // fight is armed again despite the trace.
        if (!WasOver && ChapterTraces.Has(Object))
        {
            Skip();
            return;
        }
        if (!Registry.ResumesWhereHeLeft)
            ChapterTraces.Remove(Object);
        SwitchZone(isOn: true);
    }

    public void MakeReady() => openBox();

    public void Skip()
    {
        IsOver = true;
        ChapterTraces.Add(Object);
        SwitchZone(isOn: false);
    }

    protected override void PlayerEnters()
    {
        if (Registry.Player.getCurMapId() == MapId.Shelter && !Registry.IsVisiting)
            return;
        SwitchZone(isOn: false);
        if (Registry.IsInArchery)
        {
            IsComing = true;
            After(seconds: 2, eventStart);
        }
        else if (Registry.Hud.IsSceneOn)
            World.Routines.Run(this, StartAfterScene());
        else
            eventStart();
    }

    private IEnumerator<float> StartAfterScene()
    {
        while (Registry.Hud.IsSceneOn)
            yield return Routines.NextFrame;
        eventStart();
    }
}
