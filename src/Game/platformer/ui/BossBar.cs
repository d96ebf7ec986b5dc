namespace EmberWilds.KorruEngine;

/// <summary>A bar that shows the health of all bosses of a level, added up.</summary>
public sealed class BossBar : EnergyBar
{
    private readonly List<Energy> _bosses = [];

    private int Left
    {
        get
        {
            int left = 0;
            foreach (var boss in _bosses)
                left += boss.Exists ? boss.current : 0;
            return left;
        }
    }

    public void Meet(Energy boss)
    {
        _bosses.Add(boss);
        Object.Active = true;
        SetMaxValue(_bosses.Sum(static each => each.max));
        SetValue(Left, willAnimateTransition: false);
    }

    protected override void Update()
    {
        base.Update();
        if (Left != currentValue)
            SetValue(Left, willAnimateTransition: true);
        if (_bosses.Exists(static boss => boss.Exists))
            return;
        _bosses.Clear(); // the bosses were beaten, or the player has left the level
        Object.Active = false;
    }
}
