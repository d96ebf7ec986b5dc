namespace EmberWilds;

// Lines at the top of the screen
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// The two lines at the top of the screen. A mode writes there where the player is, his points, or how much time he
    /// has.
    /// </summary>
    public Label otherBaseCityName,
        topTxt2;

    /// <inheritdoc cref="otherBaseCityName"/>
    public ref Label StatusLine => ref otherBaseCityName;

    /// <inheritdoc cref="topTxt2"/>
    public ref Label SecondStatusLine => ref topTxt2;

    public Label world_boss_damage_txt;

    /// <summary>The text of a mode's ranking, beside the fight.</summary>
    public ref Label ModeBoardText => ref world_boss_damage_txt;

    public BoardBars modeBoardBars;
    public Label[] map_event_label;

    /// <summary>
    /// The lines that say what makes this fight harder: fog, hazards, the dark force of the mech battle's enemies.
    /// </summary>
    public ref Label[] HandicapLines => ref map_event_label;

    /// <param name="hidesAfterSeconds">Seconds until the line is hidden; 0 = it stays.</param>
    public void showTopName(string text, float hidesAfterSeconds = 0)
    {
        StatusLine.Text = text;
        StatusLine.Object.Active = text.Length > 0; // or the line's dark ground would stay visible
        if (hidesAfterSeconds != 0)
            Timeline.Plan(hidesAfterSeconds, HideStatusLine);
    }

    /// <inheritdoc cref="showTopName"/>
    public void ShowStatusLine(string text, float hidesAfterSeconds = 0) =>
        showTopName(text, hidesAfterSeconds);

    public void hideTopName() => StatusLine.Object.Active = false;

    public void HideStatusLine() => hideTopName();

    /// <summary>Says in whose shelter the player is a guest.</summary>
    public void showOtherBaseCityName(string name) => ShowStatusLine(LangUtil.getStr("{0}的避难所", name));

    /// <summary>Hides the line about the shelter in which the player was a guest.</summary>
    public void hideOtherBaseCityName() => HideStatusLine();

    /// <summary>Shows the second line at the top of the screen.</summary>
    public void ShowTopWarning(string text) => showTopName_2(text);

    public void showTopName_2(string text)
    {
        SecondStatusLine.Text = text;
        SecondStatusLine.Object.Active = true;
    }

    /// <summary>Hides the second line at the top of the screen.</summary>
    public void HideTopWarning() => hideTopName_2();

    public void hideTopName_2() => SecondStatusLine.Object.Active = false;

    /// <summary>Shows the ranking of a mode, beside the fight.</summary>
    public void ShowModeBoard(string text, params IReadOnlyList<BoardLine> lines)
    {
        ModeBoardText.Text = text;
        modeBoardBars.Show(ModeBoardText, lines);
    }

    /// <summary>Shows the rescue mode's line about the fog in which the player stands.</summary>
    public void ShowRescueFog(int fogKind) =>
        HandicapLines[0].Text = LangUtil.RescueText(fogKind, Registry.RescueFogRecord!);

    /// <summary>
    /// Writes the dangers of the headquarters at the edge of the screen, and how far the player's body tools protect
    /// him from each.
    /// </summary>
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

    /// <summary>
    /// Writes how much stronger the monsters of this mech battle are than the player's mech. The fight uses the same
    /// values, which are stored here.
    /// </summary>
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
}
