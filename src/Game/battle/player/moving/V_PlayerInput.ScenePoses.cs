namespace EmberWilds;

public partial class V_PlayerInput
{
    private const string Dead = "dir_45_s_dead";

    /// <param name="squatType">The <see cref="SquatPose"/>.</param>
    /// <param name="dir">The <see cref="Facing"/>.</param>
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

    public void PlayInScene(string state, int facing)
    {
        playerDir = facing;
        PlayWhole(state);
    }

    /// <summary>Plays the pose of mining.</summary>
    public void playWaKuangAnim() => PlayWhole("dir_45_s_wa_kuang");

    public void playDeadAnim() => PlayWhole(Dead);

    /// <summary>Lets a revived player stand up.</summary>
    private void StandUpWhenRevived()
    {
        if (Figure.State != Dead || player.isDead || Registry.IsPlayerDead)
            return;
        player.StandStillOrGoOn();
        RefreshPose();
    }

    /// <summary>Plays a pose in which the body is drawn with its arms.</summary>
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
