namespace EmberWilds;

/// <summary>Plays the sound of flies that fly up, once.</summary>
public class M_Dead_Body_CangYin_Sound : PlayerZone
{
    public bool isPlay;

    protected override void PlayerEnters()
    {
        if (!isPlay)
            Audio_Util.PlayForAWhile("dead_body_cangyin");
        isPlay = true;
    }
}
