namespace EmberWilds;

/// <summary>Gears of the trap, which cut while their clip has them up.</summary>
public class Xian_Jing_Gear_One : Component
{
    public Collider atkBox;

    /// <summary>These are the gears that open the box for all.</summary>
    public bool isUseEvent;

    public void AttackNow() => Cut(true);

    public void AttackEnd() => Cut(false);

    private void Cut(bool isOn)
    {
        if (isUseEvent)
            atkBox.Enabled = isOn;
    }
}
