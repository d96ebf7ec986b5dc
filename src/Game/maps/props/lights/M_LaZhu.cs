namespace EmberWilds;

/// <summary>A candle that doesn't flicker in step with its neighbours.</summary>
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
