namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>A mode writes in these two lines where the player is, his points, or how much time he has.</summary>
    public Label otherBaseCityName,
        topTxt2;

    public ref Label StatusLine => ref otherBaseCityName;

    public ref Label SecondStatusLine => ref topTxt2;

    /// <summary>What lies behind the status line: a plain ground, or the band of an announcement.</summary>
    public SceneObject statusGround,
        announcementBand;

    public Label world_boss_damage_txt;

    public ref Label ModeBoardText => ref world_boss_damage_txt;

    public BoardBars modeBoardBars;
    public Label[] map_event_label;

    /// <summary>The lines that say what makes this fight harder.</summary>
    public ref Label[] HandicapLines => ref map_event_label;

    /// <param name="hidesAfterSeconds">0 = the line stays. Otherwise it looks like an announcement.</param>
    public void showTopName(string text, float hidesAfterSeconds = 0)
    {
        const float height = 22,
            heightOfAnnouncement = 56;
        bool isAnnouncement = hidesAfterSeconds != 0;
        (statusGround.Active, announcementBand.Active) = (!isAnnouncement, isAnnouncement);
        ParentOf(StatusLine).Height = isAnnouncement ? heightOfAnnouncement : height;
        StatusLine.Text = text;
        StatusLine.Object.Active = text.Length > 0; // or the line's dark ground would stay visible
        if (hidesAfterSeconds != 0)
            Timeline.Plan(hidesAfterSeconds, HideStatusLine);
    }

    public void ShowStatusLine(string text, float hidesAfterSeconds = 0) =>
        showTopName(text, hidesAfterSeconds);

    public void hideTopName() => StatusLine.Object.Active = false;

    public void HideStatusLine() => hideTopName();

    public void showOtherBaseCityName(string name) => ShowStatusLine(LangUtil.getStr("{0}的避难所", name));

    public void hideOtherBaseCityName() => HideStatusLine();

    public void ShowTopWarning(string text) => showTopName_2(text);

    public void showTopName_2(string text)
    {
        SecondStatusLine.Text = text;
        SecondStatusLine.Object.Active = true;
    }

    public void HideTopWarning() => hideTopName_2();

    public void hideTopName_2() => SecondStatusLine.Object.Active = false;

    public void ShowModeBoard(string text, params IReadOnlyList<BoardLine> lines)
    {
        ModeBoardText.Text = text;
        modeBoardBars.Show(ModeBoardText, lines);
    }

    public void ShowRescueFog(int fogKind) =>
        HandicapLines[0].Text = LangUtil.RescueText(fogKind, Registry.RescueFogRecord!);

    /// <summary>Names the dangers of the fight, and how far the player's body tools protect him from each.</summary>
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

    /// <summary>Names the enemies' bonuses, and stores them in the registry, where the fight reads them.</summary>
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
