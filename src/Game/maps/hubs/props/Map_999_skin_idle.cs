namespace EmberWilds;

/// <summary>Something in the shelter or the camp that moves every 8 to 12 seconds.</summary>
public class Map_999_skin_idle : Component
{
    private const float ShortestRestSeconds = 8,
        LongestRestSeconds = 12;

    public Figure anim;

    public float delayTimeTip;

    protected override void Update()
    {
        if ((delayTimeTip -= Clock.RealDelta) > 0)
            return;
        delayTimeTip = Util.rndFloat(ShortestRestSeconds, LongestRestSeconds);
        anim.Play("action", from: 0);
    }
}
