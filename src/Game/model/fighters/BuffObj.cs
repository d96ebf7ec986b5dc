namespace EmberWilds;

/// <summary>One timed effect on a fighter.</summary>
public partial class BuffObj
{
    /// <summary>A number that callers pass instead of the seconds. The buff then lasts as long as its record says.</summary>
    public const float SecondsOfRecord = -1;

    /// <summary>The record that defines the buff now. If a stronger buff of the same kind lands, its record takes this place.</summary>
    public GDEBuffRootData baseData;

    /// <inheritdoc cref="baseData"/>
    public ref GDEBuffRootData Record => ref baseData;
    public string data_key;

    /// <summary>The key with which the buff was made. If a stronger buff takes over, only <see cref="Record"/> changes.</summary>
    public ref string Key => ref data_key;

    /// <summary>How long the buff lasts, in seconds.</summary>
    public float times;

    /// <inheritdoc cref="times"/>
    public ref float Seconds => ref times;

    /// <summary>The game time at which the buff began.</summary>
    public float createTime;

    /// <summary>Seconds until the next periodic effect.</summary>
    public float castSkipTime;

    /// <summary>
    /// A number from the buff's source. For a wound it is the damage of the blow, and each tick takes a share of that. For a buff that raises
    /// a value it is the share by which the value rises.
    /// </summary>
    public float refVal;

    /// <inheritdoc cref="refVal"/>
    public ref float ValueFromSource => ref refVal;

    /// <summary>How many times the buff is stacked.</summary>
    public int curFloor = 1;

    /// <inheritdoc cref="curFloor"/>
    public ref int StackCount => ref curFloor;
    public SceneObject? myPb;

    /// <summary>The buff's icon on the HUD; null if none is shown.</summary>
    public ref SceneObject? Icon => ref myPb;

    /// <summary>The icon's component, which counts the seconds down.</summary>
    public UI_PlayerBuff? playerBuffJs;

    /// <summary>Makes a buff whose time begins now.</summary>
    /// <param name="seconds">How many seconds it lasts, or <see cref="SecondsOfRecord"/>.</param>
    /// <param name="valueFromSource">
    /// A number from the buff's source. For a wound it is the damage of the blow, and each tick takes a share of that. For a buff that raises
    /// a value it is the share by which the value rises.
    /// </param>
    public BuffObj(string key, float seconds, float valueFromSource = 0)
    {
        Record =
            GdeRootUtil.getRootData<GDEBuffRootData>(key) ?? throw new KeyNotFoundException("no buff " + key);
        reset();
        if (seconds != SecondsOfRecord)
            this.Seconds = seconds;
        (ValueFromSource, Key) = (valueFromSource, key);
    }

    /// <summary>Seconds until the buff ends; 0 or less once it has ended.</summary>
    public float SecondsLeft => Seconds - (World.Current.Clock.Now - createTime);

    public void reset()
    {
        Seconds = Record.times;
        castSkipTime = Record.cast_skip;
        StackCount = 1;
        Restart();
    }

    /// <summary>A weaker buff of the same kind, which goes on after this one if it has time left.</summary>
    public BuffObj? WeakerOneBelow { get; set; }

    public BuffObj Copy() => (BuffObj)MemberwiseClone();

    /// <summary>Ends the buff, and the weaker ones below it.</summary>
    public void End() => (Seconds, WeakerOneBelow) = (0, null);

    /// <summary>Continues with the next weaker buff that has time left. Returns false if there is none.</summary>
    public bool TurnIntoWeakerOne()
    {
        while (WeakerOneBelow is { } next)
        {
            (Record, Key, ValueFromSource, StackCount) = (
                next.Record,
                next.Key,
                next.ValueFromSource,
                next.StackCount
            );
            (Seconds, createTime, castSkipTime, WeakerOneBelow) = (
                next.Seconds,
                next.createTime,
                next.castSkipTime,
                next.WeakerOneBelow
            );
            if (SecondsLeft > 0)
                return true;
        }
        return false;
    }

    /// <summary>Starts the buff's time anew.</summary>
    public void Restart() => createTime = World.Current.Clock.Now;

    /// <summary>Makes a harmful buff last a second longer. This happens once, when it lands.</summary>
    public void LengthenIfHarmful()
    {
        if (Record.main_type is BuffNature.Hindrance or BuffNature.Wound)
            Seconds += 1;
    }

    /// <summary>
    /// Counts down to the next periodic effect, and returns whether it is due. If a long frame delays an effect, all later
    /// ones are delayed, too.
    /// </summary>
    public bool checkSkipCast(float seconds)
    {
        castSkipTime -= seconds;
        if (castSkipTime > 0)
            return false;
        castSkipTime = Record.cast_skip;
        return true;
    }

    /// <inheritdoc cref="checkSkipCast"/>
    public bool IsTickDue(float seconds) => checkSkipCast(seconds);
}
