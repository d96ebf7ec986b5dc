namespace EmberWilds;

/// <summary>One timed effect on a fighter.</summary>
public partial class BuffObj
{
    /// <summary>A number that callers pass instead of the seconds. The buff then lasts as long as its record says.</summary>
    public const float SecondsOfRecord = -1;

    /// <summary>If a stronger buff of the same kind is added, its record replaces this one.</summary>
    public GDEBuffRootData baseData;

    /// <inheritdoc cref="baseData"/>
    public ref GDEBuffRootData Record => ref baseData;
    public string data_key;

    /// <summary>The key with which the buff was made.</summary>
    public ref string Key => ref data_key;

    public float times;

    public ref float Seconds => ref times;

    public float createTime;

    public float castSkipTime;

    /// <summary>
    /// A number from the buff's source. For a wound it is the damage of the blow, and each tick takes a share of that. For a buff that raises
    /// a value it is the share by which the value rises.
    /// </summary>
    public float refVal;

    /// <inheritdoc cref="refVal"/>
    public ref float ValueFromSource => ref refVal;

    public int curFloor = 1;

    public ref int StackCount => ref curFloor;
    public SceneObject? myPb;

    public ref SceneObject? Icon => ref myPb;

    public UI_PlayerBuff? playerBuffJs;

    /// <param name="seconds">How many seconds it lasts, or <see cref="SecondsOfRecord"/>.</param>
    /// <param name="valueFromSource">See <see cref="ValueFromSource"/>.</param>
    public BuffObj(string key, float seconds, float valueFromSource = 0)
    {
        Record =
            GdeRootUtil.getRootData<GDEBuffRootData>(key) ?? throw new KeyNotFoundException("no buff " + key);
        reset();
        if (seconds != SecondsOfRecord)
            this.Seconds = seconds;
        (ValueFromSource, Key) = (valueFromSource, key);
    }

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

    public void End() => (Seconds, WeakerOneBelow) = (0, null);

    /// <summary>Returns false if no weaker buff has time left.</summary>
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

    public void Restart() => createTime = World.Current.Clock.Now;

    /// <summary>A harmful buff lasts a second longer.</summary>
    public void LengthenIfHarmful()
    {
        if (Record.main_type is BuffNature.Hindrance or BuffNature.Wound)
            Seconds += 1;
    }

    /// <summary>Counts down to the buff's next effect, and returns whether it is due.</summary>
    public bool checkSkipCast(float seconds)
    {
        castSkipTime -= seconds;
        if (castSkipTime > 0)
            return false;
        castSkipTime = Record.cast_skip;
        return true;
    }

    /// <inheritdoc cref="checkSkipCast"/>
    public bool Tick(float seconds) => checkSkipCast(seconds);
}
