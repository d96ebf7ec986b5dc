namespace EmberWilds;

// Lines at the top of the screen, the rank, and the arrow that shows the way
public partial class V_Gameing_UI_Root
{
    private const string StepRewardMark = " 可领奖";
    private const int LastStepThatShowsNext = 15;

    /// <summary>The two lines in which a mode tells where the player is.</summary>
    public Label otherBaseCityName,
        topTxt2;
    public Label world_boss_damage_txt;
    public BoardBars modeBoardBars;
    public Label[] map_event_label;

    /// <summary>His rank.</summary>
    public Label player_step_txt;

    public Label player_next_step_txt;
    public SceneObject player_step_txt_alert_point;
    public Image player_step_band;
    public AttachedTween player_step_txt_tween_scale;

    /// <summary>Turns round the player.</summary>
    public SceneObject way_arrow_img;

    /// <summary>The arrow has somewhere to point, though a story may hide it for now. Whether the player wants one at all is <see cref="WantsWayArrow"/>.</summary>
    public bool isShowArrow;

    private bool _isWayArrowConcealed;

    /// <param name="hidesAfterSeconds">0 = it stays.</param>
    public void showTopName(string text, float hidesAfterSeconds = 0)
    {
        StatusLine.Text = text;
        StatusLine.Object.Active = text.Length > 0; // or its dark ground would show
        if (hidesAfterSeconds != 0)
            Timeline.Plan(hidesAfterSeconds, HideStatusLine);
    }

    public void hideTopName() => StatusLine.Object.Active = false;

    /// <summary>Tells in whose shelter he is a guest.</summary>
    public void showOtherBaseCityName(string name) => ShowStatusLine(LangUtil.getStr("{0}的避难所", name));

    /// <summary>He isn't a guest any more.</summary>
    public void hideOtherBaseCityName() => HideStatusLine();

    /// <summary>The line below the name of the place.</summary>
    public void ShowTopWarning(string text) => showTopName_2(text);

    public void showTopName_2(string text)
    {
        SecondStatusLine.Text = text;
        SecondStatusLine.Object.Active = true;
    }

    /// <summary>Takes the line below the name of the place away.</summary>
    public void HideTopWarning() => hideTopName_2();

    public void hideTopName_2() => SecondStatusLine.Object.Active = false;

    public void showWayArrow()
    {
        if (!WantsWayArrow || Registry.WayArrowPointsAt == null)
            return;
        isShowArrow = true;
        ConcealWayArrow(isConcealed: false);
        WayArrow.Active = !Guide.Leads(Registry.InControl); // while a story plays it waits, with all else
    }

    /// <summary>Makes it invisible for as long as nobody can go where it points.</summary>
    public void ConcealWayArrow(bool isConcealed)
    {
        _isWayArrowConcealed = isConcealed;
        ShadeWayArrow();
    }

    /// <summary>It stands where enemies strike from, and must not hide them.</summary>
    private void ShadeWayArrow()
    {
        const float inFight = 0.25f;
        WayArrow.Get<Widget>().Alpha =
            _isWayArrowConcealed ? 0
            : IsFoeInReach ? inFight
            : 1;
    }

    public void hideWayArrow() => WayArrow.Active = isShowArrow = false;

    /// <summary>The ranking of a mode, beside the fight.</summary>
    public void ShowModeBoard(string text, params IReadOnlyList<BoardLine> lines)
    {
        ModeBoardText.Text = text;
        modeBoardBars.Show(ModeBoardText, lines);
    }

    public void updatePlayerStep()
    {
        var steps = Registry.Player.OwnRank;
        var step = steps.curPlayerStepRoot;
        bool hasReward = steps.RewardsTaken < steps.Number;
        player_step_txt.Text = LangUtil.getStr("段位: ") + step.name + (hasReward ? StepRewardMark : "");
        player_step_txt.Tint = Util.getColor32ByRarity(step.rariry);
        player_step_txt_alert_point.Active = hasReward;
        player_step_txt_tween_scale.Rewind();
        if (hasReward)
            player_step_txt_tween_scale.PlayForward();
        var next =
            step.step_id > LastStepThatShowsNext || Registry.IsInWorldBossFight || Registry.IsInHuntingContest
                ? null
                : steps.allPlayerStepList.ElementAtOrDefault(steps.Number);
        string first = next == null ? "" : Rule(next.desc, next.type, next.relu_value),
            second = next is { type2: not RankRule.None }
                ? Rule(next.desc2, next.type2, next.rule_value2)
                : "";
        player_next_step_txt.Text = next == null ? "" : $"{LangUtil.getStr("下阶条件: ")}{first}\n{second}";
        int lines =
            next == null ? 0
            : next.type2 == RankRule.None ? 1
            : 2;
        FitStepBand(lines);

        string Rule(string text, int rule, int value) =>
            steps.check_one_rule(rule, value) ? $"[8DF06A]{text}[-]" : text;
    }

    /// <summary>The rank stays readable on bright ground.</summary>
    /// <param name="lines">Below the rank itself.</param>
    private void FitStepBand(int lines)
    {
        const float RankHeight = 25,
            LineHeight = 16.5f,
            Margins = 26,
            Mark = 15;
        float rank = player_step_txt.TextSize.X + (player_step_txt_alert_point.Active ? Mark : 0);
        player_step_band.Place = player_step_band.Place! with
        {
            Width = Math.Max(rank, lines > 0 ? player_next_step_txt.TextSize.X : 0) + Margins,
            Height = RankHeight + lines * LineHeight,
        };
        player_step_band.Arrange();
    }

    /// <summary>The rescue mode's line about the field in which the player stands.</summary>
    public void ShowRescueFog(int fogKind) =>
        HandicapLines[0].Text = LangUtil.RescueText(fogKind, Registry.RescueFogRecord!);

    /// <summary>Writes the dangers of the headquarters at the edge of the screen, and how far his body tools protect him from each.</summary>
    public void updateMiJingBEventTxt()
    {
        foreach (
            var (label, hazard) in HandicapLines.Zip(
                Registry.HeadquartersHazards.OfType<GDEBodyToolRootData>()
            )
        )
        {
            label.Text = LangUtil.getMapEventTxt(hazard.type, hazard);
            label.Object.Active = true;
        }
    }

    /// <summary>Also notes how much stronger the monsters of this battle are than this mech.</summary>
    public void updateJiJiaBattleEventTxt()
    {
        var battle = MechBattle.Chosen;
        float lessDamage = Registry.Player.Mech.ShieldFromDark,
            lessDefence = Registry.Player.Mech.PierceOfDark;
        (Registry.MechBattleMonsterDamageBonus, Registry.MechBattleMonsterDefenceBonus) = battle.Advantage(
            lessDamage,
            lessDefence
        );
        ShowMapEvent(line: 0, "敌人暗属性伤害+{0}%", battle.Enemies.value1_float);
        ShowMapEvent(line: 1, "敌人暗属性防御{0}%", battle.Enemies.value1_ps);
        HandicapLines[0].Text += Relief("机甲减伤-{0}%", lessDamage);
        HandicapLines[1].Text += Relief("机甲破防{0}%", lessDefence);

        static string Relief(string text, float rate) =>
            rate == 0 ? "" : $"[54FF80]（{LangUtil.getStr(text, $"{rate * 100:0}")}）[-]";
    }

    /// <summary>Shows when a reward for his rank waits, or was taken.</summary>
    private void MarkRankReward()
    {
        var steps = Registry.Player.OwnRank;
        if (steps.RewardsTaken < steps.Number != player_step_txt_alert_point.Active)
            ShowRank();
    }

    private void updateWayArrowDir()
    {
        if (!isShowArrow)
            return;
        if (Registry.WayArrowPointsAt is not { Exists: true } target)
        {
            M_Way_Arrow_Point.Clear(); // the place has gone with its area
            return;
        }
        WayArrow.Position = World.Interface.FromPixel(
            World.Camera.ToScreen(Registry.Hero.Middle.Position + Registry.Hero.Object.DrawOffset)
        );
        WayArrow.LocalAngle = Bursts.Degrees(target.Position - Registry.Hero.Middle.Position);
        ShadeWayArrow();
    }
}
