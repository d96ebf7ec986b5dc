namespace EmberWilds;

/// <summary>A trap on the floor whose gears stun and cut the monsters that stand on it.</summary>
public class Xian_Jing_Service : Component
{
    private const float StunRestSeconds = 0.8f,
        StunOpenSeconds = 0.1f,
        FirstCutSeconds = 1,
        CutRestSeconds = 1.5f;

    public Figure[] gearAnimArr = [];
    public Collider controlBox,
        atkBox;

    /// <summary>Seconds until the next stun.</summary>
    public float controlDelayTimeTip = StunOpenSeconds;

    /// <summary>Seconds until the next cut.</summary>
    public float atkDelayTimeTip = FirstCutSeconds;

    protected override void OnEnable()
    {
        (controlDelayTimeTip, atkDelayTimeTip) = (StunRestSeconds, FirstCutSeconds);
        atkBox.Enabled = controlBox.Enabled = false;
        PlayGears("idle");
    }

    protected override void Update()
    {
        controlDelayTimeTip -= Clock.Delta;
        atkDelayTimeTip -= Clock.Delta;
        if (controlDelayTimeTip <= -StunOpenSeconds)
            controlDelayTimeTip += StunOpenSeconds + StunRestSeconds;
        controlBox.Enabled = controlDelayTimeTip <= 0;
        if (atkDelayTimeTip > 0)
            return;
        atkDelayTimeTip += CutRestSeconds;
        PlayGears("attack"); // its clip opens and closes atkBox: see Xian_Jing_Gear_One
    }

    private void PlayGears(string state)
    {
        foreach (var gears in gearAnimArr)
            gears.Play(state, from: 0);
    }
}
