/*
 * Switches the hindrances that slow or hold a fighter, called with true and false from the table
 * of status looks. Each switch sets the picture and the flag of whichever fighter owns the body,
 * the player's flag being kept in Registry. The flags are set before StandStillOrGoOn, so that it
 * runs with the new state.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private void SetSlowed(bool isOn)
    {
        slowDownEffect.Active = isOn;
        if (IsHero)
            Registry.IsSlowed = isOn;
        AsFollower?.is_move_slowing = isOn;
        AsOtherPlayer?.is_move_slowing = isOn;
        AsHero?.StandStillOrGoOn();
    }

    private void SetWebbed(bool isOn)
    {
        webEffect.Active = isOn;
        if (IsHero)
            Registry.IsInWeb = isOn;
        AsFollower?.is_web_ing = isOn;
        AsOtherPlayer?.is_web_ing = isOn;
    }

    private void SetFrozen(bool isOn)
    {
        freezeEffect.Active = isOn;
        if (IsHero)
            Registry.IsFrozen = isOn;
        AsFollower?.is_freeze_ing = isOn;
        AsOtherPlayer?.is_freeze_ing = isOn;
        ShowHeld(isOn);
    }

    private void SetDizzy(bool isOn)
    {
        dizzyEffect.Active = isOn;
        if (IsHero)
            Registry.IsStunned = isOn;
        AsFollower?.is_dizzy_ing = isOn;
        AsOtherPlayer?.is_dizzy_ing = isOn;
        ShowHeld(isOn);
    }

    private void ShowHeld(bool isHeld)
    {
        // On release the swing is cleared before the hero moves on, and a weapon asked for is
        // taken last.
        if (!isHeld)
            AsHero?.IsSwinging = false;
        AsHero?.StandStillOrGoOn();
        if (!isHeld)
            AsHero?.Movement.TakeWeaponAskedFor();
        AsFollower?.StandStillOrGoOn();
        AsOtherPlayer?.StandStillOrGoOn();
    }
}
