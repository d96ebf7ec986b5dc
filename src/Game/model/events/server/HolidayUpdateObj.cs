namespace EmberWilds;

/// <summary>A stage of the challenge that <see cref="HolidayUpdateListObj"/> holds.</summary>
public class HolidayUpdateObj(GDENormalRewardRootData data, string key, int challengeStatus)
{
    public GDENormalRewardRootData baseData = data;

    public ref GDENormalRewardRootData Record => ref baseData;

    /// <summary>The number of the stage, from 1.</summary>
    public string data_key = key;

    public int challengeStatus = challengeStatus;
    public bool IsCleared => challengeStatus == 1;
}
