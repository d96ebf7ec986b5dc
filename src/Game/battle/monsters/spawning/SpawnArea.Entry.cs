namespace EmberWilds;

// How a fight is made ready when its area is entered, and begins when the player walks in
public partial class SpawnArea
{
    /// <summary>
    /// Makes the fight ready.
    /// Called whenever its area is entered.
    /// After the player's death all fights begin anew, except those that he had won when he reached the save point.
    /// When the player quits the game and resumes the chapter later, the fights that he had won are gone, and the others only have the monsters
    /// that were left.
    /// </summary>
    public void openBox()
    {
        reset();
        (WasOver, IsOver) = (IsOver, false);
        if (!WasOver && ChapterTraces.Has(Object))
        {
            Skip();
            return;
        }
        // after a login the player goes on where he was; after a death the fight begins anew
        if (!Registry.ResumesWhereHeLeft)
            ChapterTraces.Remove(Object);
        SwitchZone(isOn: true);
    }

    /// <inheritdoc cref="openBox"/>
    public void MakeReady() => openBox();

    /// <summary>Counts the fight as won without any monsters.</summary>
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

    /// <summary>
    /// Begins the fight once the talk that has brought the player here is over, so that no monsters stand round him while he listens.
    /// </summary>
    private IEnumerator<float> StartAfterScene()
    {
        while (Registry.Hud.IsSceneOn)
            yield return Routines.NextFrame;
        eventStart();
    }
}
