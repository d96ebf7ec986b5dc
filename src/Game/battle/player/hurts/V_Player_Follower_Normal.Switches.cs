/*
 * Gives each status a pair of named switches that go through Turn to the matching row of
 * StatusLooks. They don't test the row's Bearer, as ShowStatus does, and they neither add nor
 * remove a buff. Some rows do more than show a picture, so a switch may also change the fighter's
 * flags and movement.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    public void openMoveFastEffect() => Turn(BuffKind.MoveSpeedUp, isOn: true);

    public void closeMoveFastEffect() => Turn(BuffKind.MoveSpeedUp, isOn: false);

    public void openBleedEffect() => Turn(BuffKind.Bleeding, isOn: true);

    public void closeBleedEffect() => Turn(BuffKind.Bleeding, isOn: false);

    public void openPosionBuffEffect() => Turn(BuffKind.Poison, isOn: true);

    public void closePosionBuffEffect() => Turn(BuffKind.Poison, isOn: false);

    public void openBurnBuffEffect() => Turn(BuffKind.Burn, isOn: true);

    public void closeBurnBuffEffect() => Turn(BuffKind.Burn, isOn: false);

    public void openWuDiEffect() => Turn(BuffKind.Invincible, isOn: true);

    public void closeWuDiEffect() => Turn(BuffKind.Invincible, isOn: false);

    public void openHpHotEffect() => Turn(BuffKind.Regeneration, isOn: true);

    public void closeHpHotEffect() => Turn(BuffKind.Regeneration, isOn: false);

    /// <summary>
    /// Shows the picture only; Protect grants the dodge by looking for the buff itself.
    /// </summary>
    public void openMustShanbiEffect() => Turn(BuffKind.SureDodge, isOn: true);

    public void closeMustShanbiEffect() => Turn(BuffKind.SureDodge, isOn: false);

    public void openSlowDownEffect() => Turn(BuffKind.Slow, isOn: true);

    public void closeSlowDownEffect() => Turn(BuffKind.Slow, isOn: false);

    /// <summary>
    /// Also sets the frozen flag and makes the fighter stand still or go on, through SetFrozen and
    /// ShowHeld.
    /// </summary>
    public void openFreezeEffect() => Turn(BuffKind.Freeze, isOn: true);

    public void closeFreezeEffect() => Turn(BuffKind.Freeze, isOn: false);

    public void openDizzyEffect() => Turn(BuffKind.Stun, isOn: true);

    public void closeDizzyEffect() => Turn(BuffKind.Stun, isOn: false);

    public void openWebEffect() => Turn(BuffKind.Web, isOn: true);

    public void closeWebEffect() => Turn(BuffKind.Web, isOn: false);

    /// <summary>
    /// Sets IsCursed along with the picture, on whichever fighter it is called.
    /// </summary>
    public void openZuZhouEffect() => Turn(BuffKind.Curse, isOn: true);

    public void closeZuZhouEffect() => Turn(BuffKind.Curse, isOn: false);
}
