namespace EmberWilds;

/// <summary>The picture of a follower who fights beside another player, with the follower's power.</summary>
public sealed class OtherFollower : Component
{
    public Image portrait;
    public Label power,
        step;

    /// <param name="told">The follower's kind, an unused field, his power and the level of his breakthroughs.</param>
    public void Show(SavedRecord told)
    {
        Object.Active =
            Enum.TryParse(told.Text(0), out FollowerFight_All_Pb follower)
            && follower.ToString() == told.Text(0);
        if (!Object.Active)
            return;
        portrait.Art = FollowerFace.PortraitOf(follower);
        bool isKnown = told.Count > 2;
        power.Text = isKnown ? LangUtil.getStr("战力:") + Util.powerToStr(told.Amount(2)) : "";
        int level = told.Amount(3);
        bool knowsBreaks = Registry.Player.curLevel >= Consts.FollowerBreaksOpenAt;
        (step.Text, step.Tint) = (
            isKnown && knowsBreaks ? LangUtil.getStr("进阶") + level : "",
            Util.getColorByEqBreakStep(level)
        );
    }
}
