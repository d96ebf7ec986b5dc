namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public const int HealthGauge = 1,
        FoodGauge = 2,
        WaterGauge = 3;
    private const float BlinksBelow = 0.35f,
        WarnsBelow = 0.3f;

    /// <summary>The last level at which hunger and thirst don't slow the player down.</summary>
    private const int LastLevelWithoutSlowness = 15;

    public SceneObject UI_LEFT_BAR;

    public SceneObject UI_POWER;

    public SceneObject UI_EXP;

    public Widget UI_FOOD,
        UI_WATER;

    /// <summary>A second bar of health for the time while a window covers the large bar.</summary>
    public Widget UI_HEALTH;
    public Bar hpPro,
        hpShinePro,
        skillBlockBarPro,
        windowHpPro,
        foodPro,
        waterPro;

    /// <summary>
    /// The labels with "AddNum" in their names show what was just gained or lost. The texts with "window" in their
    /// names lie over an open window.
    /// </summary>
    public Label hpNum,
        hpMostNum,
        hpAddNum,
        windowHpNum,
        windowHpAddNum,
        foodNum,
        foodAddNum,
        waterNum,
        waterAddNum;
    public AttachedTween hpShineTween;

    public SceneObject shieldStrip;

    public bool isHpSine;

    private Gauge Health => field ??= new(hpPro, hpNum, hpAddNum, hpMostNum);
    private Gauge HealthOverWindow => field ??= new(windowHpPro, windowHpNum, windowHpAddNum);
    private Gauge Food => field ??= new(foodPro, foodNum, foodAddNum);
    private Gauge Water => field ??= new(waterPro, waterNum, waterAddNum);

    /// <param name="gauge">0 only redraws all bars.</param>
    /// <param name="showsLoss">Whether a number shows a loss, too.</param>
    public void updateBar(long change = 0, int gauge = 0, bool showsLoss = false)
    {
        Health.Show(Registry.Player.Health, Registry.Player.maxHp);
        HealthOverWindow.Show(Registry.Player.Health, Registry.Player.maxHp);
        hpShinePro.Value = hpPro.Value;
        skillBlockBarPro.Value = Registry.Hero is { SkillShieldLeft: > 0 } hero
            ? (float)hero.SkillShieldLeft / hero.FullSkillShield
            : 0;
        shieldStrip.Active = skillBlockBarPro.Value > 0;
        Food.Show(Registry.Player.curFood, Registry.Player.maxFood);
        Water.Show(Registry.Player.curWater, Registry.Player.maxWater);
        if (gauge != 0 && (change > 0 || showsLoss))
            GaugeOf(gauge).ShowChange(change);
        else if (gauge == HealthGauge && change < 0)
            Health.OutdateChange(); // soon hides the number of an earlier gain
        if (gauge == HealthGauge && change != 0 && UI_HEALTH.Object.Active)
            HealthOverWindow.ShowChange(change);
        WarnOfWant();
    }

    private Gauge GaugeOf(int gauge) =>
        gauge switch
        {
            HealthGauge => Health,
            FoodGauge => Food,
            _ => Water,
        };

    private void WarnOfWant()
    {
        if (ModeTraits.IsShort || MapId.IsHub(Registry.Player.getCurMapId()))
            return;
        bool slows = Registry.Player.curLevel > LastLevelWithoutSlowness;
        if (Registry.Player.curWater == 0)
            showErrTxt(LangUtil.getStr(slows ? "口渴减速，尽快饮用水！" : "口渴失血，尽快饮用水！"));
        else if (Registry.Player.curFood == 0)
            showErrTxt(LangUtil.getStr(slows ? "饥饿减速，尽快使用食物！" : "饥饿失血，尽快使用食物！"));
    }

    private void checkHpBarShine()
    {
        // At home the player heals without medicine, and only a raid threatens him
        bool isThreatened = Registry.ShelterRaid is { is_battle_ing: true } && !IsAsideForWindow;
        bool isSafe = Registry.IsMapChanging || (MapId.IsHub(Registry.Player.getCurMapId()) && !isThreatened);
        bool isSpared =
            Registry.IsPlayerDead
            || Registry.IsDriving
            || Registry.IsInLimitChallenge
            || Registry.IsInArchery
            || isSafe;
        string warning = LangUtil.getStr(
            Registry.Player.HasOnlyHealingThatNoKeyTakes
                ? "血量低，背包里还有止血草！"
                : "血量低，尽快使用药品！"
        );
        bool isInNeed = hpShinePro.Value < WarnsBelow && !isSpared;
        healGlow.Active = isInNeed && UI_Q.Active && Clock.Now >= Registry.HealsAgainAt;
        if (isInNeed)
            ShowWarning(warning, seconds: 3);
        else if (ErrorText.Text == warning)
            HideErrTxt();
        isHpSine = !isHpSine && hpShinePro.Value < BlinksBelow;
        if (isHpSine)
            hpShineTween.PlayForward();
        else
            hpShineTween.PlayBackward();
    }
}
