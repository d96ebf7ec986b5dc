namespace EmberWilds;

// It is made ready when its area is entered, and begins when the player walks in
public partial class SpawnArea
{
    /// <summary>
    /// Whenever its area is entered. After a death all fights begin anew, but for those before the save point.
    /// Who has quit and goes on finds none that he had won, and of the others those monsters that he hadn't felled.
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
        // by a login he goes on with it where he was; after a death it begins anew
        if (!Registry.ResumesWhereHeLeft)
            ChapterTraces.Remove(Object);
        SwitchZone(isOn: true);
    }

    /// <inheritdoc cref="openBox"/>
    public void MakeReady() => openBox();

    /// <summary>It counts as fought, and nobody comes.</summary>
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

    /// <summary>A talk has brought him here: nobody stands round him while he listens.</summary>
    private IEnumerator<float> StartAfterScene()
    {
        while (Registry.Hud.IsSceneOn)
            yield return Routines.NextFrame;
        eventStart();
    }
}
