namespace EmberWilds;

// The numbers that appear for a moment beside the followers' faces
public partial class V_Gameing_UI_Root_3
{
    private const float NoFollowerTip = -1;

    public Label followerHealTxt,
        followerExpTxt,
        followerHealTxt2;

    /// <summary>Seconds for which each still shows.</summary>
    public float followerHealTxtTip,
        followerExpTxtTip,
        followerHealTxtTip2;

    public void checkAddNumHide()
    {
        RunDownTip(ref followerHealTxtTip, followerHealTxt);
        RunDownTip(ref followerExpTxtTip, followerExpTxt);
        RunDownTip(ref followerHealTxtTip2, followerHealTxt2);
    }

    private void RunDownTip(ref float secondsLeft, Label tip)
    {
        if (secondsLeft == NoFollowerTip || (secondsLeft -= Clock.RealDelta) > 0)
            return;
        secondsLeft = NoFollowerTip;
        tip.Object.Active = false;
    }
}
