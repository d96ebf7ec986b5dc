/*
 * Handles the choice and drawing of chapters in the mech battle window. A click on a chapter goes
 * through SelectChapter, which stores the choice in Registry and redraws the whole window; the
 * redraw comes back here through ShowChapters. Whether a chapter is open is worked out from
 * startTime and the last server time, so startTime must be set before anything here runs.
 */
namespace EmberWilds;

public partial class V_JiJia_Battle_UI
{
    private static readonly Colour Silhouette = Colour.FromBytes(20, 14, 36);

    [Count(MechBattle.Chapters)]
    public Button[] chapter_btn;

    [Count(MechBattle.Chapters)]
    public SceneObject[] chapter_lock,
        chapter_select;

    [Count(MechBattle.Chapters)]
    public Label[] chapter_monster_name;

    [Count(MechBattle.Chapters)]
    public Puppet[] chapter_figure;

    /// <summary>
    /// Indexed by chapter minus one, both for the chapter labels and for the next enemy's text.
    /// </summary>
    public string[] monster_name_arr = ["自走机炮", "异星人", "机械猛犸", "无人机", "克隆人", "异星头目"];

    /// <summary>A chapter that isn't open yet can be chosen and viewed, too.</summary>
    public bool setCurChapter(int chapterFromZero)
    {
        Registry.MechBattleChapter = chapterFromZero + 1;
        // Only the toast matters here: a shut chapter stays chosen, and DemandTry refuses the
        // fight later.
        RefusesShutChapter();
        return true;
    }

    private void SelectChapter(int chapterFromZero)
    {
        World.Interface.BlendChanges();
        setCurChapter(chapterFromZero);
        updateUIShow();
    }

    private bool IsOpen(int chapter) => MechBattle.IsOpen(chapter, startTime, Registry.LastServerTime);

    /// <summary>
    /// Chapters open six days apart, so chapter 3 shows the date twelve days after startTime.
    /// </summary>
    private string OpensText(int chapter) =>
        LangUtil.getStr("{0} 开启", ClacUtil.DateText(MechBattle.OpensOn(chapter, startTime)));

    private bool RefusesShutChapter()
    {
        bool isShut = !IsOpen(Registry.MechBattleChapter);
        if (isShut)
            Announce.Toast(OpensText(Registry.MechBattleChapter), seconds: 1);
        return isShut;
    }

    private void ShowChapters(MechBattle battle)
    {
        string difficulty = LangUtil.getStr(Consts.DifficultyNames[battle.Difficulty - 1]);
        for (int i = 0; i < MechBattle.Chapters; i++)
        {
            chapter_lock[i].Active = !IsOpen(i + 1);
            chapter_select[i].Active = i + 1 == battle.Chapter;
            chapter_figure[i].Tint = IsOpen(i + 1) ? Colour.White : Silhouette;
            ItemSlot.Write(
                chapter_monster_name[i],
                $"{LangUtil.getStr(monster_name_arr[i])}-{difficulty}",
                Rarity.White + battle.Difficulty
            );
        }
        // Must follow the loop, because the large figure copies the tint just set there and so is
        // a silhouette too while its chapter is shut.
        var chosen = chapter_figure[battle.Chapter - 1];
        (enemy_figure.Kind, enemy_figure.Tint) = (chosen.Kind, chosen.Tint);
        ShowNextEnemy();
        opens_txt.Text = OpensText(battle.Chapter);
        opens_txt.Object.Parent!.Active = !IsOpen(battle.Chapter);
    }
}
