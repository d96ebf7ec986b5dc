namespace EmberWilds;

/// <summary>Gears of the trap, which hurt while their clip has them up.</summary>
public class Xian_Jing_Gear_One : Component
{
    public Collider atkBox;

    /// <summary>Whether these gears open and close the trap's box. One of them does so for all.</summary>
    public bool isUseEvent;

    public void AttackNow() => Cut(true);

    public void AttackEnd() => Cut(false);

    private void Cut(bool isOn)
    {
        if (isUseEvent)
            atkBox.Enabled = isOn;
    }
}
