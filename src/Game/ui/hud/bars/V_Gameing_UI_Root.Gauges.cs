namespace EmberWilds;

// Health, food, water and rage
public partial class V_Gameing_UI_Root
{
    /// <summary>The kinds of gauges.</summary>
    public const int HealthGauge = 1,
        FoodGauge = 2,
        WaterGauge = 3;
    private const float BlinksBelow = 0.35f,
        WarnsBelow = 0.3f;

    /// <summary>Above this level hunger and thirst slow the player down.</summary>
    private const int LastLevelWithoutSlowness = 15;

    /// <summary>Health, level, rage and rank, at the upper left.</summary>
    public SceneObject UI_LEFT_BAR;

    /// <summary>The bar of his rage.</summary>
    public SceneObject UI_POWER;

    /// <summary>The bar of his experience.</summary>
    public SceneObject UI_EXP;

    public Widget UI_FOOD,
        UI_WATER;

    /// <summary>Health once more: a window covers the large bar, and outside the world goes on.</summary>
    public Widget UI_HEALTH;
    public Bar hpPro,
        hpShinePro,
        skillBlockBarPro,
        windowHpPro,
        foodPro,
        waterPro;

    /// <summary>Of each gauge its value, and for a moment what it has just gained or lost (AddNum). Those of "window" lie over an open window.</summary>
    public Label hpNum,
        hpAddNum,
        windowHpNum,
        windowHpAddNum,
        foodNum,
        foodAddNum,
        waterNum,
        waterAddNum;
    public AttachedTween hpShineTween;

    /// <summary>Rage as it builds up.</summary>
    public Bar power_pro_up;

    /// <summary>Rage as it burns down.</summary>
    public Bar power_pro_down;
    public SceneObject power_black_face,
        power_red_face;
    public Label powerAddNum;

    /// <summary>The health bar is on its way to bright.</summary>
    public bool isHpSine;

    private RealTimer _powerGainTimer;
    private bool _foodAndWaterStandAbove,
        _areFoodAndWaterAbove;

    private Gauge Health => field ??= new(hpPro, hpNum, hpAddNum);
    private Gauge HealthOverWindow => field ??= new(windowHpPro, windowHpNum, windowHpAddNum);
    private Gauge Food => field ??= new(foodPro, foodNum, foodAddNum);
    private Gauge Water => field ??= new(waterPro, waterNum, waterAddNum);

    /// <param name="gauge">The gauge that has changed by <paramref name="change"/>; 0 only redraws.</param>
    /// <param name="showsLoss">A number tells of a loss, too; of a gain it always does.</param>
    public void updateBar(long change = 0, int gauge = 0, bool showsLoss = false)
    {
        Health.Show(Registry.Player.Health, Registry.Player.maxHp);
        HealthOverWindow.Show(Registry.Player.Health, Registry.Player.maxHp);
        hpShinePro.Value = hpPro.Value;
        skillBlockBarPro.Value = Registry.Hero is { SkillShieldLeft: > 0 } hero
            ? (float)hero.SkillShieldLeft / hero.FullSkillShield
            : 0;
        Food.Show(Registry.Player.curFood, Registry.Player.maxFood);
        Water.Show(Registry.Player.curWater, Registry.Player.maxWater);
        if (gauge != 0 && (change > 0 || showsLoss))
            GaugeOf(gauge).ShowChange(change);
        if (gauge == HealthGauge && change != 0 && UI_HEALTH.Object.Active)
            HealthOverWindow.ShowChange(change);
        WarnOfWant();
    }

    /// <summary>Shows his rage: as it builds up, or as it burns down.</summary>
    public void updatePowerBar(bool isRaging)
    {
        const float FullRage = 100;
        float rage = Registry.Player.Rage / FullRage;
        power_red_face.Active = isRaging;
        power_black_face.Active = !isRaging;
        power_pro_down.Value = isRaging ? rage : 0;
        power_pro_up.Value = isRaging ? 0 : rage;
    }

    /// <param name="change">A whole number; one below 0 has its sign.</param>
    public void showPowerChangeNum(string change)
    {
        bool isGain = int.Parse(change) >= 1;
        powerAddNum.Object.Active = true;
        powerAddNum.Tint = isGain ? Colour.FromBytes(52, 255, 36) : Colour.FromBytes(255, 66, 33);
        powerAddNum.Text = LangUtil.getStr("怒气") + (isGain ? " +" : " ") + change;
        World.Interface.Motions.ShowGain(powerAddNum);
        _powerGainTimer.Set(Clock, seconds: 3);
    }

    /// <summary>While a window is open, food and water stand above it, where the player sees what eating does.</summary>
    public void resetLeftBarPos(bool isRaised) => _foodAndWaterStandAbove = isRaised;

    /// <summary>Once a frame, since a window that makes room for another calls them down and up again.</summary>
    private void PlaceFoodAndWater()
    {
        if (_foodAndWaterStandAbove == _areFoodAndWaterAbove)
            return;
        _areFoodAndWaterAbove = _foodAndWaterStandAbove;
        foreach (var gauge in (ReadOnlySpan<Widget>)[UI_FOOD, UI_WATER])
            gauge.Object.Get<Fades>().FadeToNewPlace();
        PlaceFoodAndWater(_areFoodAndWaterAbove);
    }

    /// <summary>Above a window they stand between its help key and the widest ribbon.</summary>
    private void PlaceFoodAndWater(bool isAboveWindow)
    {
        const int AboveWindows = 4000;
        foreach (
            var (gauge, leftOverWindow, topOnMap) in (ReadOnlySpan<(Widget, float, float)>)
                [(UI_FOOD, 94, 74), (UI_WATER, 242, 94)]
        )
        {
            gauge.Place = gauge.Place! with
            {
                Left = isAboveWindow ? leftOverWindow : 15,
                Top = isAboveWindow ? 2 : topOnMap,
            };
            gauge.Object.Get<Panel>().Depth = isAboveWindow ? AboveWindows : 1;
            gauge.Arrange();
        }
        UI_HEALTH.Object.Get<Panel>().Depth = AboveWindows;
        UI_HEALTH.Object.Active = isAboveWindow && !IsSafeAtHome;
    }

    /// <summary>Only a raid threatens him there.</summary>
    private static bool IsSafeAtHome =>
        MapId.IsHub(Registry.Player.getCurMapId()) && Registry.ShelterRaid is not { is_battle_ing: true };

    private Gauge GaugeOf(int gauge) =>
        gauge switch
        {
            HealthGauge => Health,
            FoodGauge => Food,
            _ => Water,
        };

    private void WarnOfWant()
    {
        bool isSafe =
            Registry.IsInSurvival
            || Registry.IsInArchery
            || Registry.IsInLimitChallenge
            || MapId.IsHub(Registry.Player.getCurMapId());
        if (isSafe)
            return;
        bool slows = Registry.Player.curLevel > LastLevelWithoutSlowness;
        if (Registry.Player.curWater == 0)
            showErrTxt(LangUtil.getStr(slows ? "口渴减速，尽快饮用水！" : "口渴失血，尽快饮用水！"));
        else if (Registry.Player.curFood == 0)
            showErrTxt(LangUtil.getStr(slows ? "饥饿减速，尽快使用食物！" : "饥饿失血，尽快使用食物！"));
    }

    private void checkAddNumHide()
    {
        Health.Tick();
        HealthOverWindow.Tick();
        Food.Tick();
        Water.Tick();
        if (_powerGainTimer.RunsOut(Clock))
            powerAddNum.Object.Active = false;
    }

    /// <summary>Lets the health bar blink and warns him while his health is low.</summary>
    private void checkHpBarShine()
    {
        // At home he heals by himself. Only a raid threatens him there, and no line is to lie over every window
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
                ? "血量低，背包里还有草药！"
                : "血量低，尽快使用药品！"
        );
        if (hpShinePro.Value < WarnsBelow && !isSpared)
            ShowWarning(warning, seconds: 3);
        else if (ErrorText.Text == warning)
            HideErrTxt(); // he has healed
        isHpSine = !isHpSine && hpShinePro.Value < BlinksBelow;
        if (isHpSine)
            hpShineTween.PlayForward();
        else
            hpShineTween.PlayBackward();
    }
}
