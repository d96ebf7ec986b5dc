namespace EmberWilds;

/// <summary>One timed effect on a fighter.</summary>
public partial class BuffObj
{
    /// <summary>Lets a buff last as long as its record says.</summary>
    public const float SecondsOfRecord = -1;

    /// <summary>The record that defines the buff now; a stronger buff of the same kind replaces it.</summary>
    public GDEBuffRootData baseData;

    /// <inheritdoc cref="baseData"/>
    public ref GDEBuffRootData Record => ref baseData;
    public string data_key;

    /// <summary>The key that it was made with: where a stronger buff takes over, only <see cref="Record"/> changes.</summary>
    public ref string Key => ref data_key;

    /// <summary>Duration in seconds.</summary>
    public float times;

    /// <inheritdoc cref="times"/>
    public ref float Seconds => ref times;

    /// <summary>The game time from which they count.</summary>
    public float createTime;

    /// <summary>Seconds until the next periodic effect.</summary>
    public float castSkipTime;

    /// <summary>What the source gives along: the damage of the blow that made a wound, of which each tick takes a share, or the share by which something rises.</summary>
    public float refVal;

    /// <inheritdoc cref="refVal"/>
    public ref float ValueFromSource => ref refVal;

    /// <summary>How many times it is stacked.</summary>
    public int curFloor = 1;

    /// <inheritdoc cref="curFloor"/>
    public ref int StackCount => ref curFloor;
    public SceneObject? myPb;

    /// <summary>Its picture on the HUD; null where none is shown.</summary>
    public ref SceneObject? Icon => ref myPb;

    /// <summary>The picture's component, which counts the seconds down.</summary>
    public UI_PlayerBuff? playerBuffJs;

    /// <summary>A buff whose time begins now.</summary>
    /// <param name="seconds">How long it lasts, or <see cref="SecondsOfRecord"/>.</param>
    /// <param name="valueFromSource">What the source gives along: the damage of the blow that made a wound, of which each tick takes a share, or the share by which something rises.</param>
    public BuffObj(string key, float seconds, float valueFromSource = 0)
    {
        Record =
            GdeRootUtil.getRootData<GDEBuffRootData>(key) ?? throw new KeyNotFoundException("no buff " + key);
        reset();
        if (seconds != SecondsOfRecord)
            this.Seconds = seconds;
        (ValueFromSource, Key) = (valueFromSource, key);
    }

    /// <summary>0 or less: it has ended.</summary>
    public float SecondsLeft => Seconds - (World.Current.Clock.Now - createTime);

    public void reset()
    {
        Seconds = Record.times;
        castSkipTime = Record.cast_skip;
        StackCount = 1;
        Restart();
    }

    /// <summary>One of its kind that goes on once it is over, if that has time left.</summary>
    public BuffObj? WeakerOneBelow { get; set; }

    public BuffObj Copy() => (BuffObj)MemberwiseClone();

    /// <summary>With whatever waits below it.</summary>
    public void End() => (Seconds, WeakerOneBelow) = (0, null);

    /// <summary>True when a weaker one has taken its place.</summary>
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

    /// <summary>Its time begins anew.</summary>
    public void Restart() => createTime = World.Current.Clock.Now;

    /// <summary>Harm lasts a second longer when it first lands.</summary>
    public void LengthenIfHarmful()
    {
        if (Record.main_type is BuffNature.Hindrance or BuffNature.Wound)
            Seconds += 1;
    }

    /// <summary>Counts down to the next periodic effect and tells when it is due; what a long frame overshoots is dropped.</summary>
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
