namespace EmberWilds;

/// <summary>A candle whose flame begins at a random point, so that neighbouring candles don't flicker together.</summary>
public class M_LaZhu : Component
{
    public Figure? fire,
        lazhu_light;

    protected override void Start()
    {
        if (fire == null)
            return;
        fire.Play("playAnim", from: Util.rndFloat(0, 1));
        lazhu_light?.Play("playAnim", from: Util.rndFloat(0, 1));
    }
}
