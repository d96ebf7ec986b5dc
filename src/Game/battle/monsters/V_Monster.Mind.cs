/*
 * Switches the path agent and the mind on or off together; a monster whose ai is null has only its
 * path agent switched.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private float _thinksSince;

    public void enableAi()
    {
        isAttacking = IsStaggering = false;
        SwitchMind(true);
    }

    public void Rouse()
    {
        ActsByItself = true;
        enableAi();
    }

    public void disableAi() => SwitchMind(false);

    private void SwitchMind(bool isOn)
    {
        // While the monster burrows, the earlier time is kept.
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
