namespace EmberWilds;

/// <summary>One set of the trap's gears.</summary>
public class Xian_Jing_Gear_One : Component
{
    public Collider atkBox;

    /// <summary>Whether these gears open and close the trap's collider.</summary>
    public bool isUseEvent;

    public void AttackNow() => Cut(true);

    public void AttackEnd() => Cut(false);

    private void Cut(bool isOn)
    {
        if (isUseEvent)
            atkBox.Enabled = isOn;
    }
}
