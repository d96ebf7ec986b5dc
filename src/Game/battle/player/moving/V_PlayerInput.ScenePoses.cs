namespace EmberWilds;

// Poses that play to their end: in scenes, at work and in death
public partial class V_PlayerInput
{
    private const string Dead = "dir_45_s_dead";

    /// <param name="squatType">A <see cref="SquatPose"/>.</param>
    /// <param name="dir">A <see cref="Facing"/>, for the view alone: left or right stays as it was.</param>
    public void playSquatAnim(int squatType, int dir)
    {
        int drawn = dir switch
        {
            Facing.DownRight => Facing.DownLeft,
            Facing.UpRight => Facing.UpLeft,
            _ => dir,
        };
        PlayWhole((squatType == SquatPose.Sitting ? "high_" : "low_") + drawn);
    }

    /// <summary>A whole pose that a scene asks for.</summary>
    public void PlayInScene(string state, int facing)
    {
        playerDir = facing;
        PlayWhole(state);
    }

    /// <summary>He mines.</summary>
    public void playWaKuangAnim() => PlayWhole("dir_45_s_wa_kuang");

    public void playDeadAnim() => PlayWhole(Dead);

    /// <summary>A relive on the spot only clears his death's flags.</summary>
    private void StandUpWhenRevived()
    {
        if (Figure.State != Dead || player.isDead || Registry.IsPlayerDead)
            return;
        player.StandStillOrGoOn();
        RefreshPose();
    }

    /// <summary>A pose in which the body draws the arms too, and which the mech doesn't know.</summary>
    private void PlayWhole(string state)
    {
        if (player.IsMech)
            player.setCurSkin(Registry.Player.ChosenSkin);
        player.BreakOffAttack();
        Halt();
        Figure.Play(state, from: 0);
        player.ShowHands(HandsShown.None);
        player.StandStillOrGoOn();
        checkSpeedAndFlip();
    }
}
