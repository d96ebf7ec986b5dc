namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiTouZi;
    public Image uiTouZiSp;

    public bool isOpenTouZiIng;

    /// <summary>Rolls the die, unless it is still rolling.</summary>
    public void openTouZi()
    {
        if (uiTouZi.Active)
            return;
        isOpenTouZiIng = uiTouZi.Active = true;
        RollOn(DiceRoll.Faces(count => Util.rndInt(0, count)));
    }

    /// <summary>
    /// Ends the roll and gives the prizes. They go straight into the bag, since a player who is leaving the map would
    /// lose them on the ground.
    /// </summary>
    public void closeTouZi(int rewardCount)
    {
        Registry.Account.DiceGamesLeft--;
        SaveUtil.SaveDice();
        uiTouZi.Active = false;
        Announce.Toast(LangUtil.getStr("获得{0}件奖励！", $"{rewardCount}"), seconds: 5);
        var prizes = new List<CollectObj>();
        for (int i = 0; i < rewardCount; i++)
        {
            var (key, count) = DiceRoll.Prizes[Util.rndInt(0, DiceRoll.Prizes.Length)];
            prizes.Add(new CollectObj(key, count));
        }
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(prizes));
        prizes.ForEach(prize => V_Collect.PutIntoBag(prize, isTold: false));
    }

    private void RollOn(Queue<(float Seconds, int Face)> roll) =>
        Timeline.Plan(roll.Peek().Seconds, () => ShowNextFace(roll), ignoreTimeScale: true);

    private void ShowNextFace(Queue<(float Seconds, int Face)> roll)
    {
        int face = roll.Dequeue().Face;
        Audio_Util.Play("ui_pao_ma_deng");
        uiTouZiSp.Art = DiceRoll.Picture(face);
        isOpenTouZiIng = roll.Count > 0;
        if (isOpenTouZiIng)
            RollOn(roll);
        else
            Timeline.Plan(seconds: 1, () => closeTouZi(face));
    }
}
