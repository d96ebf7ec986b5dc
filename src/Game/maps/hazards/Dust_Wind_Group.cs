namespace EmberWilds;

/// <summary>Gusts of dust that blow across the way, one after the other.</summary>
public class Dust_Wind_Group : SweepingGroup
{
    private const float WindVolume = 0.9f,
        WindFadeSeconds = 2;
    private static readonly int[][] RowOfSevenPattern = Abreast(rows: 1, length: 7);

    /// <summary>Seconds from one step of the wind's pattern to the next.</summary>
    public float openSkip;
    public SceneObject[] dustWindArr = [];

    public override void startEvent()
    {
        base.startEvent();
        Audio_Util.PlayAmbienceSound("dust_wind", WindVolume);
    }

    public override void reset()
    {
        base.reset();
        Array.ForEach(dustWindArr, gust => gust.Active = false);
        Audio_Util.StopAmbienceSound(WindFadeSeconds);
    }

    public void openOne(int index)
    {
        var gust = dustWindArr[index];
        gust.Active = true;
        After(stopTime, () => gust.Active = false);
    }

    protected override int[][] PickPattern() =>
        attackType switch
        {
            OneRow => RowOfSevenPattern,
            RowOfFive => RowOfFivePattern,
            _ => OfSeveralRows(attackType),
        };

    protected override void Act(int index) => openOne(index);

    protected override float MoveOn()
    {
        Sweep();
        return openSkip;
    }
}

/// <summary>Stops the gusts when the player has passed them.</summary>
public class Dust_Wind_Stop : EventStop
{
    public Dust_Wind_Group dustWindGroupJs;

    protected override IAreaEvent Stopped => dustWindGroupJs;
}
