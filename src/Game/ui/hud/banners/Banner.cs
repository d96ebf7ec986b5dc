using Engine;

namespace EmberWilds;

/// <summary>Pops up, stays for a while of game time and goes. Shown anew, it stays anew.</summary>
public sealed class Banner : Component
{
    private const float FadeSeconds = 0.4f;

    private float _endsAt;

    public bool IsShown => Object.Active;

    public void Show(float seconds)
    {
        _endsAt = Clock.Now + seconds;
        Object.Active = true;
        World.Interface.Motions.Open(Object.Get<Widget>());
    }

    protected override void Update()
    {
        float left = _endsAt - Clock.Now;
        Object.Get<Widget>().Alpha = Math.Clamp(left / FadeSeconds, 0, 1);
        Object.Active = left > 0;
    }
}
