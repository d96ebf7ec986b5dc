namespace EmberWilds;

// Lets a monster think and walk, or stops both
public partial class V_Monster
{
    /// <summary>
    /// Game time since which the monster has been thinking, such as when it woke up or thawed. Going underground doesn't
    /// interrupt this.
    /// </summary>
    private float _thinksSince;

    /// <summary>Lets the monster think and walk again. Whatever it was doing is over.</summary>
    public void enableAi()
    {
        isAttacking = IsStaggering = false;
        SwitchMind(true);
    }

    /// <summary>
    /// Wakes a monster that was placed on the map asleep.
    /// From now on it also thinks again after it has been frozen or stunned.
    /// </summary>
    public void Rouse()
    {
        ActsByItself = true;
        enableAi();
    }

    /// <summary>Stops the monster from thinking and walking by itself.</summary>
    public void disableAi() => SwitchMind(false);

    /// <summary>Lets the monster think and walk, or stops both.</summary>
    private void SwitchMind(bool isOn)
    {
        if (!_isBurrowing)
            _thinksSince = Clock.Now;
        pathAgent.Enabled = isOn;
        if (ai == null)
            return;
        ai.Enabled = isOn;
        if (isOn)
            ai.Begin();
        else
            ai.End();
    }
}
