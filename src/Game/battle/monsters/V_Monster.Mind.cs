namespace EmberWilds;

// Its mind, which thinks and walks for it, goes on and off
public partial class V_Monster
{
    /// <summary>Game time at which it woke up, or thawed.</summary>
    private float _thinksSince;

    /// <summary>It thinks and walks again; what it was doing is over.</summary>
    public void enableAi()
    {
        isAttacking = IsStaggering = false;
        SwitchMind(true);
    }

    /// <summary>A monster that was put there asleep thinks from now on, and goes on after it has been frozen or stunned.</summary>
    public void Rouse()
    {
        ActsByItself = true;
        enableAi();
    }

    /// <summary>The monster acts no more by itself.</summary>
    public void disableAi() => SwitchMind(false);

    /// <summary>Lets it think and walk, or stops both.</summary>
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
