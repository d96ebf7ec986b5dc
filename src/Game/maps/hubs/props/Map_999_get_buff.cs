namespace EmberWilds;

/// <summary>A place that gives the player buffs when he comes by, but at most once in twenty seconds.</summary>
public class Map_999_get_buff : PlayerZone
{
    private const int Tea = 1;
    private const float RestSeconds = 20;

    public int type = Tea;
    public bool isGet;
    public float timeTip;

    protected override void PlayerEnters()
    {
        if (isGet)
            return;
        (isGet, timeTip) = (true, RestSeconds);
        if (type != Tea)
            return;
        Registry.Player.addBuff(new BuffObj(BuffKey.FoundAttackUp, BuffObj.SecondsOfRecord));
        Registry.Player.addBuff(new BuffObj(BuffKey.FoundRegeneration, BuffObj.SecondsOfRecord));
    }

    protected override void Update()
    {
        if (isGet)
            isGet = (timeTip -= Clock.RealDelta) > 0;
    }
}
