/*
 * Looks up how many chapters a difficulty opens and which level the current area's monsters have
 * on it.
 */
namespace EmberWilds;

public static partial class Util
{
    public static int getCurDifOpenMaxChapterNumber(int difficulty) =>
        difficulty switch
        {
            Difficulty.Normal => Consts.const_cur_version_dif_1_chapter_open_number,
            Difficulty.Hard => Consts.const_cur_version_dif_2_chapter_open_number,
            Difficulty.Nightmare => Consts.const_cur_version_dif_3_chapter_open_number,
            _ => Consts.LastChapter,
        };

    public static int ChaptersOn(int difficulty) => getCurDifOpenMaxChapterNumber(difficulty);

    /// <summary>
    /// Climbs from Normal until a difficulty opens the chapter; it stops at Ruin even if Ruin's
    /// count is too low, so a result of Ruin doesn't prove that the chapter exists.
    /// </summary>
    public static int FirstDifficultyWith(int chapter)
    {
        int difficulty = Difficulty.Normal;
        while (difficulty < Difficulty.Ruin && ChaptersOn(difficulty) < chapter)
            difficulty++;
        return difficulty;
    }

    /// <summary>
    /// Difficulties count from 1 and the array from 0, so difficulty 3 reads lv_hard_3; one outside
    /// 1 to 15 gives 0. Registry.AreaRecord must be set before.
    /// </summary>
    public static int getMonsterLevelByHard() =>
        MonsterLevels(Registry.AreaRecord!).ElementAtOrDefault(Registry.Player.getCurDifficult() - 1);

    public static int MonsterLevelHere() => getMonsterLevelByHard();

    public static int[] MonsterLevels(GDECurAreaSetRootData area) =>
        [
            area.lv_hard_1,
            area.lv_hard_2,
            area.lv_hard_3,
            area.lv_hard_4,
            area.lv_hard_5,
            area.lv_hard_6,
            area.lv_hard_7,
            area.lv_hard_8,
            area.lv_hard_9,
            area.lv_hard_10,
            area.lv_hard_11,
            area.lv_hard_12,
            area.lv_hard_13,
            area.lv_hard_14,
            area.lv_hard_15,
        ];
}
