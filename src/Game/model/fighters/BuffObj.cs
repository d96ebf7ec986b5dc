namespace EmberWilds;

/// <summary>One timed effect on a fighter.</summary>
public partial class BuffObj
{
    /// <summary>The record that defines the buff now; a stronger buff of the same kind replaces it.</summary>
    public GDEBuffRootData baseData;
    public string data_key = "";

    /// <summary>Duration in seconds, counted from <see cref="createTime"/> on the game clock.</summary>
    public float times, createTime;

    /// <summary>Seconds until the next periodic effect.</summary>
    public float castSkipTime;

    /// <summary>What the source gives along, such as the attacker's attack.</summary>
    public float refVal;
    public int curFloor = 1;
    public SceneObject? myPb;
    public UI_PlayerBuff? playerBuffJs;

    /// <summary><paramref name="times"/> -1: as long as the buff's record says.</summary>
    public BuffObj(string key, float times, float refValue) => NotBuilt.Yet();

    public void reset() => NotBuilt.Yet();

    /// <summary>Counts down to the next periodic effect and tells when it is due.</summary>
    public bool checkSkipCast(float costTime) => NotBuilt.Yet<bool>();
}
