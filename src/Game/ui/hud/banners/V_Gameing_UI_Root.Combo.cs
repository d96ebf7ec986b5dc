namespace EmberWilds;

// Kills that follow each other, and the power rating
public partial class V_Gameing_UI_Root
{
    private const float NoCombo = -999,
        ComboSeconds = 10,
        ComboBlinksAt = 5;
    private const int LeastCombo = 5,
        KillsForAttack = 30,
        KillsForBlast = 50,
        ComboContest = 2;

    /// <summary>The bonus of the gear set that rewards long combos.</summary>
    public Label combo_kill_txt,
        combo_kill_reward_txt;
    public SceneObject comboSign;
    public PowerChange atkMainTransform;
    public int curComboKillCount,
        curComboKillGetExp;

    /// <summary>Seconds that are left for the next kill.</summary>
    public float curComboTimeIngTip = NoCombo;

    public void showNormalATKChange(int origin, int changeNum)
    {
        if (!Registry.isInLivePlaying && DateTime.Now >= Registry.showPowerTimeDelay)
            atkMainTransform.Show(origin, changeNum);
    }

    public void addOneNewComboKill(int exp)
    {
        curComboKillCount++;
        if (curComboKillCount == KillsForAttack)
            SwitchSetBonus(true);
        else if (curComboKillCount % KillsForBlast == 0 && Player.Equipment.eqGroup_type_1_level > 1)
            BlastForCombo();
        curComboKillGetExp += Math.Max(1, (Math.Min(exp, 200) + 9) / 10);
        curComboTimeIngTip = ComboSeconds;
        if (curComboKillCount < LeastCombo)
            return;
        combo_kill_txt.Object.Active = true;
        combo_kill_txt.Text = LangUtil.getStr("{0} 连击！", $"{curComboKillCount}");
        World.Interface.Motions.Open(combo_kill_txt);
    }

    /// <summary>A combo that is too short for a reward never ends: the next kill goes on with it.</summary>
    public void comboKillOver(bool isGameOver)
    {
        if (curComboKillCount < LeastCombo)
            return;
        curComboTimeIngTip = NoCombo;
        if (!isGameOver)
            getComboReward();
        if (
            Registry.sysObj!.funRankService is { isOpen: true, activity_type: ComboContest } contest
            && curComboKillCount > contest.todayHighComboCount
        )
        {
            contest.todayHighComboCount = curComboKillCount;
            MyHttpUtil.updateFunRank(curComboKillCount);
            SaveUtil.saveFunRankData();
        }
        curComboKillCount = curComboKillGetExp = 0;
        combo_kill_txt.Object.Active = false;
        SwitchSetBonus(false);
    }

    public void getComboReward()
    {
        int gained = Player.getExp(curComboKillGetExp, monsterLevel: 0, isBigBoss: false, ExperienceFrom.Kill);
        combo_kill_reward_txt.Text = LangUtil.getStr(
            Player.IsAtTopLevel ? "{0}连击！" : "{0}连击！{1}经验奖励！",
            $"{curComboKillCount}",
            $"{Math.Abs(gained)}"
        );
        combo_kill_reward_txt.Object.Get<Banner>().Show(3);
    }

    private void TickCombo()
    {
        bool hasCombos =
            Registry.isInChapter
            || Registry.isInMiJing
            || Registry.isInJiXian
            || Registry.isInDeepHole1000
            || Registry.isInKuangDong
            || Registry.isInYingJiu
            || Registry.isInJiJiaBattle
            || Registry.isInArenaBattleIng;
        if (hasCombos)
            checkComboTime();
        else if (combo_kill_txt.Object.Active)
            comboKillOver(false);
    }

    private void checkComboTime()
    {
        if (curComboTimeIngTip == NoCombo)
            return;
        curComboTimeIngTip -= Clock.RealDelta;
        combo_kill_txt.Alpha =
            curComboTimeIngTip > ComboBlinksAt ? 1 : 0.65f + 0.35f * MathF.Cos(curComboTimeIngTip * MathF.Tau);
        if (curComboTimeIngTip <= 0)
            comboKillOver(false);
    }

    private static void SwitchSetBonus(bool isOn)
    {
        float rate = isOn ? 0.05f : 0;
        if (!isOn || Player.Equipment.eqGroup_type_1_level > 0)
            Player.Equipment.checkFireEqGroupEffect(ComboBonus.Attack, isOn, rate, isPlayer: true);
        foreach (var follower in (FollowerFightObj?[])[Registry.curFollowerFightObj, Registry.curFollowerFightObj_2])
            if (follower != null && (!isOn || follower.normalEquipListObj.eqGroup_type_1_level > 0))
                follower.normalEquipListObj.checkFireEqGroupEffect(ComboBonus.Attack, isOn, rate, isPlayer: false);
    }

    private static void BlastForCombo()
    {
        Blast(Hero, Player.Equipment.eqGroup_type_1_level);
        Blast(Registry.curFollowerFightViewJs, Registry.curFollowerFightObj?.normalEquipListObj.eqGroup_type_1_level);
        Blast(
            Registry.curFollowerFightViewJs_2,
            Registry.curFollowerFightObj_2?.normalEquipListObj.eqGroup_type_1_level
        );

        static void Blast(Component? fighter, int? setLevel)
        {
            if (
                fighter == null
                || !(setLevel > 1)
                || Bursts.Play(Registry.eq_group_for_ball_area_pb, fighter.Position) is not { } blast
            )
                return;
            if (Registry.curRoomLevelViewBloodNode is { } room)
                blast.SetParent(room);
            var strength = blast.Child("strength")!.Get<boss_skill_one_ball>();
            strength.bs_skill_id = setLevel == 2 ? MonsterBox.LightField : MonsterBox.GreatLightField;
        }
    }
}
